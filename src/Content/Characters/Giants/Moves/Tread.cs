using Vantors.Content.Characters.Moves;
using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>
/// Walks a giant's legs under whatever clip it plays. A foot stays where it stands in the world, however the giant is moved and
/// turned, until it is its turn to step; the clip only says, by marks, where the feet would be if the giant stood still.
/// </summary>
internal sealed class Tread(GiantFrame frame, Physique physique) : Behaviour
{
    public const string LeftMark = "LeftMark";
    public const string RightMark = "RightMark";

    /// <summary>Its x is how freely the arms swing, its y how far the toes point down.</summary>
    public const string MannerMark = "MannerMark";

    private const float QuickestStep = 0.26f;
    private const float SlowestStep = 0.95f;
    private const float SecondsToAdapt = 0.12f;
    private const float ThudSeconds = 0.45f;

    /// <summary>The share of a step for which both feet still stand.</summary>
    private const float Overlap = 0.1f;

    /// <summary>A foot that is off by less than this is left where it is.</summary>
    private const float Slack = 0.05f;

    /// <summary>A giant that has come this far in one frame was put there.</summary>
    private const float Leap = 0.7f;

    /// <summary>The way of a foot for each degree that the giant turns.</summary>
    private const float WayPerDegree = 0.009f;

    private readonly SceneObject[] _marks = [frame.BonesRoot.AddChild(LeftMark), frame.BonesRoot.AddChild(RightMark)];
    private readonly SceneObject _manner = frame.BonesRoot.AddChild(MannerMark);

    /// <summary>For the left foot and the right: where the giant would stand if that foot were on its mark.</summary>
    private readonly Footing[] _footings = new Footing[2];

    private Footing? _last;
    private Footing _liftOff;
    private Vector3 _velocity;
    private float _spin;
    private int? _stepping;
    private float _phase;
    private float _stepSize;
    private float _sinceThud = ThudSeconds;

    public event Action<Tremor>? Stepped;

    private float LegLength => 2 * physique.Leg;

    /// <summary>After whatever moves the giant.</summary>
    protected override int Order => 100;

    protected override void OnLateUpdate()
    {
        if (!frame.Animator.Enabled)
            return;

        // All is measured in the model's units, so that one gait serves giants of any size.
        var here = new Footing(Object.Position.Flat / Object.WorldScale.X, Object.Rotation.EulerAngles.Y);
        if (_last is not { } last || last.WayTo(here) > Leap)
        {
            _footings[0] = here;
            _footings[1] = here;
            _stepping = null;
            _velocity = Vector3.Zero;
            _spin = 0;
        }
        else if (Time.Delta > 0)
        {
            Walk(last, here);
        }
        _last = here;
        Pose(here);
    }

    private void Walk(Footing last, Footing here)
    {
        var share = Mathx.Clamp01(Time.Delta / SecondsToAdapt);
        _velocity = Vector3.Lerp(_velocity, (here.Place - last.Place) / Time.Delta, share);
        _spin = float.Lerp(_spin, Mathx.DeltaAngle(last.Yaw, here.Yaw) / Time.Delta, share);
        _sinceThud += Time.Delta;
        if (_stepping is null)
            LiftFoot(Ahead(here, QuickestStep));
        if (_stepping is { } foot)
            Step(foot, here);
    }

    private Footing Ahead(Footing here, float seconds) => new(here.Place + _velocity * seconds, here.Yaw + _spin * seconds);

    private void LiftFoot(Footing goal)
    {
        var foot = _footings[0].WayTo(goal) > _footings[1].WayTo(goal) ? 0 : 1;
        if (_footings[foot].WayTo(goal) > Slack)
        {
            _stepping = foot;
            _liftOff = _footings[foot];
            _phase = 0;
        }
    }

    private void Step(int foot, Footing here)
    {
        var speed = _velocity.Length() + MathF.Abs(_spin) * WayPerDegree;
        var period = Math.Clamp(LegLength / MathF.Max(speed, Slack), QuickestStep, SlowestStep);

        // The step must be over before the standing leg is stretched too far, which hurries the first one.
        var standing = _footings[1 - foot];
        var isBehind = standing.WayTo(Ahead(here, 0.01f)) > standing.WayTo(here);
        var room = 0.55f * LegLength + (isBehind ? -1 : 1) * standing.WayTo(here);
        var rate = Math.Clamp(speed * (1 - _phase) / MathF.Max(room, 0.01f), 1 / period, 1.3f / QuickestStep);
        _phase = MathF.Min(1, _phase + rate * Time.Delta);

        var goal = Ahead(here, (1 - _phase) / rate + period / 2);
        _footings[foot] = _liftOff.Toward(goal, Mathx.SmoothStep(Mathx.InverseLerp(Overlap, 0.95f, _phase)));
        _stepSize = Mathx.Lerp(0.3f, 1, _liftOff.WayTo(goal) / LegLength);
        if (_phase < 1)
            return;

        _stepping = null;
        _sinceThud = 0;
        Stepped?.Invoke(foot == 0 ? Tremor.LeftFoot : Tremor.RightFoot);
    }

