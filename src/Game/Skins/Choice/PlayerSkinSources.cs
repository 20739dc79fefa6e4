using Vantors.Game.Config.Customization;
using Vantors.Game.State;
using static Vantors.Game.Config.Customization.CharacterCustomizationConfig;

namespace Vantors.Game.Skins.Choice;

/// <summary>Sits on a skin that wears the player's wardrobe, and picks its three parts.</summary>
public abstract class PlayerSkinSourceBase : Behaviour
{
    public abstract SkinInfo GetHead();

    public abstract SkinInfo GetBody();

    public abstract SkinInfo GetLegs();
}

/// <summary>What the player has put on.</summary>
public sealed class PlayerSkinSourcePlayer : PlayerSkinSourceBase
{
    public override SkinInfo GetHead() => GlobalSettings.GetCurrentHeadSkinInfo();

    public override SkinInfo GetBody() => GlobalSettings.GetCurrentBodySkinInfo();

    public override SkinInfo GetLegs() => GlobalSettings.GetCurrentLegsSkinInfo();
}

/// <summary>The set that the skin choice has named for this hostage.</summary>
public sealed class PlayerSkinSourceHostage : PlayerSkinSourceBase
{
    public override SkinInfo GetHead() => Part(SkinType.Head);

    public override SkinInfo GetBody() => Part(SkinType.Body);

    public override SkinInfo GetLegs() => Part(SkinType.Legs);

    private SkinInfo Part(SkinType type) => GlobalSettings.GetCharactersConfig().GetSkinInfo(type, HostageSkins.AdditionalInfo(Object))!;
}
