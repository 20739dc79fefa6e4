using Vantors.Engine.Drawing.Effects;

namespace Vantors.Content.Templates.Effects;

/// <summary>Registers the effects; a pooled one has the key "Effects/" and the name of its kind.</summary>
public static class EffectTemplates
{
    /// <summary>Plays in real time whenever it is activated.</summary>
    public const string Confetti = "Effects/Confetti";

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate(Confetti, root => root.Add(new ParticleSystem(PropEffects.Confetti) { Clock = Clock.Unscaled }));

        PooledEffect[] effects = [.. WeaponEffects.All, .. BodyEffects.All, .. ExplosionEffects.All, .. PropEffects.All];
        foreach (var effect in effects)
            catalog.AddTemplate($"Effects/{effect.Kind}", effect.Build);
    }
}
