using Vantors.Game.Characters;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Sequence;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Modes.Classic.Generators;
using Vantors.Game.Modes.Classic.Intro;
using Vantors.Game.Modes.Classic.Sequence;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Modes.DestroyBoss.Sequence;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes;

/// <summary>Makes the parts of a level for which some game modes have a class of their own. The other modes take the tower's.</summary>
public static class ModeServicesFabric
{
    public static CurveProgress GetCurveProgress(GameMode mode) =>
        Supported(mode) == GameMode.BetweenBuildings ? new BetweenBuildingsCurveProgress() : new AroundTowerCurveProgress();

    public static CameraTransformManager GetCameraTransformManager(GameMode mode, SceneObject cameraTransform) => Supported(mode) switch
    {
        GameMode.AroundTower or GameMode.Cottages => new CameraRotation(cameraTransform),
        GameMode.BetweenBuildings => new CameraMovement(cameraTransform),
        _ => new CameraDefault(cameraTransform),
    };

    public static ILevelSequenceElement[] GetComposition(GameMode mode) => Supported(mode) switch
    {
        GameMode.Cover => CoverCompositions.Choose(),
        GameMode.DestroyBossMode => DestroyBossCompositions.Choose(),
        GameMode.BossMode => BossCompositions.Choose(),
        _ => ClassicCompositions.Choose(),
    };

    public static IMotionService? GetMotionService(GameMode mode) => Supported(mode) == GameMode.Cover ? new CoverMotionService() : null;

    public static ModeLevelServices? GetLevelServices(GameMode mode) => Supported(mode) switch
    {
        GameMode.Cover or GameMode.DestroyBossMode => new CoverModeLevelServices(),
        GameMode.BossMode => new BossModeLevelServices(),
        _ => null,
    };

    public static LevelGenerator GetLevelGenerator(
        GameMode mode, PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
    {
        if (GlobalSettings.DebugTestChunk)
        {
            return mode switch
            {
                GameMode.BetweenBuildings => new DebugStreetLevelGenerator(config, platform, randomLevelType, currentRandomLevel),
                GameMode.Cottages => new DebugCottagesLevelGenerator(config, platform, randomLevelType, currentRandomLevel),
                _ => new DebugTowerLevelGenerator(config, platform, randomLevelType, currentRandomLevel),
            };
        }

        return Supported(mode) switch
        {
            GameMode.BetweenBuildings => new StreetLevelGenerator(config, platform, randomLevelType, currentRandomLevel),
            GameMode.Cottages => new CottagesLevelGenerator(config, platform, randomLevelType, currentRandomLevel),
            _ => new TowerLevelGenerator(config, platform, randomLevelType, currentRandomLevel),
        };
    }

    public static PatternsUpdateLogic GetPatternsUpdateLogic(
        GameMode mode,
        IReadOnlyDictionary<PatternController, IEnemy[]> enemies,
        IReadOnlyList<PatternController> patterns,
        SceneObject cameraParent) => Supported(mode) switch
        {
            GameMode.BetweenBuildings => new BetweenBuildingsPatternsUpdateLogic(enemies, patterns, cameraParent),
            GameMode.Cottages => new CottagesPatternsUpdateLogic(enemies, patterns, cameraParent),
            _ => new AroundTowerPatternUpdateLogic(enemies, patterns, cameraParent),
        };

    public static StartGameAnimation GetStartGameAnimation(
        GameMode mode, IReadOnlyList<PatternController> patterns, SceneObject cameraParent, float? rotateTo) => Supported(mode) switch
        {
            GameMode.BetweenBuildings => new StartBetweenBuildingsGameAnimation(patterns, cameraParent),
            GameMode.Cottages => new StartCottagesGameAnimation(patterns, cameraParent),
            _ => new StartAroundTowerGameAnimation(patterns, cameraParent, rotateTo),
        };

    private static GameMode Supported(GameMode mode) =>
        Enum.IsDefined(mode) ? mode : throw new ArgumentException("Game mode not supported!");
}
