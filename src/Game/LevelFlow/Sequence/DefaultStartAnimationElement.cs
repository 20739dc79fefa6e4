using Vantors.Game.Config;
using Vantors.Game.LevelFlow.Generators;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.LevelFlow.Sequence;

/// <summary>Turns the screens to play, and waits while the intro carries the camera to the start chunk.</summary>
public sealed class DefaultStartAnimationElement : ILevelSequenceElement
{
    private bool _isAnimationFinished;

    private static ScreenManager Screens => ScreenManager.Instance;

    public async Task Start(SequenceContext context)
    {
        var patterns = context.Get<LevelGenerator>(ContextTags.LevelGenerator).Patterns;
        Screens.Show(UIScreens.GameScreen).Forget();
        // PENDING(hud): if (Screens.TryGetScreen(UIScreens.LevelBar) is LevelBar bar) { EnableProgress(true); TurnOffEnergyIcon(); TurnOffGearsIcon(); }

        var mode = Data.LevelState.Mode;
        var rotateTo = mode == GameMode.AroundTower ? -patterns[^Var.StartFromChunk].Object.Require<RoundPatternBounds>().StartYaw : (float?)null;
        ModeServicesFabric.GetStartGameAnimation(mode, patterns, Data.SceneLinks.CameraPivot, rotateTo).Play(() => _isAnimationFinished = true);
        HelicopterSoundController.SetHelicopterSound(HelicopterSoundVolume.Transition);
        Data.LevelState.OnLevelStartAnimation();
        await Wait.Until(() => _isAnimationFinished, context.Cancellation);

        if (!RemoteConfigWrapper.AimAutoshoot)
            return;
        // PENDING(hud): Screens.Show(UIScreens.AimCursor, showInNotHide: true).Forget(); Screens.Show(UIScreens.TutorialAimCursor).Forget();
    }
}
