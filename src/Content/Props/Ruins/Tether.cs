namespace Vantors.Content.Props.Ruins;

/// <summary>Stretches a look that is one metre long to something that flies: a spring, a flame, a bolt of lightning.</summary>
internal sealed class Tether : Behaviour
{
    public required SceneObject End { get; init; }

    /// <summary>Degrees a second about its length.</summary>
    public float Twist { get; init; }

    protected override void OnUpdate()
    {
        var way = End.LocalPosition - Object.LocalPosition;
        Object.LocalRotation = Quaternion.Look(way) * Quaternion.Euler(0, 0, Time.Now * Twist % 360);
        Object.LocalScale = new(1, 1, way.Length());
    }
}
