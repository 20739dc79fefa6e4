using Vantors.Game.Config;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.State;
using Vantors.Game.State.Preferences;
using SkinData = Vantors.Game.Config.CharacterSkins.SkinPrefabConfig.SkinData;

namespace Vantors.Game.Skins.Choice;

/// <summary>Sits on a configurable skin and names the record that its parts follow.</summary>
public abstract class ConfigurableSkinSourceBase : Behaviour
{
    private SkinData? _data;

    protected static SkinPrefabConfig Table => Data.Configs.SkinPrefabConfig;

    protected static PlayerPreferences Preferences => Data.Preferences;

    public abstract SkinData? GetData();

    /// <summary>The first answer holds: while the skin loads, the choice for another character may overwrite the preferences.</summary>
    public SkinData RequireData() =>
        _data ??= GetData() ?? throw new InvalidOperationException($"{this} finds no row for its skin in {SkinPrefabConfig.Key}.");

    protected static SkinData? BossSkin(string fallbackId) => Table.GetBossSkinById(
        KillableSkinGenerator.Override(Preferences.HeroicCustomSkin) is null ? fallbackId : Preferences.HeroicCustomSkinAdditionalInfo);
}

/// <summary>The record that the preferences name for ordinary enemies.</summary>
public sealed class ConfigurableSkinSourceNamedFull : ConfigurableSkinSourceBase
{
    public override SkinData? GetData() => Table.GetSimpleSkinById(Preferences.EnemyCustomSkinAdditionalInfo);
}

/// <summary>The record that the preferences name for heroic enemies.</summary>
public sealed class ConfigurableSkinSourceHeroicNamedFull : ConfigurableSkinSourceBase
{
    public override SkinData? GetData() => Table.GetSimpleSkinById(Preferences.HeroicCustomSkinAdditionalInfo);
}

/// <summary>A cover level's boss: the armored zombie, unless the preferences name another.</summary>
public sealed class ConfigurableSkinSourceCoverBoss : ConfigurableSkinSourceBase
{
    public override SkinData? GetData() => BossSkin("Zombie Armored");
}

/// <summary>A boss level's boss: the giant, unless the preferences name another.</summary>
public sealed class ConfigurableSkinSourceBossMode : ConfigurableSkinSourceBase
{
    public override SkinData? GetData() => BossSkin("BossGiant");
}

/// <summary>The record that a hostage's custom skin names.</summary>
public sealed class ConfigurableSkinSourceCustomHostage : ConfigurableSkinSourceBase
{
    public override SkinData? GetData() => Table.GetSimpleSkinById(HostageSkins.AdditionalInfo(Object));
}

/// <summary>The record of a hostage without a custom skin.</summary>
public sealed class ConfigurableSkinSourceDefaultHostage : ConfigurableSkinSourceBase
{
    public override SkinData? GetData()
    {
        var (name, builtIn) = (HostageSkins.DefaultName(Object), RemoteConfigWrapper.BuiltIn.default_hostage_skin);
        if (Table.GetSimpleSkinById(name) is { } data)
            return data;

        Log.Once(LogLevel.Error, $"The settings name an unknown hostage \"{name}\"; \"{builtIn}\" takes its place.");
        return Table.GetSimpleSkinById(builtIn);
    }
}
