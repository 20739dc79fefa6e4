namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>Runs a callback when it is shot or blown up.</summary>
public sealed class HitHandler : HitCounter
{
    public bool UseOnce { get; init; }

    public Action? OnHit { get; set; }

    public bool IsUsed { get; private set; }

    protected override void ApplyDamage()
    {
        if (UseOnce && IsUsed)
            return;

        IsUsed = true;
        OnHit?.Invoke();
    }
}
