namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>Turns the stand of a cut-scene's camera, when it is switched on, so that no scenery reaches into the view.</summary>
internal sealed class ClearSide : Behaviour
{
    /// <summary>The roof of a pavilion is so far above the floor that can be found.</summary>
    private const float Room = 4;

    /// <summary>In degrees, the best first. Where none is clear, it stays at 0.</summary>
    private static readonly float[] Turns = [0, -20, 20, -40, 40];

    /// <summary>What the camera looks at, in the space of the stand before its turn, as are the next.</summary>
    public required Vector3 Target { get; init; }

    /// <summary>Where the camera comes by.</summary>
    public required Vector3[] Places { get; init; }

    protected override void OnEnable()
    {
        Object.LocalRotation = Quaternion.Identity;
        Object.LocalRotation = Quaternion.Yaw(Array.Find(Turns, IsClear));
    }

    private bool IsClear(float turn) => Array.TrueForAll(Places, place =>
        !Sight.IsBlocked(Object.TransformPoint(Target), Object.TransformPoint(Quaternion.Yaw(turn) * place), Room));
}
