using Vantors.Game.Config;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Modes.Classic.Generators;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Classic.Sequence;

/// <summary>Turns the screens to play, and waits while the intro carries the camera to the start chunk.</summary>
public sealed class DefaultStartAnimationElement : ILevelSequenceElement
{
    private bool _isAnimationFinished;

    private static ScreenManager Screens => ScreenManager.Instance;

    public async Task Start(SequenceContext context)
    {
        ShowPlayScreens();
        StartIntro(Data.LevelState.Mode, context.Get<LevelGenerator>(ContextTags.LevelGenerator).Patterns);
        HelicopterSoundController.SetHelicopterSound(HelicopterSoundVolume.Transition);
        Data.LevelState.OnLevelStartAnimation();
        await Wait.Until(() => _isAnimationFinished, context.Cancellation);

        if (!RemoteConfigWrapper.AimAutoshoot)
            return;
        Screens.Show(UIScreens.AimCursor, showInNotHide: true).Forget();
        Screens.Show(UIScreens.TutorialAimCursor).Forget();
    }

    private static void ShowPlayScreens()
    {
        Screens.Show(UIScreens.GameScreen).Forget();
        if (Screens.TryGetScreen<LevelBar>() is not { } bar)
            return;

        bar.EnableProgress(true);
        bar.TurnOffGearsIcon();
    }

    private void StartIntro(GameMode mode, IReadOnlyList<PatternController> patterns)
    {
        var rotateTo = -patterns[^Var.StartFromChunk].Object.Get<RoundPatternBounds>()?.StartYaw;
        ModeServicesFabric.GetStartGameAnimation(mode, patterns, Data.SceneLinks.CameraPivot, rotateTo)
            .Play(() => _isAnimationFinished = true);
    }
}
