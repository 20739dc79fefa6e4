using Vantors.Engine.Animation;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Bosses;

/// <summary>The ribbon that warns of a boss or a hard level has opened.</summary>
public sealed record BossMessageShownEvent : GameEvent;

/// <summary>That ribbon has gone.</summary>
public sealed record BossMessageHiddenEvent : GameEvent;

/// <summary>The ribbon that warns of a boss or a hard level. It stays until shortly after play has begun.</summary>
public sealed class BossMessage : BaseScreen
{
    private const float SecondsIntoGame = 0.5f;

    private bool _waitForClose = true;

    public required Animator RibbonAnimator { get; init; }

    public required SceneObject BossRibbon { get; init; }

    public required SceneObject HardRibbon { get; init; }

    public override UIScreens GetScreenType() => UIScreens.BossMessage;

    public override Task Show()
    {
        EventBus.Dispatch(new BossMessageShownEvent());
        RegisterScreenAnimator(RibbonAnimator);
        return base.Show();
    }

    public void Init(LevelType type)
    {
        BossRibbon.SetActive(type != LevelType.Hard);
        HardRibbon.SetActive(type == LevelType.Hard);
    }

    // A popup that hides the ribbon ends its wait, and resets its close animation.
    protected override void OnEnable() => _waitForClose = true;

    protected override void OnUpdate()
    {
        if (!_waitForClose || !Data.LevelState.GameStarted)
            return;

        _waitForClose = false;
        CloseSoon().Forget(this);
    }

    protected override void OnCloseAnimationFinished()
    {
        EventBus.Dispatch(new BossMessageHiddenEvent());
        base.OnCloseAnimationFinished();
    }

    private async Task CloseSoon()
    {
        await Wait.Seconds(SecondsIntoGame, WhileActive, Clock.Unscaled);
        Close();
    }
}
