using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Config.Customization;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Services;
using Vantors.Game.Skins.Choice;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Goes through all that is registered, and finds what no player would ever meet.</summary>
public sealed class ReachedContentTests : ShippedContentTest
{
    /// <summary>The enemies and hostages whom no world, mission or family of characters puts on, and why they are there.</summary>
    private static readonly Dictionary<string, string> Unworn = new()
    {
        ["guard"] = "the debug menu dresses any level in it",
        ["scarred"] = "the debug menu dresses any level in it",
        ["red"] = "the debug menu dresses any level in it",
        ["orange"] = "the debug menu dresses any level in it",
        ["purple"] = "the debug menu dresses any level in it",
        ["ZombieHalf"] = "the debug menu dresses any level in it",
        ["ZombieDelayed"] = "the debug menu dresses any level in it",
        ["Player"] = "the debug menu shows the player's own outfit on others",
        ["RandomSet"] = "the debug menu shows the wardrobe on others",
        ["RandomParts"] = "the debug menu shows the wardrobe on others",
    };

    /// <summary>Nothing is sold for money, and there is no chest room.</summary>
    private static readonly UIScreens[] WithoutScreen =
    [
        UIScreens.LuckyChest, UIScreens.ChestRoom, UIScreens.PlaceDynamiteScreen, UIScreens.BankScreen, UIScreens.PurchaseWaitScreen,
        UIScreens.GunOfferScreen, UIScreens.GunOfferExtendedScreen, UIScreens.StarterPackScreen, UIScreens.StarterPackExtendedScreen,
        UIScreens.GearsOfferScreen,
    ];

    /// <summary>All but the giants, whom their levels name.</summary>
    private static IEnumerable<HealthType> Families =>
        Enum.GetValues<HealthType>().Except([HealthType.BossModeGiant, HealthType.DestroyBoss]);

    public ReachedContentTests()
    {
        LoadConfiguration();
        LevelServices.Init(isGameplay: false);
    }

    [Fact]
    public void Every_gun_is_sold_or_owned_from_the_start()
    {
        int[] offered =
        [
            RemoteConfigWrapper.WeaponDefaultSkinId, .. RemoteConfigWrapper.GunsOrderSoft, .. RemoteConfigWrapper.GunsOrderGearsAndSoft,
        ];
        foreach (var gun in Asset.Require<WeaponCustomizationConfig>(WeaponCustomizationConfig.Key).SkinInfos)
            Expect(offered.Contains(gun.Id), $"No shop ever shows the gun {gun.Name}: its id {gun.Id} is in neither guns_order.");

        AssertNoFaults();
    }

    [Fact]
    public void Every_family_of_characters_has_a_skin()
    {
        foreach (var family in Families)
            Expect(SkinsOf(family).Count > 0, $"The family {family} has no skin.");

        AssertNoFaults();
    }

    [Fact]
    public void Every_skin_is_worn_somewhere()
    {
        var named = ShippedConfigs.AllValues().Where(value => value.Member.EndsWith("Skin") || value.Member.StartsWith("Skin"))
            .Select(value => value.Value).OfType<string>()
            .Concat(BonusLevelsConfig.Instance.Levels.Select(level => level.Skin))
            .Concat(new BossEventConfig().Levels.Select(level => level.BossId))
            .ToHashSet();
        var families = Families.SelectMany(SkinsOf).ToHashSet();

        foreach (var table in (string[])[CharacterSkinConfig.EnemyKey, CharacterSkinConfig.HostageKey])
        {
            foreach (var skin in Asset.Require<CharacterSkinConfig>(table).Skins)
            {
                var isWorn = named.Contains(skin.Name) || families.Contains(skin.DefaultPrefab) || families.Contains(skin.CoverPrefab);
                Expect(isWorn || Unworn.ContainsKey(skin.Name), $"{table}: nobody wears \"{skin.Name}\"");
            }
        }

        AssertNoFaults();
    }

    [Fact]
    public void Every_screen_has_its_template_and_all_of_its_texts()
    {
        var store = new SceneObject("Store");
        store.SetActive(false);
        var mapping = Asset.Require<UIPrefabMapping>(UIPrefabMapping.Key);
        foreach (var id in Enum.GetValues<UIScreens>().Except(WithoutScreen))
            Expect(mapping.Mapping.Any(row => row.Type == id), $"The screen {id} has no template.");

        foreach (var key in Catalog.KeysOf<Template>().Where(key => key.StartsWith("Screens/") || key.StartsWith("Headers/")))
        {
            foreach (var text in Asset.Require<Template>(key).Instantiate(store).GetAllInChildren<LocalisedString>(includeInactive: true))
            {
                if (text.Id.Length > 0)
                    ExpectText(text.Id, key);
            }
        }

        AssertNoFaults();
    }

    private static HashSet<Template?> SkinsOf(HealthType family)
    {
        var skins = new HashSet<Template?>();
        foreach (var mode in (GameMode[])[GameMode.AroundTower, GameMode.Cover])
        {
            Data.LevelState.Mode = mode;
            skins.Add(KillableSkinGenerator.GetSkin(family));
        }

        skins.Remove(null);
        return skins;
    }
}
