namespace Vantors.Engine.Cameras;

/// <summary>
/// The one owner of the picture. It poses its object, on or below which the camera hangs, as the live <see cref="VirtualCamera"/>
/// says, and blends when another takes over. While there is none it rests at its parent.
/// </summary>
public sealed class CameraDirector : Behaviour
{
    /// <summary>The director's place among the late updates: after what moves cameras, before what faces or reads the picture.</summary>
    public const int LateOrder = -200;

    private VirtualCamera? _outgoing;
    private Shot _shown;
    private Shot _blendStart;
    private CameraBlend _blend;
    private float _blendTime;

    /// <summary>Its lens is left alone while it hangs somewhere else.</summary>
    public required Camera Camera { get; init; }

    public CameraBlend DefaultBlend { get; set; } = new(1);

    /// <summary>Leaves the stepping to whoever calls <see cref="ManualUpdate"/>, once a frame.</summary>
    public bool IsManual { get; set; }

    /// <summary>The live camera, from the first frame of the blend to it.</summary>
    public VirtualCamera? Active { get; private set; }

    public bool IsBlending => _blendTime < _blend.Seconds;

    protected internal override int Order => LateOrder;

    /// <summary>Moves all virtual cameras by this frame's time and takes the picture from the live one.</summary>
    public void ManualUpdate()
    {
        VirtualCamera? live = null;
        foreach (var camera in VirtualCamera.Running)
        {
            if (!camera.Exists)
                continue;

            camera.Advance(Time.Delta);
            if (live is null || camera.Priority >= live.Priority)
                live = camera;
        }

        if (live != Active)
            SwitchTo(live);
        if (live is not null)
            Show(Blended(Shot.Of(live, Camera.FieldOfView)));
    }

    protected override void OnLateUpdate()
    {
        if (!IsManual)
            ManualUpdate();
    }

    private void SwitchTo(VirtualCamera? next)
    {
        // A blend that is cut short hands over the picture as it stands.
        _outgoing = IsBlending ? null : Active;
        _blendStart = _shown;
        _blend = Active is null || next is null ? CameraBlend.Cut : next.BlendIn ?? Active.BlendOut ?? DefaultBlend;
        _blendTime = 0;
        Active = next;
        if (next is not null)
            return;

        Object.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        Camera.NearClip = Camera.UsualNearClip;
    }

    private Shot Blended(Shot goal)
    {
        _blendTime += Time.Delta;
        if (!IsBlending)
            return goal;

        if (_outgoing is { Exists: true } outgoing)
        {
            if (!outgoing.IsRunning)
                outgoing.Advance(Time.Delta);
            _blendStart = Shot.Of(outgoing, _blendStart.FieldOfView);
        }

        return _blendStart.BlendTo(goal, _blend.Ease.At(_blendTime / _blend.Seconds));
    }

    private void Show(Shot shot)
    {
        _shown = shot;
        Object.SetPose(shot.Position, shot.Rotation);
        if (Camera.Object.IsAtOrBelow(Object))
        {
            Camera.FieldOfView = shot.FieldOfView;
            Camera.NearClip = shot.NearClip;
        }
    }
}
