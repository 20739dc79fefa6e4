namespace Vantors.Game.Config.Worlds;

/// <summary>A world of the classic modes: around a tower, along a street or over cottages.</summary>
public sealed class WorldInfoAroundTower : WorldInfoBase
{
    public IReadOnlyList<TextAssetLink> Roofs { get; init; } = [];

    public string HostageSkin { get; init; } = WorldsSettings.DefaultSkin;

    public string EnemySkin { get; init; } = WorldsSettings.DefaultSkin;

    public string EnemyHeroicSkin { get; init; } = WorldsSettings.DefaultSkin;

    public TextAssetLink RandomRoof => Rand.Pick(Roofs);
}

/// <summary>A world of cover levels.</summary>
public class WorldInfoCover : WorldInfoBase
{
    public string HostageSkin { get; init; } = WorldsSettings.DefaultSkin;

    public string EnemySkin { get; init; } = WorldsSettings.DefaultSkin;

    public string EnemyStrongSkin { get; init; } = WorldsSettings.DefaultSkin;

    public string EnemyArmoredSkin { get; init; } = WorldsSettings.DefaultSkin;

    public string EnemyArmoredExplosiveSkin { get; init; } = WorldsSettings.DefaultSkin;
}

/// <summary>A world of destroy-boss levels.</summary>
public sealed class WorldInfoDestroyBoss : WorldInfoCover;

/// <summary>A world of boss levels.</summary>
public sealed class WorldInfoBoss : WorldInfoBase
{
    public string BossSkin { get; init; } = WorldsSettings.DefaultSkin;
}
