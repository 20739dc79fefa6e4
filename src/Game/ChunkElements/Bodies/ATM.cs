namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A cash machine, which looks broken once its body has been woken.</summary>
public sealed class ATM : Behaviour
{
    public required RigidbodyActivatedBase RigidbodyActivated { get; init; }

    public required SceneObject ObjectToDisable { get; init; }

    public required SceneObject ObjectToEnable { get; init; }

    protected override void OnEnable() => RigidbodyActivated.Activated += Break;

    protected override void OnDisable() => RigidbodyActivated.Activated -= Break;

    private void Break() => ObjectToDisable.SwapFor(ObjectToEnable);
}
