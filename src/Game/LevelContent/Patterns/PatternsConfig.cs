using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>A source of a level's chunks. "Pattern" is the configuration's word for a chunk.</summary>
public abstract class PatternsConfig
{
    /// <summary>The level's chunk files in the order of building: the lowest floor first, the roof last.</summary>
    public abstract List<TextAsset> Accept(GetPrefabsListVisitor visitor);

    /// <summary>Replaces the lists by those of the remote configuration, for the kinds that have a remote form.</summary>
    public virtual void SyncWithRemoteConfig() { }

    protected static T ReadRemote<T>(string key) where T : class => RemoteConfigWrapper.Parsed(key, DataFile.Read<T>);
}
