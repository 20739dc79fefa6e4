using Vantors.Engine.Navigation.Paths;
using Vantors.Engine.Navigation.Surface;

namespace Vantors.Engine.Navigation.Crowds;

/// <summary>An agent as the crowd moves it: its spot on the surface, its route and its velocity.</summary>
internal sealed class Walker(NavAgent agent)
{
    /// <summary>How quickly, per second, the body comes round to the way it goes.</summary>
    private const float TurnRate = 12;

    private NavMeshData? _surface;
    private int _version;
    private Vector3 _shownAt;

    public NavAgent Agent => agent;

    public Route Route { get; } = new();

    public Spot Spot { get; private set; }

    public Vector2 Velocity { get; set; }

    /// <summary>The velocity that it would have if it were alone.</summary>
    public Vector2 Wish { get; private set; }

    /// <summary>What it adds to its wish for the sake of the others.</summary>
    public Vector2 Swerve { get; set; }

    /// <summary>Finds the spot anew if the surface has changed or the object was moved; false when there is no surface near.</summary>
    public bool Settle(NavMeshData? surface)
    {
        if (surface is not null && surface == _surface && surface.Grid.Version == _version && agent.Object.Position == _shownAt)
            return true;

        _surface = null;
        if (surface?.Grid.Nearest(agent.Object.Position, NavMeshData.SnapDistance) is not { } spot)
            return false;

        _surface = surface;
        _version = surface.Grid.Version;
        Spot = spot;
        ShowAt(spot.Position);
        return true;
    }

    public void HeadFor(Vector3 destination) => Route.Plan(_surface!, Spot, destination);

    public void Steer(float seconds)
    {
        Route.Follow(_surface!, Spot, seconds);
        Swerve = Vector2.Zero;
        Wish = Route.HasPath && !agent.IsStopped ? (Route.Corner.XZ - Spot.Point).Normalized * WishedSpeed(seconds) : Vector2.Zero;
    }

    public void Accelerate(float seconds)
    {
        var wanted = (Wish + Swerve).ClampLength(Wish.Length());
        Velocity += (wanted - Velocity).ClampLength(agent.Acceleration * seconds);
    }

    /// <summary>A wall takes the part of the velocity that runs into it.</summary>
    public void Advance(float seconds)
    {
        var aim = Spot.Point + Velocity * seconds;
        Shift(Velocity * seconds);
        var intoWall = (aim - Spot.Point).Normalized;
        Velocity -= intoWall * MathF.Max(0, Vector2.Dot(Velocity, intoWall));
    }

    public void Shift(Vector2 step)
    {
        if (step != Vector2.Zero)
            Spot = _surface!.Scout.Slide(Spot, step);
    }

    public void Show(float seconds)
    {
        ShowAt(Spot.Position);
        if (Wish == Vector2.Zero)
            return;

        // Some of the wish keeps one who is hemmed in from twitching with every shove.
        var (rotation, heading) = (agent.Object.Rotation, Velocity + Wish / 4);
        var wanted = Quaternion.Yaw(Mathx.Atan2(heading.X, heading.Y));
        var turn = MathF.Min(rotation.AngleTo(wanted) * Mathx.Clamp01(TurnRate * seconds), agent.AngularSpeed * seconds);
        agent.Object.Rotation = rotation.TurnTowards(wanted, turn);
    }

    private float WishedSpeed(float seconds)
    {
        var left = Route.LengthLeft(Spot.Position);
        if (left < agent.StoppingDistance)
            return 0;

        // Braking aims well inside the stopping distance, and leaves acceleration to spare.
        var braking = agent.AutoBraking ? MathF.Sqrt(agent.Acceleration * (left - agent.StoppingDistance / 2)) : agent.Speed;
        return MathF.Min(MathF.Min(agent.Speed, braking), left / seconds);
    }

    private void ShowAt(Vector3 position)
    {
        if (position != agent.Object.Position)
            agent.Object.Position = position;
        _shownAt = agent.Object.Position;
    }
}
