using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Modes.Classic.Generators;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Classic.Sequence;

/// <summary>Turns the screens to play, and waits while the intro carries the camera to the start chunk.</summary>
public sealed class DefaultStartAnimationElement : ILevelSequenceElement
{
    private bool _isAnimationFinished;

    public async Task Start(SequenceContext context)
    {
        AimScreens.ShowCrosshair();
        ScreenManager.Instance.TryGetScreen<LevelBar>()?.TurnToPlay();
        StartLevelAnimation(Data.LevelState.Mode, context.Get<LevelGenerator>(ContextTags.LevelGenerator).Patterns);
        HelicopterSoundController.SetHelicopterSound(HelicopterSoundVolume.Transition);
        Data.LevelState.OnLevelStartAnimation();
        await Wait.Until(() => _isAnimationFinished, context.Cancellation);
        AimScreens.ShowAimCursor();
    }

    private void StartLevelAnimation(GameMode mode, IReadOnlyList<PatternController> patterns)
    {
        var rotateTo = -patterns[^Var.StartFromChunk].Object.Get<RoundPatternBounds>()?.StartYaw;
        ModeServicesFabric.GetStartGameAnimation(mode, patterns, Data.SceneLinks.CameraPivot, rotateTo)
            .Play(() => _isAnimationFinished = true);
    }
}
