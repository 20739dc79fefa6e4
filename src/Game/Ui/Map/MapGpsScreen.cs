using System.Globalization;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;
using static Vantors.Game.Ui.Map.MainMenuMapPoint;

namespace Vantors.Game.Ui.Map;

/// <summary>The world map, as an element of a screen. This file loads and marks the map and has the main menu's two views.</summary>
public sealed partial class MapGpsScreen : Behaviour
{
    public const int DistrictsOnMap = 12;

    private const float MainMenuSeconds = 2.5f;
    private const float HomeZoomSeconds = 0.5f;

    private Widget _map = null!;

    /// <summary>A presentation has ended, and the panel has gone.</summary>
    public event Action? Finished;

    public required Animator Animator { get; init; }
    public required Button TapToContinueButton { get; init; }

    /// <summary>What the map is fitted into.</summary>
    public required Widget Viewport { get; init; }

    public required MapText MapText { get; init; }
    public required Label WorldText { get; init; }
    public required SceneObject ConfettiParticles { get; init; }
    public required SceneObject MapParent { get; init; }

    /// <summary>In the order of the worlds, which come round again.</summary>
    public required IReadOnlyList<SceneObjectLink> MapTemplates { get; init; }

    public required Animator LoadingAnimator { get; init; }

    public IReadOnlyList<MapDistrict> Districts { get; private set; } = [];

    /// <summary>Shows the district of the level to come for a moment, and finishes.</summary>
    public void InitForMainMenu(StagePlace place)
    {
        Log.Info("init for main menu");
        var district = Load(place.StageIndex, winscreen: false);
        TurnOffAllBossMarkersExcept(district);
        ShowStanding(district, place.LevelOnStageIndex).AppendInterval(MainMenuSeconds).AppendCallback(() => ProgressOut().Forget(this));
    }

    /// <summary>Shows the whole map. Each of the two zooms answers whether it started, which it does not while another plays.</summary>
    public (Func<bool> ZoomIn, Func<bool> ZoomOut) InitForHomeScreen(StagePlace place)
    {
        var district = Load(place.StageIndex, winscreen: false);
        ZoomOut(0, zoomOutBoss: true).AppendCallback(() => ColorPoints(district, place.LevelOnStageIndex));

        Sequence? zoom = null;
        return (() => TryZoom(Closer), () => TryZoom(Farther));

        Sequence Closer() => NewSequence()
            .Append(ZoomToDistrict(district, HomeZoomSeconds))
            .Join(AnimateBossMarkers(district, isIn: false, 0))
            .Join(ShowDistrictPointsSimultaneously(district));

        Sequence Farther() => NewSequence()
            .Append(HideDistrictPointsSimultaneously(district))
            .AppendInterval(0.1f)
            .Append(ZoomOut(HomeZoomSeconds, zoomOutBoss: true))
            .Join(AnimateBossMarkers(district, isIn: true, 0.15f));

        bool TryZoom(Func<Sequence> start)
        {
            if (zoom is { IsPlaying: true })
                return false;

            zoom = start();
            return true;
        }
    }

    private static void SetPointTypes(MapDistrict district, int stageIndex)
    {
        foreach (var (index, point) in district.RegularPoints.Index())
            point.SetPointType(LevelConfigWrapper.Instance.GetVisualLevelType(StagePlace.FirstLevelOf(stageIndex) + index));
    }

    private static void ColorPoints(MapDistrict district, int current)
    {
        foreach (var (index, point) in district.GetMapPoints().Index())
            point.SetupPointInner(index < current ? PointColor.Green : index == current ? PointColor.Yellow : PointColor.Gray);
    }

    /// <summary>Loads the map of a stage, marks the districts before it as completed, and gives its own.</summary>
    private MapDistrict Load(int stageIndex, bool winscreen)
    {
        InitMapContainer(stageIndex);
        SetupWorldText(winscreen);
        InitDistrictsLevels(stageIndex);
        foreach (var passed in Districts.Take(stageIndex % Districts.Count))
        {
            passed.Complete();
            passed.BossPoint.SetupGreen();
        }

        var district = DistrictOf(stageIndex);
        SetPointTypes(district, stageIndex);
        return district;
    }

    private MapDistrict DistrictOf(int stageIndex) => Districts[stageIndex % Districts.Count];

    private void InitMapContainer(int stageIndex)
    {
        var link = MapTemplates[stageIndex / DistrictsOnMap % MapTemplates.Count];
        var map = (link.Load() ?? throw new AssetException(link.Key, "is no map")).Instantiate(MapParent);
        _map = map.Require<Widget>();
        Districts = map.Require<MapContainer>().Districts;
    }

    private void SetupWorldText(bool winscreen)
    {
        var (level, length) = (winscreen ? Var.CurrentLevel - 1 : Var.CurrentLevel, RemoteConfigWrapper.LevelsOnStage);
        var world = (level - length - 1) / (length * Districts.Count) + 1;
        WorldText.Text = Orvane.getLocalizedString("map_world_number", world.ToString(CultureInfo.InvariantCulture));
    }

    private void InitDistrictsLevels(int stageIndex)
    {
        var current = stageIndex % Districts.Count;
        foreach (var (index, district) in Districts.Index())
        {
            var level = StagePlace.BossLevelOf(stageIndex - current + index);
            district.BossPoint.SetBossSkin(GlobalSettings.GetBossLevelSkinName(level), StagePlace.Of(level).StageNumber, index == current);
        }
    }

    private void TurnOffAllBossMarkersExcept(MapDistrict kept)
    {
        foreach (var district in Districts)
            district.BossPoint.Object.SetActive(district == kept);
    }

    /// <summary>The district at once, with its points coloured for the level that the player stands at.</summary>
    private Sequence ShowStanding(MapDistrict district, int levelIndex) => NewSequence()
        .Append(ZoomToDistrict(district, 0))
        .Append(ShowDistrictPoints(district))
        .AppendCallback(() => ColorPoints(district, levelIndex));

    private async Task ProgressOut()
    {
        await Animator.Disappear(Alive);
        Finished?.Invoke();
    }

    /// <summary>The map keeps to real time: over a game that stands still it would otherwise never finish.</summary>
    private Sequence NewSequence() => Tween.Sequence().SetClock(Clock.Unscaled).BindTo(this);
}
