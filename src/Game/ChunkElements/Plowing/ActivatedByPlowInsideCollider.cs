/*
 * Waits for the building's OnActivate, then searches the box once and starts the random wait of
 * each piece found.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Plowing;

/// <summary>Brings down the pieces inside a box when their building is ploughed.</summary>
public sealed class ActivatedByPlowInsideCollider : Behaviour
{
    private const int MostPieces = 256;

    public required int LayerMask { get; init; }

    public required BoxCollider BoxCollider { get; init; }

    public required ActivatedByPlowParent PlowActivator { get; init; }

    protected override void OnCreate() => PlowActivator.OnActivate += ActivatePieces;

    protected override void OnDestroy() => PlowActivator.OnActivate -= ActivatePieces;

    private void ActivatePieces()
    {
        // The parent can raise its event more than once, so leaving it here keeps the search to
        // one run.
        PlowActivator.OnActivate -= ActivatePieces;
        var found = new Collider[MostPieces];
        var count = Physics.OverlapBox(Object.Position + BoxCollider.Center, BoxCollider.Size / 2, Object.Rotation, found, LayerMask);
        // Colliders that are not pieces take up slots among the 256 too.
        foreach (var collider in found.AsSpan(0, count))
            collider.Object.Get<ActivatedByPlowChild>()?.Activate(isForce: false);
    }
}
