namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Marks an object that is of no use in play.</summary>
public sealed class DestroyOnAwake : Behaviour
{
    protected override void OnCreate() => Object.Destroy();
}
