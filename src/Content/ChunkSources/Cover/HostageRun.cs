using Vantors.Content.Gadgets;
using Vantors.Engine.Navigation;

namespace Vantors.Content.ChunkSources.Cover;

/// <summary>The hostage's waypoints along a route, and when it passes them if nothing holds it up.</summary>
internal sealed class HostageRun
{
    private const float LongestLeg = 10;
    private const float ShortestLeg = 2;

    /// <summary>A corner is cut by two waypoints, this far before and after it.</summary>
    private const float CornerCut = 2.5f;

    /// <summary>Where the waypoints around a lift lie: at its door, where the hostages step out, and where they then head.</summary>
    private const float LiftDoor = 0.3f;
    private const float LiftExit = Lifts.Landing;
    private const float PastLift = 6;

    /// <summary>How far a waypoint may be moved to get it off an obstacle.</summary>
    private const float Leeway = 3;

    private readonly Route _route;
    private readonly List<Stop> _stops = [];

    /// <param name="rides">The seconds that each lift takes.</param>
    public HostageRun(
        Route route, NavMeshData surface, SourceValue? weave, float speed, Dictionary<Stretch, float> rides, SourcePlace place)
    {
        _route = route;
        Vector2[] swerves = [.. weave?.Items.Select(point => point.Pair) ?? []];
        foreach (var distance in Distances(swerves))
        {
            var wanted = route.Place(distance, swerves.FirstOrDefault(swerve => swerve.X == distance).Y);
            if (!surface.SamplePosition(wanted, Leeway, out var position))
                throw place.Error($"the route has no ground to walk on at {distance:0.#} m");

            _stops.Add(new Stop(distance, position, _stops is [.., var last] ? last.Seconds + SecondsFrom(last, distance, position) : 0));
        }

        float SecondsFrom(Stop last, float distance, Vector3 position) =>
            route.Lifts.FirstOrDefault(lift => last.Distance < lift.From && lift.To < distance) is { } taken
                ? rides[taken]
                : surface.WayBetween(last.Position, position) / speed
                    ?? throw place.Error($"the route cannot be walked from {last.Distance:0.#} m to {distance:0.#} m");
    }

    public Vector3 Start => _stops[0].Position;

    public float Seconds => _stops[^1].Seconds;

    public IEnumerable<Vector3> Waypoints => _stops.Skip(1).Select(stop => stop.Position);

    /// <summary>The index of the first waypoint beyond a distance, or of the last of all.</summary>
    public ushort WaypointAfter(float distance) => (ushort)_stops.Skip(1).SkipLast(1).Count(stop => stop.Distance <= distance);

    /// <summary>The index of the waypoint for which the hostages head once they have stepped out.</summary>
    public ushort WaypointAfter(Stretch lift) => WaypointAfter(lift.To + LiftExit);

    public Vector3 NearestWaypoint(float distance) => _stops.MinBy(stop => Math.Abs(stop.Distance - distance)).Position;

    /// <summary>How far along the route the hostage is, and the point of the road's middle that is abreast of it.</summary>
    public (float Distance, Vector3 Middle) At(float seconds)
    {
        var index = Math.Clamp(_stops.Count(stop => stop.Seconds <= seconds), 1, _stops.Count - 1);
        var (from, to) = (_stops[index - 1], _stops[index]);
        var share = Mathx.InverseLerp(from.Seconds, to.Seconds, seconds);
        return (Mathx.Lerp(from.Distance, to.Distance, share), Vector3.Lerp(_route.Place(from.Distance), _route.Place(to.Distance), share));
    }

    public float SecondsTo(float distance) => _stops.Zip(_stops.Skip(1))
        .Sum(leg => (leg.Second.Seconds - leg.First.Seconds) * Mathx.InverseLerp(leg.First.Distance, leg.Second.Distance, distance));

    private IEnumerable<float> Distances(Vector2[] swerves)
    {
        List<float> marks = [0, _route.Length, .. _route.Lifts.SelectMany(lift => new[] { lift.From - LiftDoor, lift.To + LiftExit })];
        var corners = _route.Stretches.Where(leg => leg.TurnAfter != 0).SelectMany(leg => new[] { leg.To - CornerCut, leg.To + CornerCut });
        var slopes = _route.Stretches.Where(stretch => stretch.Slope != 0).SelectMany(slope => new[] { slope.From, slope.To });
        Mark([.. swerves.Select(swerve => swerve.X), .. corners, .. _route.Lifts.Select(lift => lift.To + PastLift), .. slopes]);
        Mark([.. marks.Order().Zip(marks.Order().Skip(1), Between).SelectMany(between => between)]);
        return marks.Order();

        void Mark(float[] wishes)
        {
            foreach (var wish in wishes.Where(wish => wish > 0 && wish < _route.Length && !IsInLift(wish)))
            {
                if (marks.TrueForAll(mark => Math.Abs(mark - wish) >= ShortestLeg))
                    marks.Add(wish);
            }
        }
    }

    private bool IsInLift(float distance) => _route.Lifts.Any(lift => distance > lift.From - LiftDoor && distance < lift.To + LiftExit);

    private static IEnumerable<float> Between(float from, float to)
    {
        var legs = (int)MathF.Ceiling((to - from) / LongestLeg);
        return Enumerable.Range(1, Math.Max(0, legs - 1)).Select(leg => from + (to - from) * leg / legs);
    }

    private readonly record struct Stop(float Distance, Vector3 Position, float Seconds);
}
