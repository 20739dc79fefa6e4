using Vantors.Engine.Tweens;

namespace Vantors.Engine.Drawing;

/// <summary>
/// Shows the meshes and sprites at and below its object larger or smaller than they are, so that a thing can grow into view or shrink
/// away while its colliders, bodies and joints stay as they are. It runs in real time.
/// </summary>
public sealed class Swell : Behaviour
{
    private Tween? _change;

    /// <summary>The point, in the object's space, that stays where it is.</summary>
    private Vector3 _pivot;

    public float Size { get; private set; } = 1;

    /// <summary>From where things are to where they are shown.</summary>
    internal Matrix4x4 Warp => Matrix4x4.CreateScale(Size, Object.TransformPoint(_pivot));

    /// <summary>Lets an object spring from its origin, after a delay for which it is not seen.</summary>
    public static void GrowIn(SceneObject thing, float delay = 0, float seconds = 0.32f)
    {
        var swell = thing.GetOrAdd<Swell>();
        swell.Size = 0;
        swell._pivot = Vector3.Zero;
        swell.Change(1, seconds, Ease.OutBack).SetDelay(delay);
    }

    /// <summary>Lets an object shrink to a point of the world, and then deactivates it.</summary>
    public static void ShrinkAway(SceneObject thing, Vector3 point, float seconds = 0.3f)
    {
        if (!thing.ActiveInScene)
        {
            thing.SetActive(false);
            return;
        }

        var swell = thing.GetOrAdd<Swell>();
        swell._pivot = thing.InverseTransformPoint(point);
        swell.Change(0, seconds, Ease.InBack).OnComplete(() =>
        {
            thing.SetActive(false);
            swell.Size = 1;
        });
    }

    private Tween Change(float size, float seconds, Ease ease)
    {
        _change?.Kill();
        return _change = Tween.Value(Size, size, seconds, value => Size = value).SetEase(ease).SetClock(Clock.Unscaled).BindTo(this);
    }
}
