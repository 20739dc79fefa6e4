/*
 * Keeps a Jitter world in line with the scene. Renew takes out at once what no longer fits and
 * queues what is new; AdmitNewcomers builds the queue when the next step begins. Step then
 * prepares the bodies, advances the world in substeps, freezes what has fallen too far and writes
 * the poses back, which ShowPoses can later blend. The links Simulated and Shape on bodies, joints
 * and colliders tell what the solver already has, so adding and removing must keep them true.
 */
using Jitter2;
using Jitter2.Dynamics;

namespace Vantors.Engine.Collision.Solver;

/// <summary>The solver's world. It holds the free bodies and what lies near them, and nothing else.</summary>
internal sealed class Simulation : IDisposable
{
    /// <summary>The length of a step at full speed.</summary>
    public const float FullStep = 0.02f;

    private const float LongestSubstep = 0.005f;

    /// <summary>More awake bodies than this, a dozen figures, are a throng: nobody can follow one limb, so each gets less care.</summary>
    private const int Throng = 130;

    /// <summary>The height below which a body has left the world and is frozen.</summary>
    private const float Abyss = -500;

    private readonly PairRules _rules = new();
    private readonly World _world;
    private readonly BodyPool _pool;
    private readonly Obstacles _obstacles;
    /// <summary>
    /// Sorted by Depth, so that a parent's pose is written before those of its children, which it
    /// would otherwise drag along.
    /// </summary>
    private readonly List<SolverBody> _bodies = [];
    private readonly List<RigidBody> _newBodies = [];
    private readonly List<Collider> _newColliders = [];
    private readonly List<Collider> _parts = [];
    private readonly List<Arbiter> _forbidden = [];

    public Simulation()
    {
        _world = new World
        {
            SolveMode = SolveMode.Deterministic,
            SolverIterations = (4, 2),
            CcdIterations = 2,
            Gravity = Physics.Gravity,
            BroadPhaseFilter = _rules,
            NarrowPhaseFilter = _rules,
        };
        _world.DynamicTree.Filter = _rules.MayEverTouch;
        // Runs after each substep, so a touch that ends before the whole step does is still noted.
        _world.PostSubStep += _ => NoteContacts();
        _pool = new BodyPool(_world);
        _obstacles = new Obstacles(_world);
    }

    public ContactWatch Contacts { get; } = new();

    public int AwakeCount
    {
        get
        {
            var count = 0;
            foreach (var body in _bodies)
                count += body.IsAwake ? 1 : 0;
            return count;
        }
    }

    /// <summary>Takes note that a collider was switched or reshaped.</summary>
    public void Renew(Collider collider)
    {
        RemoveShape(collider);
        // Without bodies nothing needs queuing, as Add collects the colliders of a body itself.
        if (collider.IsRunning && _bodies.Count > 0)
            _newColliders.Add(collider);
    }

    /// <summary>Takes note that a body was freed, frozen, switched or given a joint.</summary>
    public void Renew(RigidBody source)
    {
        // A body that is already simulated is queued as well: Add is skipped for it, but Join
        // still builds its new joint.
        if (source.IsFree)
            _newBodies.Add(source);
        else if (source.Simulated is { } body)
            Remove(body);
    }

    /// <summary>Builds what was freed since the last step or push, by when a whole figure has been put together.</summary>
    public void AdmitNewcomers()
    {
        foreach (var source in _newBodies)
        {
            if (source is { IsFree: true, Exists: true, Simulated: null })
                Add(source);
        }

        // A second pass, because a joint needs both of its bodies in the solver and they may be
        // queued in any order.
        foreach (var source in _newBodies)
            Join(source);

        foreach (var collider in _newColliders)
        {
            // Checked only now, since the collider may have changed after it was queued, or got
            // its shape when its body was added above.
            if (collider is not { IsRunning: true, IsTrigger: false, Shape: null, AttachedBody.Simulated: { } body })
                continue;

            body.Attach(collider);
            body.Wake();
        }

        _newBodies.Clear();
        _newColliders.Clear();
    }

    public void Step(float seconds)
    {
        AdmitNewcomers();
        _obstacles.FollowMoves(seconds, anyBodies: _bodies.Count > 0);
        if (_bodies.Count == 0)
            return;

        var isThrong = AwakeCount > Throng;
        foreach (var body in _bodies)
            Prepare(body, seconds, isThrong);

        _rules.StepLength = seconds;
        // At 0.02 s this gives 4 substeps, in a throng 2. Taking off 0.01 keeps a rounding error
        // from adding one: 0.01 s stays at 2 even if the quotient comes out just above it. Steps
        // beyond 0.02 s get longer substeps, not more.
        _world.SubstepCount = Math.Clamp((int)MathF.Ceiling(seconds / LongestSubstep - 0.01f), 1, isThrong ? 2 : 4);
        _world.Step(seconds, multiThread: false);

        // Runs backwards, as freezing can take the body out of the list through Renew, which then
        // shifts only bodies already visited.
        for (var i = _bodies.Count - 1; i >= 0; i--)
        {
            // Negated so that a height that is not a number is caught too.
            if (!(_bodies[i].CenterOfMass.Y > Abyss))
                _bodies[i].Source.Freeze();
        }

        foreach (var body in _bodies)
        {
            body.ShowPose(1);
            body.KeepAwakeInFlight();
        }
    }

