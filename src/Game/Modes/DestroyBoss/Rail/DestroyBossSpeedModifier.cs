namespace Vantors.Game.Modes.DestroyBoss.Rail;

/// <summary>Sets the giant's pace from a place on its rail until the next modifier.</summary>
public sealed class DestroyBossSpeedModifier : Behaviour
{
    /// <summary>Metres past its object's path point.</summary>
    public float PathOffset { get; set; }

    /// <summary>A multiple of the giant's usual speed.</summary>
    public float TargetSpeed { get; set; } = 1;

    public float TriggerPosition => Object.Require<DestroyBossPathPoint>().PathPosition + PathOffset;

    public bool CanStart(float pathPosition) => pathPosition >= TriggerPosition;
}
