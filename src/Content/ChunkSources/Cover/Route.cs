/*
 * Lays the steps of a source end to end as stretches, and turns route space into places in the
 * chunk. The constructor feeds each step through AddStep to Add or Turn, then closes the route
 * with a level run-out. A turn adds no length: it waits in _pendingTurn until the next Add bends
 * the heading, so the order of steps matters. Once built, the list no longer changes, and lookups
 * go through At to the stretch that does the placing.
 */
namespace Vantors.Content.ChunkSources.Cover;

/// <summary>The middle of the hostage's road. In route space x is the distance along it, y the height above it and z its left.</summary>
internal sealed class Route
{
    public const float LiftLength = 4;

    /// <summary>How far the route goes straight on before its start and past its end.</summary>
    private const float Margin = 500;

    /// <summary>
    /// The run-in ends at the origin, so distance 0 lies there. A level first step is merged into
    /// it: after a step of 10 it reaches from -500 to 10.
    /// </summary>
    private readonly List<Stretch> _stretches = [new(-Margin, 0, Vector3.Left * Margin, Heading: 0)];
    private SourceValue? _pendingTurn;

    public Route(SourceValue steps)
    {
        steps.Items.ForEach(AddStep);
        // Read before the run-out is added, so that Length covers the steps alone. If it is still
        // 0, no step had any length.
        Length = _stretches[^1].To > 0 ? _stretches[^1].To : throw steps.Expected("one or more steps");
        // A turn at the very end gets its second side here.
        Add(Margin);
    }

    public float Length { get; }

    public IReadOnlyList<Stretch> Stretches => _stretches;

    public IEnumerable<Stretch> Lifts => _stretches.Where(stretch => stretch.Lift is not null);

    /// <summary>
    /// A joint belongs to the later stretch: with ends at 10 and 30, distance 10 is on the second.
    /// Distances beyond either end fall to the first or last stretch, whose line simply continues.
    /// </summary>
    public Stretch At(float distance) => _stretches.Find(stretch => distance < stretch.To) ?? _stretches[^1];

    public Vector3 Place(Vector3 point) => At(point.X).Place(point);

    public Vector3 Place(float distance, float side = 0) => Place(new Vector3(distance, 0, side));

    public NodePose Bend(NodePose pose) => new(Place(pose.Position), pose.Angles + Vector3.Up * At(pose.Position.X).Heading);

    /// <summary>The distance along the route at which it comes nearest to a point.</summary>
    public float DistanceOf(Vector3 point) =>
        _stretches.Select(stretch => stretch.NearestTo(point)).MinBy(distance => Vector3.Distance(Place(distance), point));

    private void AddStep(SourceValue step)
    {
        switch (step.Content)
        {
            case float:
                Add(step.Positive);
                break;
            // The run is measured level, so [10, 2] adds 10 to the distance although the slope
            // itself is longer.
            case List<SourceValue> and [var run, var rise]:
                Add(run.Positive, rise.Number);
                break;
            case "left" or "right":
                Turn(step, step.Text == "left" ? -90 : 90);
                break;
            case Dictionary<string, SourceValue> members when members.ContainsKey("lift"):
                Add(LiftLength, members["lift"].Number, step);
                break;
            case Dictionary<string, SourceValue>:
                Turn(step, Properties.Read(step, turn => turn.Required("turn").Number));
                break;
            default:
                throw step.Expected("metres, [metres, rise], \"left\", \"right\", { \"turn\": degrees } or { \"lift\": rise }");
        }
    }

    /// <summary>
    /// Refuses a turn before any length, after a slope or straight after another turn. Whether a
    /// level stretch follows is known only later, so Add checks that.
    /// </summary>
    private void Turn(SourceValue step, float degrees)
    {
        if (Math.Abs(degrees) > 90 || _pendingTurn is not null || !_stretches[^1].IsLevel || _stretches[^1].To == 0)
            throw BadCorner(step);

        _stretches[^1] = _stretches[^1] with { TurnAfter = degrees };
        _pendingTurn = step;
    }

    private void Add(float length, float rise = 0, SourceValue? lift = null)
    {
        // With no rise it would pass for level ground and could be merged below, which drops the
        // lift.
        if (lift is not null && rise == 0)
            throw lift.Place.Error("a lift goes up or down");
        if (_pendingTurn is not null && rise != 0)
            throw BadCorner(_pendingTurn);

        var last = _stretches[^1];
        var next = new Stretch(last.To, last.To + length, last.End, last.Heading + last.TurnAfter, rise);
        // Level steps in a row become one stretch, so 10 and then 5 leave no joint at 10. A
        // pending turn prevents that, even one of 0 degrees.
        if (last.IsLevel && rise == 0 && _pendingTurn is null)
            _stretches[^1] = last with { To = next.To };
        else
            _stretches.Add(next with { Lift = lift, TurnBefore = last.TurnAfter });
        _pendingTurn = null;
    }

    private static SourceException BadCorner(SourceValue step) =>
        step.Place.Error("a corner has at most 90 degrees, and lies between two level stretches");
}
