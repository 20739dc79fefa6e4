/*
 * Swaps a whole wall for its pieces and throws those within reach of the blast. OnCreate gathers
 * the pieces from under PiecesRoot, and Enable and Disable decide whether blasts count. Every
 * accepted blast runs Break and then goes through the pieces, so a later one can widen the hole.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>A wall in which a blast opens a hole of its own radius.</summary>
public sealed class WallDestroyer : Behaviour, IExplosionTarget, IActivatedElement
{
    private List<RigidBody> _pieces = [];
    private bool _isActive;

    public required SceneObject FullWall { get; init; }

    public required Collider HitCollider { get; init; }

    public required SceneObject PiecesRoot { get; init; }

    public void Init() => _isActive = false;

    public void Enable() => _isActive = true;

    public void Disable() => _isActive = false;

    public void Explode(Explosive bomb, float explosionRadius)
    {
        if (!_isActive || !bomb.DestroyWalls)
            return;

        Break();
        var center = bomb.GetCenter();
        foreach (var (index, piece) in _pieces.Index())
        {
            // Only pieces still held as kinematic and within the bomb's radius are freed. With a
            // radius of 3, one at 2.5 flies and one at 3.2 stays.
            if (!piece.IsKinematic || Vector3.Distance(piece.Object.Position, center) > bomb.ExplosionRadius)
                continue;

            piece.Release();
            piece.Object.Layer = Layers.Soft;
            // With half pieces on, even indexes are hidden: of pieces 0 to 3, only 1 and 3 remain.
            piece.Object.SetActive(index % 2 == 1 || !GlobalSettings.PerformanceHalfPieces);
            piece.AddExplosionForce(bomb.ExplosionForce, center, explosionRadius);
        }
    }

    protected override void OnCreate() => _pieces = PiecesRoot.GetAllInChildren<RigidBody>();

    private void Break()
    {
        // As a trigger the collider stops nothing, but later blasts still find the wall by it.
        HitCollider.IsTrigger = true;
        // PiecesRoot is spared because it holds the pieces about to be shown.
        foreach (var child in Object.Children.Where(child => child != PiecesRoot))
            child.SetActive(false);
        FullWall.SwapFor(PiecesRoot);
    }
}
