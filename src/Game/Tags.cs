namespace Vantors.Game;

/// <summary>The tags that the game reads on a collider's own object.</summary>
public static class Tags
{
    public const string Floor = "Floor";

    /// <summary>A blast reaches a character only through a collider with this tag.</summary>
    public const string KillableRagdoll = "KillableRagdoll";

    /// <summary>A blast reaches a prop only through a collider with this tag.</summary>
    public const string TargetExplosion = "ITargetExplosion";

    public const string RunningAgent = "RunningAgent";
}
