using Vantors.Engine.Tweens;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Hud;

/// <summary>One level of a stage, as a point that is ticked off once the level is passed.</summary>
public sealed class MainMenuMapPoint : Behaviour
{
    private const float SecondsToComplete = 0.75f;

    public required SceneObject IconParent { get; init; }

    public required SceneObject BossImage { get; init; }

    public required ProgressPoint Tick { get; init; }

    /// <summary>The current point pulses before its level, and is ticked off after it.</summary>
    public void Init(LevelType pointType, bool passed, bool isCurrent, bool isMainScreen)
    {
        BossImage.SetActive(pointType == LevelType.Boss);
        Tick.SetStateNoAnimation(passed);
        if (passed || !isCurrent)
            return;

        if (isMainScreen)
            StartYoYo(IconParent);
        else
            this.After(SecondsToComplete, () => Tick.SetState(true));
    }

    private static void StartYoYo(SceneObject target)
    {
        target.LocalScale = new Vector3(1.3f);
        Tween.Scale(target, 0.9f, 0.4f).SetEase(Ease.InOutSine).SetLoops(Tween.Endless, LoopKind.Yoyo);
    }
}