    public void ShowPoses(float share)
    {
        // Every pose is read before any is written. Otherwise a parent's new pose would move its
        // children, and their ReadPose would take that for a move by the game.
        foreach (var body in _bodies)
            body.ReadPose();
        foreach (var body in _bodies)
            body.ShowPose(share);
    }

    public void Dispose() => _world.Dispose();

    private static (SolverShape First, SolverShape Second) ShapesOf(Arbiter arbiter)
    {
        var key = arbiter.Handle.Data.Key;
        return (Find(arbiter.Body1), Find(arbiter.Body2));

        SolverShape Find(Jitter2.Dynamics.RigidBody body)
        {
            var index = body.Shapes.Count - 1;
            // The shape at index 0 is never compared but taken when no other matches: of three
            // shapes, 2 and 1 are tested. The body must have at least one.
            while (index > 0 && body.Shapes[index].ShapeId != key.Key1 && body.Shapes[index].ShapeId != key.Key2)
                index--;
            return (SolverShape)body.Shapes[index];
        }
    }

    private void Add(RigidBody source)
    {
        // The solver throws at a pose that is no number. Such a body is frozen, like one that has left the world.
        if (!float.IsFinite(source.Object.TransformPoint(Vector3.One).LengthSquared()))
        {
            source.Freeze();
            return;
        }

        _parts.Clear();
        source.Object.CollectInChildren(_parts);
        for (var i = _parts.Count - 1; i >= 0; i--)
        {
            // Drops colliders below this object that belong to another body.
            if (!_parts[i].IsRunning || _parts[i].IsTrigger || _parts[i].AttachedBody != source)
                _parts.RemoveAt(i);
        }

        // A collider holds one shape at a time, so a part that served as an obstacle gives that up
        // before Attach sets the new one.
        foreach (var part in _parts)
            RemoveShape(part);

        var body = source.Simulated = new SolverBody(_pool.Take(), source, _parts);
        // Goes behind bodies of equal depth: among depths 0, 1, 1, 3 a new 1 lands at index 3.
        var place = _bodies.Count;
        while (place > 0 && _bodies[place - 1].Depth > body.Depth)
            place--;
        _bodies.Insert(place, body);
    }

    private void Join(RigidBody source)
    {
        foreach (var joint in source.Joints)
        {
            if (joint is { Simulated: null, Body.Simulated: { } limb, ConnectedBody.Simulated: { } parent })
                joint.Simulated = new SolverJoint(_world, joint, parent, limb);
        }
    }

    private void Remove(SolverBody body)
    {
        foreach (var joint in body.Source.Joints)
            joint.Simulated?.Remove();
        foreach (var shape in body.Body.Shapes)
            ((SolverShape)shape).Collider.Shape = null;

        // Must come before the body returns to the pool, so that sleepers resting on it do not
        // stay hanging.
        Obstacles.WakeNeighbours(body.Body);
        _pool.Return(body.Body);
        _bodies.Remove(body);
        body.Source.Simulated = null;
    }

    private void RemoveShape(Collider collider)
    {
        if (collider.Shape is not { } shape)
            return;

        if (shape.Owner is not { } owner)
        {
            _obstacles.Remove(shape);
            return;
        }

        collider.Shape = null;
        Obstacles.WakeNeighbours(owner.Body);
        // Preserve leaves mass and inertia as Tune set them, from the box measured when the body
        // was built.
        owner.Body.RemoveShape(shape, MassInertiaUpdateMode.Preserve);
        owner.Wake();
    }

    private void Prepare(SolverBody body, float seconds, bool isThrong)
    {
        body.ReadPose();
        // Read after ReadPose, which may wake the body, and before BeginStep, which adds to
        // _awakeFor and so would hide a body that the solver has yet to wake.
        var isAwake = body.IsAwake;
        body.BeginStep(seconds, isThrong);
        if (!isAwake)
            return;

        _obstacles.Surround(body, seconds);

        // The solver keeps a contact that it has once made, also after a change of layer.
        foreach (var arbiter in body.Body.Contacts)
        {
            if (ShapesOf(arbiter) is var (first, second) && !_rules.Allow(first, second))
                _forbidden.Add(arbiter);
        }

        // Removed after the loop, because removing an arbiter changes the contacts being walked
        // through.
        foreach (var arbiter in _forbidden)
            _world.Remove(arbiter);
        _forbidden.Clear();
    }

    private void NoteContacts()
    {
        foreach (var body in _bodies)
        {
            if (!body.Body.IsActive)
                continue;

            foreach (var arbiter in body.Body.Contacts)
            {
                var (first, second) = ShapesOf(arbiter);
                // A contact between two bodies turns up with both; taking the first shape's owner,
                // or the second's beside an obstacle, notes it no more than once per substep.
                if ((first.IsHeard || second.IsHeard) && (first.Owner ?? second.Owner) == body)
                    Contacts.Note(arbiter, first, second);
            }
        }
    }
}
