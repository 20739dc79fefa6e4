using Vantors.Game.Config.Customization;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Choice;

/// <summary>Sits on an enemy skin and picks its head, body and legs.</summary>
public abstract class EnemyPartsSourceBase : Behaviour
{
    protected static CharacterCustomizationConfig Wardrobe => GlobalSettings.GetCharactersConfig();

    public Template GetHeadPrefab() => GetPrefab(SkinType.Head);

    public Template GetBodyPrefab() => GetPrefab(SkinType.Body);

    public Template GetLegsPrefab() => GetPrefab(SkinType.Legs);

    protected abstract Template GetPrefab(SkinType type);
}

/// <summary>Always the same head, body and legs.</summary>
public sealed class EnemyPartsSourceFixed : EnemyPartsSourceBase
{
    public required Template HeadPrefab { get; init; }

    public required Template BodyPrefab { get; init; }

    public required Template LegsPrefab { get; init; }

    protected override Template GetPrefab(SkinType type) => type switch
    {
        SkinType.Head => HeadPrefab,
        SkinType.Body => BodyPrefab,
        _ => LegsPrefab,
    };
}

/// <summary>The set of the player's wardrobe that the skin choice has named.</summary>
public class EnemyPartsSourceCustomPlayer : EnemyPartsSourceBase
{
    protected virtual string SetName => Data.Preferences.EnemyCustomSkinAdditionalInfo;

    protected override Template GetPrefab(SkinType type) => Wardrobe.GetSkinInfo(type, SetName)!.Prefab!;
}

/// <summary>The wardrobe set that is named for the heroic enemies of a cover level.</summary>
public sealed class HeroicPartsSourceCustomPlayer : EnemyPartsSourceCustomPlayer
{
    protected override string SetName => HeroicSkins.CoverName;
}

/// <summary>One whole set of the player's wardrobe, by chance.</summary>
public sealed class EnemyPartsSourceRandomSetPlayer : EnemyPartsSourceCustomPlayer
{
    protected override string SetName => field ??= Rand.Pick(Wardrobe.GetSkinSetsNames());
}

/// <summary>Three parts of the player's wardrobe, each by chance.</summary>
public sealed class EnemyPartsSourceRandomPartPlayer : EnemyPartsSourceBase
{
    protected override Template GetPrefab(SkinType type) => Wardrobe.GetRandomSkinInfo(type)!.Prefab!;
}

/// <summary>The enemy uniform that the skin choice has named; the plain guard for any other name.</summary>
public class EnemyPartsSourceTerroristSkinType : EnemyPartsSourceBase
{
    protected virtual string GetSkinName() => Data.Preferences.EnemyCustomSkinAdditionalInfo;

    protected override Template GetPrefab(SkinType type)
    {
        var part = type.ToString().ToLowerInvariant();
        var name = GetSkinName() switch
        {
            "guard" => $"Guard {part} plane",
            "scarred" => $"Scarred {part}",
            "snowman" => $"Snowman {part}",
            "burger" => $"Burger {part}",
            _ => $"Guard {part}",
        };
        return Asset.Require<Template>($"Characters/Parts/{name}.prefab");
    }
}

/// <summary>The uniform that is named for the heroic enemies of a cover level.</summary>
public sealed class HeroicPartsSourceTerroristSkinType : EnemyPartsSourceTerroristSkinType
{
    protected override string GetSkinName() => HeroicSkins.CoverName;
}
