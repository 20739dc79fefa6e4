namespace Vantors.Game.Config.Worlds;

/// <summary>Every world of the game.</summary>
public sealed class WorldsConfig
{
    public const string Key = "Configs/WorldsConfig.asset";

    public IReadOnlyList<IWorldInfo> Infos { get; init; } = [];

    public IWorldInfo? GetWorldById(string? id) => Infos.FirstOrDefault(world => world.Id == id);

    /// <summary>The ids that rules of the game name.</summary>
    public static class WorldId
    {
        public const string Cottages = "cottages";
        public const string Boss = "boss_mode_default";
        public const string DestroyBoss = "destroy_boss_world_default";
    }
}
