using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Runs one of two callbacks at its start, by how strong the machine is.</summary>
public sealed class PerformanceAction : Behaviour
{
    public Action? OnLowConfigPerformance { get; set; }

    public Action? OnHighConfigPerformance { get; set; }

    protected override void OnStart() => (GlobalSettings.PerformanceTurnOff ? OnLowConfigPerformance : OnHighConfigPerformance)?.Invoke();
}
