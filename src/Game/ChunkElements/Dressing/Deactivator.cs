namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Switches its object off at its start.</summary>
public sealed class Deactivator : Behaviour
{
    protected override void OnStart() => Object.SetActive(false);
}
