/*
 * Switches the map's three banner objects and plays their shared animator. A Show method picks the
 * banner, and a Play method then moves it; picking comes first, since the animations choose no
 * banner themselves. The two ways that end in an exit wait for the animator and then clear the
 * banners.
 */
using Vantors.Engine.Animation;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Map;

/// <summary>The banners over the map, of which one shows at a time.</summary>
public sealed class MapText : Behaviour
{
    public required SceneObject MapUnlocked { get; init; }
    public required SceneObject DistrictCompleted { get; init; }
    public required SceneObject WorldCompleted { get; init; }
    public required Animator Animator { get; init; }

    public void TurnOffAllTexts() => ShowOnly(null);

    public void ShowMapUnlocked() => ShowOnly(MapUnlocked);

    public void ShowDistrictCompleted() => ShowOnly(DistrictCompleted);

    public void ShowWorldCompleted() => ShowOnly(WorldCompleted);

    public void PlayInAnimation() => Animator.SetTrigger(MapTriggers.In);

    public void PlayOutAnimation() => PlayToEnd(MapTriggers.Out).Forget(this);

    public void PlayInOutAnimation() => PlayToEnd(MapTriggers.InOut).Forget(this);

    protected override void OnCreate() => TurnOffAllTexts();

    private void ShowOnly(SceneObject? shown)
    {
        // Null equals none of the three, so passing it switches them all off.
        foreach (var banner in (ReadOnlySpan<SceneObject>)[MapUnlocked, DistrictCompleted, WorldCompleted])
            banner.SetActive(banner == shown);
    }

    private async Task PlayToEnd(string trigger)
    {
        Animator.SetTrigger(trigger);
        // Clearing before the animator reaches Finished would cut the exit short.
        await Animator.Reaches(ScreenParts.Finished, Alive);
        TurnOffAllTexts();
    }
}
