/*
 * Passes a hit on to other props: a shot or a blast, whatever its strength, searches the box for
 * colliders and wakes the script-activated prop on each one's object.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A catch that, when shot or blown up, wakes every <see cref="RigidbodyScriptActivated"/> inside a box.</summary>
public sealed class ActivatedByHitInsideCollider : Behaviour, IHitTarget, IExplosionTarget
{
    /// <summary>
    /// Reused by each search, which can therefore return at most 20 colliders.
    /// </summary>
    private readonly Collider[] _found = new Collider[20];
    private bool _isUsed;

    public bool UseOnce { get; init; }

    public required int LayerMask { get; init; }

    public Triggers TriggerInteraction { get; init; }

    public required BoxCollider ActivateCollider { get; init; }

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction) => Activate();

    public void Explode(Explosive bomb, float explosionRadius) => Activate();

    private void Activate()
    {
        if (UseOnce && _isUsed)
            return;

        _isUsed = true;
        var box = ActivateCollider;
        var count = Physics.OverlapBox(box.Bounds.Center, box.Size / 2, box.Object.Rotation, _found, LayerMask, TriggerInteraction);
        // Only the first count entries belong to this search; later ones may be left from an
        // earlier one. Objects without the component are skipped, and props already awake ignore
        // the call.
        foreach (var collider in _found.AsSpan(0, count))
            collider.Object.Get<RigidbodyScriptActivated>()?.DoActivate();
    }
}
