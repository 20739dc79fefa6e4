/*
 * Relays a single blast: each listed target that can take one gets the same bomb and radius, then
 * the listed elements are enabled, and the callback runs last.
 */
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>Passes the first blast that reaches it on to other objects.</summary>
public sealed class ExplosionHandler : Behaviour, IExplosionTarget
{
    private bool _isActive = true;

    public List<SceneObject> ExplosionTargets { get; set; } = [];

    public List<SceneObject> ActivateElements { get; set; } = [];

    public Action? OnExplosion { get; set; }

    public void Explode(Explosive bomb, float explosionRadius)
    {
        if (!_isActive)
            return;

        // Cleared before the relay, so a target that passes the blast back here finds the handler
        // spent.
        _isActive = false;
        ExplosionTargets.ForEach(target => target.Get<IExplosionTarget>()?.Explode(bomb, explosionRadius));
        ActivateElements.ForEach(element => element.Get<IActivatedElement>()?.Enable());
        OnExplosion?.Invoke();
    }
}
