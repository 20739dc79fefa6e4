namespace Vantors.Game.Utilities;

/// <summary>Says which way an object faces when that is not along its own +z.</summary>
public sealed class CustomForward : Behaviour
{
    public required Vector3 Forward { get; init; }
}
