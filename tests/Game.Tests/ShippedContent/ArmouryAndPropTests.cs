using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Dressing;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Checks that what the code can do is put to use by the shipped guns and chunks, and that all they ask for exists.</summary>
public sealed class ArmouryAndPropTests : GameTest
{
    private static readonly Type[] InNoLevel =
    [
        // The shipped chunks bring their own buildings and backdrop.
        typeof(GeneratedBuilding), typeof(BackgroundPartLoader),

        // These only take something out of a chunk again.
        typeof(Deactivator), typeof(DestroyOnAwake), typeof(DisableAfterStartGame),
    ];

    /// <summary>Switched off, so that what is built under it stays as its template made it.</summary>
    private readonly SceneObject _store;

    public ArmouryAndPropTests()
    {
        LoadConfiguration();
        LevelServices.Init(isGameplay: false);
        _store = new SceneObject("Store");
        _store.SetActive(false);
    }

    [Fact]
    public void Every_kind_of_projectile_that_can_hit_has_a_gun()
    {
        var fired = GlobalSettings.GetWeaponInfos()
            .Select(gun => Build(gun.SkinPrefabLink.Key).Require<WeaponData>().Stats.BulletPrefab)
            .Select(kind => Finish(PoolManager.SpawnObject(kind))!.Require<BulletController>().GetType());

        Assert.Equal([typeof(BulletControllerDebris)], Concrete(typeof(BulletController).IsAssignableFrom).Except(fired));
    }

    [Fact]
    public void Every_prop_and_every_behaviour_of_props_stands_in_a_level()
    {
        var roofs = Asset.Require<WorldsConfig>(WorldsConfig.Key).Infos.OfType<WorldInfoAroundTower>().SelectMany(world => world.Roofs);
        var chunks = new BossEventConfig().Levels.SelectMany(level => level.Chunks).Select(ChunkFile.KeyOf);
        foreach (var key in chunks.Union(roofs.Select(roof => roof.Key)))
            Finish(ChunkEditor.InstantiateChunk(Asset.Require<TextAsset>(key), _store));
        var standing = _store.GetAllInChildren<Behaviour>(includeInactive: true);

        var props = Catalog.KeysOf<Template>().Where(key => key.StartsWith("Props/"))
            .Select(key => AssetKey.NameOf(key) + Template.InstanceSuffix);
        var elements = Concrete(type => type.IsSubclassOf(typeof(Behaviour)) && type.Namespace!.StartsWith(typeof(Explosive).Namespace!));
        var idle = props.Except(standing.SelectMany(part => new[] { part.Object.Name, part.Object.Parent!.Name }))
            .Concat(elements.Except(standing.Select(behaviour => behaviour.GetType())).Except(InNoLevel).Select(type => type.Name))
            .ToList();
        Assert.True(idle.Count == 0, $"These stand in no level of the main list: {string.Join(", ", idle)}");
    }

    [Fact]
    public void Only_what_the_judge_of_replays_can_hit_is_marked_for_one()
    {
        var marked = Catalog.KeysOf<Template>().Where(key => key.StartsWith("Props/"))
            .SelectMany(key => Build(key).GetAllInChildren<KillCameraTarget>(includeInactive: true))
            .ToList();

        Assert.NotEmpty(marked);
        Assert.All(marked, mark => Assert.Equal(Layers.Explosive, mark.Object.Layer));
    }

    [Fact]
    public void Every_pool_kind_and_sound_that_a_template_names_exists()
    {
        var pooled = Asset.Require<PoolConfig>(PoolConfig.Key).PoolItemInfos.Select(info => info.Type);
        string[] folders = ["Props/", "Weapons/", "Projectiles/", "Characters/"];
        var named = Catalog.KeysOf<Template>().Where(key => folders.Any(key.StartsWith))
            .SelectMany(key => Build(key).GetAllInChildren<Behaviour>(includeInactive: true))
            .SelectMany(behaviour => SettingsOf(behaviour, depth: 0))
            .ToList();

        var sounds = named.Where(setting => setting.Name.Contains("Sound")).Select(setting => setting.Value).OfType<string>().ToList();
        Assert.Contains(Sounds.Glass, sounds);
        Assert.DoesNotContain(sounds, sound => sound.Length > 0 && !Asset.Exists(SoundEffect.KeyOf(sound)));
        Assert.Contains(PoolItemType.RadioactiveExplosion, named.Select(setting => setting.Value));
        Assert.Empty(named.Select(setting => setting.Value).OfType<PoolItemType>().Except([.. pooled, PoolItemType.None]));
    }

    private static IEnumerable<Type> Concrete(Func<Type, bool> isWanted) =>
        typeof(GameMode).Assembly.GetExportedTypes().Where(type => !type.IsAbstract && isWanted(type));

    /// <summary>What a template has set, also inside the records, lists and templates that it has set.</summary>
    private IEnumerable<(string Name, object? Value)> SettingsOf(object? holder, int depth) => holder switch
    {
        Template nested => nested.Instantiate(_store).GetAllInChildren<Behaviour>(true).SelectMany(each => SettingsOf(each, 0)),
        IEnumerable<object> list => list.SelectMany(item => SettingsOf(item, depth)),
        Behaviour when depth > 0 => [],
        not (null or Enum) when depth < 3 && holder.GetType().Assembly == typeof(GameMode).Assembly => holder.GetType().GetProperties()
            .Where(property => property is { CanWrite: true, GetMethod.IsStatic: false })
            .Select(property => (property.Name, Value: property.GetValue(holder)))
            .SelectMany(setting => SettingsOf(setting.Value, depth + 1).Prepend(setting)),
        _ => [],
    };

    private SceneObject Build(string key) => Asset.Require<Template>(key).Instantiate(_store);
}
