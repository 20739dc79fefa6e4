using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cameras;

/// <summary>Keeps the helicopter at its point of the level camera, but lets it come round late in a turn.</summary>
public sealed class HelicopterCameraSpring : Behaviour
{
    private float _stiffness;
    private bool _isFinished;

    public SceneObject? ParentTransform { get; private set; }

    /// <summary>Lets go of the point that the helicopter hangs on, and follows it from now on.</summary>
    public new void OnStart()
    {
        ParentTransform = Object.Parent;
        _stiffness = GlobalSettings.CoverCameraSpring;
        Object.SetParent(null, keepWorldPose: true);
        EventBus.AddListener<AgentReachedFinish>(_ => Finish(), Alive);
        EventBus.AddListener<BossDownEvent>(_ => Finish(), Alive);
        EventBus.AddListener<BossHelicopterDownEvent>(_ => Finish(), Alive);
    }

    /// <summary>Called by whoever has just moved the level camera.</summary>
    public new void OnUpdate() => Follow(Mathx.Clamp01(Time.Delta * _stiffness));

    /// <summary>Catches up with a jump of the level camera.</summary>
    public void Snap() => Follow(1);

    public void Finish()
    {
        if (_isFinished)
            return;

        _isFinished = true;

        // A cut-scene that heard of the end first has taken the helicopter already.
        if (Object.Parent is null)
            Object.SetParent(ParentTransform, keepWorldPose: true);
    }

    private void Follow(float turnShare)
    {
        if (!_isFinished && ParentTransform is { } point)
            Object.SetPose(point.Position, Quaternion.Lerp(Object.Rotation, point.Rotation, turnShare));
    }
}