    private void Pose(Footing here)
    {
        var (left, right) = (AnkleOf(0, here), AnkleOf(1, here));
        var lead = (right - _marks[1].LocalPosition - left + _marks[0].LocalPosition).Z / LegLength;
        Sway(Math.Clamp(lead, -1, 1));

        var hips = frame[GiantBone.Hips];
        var sink = MathF.Max(Overreach(GiantBone.UpperLegL, left), Overreach(GiantBone.UpperLegR, right));
        hips.LocalPosition += Vector3.Down * MathF.Max(0, sink);
        Bend(GiantBone.UpperLegL, left, Mathx.DeltaAngle(here.Yaw, _footings[0].Yaw), side: -1);
        Bend(GiantBone.UpperLegR, right, Mathx.DeltaAngle(here.Yaw, _footings[1].Yaw), side: 1);
    }

    /// <summary>The foot rises slowly and comes down hard.</summary>
    private Vector3 AnkleOf(int foot, Footing here)
    {
        var inWorld = _footings[foot].Place + Quaternion.Yaw(_footings[foot].Yaw) * _marks[foot].LocalPosition;
        var lift = foot == _stepping ? Mathx.Sin(180 * MathF.Pow(Mathx.InverseLerp(Overlap, 1, _phase), 1.15f)) : 0;
        return Quaternion.Yaw(-here.Yaw) * (inWorld - here.Place) + Vector3.Up * 0.36f * LegLength * _stepSize * lift;
    }

    /// <summary>The weight goes over the standing foot and sinks into each landing, and the arms swing against the legs.</summary>
    private void Sway(float lead)
    {
        var freedom = _manner.LocalPosition.X;
        var lean = _stepping is { } foot ? (foot == 0 ? 1 : -1) * Mathx.Sin(180 * _phase) * _stepSize : 0;
        var thud = _sinceThud < ThudSeconds ? Postures.Jolt(_sinceThud / ThudSeconds, 0.25f) : 0;
        frame[GiantBone.Hips].LocalPosition += new Vector3(0.06f * lean * freedom, -0.025f * thud, 0);
        Turn(GiantBone.Hips, new Vector3(0, -10 * lead, -4 * lean) * freedom);
        Turn(GiantBone.Tail, new Vector3(-5 * thud, 24 * lead, 0));
        Turn(GiantBone.Chest, new Vector3(3 * thud, 22 * lead, 1.5f * lean) * freedom);
        Turn(GiantBone.Head, new Vector3(2 * thud, -10 * lead, 2 * lean) * freedom);
        Turn(GiantBone.UpperArmL, Vector3.Left * 18 * lead * freedom);
        Turn(GiantBone.UpperArmR, Vector3.Right * 18 * lead * freedom);
    }

    private void Turn(GiantBone bone, Vector3 angles) => frame[bone].LocalRotation = Quaternion.Euler(angles) * frame[bone].LocalRotation;

    private Vector3 JointOf(GiantBone leg) =>
        frame[GiantBone.Hips].LocalPosition + frame[GiantBone.Hips].LocalRotation * physique.OffsetOf(leg);

    /// <summary>How far the hips are too high for a leg to reach its ankle.</summary>
    private float Overreach(GiantBone leg, Vector3 ankle)
    {
        var way = JointOf(leg) - ankle;
        var spread = MathF.Min(way.Flat.Length(), 0.75f * LegLength);
        return way.Y - MathF.Sqrt(0.98f * LegLength * LegLength - spread * spread);
    }

    private void Bend(GiantBone leg, Vector3 ankle, float yaw, float side)
    {
        var hips = frame[GiantBone.Hips].LocalRotation;
        var knee = Quaternion.Yaw(yaw / 2) * new Vector3(0.4f * side, 0.3f, 1);
        var (upper, lower) = TwoBoneSolver.Solve(physique.Leg, physique.Leg, hips.Inverted * (ankle - JointOf(leg)), knee, isKnee: true);
        frame[leg].LocalRotation = upper;
        frame[leg + 1].LocalRotation = lower;
        frame[leg + 2].LocalRotation = (hips * upper * lower).Inverted * Quaternion.Euler(_manner.LocalPosition.Y, yaw + 12 * side, 0);
    }

    private readonly record struct Footing(Vector3 Place, float Yaw)
    {
        public float WayTo(Footing other) =>
            Vector3.Distance(Place, other.Place) + MathF.Abs(Mathx.DeltaAngle(Yaw, other.Yaw)) * WayPerDegree;

        public Footing Toward(Footing goal, float share) =>
            new(Vector3.Lerp(Place, goal.Place, share), Yaw + Mathx.DeltaAngle(Yaw, goal.Yaw) * share);
    }
}
