using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Plowing;

/// <summary>A building or a fence that turns into its pieces when something ploughs into it.</summary>
public sealed class ActivatedByPlowParent : Behaviour
{
    public event Action? OnActivate;

    public required Collider Collider { get; init; }

    public required SceneObject FullObject { get; init; }

    public IReadOnlyList<SceneObject> Children { get; init; } = [];

    public void EnableCollider(bool isEnabled) => Collider.Enabled = isEnabled;

    public void Activate()
    {
        EnableCollider(false);
        FullObject.SetActive(false);
        foreach (var child in Children)
            child.SetActive(true);
        OnActivate?.Invoke();
    }
}
