namespace Vantors.Game.Config.Tuning;

/// <summary>The look of the floating damage numbers.</summary>
public sealed class HitConfig
{
    public const string Key = "Configs/HitConfig.asset";

    public HitParams HitParams { get; init; }
}

/// <summary>A look for each cause of damage; squashing and traps count as explosions.</summary>
public readonly record struct HitParams(HitScaleColor Shot, HitScaleColor HeadShot, HitScaleColor Explosion);

/// <summary>The size and colour of a damage number.</summary>
public readonly record struct HitScaleColor(float Scale, Color Color);
