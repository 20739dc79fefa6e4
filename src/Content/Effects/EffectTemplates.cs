namespace Vantors.Content.Effects;

/// <summary>Registers the effects; each has the key "Effects/" and the name of its pool kind.</summary>
public static class EffectTemplates
{
    public static void Register(AssetCatalog catalog)
    {
        PooledEffect[] effects =
        [
            .. WeaponEffects.All, .. BodyEffects.All, .. ExplosionEffects.All, .. PropEffects.All, .. ShieldEffects.All,
            .. GiantEffects.All, .. DebrisEffects.All,
        ];
        foreach (var effect in effects)
            catalog.AddTemplate($"Effects/{effect.Kind}", effect.Build);
    }
}
