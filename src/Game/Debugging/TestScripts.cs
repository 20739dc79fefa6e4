using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Input;
using Vantors.Engine.Navigation;

namespace Vantors.Game.Debugging;

// Behaviours that a developer puts on an object for a while, to measure or watch something. The game itself uses none.

/// <summary>Lets go of all bodies below it, and logs how long they take to come to rest.</summary>
public sealed class TestPattern : Behaviour
{
    protected override void OnStart() => Measure(Object.GetAllInChildren<RigidBody>()).Forget(this);

    private async Task Measure(List<RigidBody> bodies)
    {
        var start = Time.Now;
        bodies.ForEach(body => body.Release());
        await Wait.NextFrame(Alive);
        await Wait.Until(() => bodies.TrueForAll(body => body.IsSleeping), Alive);
        Log.Info($"Simulation time: {Time.Now - start}");
    }
}

/// <summary>Keeps a smoothed measure of its object's speed.</summary>
public sealed class TestSpeed : Behaviour
{
    private const float Responsiveness = 0.1f;

    private Vector3 _oldPosition;

    public float Speed { get; private set; }

    protected override void OnCreate() => _oldPosition = Object.Position;

    protected override void OnLateUpdate()
    {
        if (Time.Delta <= 0)
            return;

        Speed = Mathx.Lerp(Speed, Vector3.Distance(_oldPosition, Object.Position) / Time.Delta, Responsiveness);
        _oldPosition = Object.Position;
    }
}

/// <summary>Switches an object off and on, with every press.</summary>
public sealed class EnableDisable(SceneObject target) : Behaviour
{
    private bool _state = true;

    protected override void OnUpdate()
    {
        if (!Controls.Pressed)
            return;

        _state = !_state;
        target.SetActive(_state);
    }
}

/// <summary>Takes its object from its parent at the end of the frame in which it is switched off, if the owner still exists.</summary>
public sealed class DisableDetachTest(Behaviour owner) : Behaviour
{
    protected override void OnEnable() => Log.Info($"{this} is enabled.");

    protected override void OnDisable()
    {
        Log.Info($"{this} is disabled.");
        DetachRoutine().Forget(owner);
    }

    private async Task DetachRoutine()
    {
        await Wait.EndOfFrame(owner.Alive);
        if (Object.Exists)
            Object.SetParent(null, keepWorldPose: true);
    }
}

/// <summary>Draws the last path that its object's agent was seen to have. It looks once a second.</summary>
public sealed class NavMeshPathDebug : Behaviour, IDrawable
{
    private const float Interval = 1;
    private const float HalfWidth = 0.05f;

    private RibbonPoint[] _line = [];
    private float _timer;

    public void Draw(DrawList list)
    {
        if (_line.Length > 0)
            list.Sprites.AddRibbon(_line);
    }

    protected override void OnUpdate()
    {
        if ((_timer += Time.Delta) <= Interval)
            return;

        _timer = 0;
        if (Object.Require<NavAgent>().Path.Corners is { Count: >= 2 } corners)
            _line = [.. corners.Select(corner => new RibbonPoint(corner, HalfWidth, Color.White))];
    }
}
