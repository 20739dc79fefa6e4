using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>A paint ball of a random colour, which is also that of its splash and of the death that it deals.</summary>
public sealed class ColorSphereBulletController : BulletController
{
    private readonly List<ParticleSystem> _splash = [];

    public required IReadOnlyList<Color> AvailableColors { get; init; }

    public required IReadOnlyList<ParticleSystem> ParticleSystems { get; init; }

    /// <summary>Tints the ball itself.</summary>
    public MaterialProps Paint { get; init; } = new();

    protected override void OnEnable()
    {
        var color = Rand.Pick(AvailableColors);
        Effects = Effects with { TargetColor = color };
        Paint.Tint = color;
        Trail?.Color = color;
        Dye(ParticleSystems);
    }

    protected override void ProcessInstantiatedHitEffect(SceneObject hitEffect)
    {
        _splash.Clear();
        hitEffect.CollectInChildren(_splash);
        Dye(_splash);
        hitEffect.SetParent(null, keepWorldPose: true);
        AudioManager.Play(Sounds.HitFun);
    }

    private void Dye(IReadOnlyList<ParticleSystem> systems)
    {
        for (var i = 0; i < systems.Count; i++)
            systems[i].StartColor = Effects.TargetColor;
    }
}
