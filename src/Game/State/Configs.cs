namespace Vantors.Game.State;

/// <summary>The configuration assets that the boot loads in one batch, and the tables that it builds from the remote values.</summary>
public sealed class Configs
{
    // PENDING(state): the batch and the remote tables
    public Task Init() => Task.CompletedTask;
}
