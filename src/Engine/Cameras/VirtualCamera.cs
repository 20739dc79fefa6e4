using Vantors.Engine.Cameras.Rails;

namespace Vantors.Engine.Cameras;

/// <summary>
/// A place from which the <see cref="CameraDirector"/> may show the world: its object's pose. A dolly or a followed object moves it
/// and a composer turns it, whether it is live or not; without them the pose is left to others.
/// </summary>
public sealed class VirtualCamera : Behaviour
{
    private const float WideAspect = 1.4f;

    private Quaternion? _aim;

    /// <summary>Of the cameras that run, the highest is live, and of equals the one that was switched on last.</summary>
    public int Priority { get; set; } = 10;

    /// <summary>Degrees across the picture's shorter side, so that a shot fits any window. Null keeps the lens as it is.</summary>
    public float? FieldOfView { get; set; }

    /// <summary>The factor of <see cref="FieldOfView"/> in a wide window, for a subject that is taller than it is broad.</summary>
    public float WideFactor { get; set; } = 1;

    public float NearClip { get; set; } = Camera.UsualNearClip;

    public TrackedDolly? Dolly { get; init; }

    /// <summary>What a camera with a <see cref="FollowOffset"/> travels with.</summary>
    public SceneObject? Follow { get; set; }

    /// <summary>From the followed object, turned with that object's heading.</summary>
    public Vector3? FollowOffset { get; set; }

    /// <summary>What the composer frames, and what a blend keeps in view on its way.</summary>
    public SceneObject? LookAt { get; set; }

    public Composer? Composer { get; init; }

    /// <summary>How the picture comes to this camera. It holds over the <see cref="BlendOut"/> of the one before.</summary>
    public CameraBlend? BlendIn { get; set; }

    public CameraBlend? BlendOut { get; init; }

    internal static List<VirtualCamera> Running => Run.State<List<VirtualCamera>>();

    internal Vector3? Focus => LookAt is { Exists: true } target ? target.Position + (Composer?.TargetOffset ?? Vector3.Zero) : null;

    /// <summary>Takes its place and frames its target at once, as after a jump of either.</summary>
    public void Snap()
    {
        _aim = null;
        Advance(0);
    }

    internal float VerticalFieldOfView(float otherwise) => FieldOfView switch
    {
        null => otherwise,
        { } degrees when Display.IsTall => Camera.VerticalFieldOfView(degrees, Display.Aspect),
        { } degrees => degrees * Mathx.Lerp(1, WideFactor, Mathx.InverseLerp(1, WideAspect, Display.Aspect)),
    };

    internal void Advance(float seconds)
    {
        Dolly?.Carry(Object);
        if (FollowOffset is { } offset && Follow is { Exists: true } followed)
            Object.Position = followed.Position + Quaternion.Look(followed.Forward.Flat) * offset;

        if (Composer is null || Focus is not { } focus)
            return;

        var (toTarget, halfView) = (focus - Object.Position, Camera.HalfViewAt(VerticalFieldOfView(Camera.UsualFieldOfView)));
        Object.Rotation = _aim is { } before ? Composer.Follow(before, toTarget, halfView, seconds) : Composer.Aim(toTarget, halfView);
        _aim = Object.Rotation;
    }

    protected override void OnEnable()
    {
        _aim = null;
        Running.Add(this);
    }

    protected override void OnDisable() => Running.Remove(this);
}
