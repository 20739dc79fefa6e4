namespace Vantors.Game.Modes.Cover.Endings;

/// <summary>The cut-scene of a won cover level.</summary>
public sealed class CoverModeWinAnimations : Behaviour
{
    private const float JumpTime = 1;

    /// <summary>The vertical acceleration of a leap.</summary>
    private const float GCoeff = -9.8f;

    /// <summary>Raised at a skip, and at the cut-scene's end whether it was skipped or not.</summary>
    public event Action? Finished;

    public void StartWinAnimation() => new Boarding(this, JumpTime, GCoeff).Begin(new TouchToSkip(FinishAnimation).Finish);

    public void FinishAnimation() => Finished?.Invoke();
}
