namespace Vantors.Game.Ui.Elements;

/// <summary>Keeps an object at one size in the world, however its ancestors are scaled.</summary>
public sealed class ConstantWorldScale : Behaviour
{
    public required SceneObject Transform { get; init; }

    /// <summary>The topmost ancestor whose scale counts.</summary>
    public SceneObject? LastParent { get; init; }

    public float WorldScaleValue { get; init; } = 2;

    public float MinimumLocalScale { get; init; } = 1;

    protected override void OnUpdate()
    {
        var product = Vector3.One;
        for (var ancestor = Transform.Parent; ancestor is not null; ancestor = ancestor == LastParent ? null : ancestor.Parent)
            product *= ancestor.LocalScale;

        // Below something that is scaled to nothing, no scale would do.
        if (!Vector3.EqualsAny(product, Vector3.Zero))
            Transform.LocalScale = Vector3.Max(new Vector3(MinimumLocalScale), new Vector3(WorldScaleValue) / product);
    }
}
