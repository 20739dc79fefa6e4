namespace Vantors.Engine.Navigation.Crowds;

/// <summary>Two walkers who are near enough to mind each other during one step.</summary>
internal readonly struct Encounter
{
    /// <summary>Walkers with a wider gap between them, in metres, do not mind each other.</summary>
    public const float Notice = 2.6f;

    /// <summary>How far to the side, in metres, a walker likes to run of one who is ahead.</summary>
    private const float LaneWidth = 1.5f;

    /// <summary>How hard, as a share of its speed, it pulls out to get there.</summary>
    private const float Restlessness = 0.3f;

    /// <summary>The gap, in metres, that walkers like to have between them.</summary>
    private const float ElbowRoom = 0.5f;

    /// <summary>How hard, as a share of its speed, a walker veers from one whom it touches.</summary>
    private const float Shyness = 0.45f;

    /// <summary>A gap is closed no faster than in this many seconds.</summary>
    private const float ClosingTime = 0.12f;

    /// <summary>Walkers that overlap, as those who come out of one door, part at no more metres a second than this.</summary>
    private const float PartingSpeed = 1.5f;

    private const float GoldenAngle = 137.5f;

    private readonly Walker _first;
    private readonly Walker _second;
    private readonly bool _firstYields;
    private readonly bool _secondYields;
    private readonly Vector2 _toSecond;
    private readonly float _gap;

    /// <param name="number">Picks the direction in which two part who stand on the very same point.</param>
    public Encounter(Walker first, Walker second, int number)
    {
        _first = first;
        _second = second;
        _firstYields = Yields(first.Agent, second.Agent);
        _secondYields = Yields(second.Agent, first.Agent);
        var offset = second.Spot.Point - first.Spot.Point;
        _toSecond = offset.Normalized is var direction && direction != Vector2.Zero
            ? direction
            : new Vector2(Mathx.Cos(number * GoldenAngle), Mathx.Sin(number * GoldenAngle));
        _gap = offset.Length() - first.Agent.Radius - second.Agent.Radius;
    }

    public bool Matters => (_firstYields || _secondYields)
        && MathF.Abs(_first.Spot.Position.Y - _second.Spot.Position.Y) < MathF.Min(_first.Agent.Height, _second.Agent.Height);

    /// <summary>Each makes room for the other, and veers to pass one who is in its way.</summary>
    public void Swerve()
    {
        if (_firstYields)
            _first.Swerve += SwerveOf(_first, _second, _toSecond);
        if (_secondYields)
            _second.Swerve += SwerveOf(_second, _first, -_toSecond);
        FanOut();
    }

    /// <summary>Among equals, it is the one who runs into the other that holds back, so nobody is driven on from behind.</summary>
    public void HoldBack()
    {
        var (first, second) = (Vector2.Dot(_first.Velocity, _toSecond), -Vector2.Dot(_second.Velocity, _toSecond));
        var excess = first + second - MathF.Max(0, _gap) / ClosingTime;
        if (excess <= 0)
            return;

        var share = FirstsShare(amongEquals: Mathx.Clamp01(first / (first + second)));
        _first.Velocity -= _toSecond * (excess * share);
        _second.Velocity += _toSecond * (excess * (1 - share));
    }

    public void PushApart(float seconds)
    {
        var overlap = _first.Agent.Radius + _second.Agent.Radius - Vector2.Distance(_first.Spot.Point, _second.Spot.Point);
        if (overlap <= 0)
            return;

        var (push, share) = (_toSecond * MathF.Min(overlap, 2 * PartingSpeed * seconds), FirstsShare(amongEquals: 0.5f));
        _first.Shift(-push * share);
        _second.Shift(push * (1 - share));
    }

    private static bool Yields(NavAgent agent, NavAgent other) =>
        agent.AvoidanceQuality != AvoidanceQuality.None && agent.AvoidancePriority >= other.AvoidancePriority;

    private static float SecondsOfForesight(NavAgent agent) => agent.AvoidanceQuality switch
    {
        AvoidanceQuality.High => 0.8f,
        AvoidanceQuality.Medium => 0.5f,
        _ => 0.25f,
    };

    private float FirstsShare(float amongEquals) => _firstYields && _secondYields ? amongEquals : _firstYields ? 1 : 0;

    /// <summary>Of two who run the same way, the one behind pulls out, or all who chase one point would end in single file.</summary>
    private void FanOut()
    {
        var way = _first.Velocity + _second.Velocity;
        var (behind, ahead, toAhead) = Vector2.Dot(way, _toSecond) > 0 ? (_first, _second, _toSecond) : (_second, _first, -_toSecond);
        if (!Yields(behind.Agent, ahead.Agent) || Vector2.Dot(behind.Wish, ahead.Velocity) <= 0)
            return;

        var aside = behind.Wish.Normalized.Cross(toAhead) * (_gap + behind.Agent.Radius + ahead.Agent.Radius);
        var inLine = Mathx.Clamp01(1 - MathF.Abs(aside) / LaneWidth) * Mathx.Clamp01(Notice - _gap);
        behind.Swerve += behind.Wish.Leftward * (Restlessness * inLine * (aside > 0 ? -1 : 1));
    }

    private Vector2 SwerveOf(Walker walker, Walker other, Vector2 toOther)
    {
        var speed = walker.Wish.Length();
        var swerve = -toOther * (speed * Shyness * Mathx.Clamp01(1 - _gap / ElbowRoom));
        var approach = walker.Wish - other.Velocity;
        var closing = Vector2.Dot(approach, toOther);
        if (closing <= 0 || Vector2.Dot(walker.Wish, toOther) <= 0)
            return swerve;

        var width = walker.Agent.Radius + other.Agent.Radius;
        var miss = approach.Normalized.Cross(toOther) * (_gap + width);
        var inTheWay = Mathx.Clamp01(1.2f - MathF.Abs(miss) / width);
        var urgency = inTheWay * Mathx.Clamp01(1 - _gap / (closing * SecondsOfForesight(walker.Agent)));
        return swerve + toOther.Leftward * (MathF.Min(closing, speed) * urgency * (miss > 0 ? -1 : 1));
    }
}
