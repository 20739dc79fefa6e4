using System.Collections;
using System.Reflection;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>One value somewhere inside a configuration: its place for a message, and the member that holds it or its list.</summary>
internal sealed record ConfigValue(string Place, string Member, object Value);

/// <summary>Walks through all that the configuration assets hold, so that a new asset or member is checked by itself.</summary>
internal static class ShippedConfigs
{
    private static readonly Assembly GameAssembly = typeof(GameMode).Assembly;

    /// <summary>How the keys of the files begin that are not named after their class.</summary>
    private static readonly (string Key, Type Class)[] NamedOtherwise =
    [
        ("Configs/Skins/", typeof(CharacterSkinConfig)),
        (ShieldBoosterDescription.Key, typeof(ShieldBoosterDescription)),
        (WeaponBoosterDescription.Key, typeof(WeaponBoosterDescription)),
        (CameraConfig.Key, typeof(CameraConfig)),
        (CoverLevelConfig.Key, typeof(CoverLevelConfig)),
        ("Configs/BossLevelsConfig", typeof(CoverLevelConfig)),
        ("Configs/Levels/Brackenfold", typeof(LevelsConfig)),
        ("Configs/Levels/DestroyBossPatternsConfig", typeof(DestroyBossLevelConfig)),
        ("Configs/Levels/DestroyBossLevelsConfig", typeof(CoverLevelConfig)),
    ];

    public static IEnumerable<ConfigValue> AllValues() => Run.Options.Assets.Keys
        .Where(key => key.StartsWith("Configs/") && key.EndsWith(DataFile.Ending))
        .SelectMany(key => Walk(new ConfigValue(key, "", Asset.Require(key, ClassOf(key)))));

    private static Type ClassOf(string key) =>
        Array.Find(NamedOtherwise, entry => key.StartsWith(entry.Key)).Class
        ?? GameAssembly.GetTypes().FirstOrDefault(type => type.Name.Equals(AssetKey.NameOf(key), StringComparison.OrdinalIgnoreCase))
        ?? throw new InvalidOperationException($"{key} is not named after a class: add it to {nameof(NamedOtherwise)}.");

    private static IEnumerable<ConfigValue> Walk(ConfigValue whole) => PartsOf(whole).SelectMany(Walk).Prepend(whole);

    private static IEnumerable<ConfigValue> PartsOf(ConfigValue whole) => whole.Value switch
    {
        string or Enum or IAssetLink => [],
        IDictionary map => map.Keys.Cast<object>().Select(key => whole with { Place = $"{whole.Place}[{key}]", Value = map[key]! }),
        IEnumerable list => list.Cast<object>().Select((item, i) => whole with { Place = $"{whole.Place}[{i}]", Value = item }),
        var record when record.GetType().Assembly == GameAssembly => MembersOf(record)
            .Where(member => member.Value is not null)
            .Select(member => new ConfigValue($"{whole.Place} {member.Name}", member.Name, member.Value!)),
        _ => [],
    };

    private static IEnumerable<(string Name, object? Value)> MembersOf(object record) =>
    [
        .. record.GetType().GetFields().Where(field => !field.IsStatic).Select(field => (field.Name, field.GetValue(record))),
        .. record.GetType().GetProperties().Where(property => property.CanWrite)
            .Select(property => (property.Name, property.GetValue(record))),
    ];
}
