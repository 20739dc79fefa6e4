namespace Vantors.Game.Modes.DestroyBoss.Rail;

/// <summary>The place on the giant's rail to which the other behaviours of its object belong.</summary>
public sealed class DestroyBossPathPoint : Behaviour
{
    /// <summary>In metres from the rail's start.</summary>
    public float PathPosition { get; set; }
}
