namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>
/// Sits on a wreck and sets off its hidden explosive in a classic level, where no <see cref="ShouldExplodeEvent"/> is heard, by
/// reporting it as shot.
/// </summary>
public sealed class WreckBlast : Behaviour
{
    public required Explosive Explosive { get; init; }

    // PENDING(props): report the explosive as shot, in classic modes
}
