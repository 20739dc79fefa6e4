using Vantors.Game.Config.Events;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.State;

/// <summary>The configuration assets that the boot loads in one batch, and the tables that it builds from the remote values.</summary>
public sealed class Configs
{
    public BossEventConfig BossEventConfig => field ??= new();

    public DestroyBossModeConfig DestroyBossModeConfig => Asset.Require<DestroyBossModeConfig>("Configs/DestroyBossModeConfig.asset");

    public EventTypeBossConfig EventTypeBossConfig => Asset.Require<EventTypeBossConfig>("Configs/EventTypeBossConfig.asset");

    // PENDING(state): the batch and the remote tables
    public Task Init() => Task.CompletedTask;
}
