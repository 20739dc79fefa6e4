/*
 * Breaks on the first shot or blast by switching the collider off and swapping the intact object
 * for the broken one; the flag is never cleared, so later hits change nothing.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>A prop that the first hit turns into its broken look.</summary>
public sealed class ImmediateStateChanger : HitCounter
{
    private bool _isDestroyed;

    public required SceneObject ObjectToDisable { get; init; }

    public required SceneObject ObjectToEnable { get; init; }

    public required Collider Collider { get; init; }

    protected override void ApplyDamage()
    {
        if (_isDestroyed)
            return;

        _isDestroyed = true;
        Collider.Enabled = false;
        ObjectToDisable.SwapFor(ObjectToEnable);
    }
}
