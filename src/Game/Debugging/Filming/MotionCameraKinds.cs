using Vantors.Engine.Cameras;

namespace Vantors.Game.Debugging.Filming;

/// <summary>Makes a motion camera travel with the main hostage, or look at them, or both.</summary>
public sealed class HostageMotionCamera : Behaviour
{
    public bool SetFollow { get; init; } = true;

    public bool SetLookAt { get; init; }

    public void Bind(SceneObject hostage)
    {
        var camera = Object.Require<VirtualCamera>();
        camera.Follow = SetFollow ? hostage : camera.Follow;
        camera.LookAt = SetLookAt ? hostage : camera.LookAt;
    }
}

/// <summary>Runs a motion camera along its track, from the start each time that it is chosen.</summary>
public sealed class MotionCameraTrackedDollyAnimator : Behaviour
{
    private float _time;

    public required float AnimationTimeTotal { get; init; }

    protected override void OnEnable() => MoveTo(0);

    protected override void OnUpdate() => MoveTo(MathF.Min(_time + Time.Delta, AnimationTimeTotal));

    private void MoveTo(float time)
    {
        _time = time;
        Object.Require<VirtualCamera>().Dolly!.PathPosition = time / AnimationTimeTotal;
    }
}
