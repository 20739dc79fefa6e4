using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Characters;

/// <summary>Tells the skin of a hit character which blood to show and how to die.</summary>
public sealed record PlayerBulletEffect
{
    private static readonly PlayerBulletEffect Default = new();
    private static readonly PlayerBulletEffect Custom = new() { IsCustomBlood = true };

    /// <summary>Use the two kinds below instead of the skin's own blood.</summary>
    public bool IsCustomBlood { get; init; }

    public PoolItemType DamageBloodEffect { get; init; } = PoolItemType.None;

    public PoolItemType KillBloodEffect { get; init; } = PoolItemType.None;

    public Color StunColor { get; init; } = Color.Black;

    /// <summary>The killed body dissolves from the point of the hit.</summary>
    public bool IsCustomDeath { get; init; }

    /// <summary>How long the dissolve takes, in real seconds.</summary>
    public float DeathTime { get; init; } = 1;

    /// <summary>The colour in which the dissolve ends.</summary>
    public Color TargetColor { get; init; } = Color.Black;

    public static PlayerBulletEffect GetDefault() => Default;

    /// <summary>An effect that shows no blood at all.</summary>
    public static PlayerBulletEffect GetCustom() => Custom;
}
