using Vantors.Engine.Tweens;

namespace Vantors.Game.Ui.Elements;

/// <summary>Lets a tutorial's prompt bob and breathe.</summary>
public sealed class tutorialTextScript : Behaviour
{
    protected override void OnStart()
    {
        Tween.MoveLocal(Object, Object.LocalPosition with { Y = 145 }, 0.5f).BackAndForth();
        Tween.Scale(Object, 0.95f, 0.5f).BackAndForth();
    }
}

/// <summary>Lets the prompt to start pulse.</summary>
public sealed class TapToStartScript : Behaviour
{
    protected override void OnStart() => Tween.Scale(Object, 0.9f, 0.4f).BackAndForth();
}

file static class PromptMotions
{
    public static void BackAndForth(this Tween tween) =>
        tween.SetEase(Ease.InOutSine).SetLoops(Tween.Endless, LoopKind.Yoyo).SetClock(Clock.Unscaled);
}
