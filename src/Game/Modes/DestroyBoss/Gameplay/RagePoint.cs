using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>A place that brings the giant one step nearer to its rage.</summary>
public sealed class RagePoint : Behaviour
{
    protected override void OnStart() => LevelServices.DestroyBoss?.RageService.AddRagePoint(Object.Position);
}
