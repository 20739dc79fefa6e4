/*
 * Resolves a target type to an object of the running level, for this camera and for the behaviours
 * that turn or teleport parts of a cut-scene. Without a rig the answer is null for every type.
 * Player, helicopter and teleport target are looked up alike in all modes; the other types depend
 * on the mode, where a cover chunk is tried before a boss chunk. A type that the mode does not
 * know gives null.
 */
using Vantors.Engine.Cameras;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Cameras;

/// <summary>Gives a cut-scene's camera its target when it is switched on, as the camera set is made without knowing its chunk.</summary>
public sealed class BossCameraLookAt : Behaviour
{
    public enum ELookAtTargetType
    {
        None = 0,
        Player = 1,
        Helicopter = 2,
        Hostage = 3,
        Finish = 4,
        BossCameraTarget = 5,
        TeleportTarget = 6,
        Boss = 7,
        HelicopterDestroyBuilding = 8,
        BossCameraDanceTarget = 9,
    }

    public required ELookAtTargetType TargetType { get; init; }

    /// <summary>Null where the level has no such thing.</summary>
    public static SceneObject? GetLookAtTargetTransform(ELookAtTargetType type) => type switch
    {
        _ when Data.SceneLinks.Rig is null => null,
        ELookAtTargetType.Player => Data.SceneLinks.Player.Object,
        ELookAtTargetType.Helicopter => Data.SceneLinks.Rig.HelicopterParent,
        ELookAtTargetType.TeleportTarget => Scene.FindFirst<BossTeleportTarget>()?.Object,
        _ when Data.SceneLinks.Cover?.PatternController is { } chase => InChase(type, chase),
        _ when Data.SceneLinks.BossMode?.PatternController is { } arena => InArena(type, arena),
        _ => null,
    };

    protected override void OnEnable()
    {
        // The target is looked up anew at each enabling, and a missing one clears both Follow and
        // LookAt.
        var camera = Object.Require<VirtualCamera>();
        camera.Follow = GetLookAtTargetTransform(TargetType);
        camera.LookAt = camera.Follow;
    }

    /// <summary>
    /// A chase has no giant of its own to ask, so the camera target is the first enemy below the
    /// chunk whose health type is DestroyBoss, or null.
    /// </summary>
    private static SceneObject? InChase(ELookAtTargetType type, CoverPatternController chase) => type switch
    {
        ELookAtTargetType.Hostage => chase.Agent.Object,
        ELookAtTargetType.Finish => chase.Finish.Object,
        ELookAtTargetType.BossCameraTarget =>
            chase.Object.GetAllInChildren<IEnemy>().Find(enemy => enemy.HealthType == HealthType.DestroyBoss)?.Object,
        _ => null,
    };

    /// <summary>
    /// The buildings are optional and may give null. A skin without a dance marker falls back to
    /// the giant's ordinary camera target.
    /// </summary>
    private static SceneObject? InArena(ELookAtTargetType type, BossPatternController arena) => type switch
    {
        ELookAtTargetType.Hostage => arena.BossHostageBuilding?.Object,
        ELookAtTargetType.BossCameraTarget => arena.Boss.CameraTarget,
        ELookAtTargetType.Boss => arena.Boss.Object,
        ELookAtTargetType.HelicopterDestroyBuilding => arena.BossHelicopterCrashBuilding?.HelicopterCrashPoint,
        ELookAtTargetType.BossCameraDanceTarget =>
            arena.Boss.Object.GetInChildren<BossSkinDanceCameraTarget>()?.Object ?? arena.Boss.CameraTarget,
        _ => null,
    };
}
