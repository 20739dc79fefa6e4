namespace Vantors.Game.Debugging;

/// <summary>What the debug tools may change about the engine.</summary>
public sealed class DebugSettings
{
    /// <summary>Cover levels use <see cref="FixedDeltaTime"/> as their physics step.</summary>
    public bool FixedDeltaTimeChanged { get; set; }

    public float FixedDeltaTime { get; set; }
}
