namespace Vantors.Content.ChunkSources.Cover;

/// <summary>A straight part of a route with one slope, from one distance along the route to another.</summary>
/// <param name="Heading">Degrees to the right of +x.</param>
internal sealed record Stretch(float From, float To, Vector3 Start, float Heading, float Rise = 0)
{
    /// <summary>The step that asks for a lift here, if one does. The ground then stays at the lower of the two heights.</summary>
    public SourceValue? Lift { get; init; }

    public float TurnBefore { get; init; }

    public float TurnAfter { get; init; }

    public float Length => To - From;

    public bool IsLevel => Rise == 0;

    /// <summary>In degrees, upward.</summary>
    public float Slope => Lift is null ? Mathx.Atan2(Rise, Length) : 0;

    public Vector3 End => Start + Quaternion.Yaw(Heading) * new Vector3(Length, Rise, 0);

    /// <summary>A point of route space, on this stretch or its continuation.</summary>
    public Vector3 Place(Vector3 point)
    {
        var height = Lift is null ? Rise * (point.X - From) / Length : Math.Min(0, Rise);
        return Start + Quaternion.Yaw(Heading) * new Vector3(point.X - From, height + point.Y, point.Z);
    }

    public float NearestTo(Vector3 point) => Math.Clamp(From + (Quaternion.Yaw(-Heading) * (point - Start)).X, From, To);

    /// <summary>Where a line that runs this far to the side meets its neighbours at the corners.</summary>
    public (float From, float To) Mitred(float side) => (From - side * HalfTangent(TurnBefore), To + side * HalfTangent(TurnAfter));

    private static float HalfTangent(float degrees) => Mathx.Sin(degrees / 2) / Mathx.Cos(degrees / 2);
}
