using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Rail;

/// <summary>When triggered, has the giant reach its path point in a given time.</summary>
public sealed class DestroyBossAccelerator : Behaviour
{
    /// <summary>In seconds.</summary>
    public float Time { get; set; }

    public void OnTrigger() =>
        LevelServices.DestroyBoss?.AcceleratorService.SetTarget(Object.Require<DestroyBossPathPoint>().PathPosition, Time);
}
