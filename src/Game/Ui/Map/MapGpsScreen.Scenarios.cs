/*
 * Builds the animation that follows a won level, as tween sequences put together in advance and
 * then played by the clock. Init loads the map, picks a scenario by the place of the won level,
 * and appends the closing of the panel to the sequence it gets back. Scenarios that wait for the
 * player return the paused sequence from AfterTap, so whatever is appended to it, the closing
 * included, runs after the tap. After the last district of a map, ChangeMap swaps in the next map
 * while the panel is out of sight.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Tweens;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Map;

// The scenarios that show the progress just made. Each gives the sequence that its ending is appended to.
public sealed partial class MapGpsScreen
{
    private const float TravelSeconds = 2;

    /// <summary>Plays the scenario for a level that was won, when the saved level has already moved on.</summary>
    /// <param name="isVeryFirstShow">The level ended the first stage, which opens the map.</param>
    public void Init(StagePlace won, bool isVeryFirstShow)
    {
        var stageIndex = isVeryFirstShow ? 0 : won.StageIndex;
        var district = Load(stageIndex, winscreen: true);
        LoadingAnimator.SetTrigger(MapTriggers.Hide);
        // Load has already read the level types of the won stage by now. The scenario is built
        // after this call, so the types of the next stage are read after it.
        StageStructureGenerator.CheckRegenerateStageStructure(Var.CurrentLevel);
        var scenario = isVeryFirstShow ? VeryFirstShow() : ScenarioAfter(won, district);
        scenario.AppendInterval(0.25f).AppendCallback(() => ProgressOut().Forget(this));
    }

    private Sequence ScenarioAfter(StagePlace won, MapDistrict district)
    {
        TurnOffAllBossMarkersExcept(district);
        if (!won.IsBossLevel)
            return ShowSimpleLevelScenario(district, won).AppendInterval(0.8f);

        // The last district has no neighbour on this map to travel to, so its scenario changes the
        // map instead.
        return district == Districts[^1] ? ShowLastBossLevelScenario(district, won) : ShowBossLevelScenario(district, won);
    }

    private Sequence VeryFirstShow()
    {
        var opening = ZoomOut(0, zoomOutBoss: false)
            .AppendInterval(0.35f)
            .AppendCallback(MapText.ShowMapUnlocked).AppendCallback(MapText.PlayInAnimation)
            .AppendInterval(0.5f);
        return AfterTap(opening).AppendCallback(MapText.PlayOutAnimation).AppendInterval(0.75f)
            .Append(TravelTo(Districts[0])).AppendInterval(1);
    }

    /// <summary>
    /// With a won index of 2, points 0 and 1 stand green, 2 yellow and the rest gray; after 0.85
    /// seconds point 2 turns green as well. The boss is the last of the map points, so its index
    /// works the same way.
    /// </summary>
    private Sequence ShowSimpleLevelScenario(MapDistrict district, StagePlace won)
    {
        var point = district.GetMapPoints()[won.LevelOnStageIndex];
        var sequence = ShowStanding(district, won.LevelOnStageIndex).AppendInterval(0.85f);
        return won.IsBossLevel
            ? sequence.AppendCallback(point.PlayBossInAnimation).AppendCallback(point.SetupGreen)
            : sequence.AppendCallback(point.Complete);
    }

    private Sequence ShowBossLevelScenario(MapDistrict district, StagePlace won)
    {
        var next = DistrictOf(won.StageIndex + 1);
        // This leaves the next district's points yellow. They are still hidden, and TravelTo turns
        // them gray before it reveals them.
        SetPointTypes(next, won.StageIndex + 1);
        var victory = CompleteDistrict(district, won)
            .AppendCallback(MapText.ShowDistrictCompleted).AppendCallback(MapText.PlayInOutAnimation)
            .Append(TravelFrom(district));
        return AfterTap(victory).Append(TravelTo(next)).AppendInterval(1);
    }

    private Sequence ShowLastBossLevelScenario(MapDistrict district, StagePlace won)
    {
        var victory = CompleteDistrict(district, won)
            .AppendCallback(MapText.ShowWorldCompleted).AppendCallback(MapText.PlayInAnimation)
            .AppendCallback(() => this.After(0.35f, () => ConfettiParticles.SetActive(true)))
            .Append(TravelFrom(district));
        // ChangeMap is not awaited, so the 6 seconds have to cover the whole change before the
        // panel closes. AfterMapChange alone takes 1 second of pause and 2 of zoom, plus 0.05 for
        // each point and a last 0.05.
        return AfterTap(victory).AppendCallback(MapText.PlayOutAnimation)
            .AppendCallback(() => ChangeMap(won.StageIndex + 1).Forget(this)).AppendInterval(6);
    }

    private Sequence CompleteDistrict(MapDistrict district, StagePlace won) => ShowSimpleLevelScenario(district, won)
        .AppendInterval(0.5f)
        .Append(HideDistrictPoints(district, 0.03f))
        .AppendInterval(0.45f)
        .AppendCallback(district.ShowWinParticles)
        .AppendInterval(0.15f)
        .AppendCallback(district.Complete)
        .AppendInterval(0.75f);

    /// <summary>
    /// The other bosses were switched off by ScenarioAfter, so they fade back in, starting 0.5
    /// seconds into the 2 seconds of zoom.
    /// </summary>
    private Sequence TravelFrom(MapDistrict district) =>
        ZoomOut(TravelSeconds, zoomOutBoss: false).Join(AnimateBossMarkers(district, isIn: true, 0.5f));

    /// <summary>Zooms onto a district that is new to the player, and lays out its levels.</summary>
    private Sequence TravelTo(MapDistrict district) => ZoomToDistrict(district, TravelSeconds)
        .Join(AnimateBossMarkers(district, isIn: false, 0))
        .AppendCallback(ForEach(district.GetMapPoints(), point => point.SetupGray()))
        .Append(ShowDistrictPoints(district, 0.05f));

    /// <summary>An empty sequence that waits until another is over and the player has tapped.</summary>
    private Sequence AfterTap(Sequence before)
    {
        // Pausing lets callers append their steps right away, although none of them plays until
        // the tap.
        var afterPause = NewSequence().Pause();
        before.OnComplete(ShowTapToContinue);
        return afterPause;

        void ShowTapToContinue()
        {
            TapToContinueButton.Clicked += OnTapToContinueClicked;
            TapToContinueButton.Object.SetActive(true);
        }

        void OnTapToContinueClicked()
        {
            // The handler removes itself, so each wait answers to one tap.
            TapToContinueButton.Clicked -= OnTapToContinueClicked;
            TapToContinueButton.Object.SetActive(false);
            afterPause.Play();
        }
    }

    /// <summary>
    /// The order matters: the old map is removed once the panel has disappeared, and the journey on
    /// the new map starts once the panel is back and idle.
    /// </summary>
    private async Task ChangeMap(int nextMapStage)
    {
        LoadingAnimator.SetTrigger(MapTriggers.Show);
        await Animator.Disappear(Alive);
        InitNextMap(nextMapStage);
        Animator.SetTrigger(MapTriggers.ForceIn);
        await Animator.Reaches(ScreenParts.Idle, Alive);
        LoadingAnimator.SetTrigger(MapTriggers.Hide);
        AfterMapChange();
    }

    private void InitNextMap(int nextMapStage)
    {
        MapParent.RemoveChildren();
        ConfettiParticles.SetActive(false);
        // The focus belongs to the map just removed, so it is cleared, and the new map starts out
        // shown whole.
        _focus = null;
        _closeness = 0;
        // Here the world's number comes from the saved level itself, not the one before it. With
        // 10 levels to a stage and 12 districts, level 131 gives world 2, while 130 would still
        // give world 1.
        Load(nextMapStage, winscreen: false);
    }

    private void AfterMapChange() => NewSequence().AppendInterval(1).Append(TravelTo(Districts[0]));
}
