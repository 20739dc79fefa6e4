using Vantors.Engine.Screens;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Results.Chests;

/// <summary>One chest's place in the row: its buttons, and the ways in which it shows what it held.</summary>
public sealed class ChestSlot
{
    public required Button OpenFreeButton { get; init; }
    public required SimpleRewardedButtonHandler RewardedButton { get; init; }
    public required SceneObject CompleteMark { get; init; }

    /// <summary>The light behind an opened chest.</summary>
    public required SceneObject BackOrange { get; init; }

    /// <summary>By reward type, the text of the amount, whose parent is that currency's icon.</summary>
    public required IReadOnlyDictionary<string, Label> Amounts { get; init; }

    public required ModelView IconGunContainer { get; init; }
    public required FlyingMoney Flight { get; init; }

    public void ShowAmount(string rewardType, int amount)
    {
        var text = Amounts[rewardType];
        text.Text = $"+{amount}";
        text.Object.Parent!.SetActive(true);
    }

    public async Task InitRewardPreview(string rewardType, int actualValue)
    {
        ISkinInfoCustomizeAdapter? skin = rewardType switch
        {
            _ when actualValue == -1 => null,
            RewardTypes.Character when GlobalSettings.GetCharacterSkinInfo(actualValue) is { } part =>
                new CharacterSkinInfoCustomizeAdapter(part),
            RewardTypes.Gun => new WeaponSkinInfoCustomizeAdapter(GlobalSettings.GetWeaponSkinInfo(actualValue)),
            RewardTypes.Helicopter => new HelicopterSkinInfoCustomizeAdapter(GlobalSettings.GetHelicopterSkinInfo(actualValue)),
            _ => null,
        };
        if (skin is null)
            return;

        IconGunContainer.Object.SetActive(true);
        AudioManager.Play(Sounds.OutfitUnlock);
        await skin.BuildPreview(IconGunContainer.Stage);
    }
}
