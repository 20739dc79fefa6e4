using Vantors.Game.Config.CharacterSkins;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>The one list of what is registered although no level, event, mission or screen brings it up, with the reasons.</summary>
internal static class UnmetContent
{
    private const string ForDebugging = "the debug menu offers it for any level";

    private static readonly (string Kind, string[] Names, string Reason)[] List =
    [
        (CharacterSkinConfig.EnemyKey, ["orange", "purple"], "enemies wear red"),
        (CharacterSkinConfig.EnemyKey, ["ZombieDelayed"], "it bursts 0.9 s after its death, and would be shot at once more"),
        (CharacterSkinConfig.EnemyKey, ["cockroach"], "it is as low as the railings of a floor"),
        (CharacterSkinConfig.EnemyKey, ["Player", "RandomSet", "RandomParts"], ForDebugging),
        (CharacterSkinConfig.HostageKey, ["Player"], ForDebugging),
        (CharacterSkinConfig.HeroicKey, ["berserker"], "his horns look like those of a strong chaser, who falls sooner"),
        (CharacterSkinConfig.HeroicKey, ["Zombie", "snowman", "burger", "purple", "Player", "Pirate"], ForDebugging),
        (
            "skins of chasers",
            [
                .. from name in (string[])
                [
                    "Robot", "Coloured", "HalfBody", "DelayedDeath", "Wardrobe", "RandomSet", "RandomParts",
                    "HeroicColoured", "HeroicNamed", "HeroicUniform", "HeroicWardrobe",
                ]
                select $"Characters/Skins/Running/{name}.prefab",
            ],
            ForDebugging),
        ("chunks", ["ChunksData/boss_plain_01.bytes", "ChunksData/cover_plain_01.bytes"], "the debug menu films and tries things there"),
        ("templates of chunks", ["Gadgets/FixedBridge"], "both levels of the routes that it stands in have a bridge that moves"),
        ("sounds", ["BossModeRandomMainTheme", "GiantMainTheme"], "a fight picks one of eight other themes"),
        ("screens", ["LuckyChest", "ChestRoom", "PlaceDynamiteScreen"], "there is no chest room"),
        (
            "screens",
            [
                "BankScreen", "PurchaseWaitScreen", "GunOfferScreen", "GunOfferExtendedScreen", "StarterPackScreen",
                "StarterPackExtendedScreen", "GearsOfferScreen",
            ],
            "nothing is sold for money"),
    ];

    /// <summary>Compares all that is registered of a kind with what a player meets.</summary>
    /// <returns>What is met by nobody and is not listed, and what is listed and should not be.</returns>
    public static IEnumerable<string> Check(string kind, IEnumerable<string> registered, IEnumerable<string> met)
    {
        var (all, known) = (registered.ToHashSet(), met.ToHashSet());
        var listed = List.Where(entry => entry.Kind == kind).SelectMany(entry => entry.Names).ToHashSet();
        var stale = listed.Except(all.Except(known));
        return
        [
            .. all.Except(known).Except(listed).Order().Select(name =>
                $"{kind}: nobody meets \"{name}\". Bring it into play, or give the reason in {nameof(UnmetContent)}."),
            .. stale.Select(name => $"{kind}: \"{name}\" is met after all, or is gone. Take it out of {nameof(UnmetContent)}."),
        ];
    }
}
