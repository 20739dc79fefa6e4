using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Services.Pooling;

namespace Vantors.Content.Effects;

/// <summary>The look of one pool kind. It goes back to the pool when its last particle is gone.</summary>
internal sealed record PooledEffect(PoolItemType Kind, Emitter[] Layers, float Scale = 1)
{
    public void Build(SceneObject root)
    {
        // The scale is the child's, because those who spawn an effect may set the root's.
        var child = root.AddChild("Particles");
        child.LocalScale = new Vector3(Scale);
        var particles = child.Add(new ParticleSystem(Layers));
        root.Add(new PoolItemParticleSystem { LifeTime = particles.Duration, ParticleSystems = [particles] });
    }
}
