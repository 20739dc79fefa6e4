namespace Vantors.Game.LevelContent.Tables;

/// <summary>A twist that is offered for a level: a borrowed weapon, other enemies, perhaps another world.</summary>
public sealed class BonusLevel
{
    public string Id { get; init; } = "";

    public string WeaponName { get; init; } = "";

    /// <summary>The enemies' skin.</summary>
    public string Skin { get; init; } = "";

    public int Reward { get; init; }

    /// <summary>A localisation key.</summary>
    public string Title { get; init; } = "";

    public string Image { get; init; } = "";

    public bool Blood { get; init; } = true;

    public string World { get; init; } = "";
}
