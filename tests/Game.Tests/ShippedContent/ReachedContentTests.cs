/*
 * Compares what is registered in the catalogue, the tables and the enumerations with what levels,
 * events, settings and compiled code ask for. Most tests gather the names that are met, hand them
 * with the registered ones to Check, and end with AssertNoFaults, so that one run can collect
 * several faults. PlayedPlaces supplies the places; SkinsOf, WornBy and GiantsLines find what is
 * chosen only while the game runs. SkinsOf changes the level's mode and the preferences as it
 * goes, so nothing may rely on their earlier values.
 */
using System.Reflection;
using Vantors.Content;
using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Config.Customization;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LiveEvents;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Goes through all that is registered, and finds what no player would ever meet.</summary>
public sealed class ReachedContentTests : ShippedContentTest
{
    private const string Effects = "Effects/";
    private const string Running = "Characters/Skins/Running/";

    /// <summary>
    /// The two assemblies whose constants count as requests; a type from each stands for the whole.
    /// </summary>
    private static readonly Assembly Rules = typeof(Sounds).Assembly;
    private static readonly Assembly Authored = typeof(GameContent).Assembly;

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
        // A gun counts as offered if it is the default one or stands in either order of the shop.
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
        // A family passes if GetSkin gives it a skin in at least one of the modes that SkinsOf
        // tries.
        foreach (var family in Families)
            Expect(SkinsOf(family).Count > 0, $"The family {family} has no skin.");

        AssertNoFaults();
    }

    [Fact]
    public void Every_skin_is_worn_in_play()
    {
        var events = PlayedPlaces.Events;
        var (classic, chases) = (PlayedPlaces.Worlds.OfType<WorldInfoAroundTower>(), PlayedPlaces.Worlds.OfType<WorldInfoCover>());
        // Giants are listed by their boss ids, while the skin tables go by name, so each id is
        // translated first.
        var giants = PlayedPlaces.Giants.Select(Data.Configs.EventTypeBossConfig.GetSkinBoss).ToList();
        // These names are looked up in three places below: the heroic table, the heroic skin
        // configuration and the running templates.
        var bigChasers = chases.Select(world => world.EnemyArmoredSkin).Concat(events.Select(type => type.SkinCoverBoss)).ToList();

        CheckSkins(CharacterSkinConfig.EnemyKey,
        [
            .. classic.Select(world => world.EnemySkin), .. chases.SelectMany(world => (string[])[world.EnemySkin, world.EnemyStrongSkin]),
            .. events.SelectMany(type => (string[])[type.SkinVanilla, type.SkinCover, type.SkinCoverStrong]),
            .. PlayedPlaces.BonusLevels.Select(level => level.Skin), .. giants,
        ]);
        CheckSkins(CharacterSkinConfig.HostageKey, EventUtils.GetEventTypeConfig().HostageSkins.SelectMany(row => row.Skins));
        CheckSkins(CharacterSkinConfig.HeroicKey, bigChasers);
        // No list names these skins, so one is met only if a family wears it, which CheckSkins
        // adds by itself.
        CheckSkins(CharacterSkinConfig.ArmoredKey, []);
        CheckSkins(CharacterSkinConfig.BossKey, giants);
        Check(HeroicSkinConfig.Key, Asset.Require<HeroicSkinConfig>(HeroicSkinConfig.Key).Skins.Select(skin => skin.Name),
            classic.Select(world => world.EnemyHeroicSkin).Concat(bigChasers));
        // Chasers wear separate running templates, so the names are turned into catalogue keys.
        // The skins that families wear are added directly, as no list has to name them.
        Check("skins of chasers", Catalog.Keys.Where(key => key.StartsWith(Running)), WornBy(
        [
            .. chases.SelectMany(world => (string[])[world.EnemySkin, world.EnemyStrongSkin]),
            .. events.SelectMany(type => (string[])[type.SkinCover, type.SkinCoverStrong]), .. bigChasers,
        ]).Concat(Families.SelectMany(SkinsOf).Select(worn => KeyOfRunning(worn.Skin))));
        AssertNoFaults();
    }

    [Fact]
    public void Every_world_chunk_and_template_is_met_in_play()
    {
        var chunks = PlayedPlaces.Chunks;
        // Chunks refer to templates by id, so the ids are gathered from the objects in all played
        // chunk files, and are matched with the rows of the template table below.
        var placed = chunks.SelectMany(key => ChunkFile.Read(Asset.Require<TextAsset>(key).Bytes).Objects)
            .Select(thing => thing.PrefabId).ToHashSet();
        var templates = Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key).Prefabs;
        var looks = PlayedPlaces.Worlds.SelectMany(world =>
            (IAssetLink[])[world.BackgroundLink, world.SkyboxLink, world.ArchitectureLink, world.GlassLink, world.WaterLink]);

        Check("worlds", Asset.Require<WorldsConfig>(WorldsConfig.Key).Infos.Select(world => world.Id),
            PlayedPlaces.Worlds.Select(world => world.Id));
        Check("skies, palettes and backdrops", Catalog.Keys.Where(key => key.StartsWith("Worlds/")), looks.Select(link => link.Key));
        Check("chunks", Catalog.Keys.Where(key => key.StartsWith(ChunkFile.Folder)), chunks);
        // Compared by reference, so if two rows lead to the same template, placing either of them
        // is enough.
        Check("templates of chunks", templates.Select(row => row.Reference),
            templates.Where(row => placed.Contains(row.Id)).Select(row => row.Reference));
        AssertNoFaults();
    }

    [Fact]
    public void Every_sound_is_asked_for_somewhere()
    {
        // The theme is drawn at random, so it is drawn often enough to meet them all: with five
        // equally likely themes, one would be missed with a chance of 0.8 to the power of 200.
        var played = GiantsLines()
            .Concat(Enumerable.Range(0, 200).Select(_ => Sounds.GetRandomBossMainTheme()))
            .Concat(ShippedConfigs.AllValues().Select(value => value.Value).OfType<string>())
            .Concat(ConstantsInCode.Texts(Rules))
            .Concat(ConstantsInCode.Texts(Authored, exceptNamespace: "Vantors.Content.Audio"));

        // Keys are cut to bare names, since that is how code and settings ask for sounds. A name
        // stays only if the catalogue has a sound under it.
        Check("sounds", Catalog.Keys.Select(AssetKey.NameOf).Where(name => Catalog.Contains(SoundEffect.KeyOf(name))), played);
        AssertNoFaults();
    }

    [Fact]
    public void Every_effect_is_asked_for_somewhere()
    {
        // The pool and the overrides list kinds of effects whether or not anything asks for them,
        // so their values are no proof of use. Both tables are consulted below, for kinds that are
        // asked for.
        var values = ShippedConfigs.AllValues()
            .Where(value => !value.Place.StartsWith(PoolConfig.Key) && !value.Place.StartsWith(WorldEffectOverrideConfig.Key))
            .Select(value => value.Value).ToList();
        var kinds = ConstantsInCode.Enums<PoolItemType>(Rules)
            .Concat(ConstantsInCode.Enums<PoolItemType>(Authored, exceptNamespace: "Vantors.Content.Effects"))
            .Select(asked => asked.Value).Concat(values.OfType<PoolItemType>()).ToHashSet();
        // An override is met only if the kind that it replaces is. ToList finishes the search
        // before the set grows; otherwise the result would hang on the order of rows. With A to B
        // and B to C, and only A asked for, B is added but C is not.
        kinds.UnionWith(Asset.Require<WorldEffectOverrideConfig>(WorldEffectOverrideConfig.Key).Overrides
            .Where(row => kinds.Contains(row.ItemType)).Select(row => row.ItemTypeOverride).ToList());

        // A link gives its key, and a template its name behind the folder. Any other value leaves
        // the bare "Effects/", which names no single effect. Kinds lead to their effects through
        // the rows of the pool.
        Check("effects", Catalog.Keys.Where(key => key.StartsWith(Effects)), values
            .Select(value => value is IAssetLink link ? link.Key : $"{Effects}{(value as Template)?.Name}")
            .Concat(ConstantsInCode.Texts(Rules))
            .Concat(Asset.Require<PoolConfig>(PoolConfig.Key).PoolItemInfos
                .Where(row => kinds.Contains(row.Type)).Select(row => row.Prefab.Key)));
        AssertNoFaults();
    }

    [Fact]
    public void Every_lesson_is_taught_by_a_level_or_by_the_rules()
    {
        var chunks = PlayedPlaces.Chunks.Select(key => ChunkFile.Read(Asset.Require<TextAsset>(key).Bytes)).ToList();
        var placed = chunks.SelectMany(chunk => chunk.Objects).Select(thing => thing.PrefabId).ToHashSet();
        var store = new SceneObject("Store");
        // Switched off before anything is instantiated under it, which is why the search for
        // lessons has to include inactive objects.
        store.SetActive(false);
        var lessons = Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key).Prefabs.Where(row => placed.Contains(row.Id))
            .Select(row => Asset.Require<Template>(row.Reference).Instantiate(store))
            .SelectMany(thing => thing.GetAllInChildren<BaseTutorial>(includeInactive: true))
            .Select(lesson => lesson.Type);

        // A lesson is met in one of three ways: a placed template carries it, a chunk's extension
        // records it, or code hands it to CompleteTutorial. Constants that go to other methods do
        // not count, since they teach nothing.
        Check("lessons", Enum.GetNames<TutorialType>(), lessons
            .Concat(chunks.SelectMany(chunk => chunk.Extensions.RecordsOf<TutorialExtensionData>()).Select(lesson => lesson.Type))
            .Concat(ConstantsInCode.Enums<TutorialType>(Rules)
                .Where(asked => asked.Method == nameof(Var.CompleteTutorial)).Select(asked => asked.Value))
            .Select(type => $"{type}"));
        AssertNoFaults();
    }

    [Fact]
    public void Every_screen_has_its_template_and_all_of_its_texts()
    {
        var store = new SceneObject("Store");
        store.SetActive(false);
        Check("screens", Enum.GetNames<UIScreens>(),
            Asset.Require<UIPrefabMapping>(UIPrefabMapping.Key).Mapping.Select(row => $"{row.Type}"));

        // Goes by the folders in the catalogue and not by the mapping above, so headers and
        // unmapped screens have their texts checked as well.
        foreach (var key in Catalog.KeysOf<Template>().Where(key => key.StartsWith("Screens/") || key.StartsWith("Headers/")))
        {
            foreach (var text in Asset.Require<Template>(key).Instantiate(store).GetAllInChildren<LocalisedString>(includeInactive: true))
            {
                // A text without an id has nothing to look up.
                if (text.Id.Length > 0)
                    ExpectText(text.Id, key);
            }
        }

        AssertNoFaults();
    }

    /// <summary>What a family wears in the modes where it occurs. The name of an outfit is left in the preferences.</summary>
    private static HashSet<(Template? Skin, string Outfit)> SkinsOf(HealthType family)
    {
        // Being a set, it holds a look that is worn in both modes once.
        var skins = new HashSet<(Template?, string)>();
        // Families whose names start with "CoverMode", such as CoverModeCockroach, are tried only
        // in chases, the others in both modes.
        GameMode[] modes = $"{family}".StartsWith("CoverMode") ? [GameMode.Cover] : [GameMode.AroundTower, GameMode.Cover];
        foreach (var mode in modes)
        {
            Data.LevelState.Mode = mode;
            // Both are emptied before each call, or an outfit left by the previous mode or family
            // would be taken for this one's.
            Data.Preferences.EnemyCustomSkinAdditionalInfo = "";
            Data.Preferences.HostageCustomSkinAdditionalInfo = "";
            if (KillableSkinGenerator.GetSkin(family) is { } skin)
                skins.Add((skin, Data.Preferences.EnemyCustomSkinAdditionalInfo + Data.Preferences.HostageCustomSkinAdditionalInfo));
        }

        return skins;
    }

    /// <summary>
    /// Works only while the text of a template is its bare name. A null skin adds nothing to the
    /// text and gives "Characters/Skins/Running/.prefab".
    /// </summary>
    private static string KeyOfRunning(Template? skin) => $"{Running}{skin}.prefab";

    /// <summary>What runs in chases under one of these names.</summary>
    private static IEnumerable<string> WornBy(HashSet<string> chasers) =>
        from table in (string[])[CharacterSkinConfig.EnemyKey, CharacterSkinConfig.HeroicKey]
        from skin in Asset.Require<CharacterSkinConfig>(table).Skins
        where chasers.Contains(skin.Name)
        select KeyOfRunning(skin.CoverPrefab);

    /// <summary>What the giants say on each occasion, which takes turns.</summary>
    private IEnumerable<string> GiantsLines()
    {
        var store = new SceneObject("Store");
        store.SetActive(false);
        var voices = Catalog.KeysOf<Template>().Where(key => key.StartsWith("Characters/Giants/"))
            .SelectMany(key => Asset.Require<Template>(key).Instantiate(store).GetAllInChildren<BossSkinSounds>(includeInactive: true));
        // Runs lazily: voices are instantiated and played while the caller reads the lines.
        foreach (var voice in voices)
        {
            foreach (var occasion in Enum.GetValues<BossSkinEffectSoundType>())
            {
                // Stops at once if the giant has no line for the occasion. The limit ends the
                // otherwise endless turns, and has to stay at or above the largest number of lines
                // for one occasion.
                for (var turn = 0; turn < 20 && voice.GetSoundNameByType(occasion) is { } line; turn++)
                {
                    yield return line.SoundName;
                    // Playing comes after the line is read, and brings up the next one; without it
                    // the same line would be read in every turn.
                    voice.PlayBossSound(occasion);
                }
            }
        }
    }

    private void CheckSkins(string table, IEnumerable<string> named)
    {
        // Only the debug menu sends insects.
        var ofFamilies = Families.Except([HealthType.CoverModeCockroach]).SelectMany(SkinsOf).ToHashSet();
        // Splits the table by whether a family wears the skin. Template and outfit have to match
        // together: the same template with another AdditionalInfo is another skin. Either the
        // default or the chase template is enough.
        var skins = Asset.Require<CharacterSkinConfig>(table).Skins.ToLookup(skin =>
            ofFamilies.Overlaps([(skin.DefaultPrefab, skin.AdditionalInfo), (skin.CoverPrefab, skin.AdditionalInfo)]),
            skin => skin.Name);
        // All rows are registered; those named by lists and those in the true group are met. A
        // lookup gives an empty group, not an error, if no skin falls under true.
        Check(table, skins.SelectMany(names => names), named.Concat(skins[true]));
    }

    /// <summary>
    /// Only adds to Faults, so a test that calls it has to end with AssertNoFaults to fail.
    /// </summary>
    private void Check(string kind, IEnumerable<string> registered, IEnumerable<string> met) =>
        Faults.AddRange(UnmetContent.Check(kind, registered, met));
}
