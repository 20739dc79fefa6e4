using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.State;

namespace Vantors.Workbench.Playing.Fighting;

/// <summary>What the player has seen of one target. Points, widths and speeds are those on the screen.</summary>
internal sealed class Sighting
{
    /// <summary>The band of the screen's height that is free of the level bar.</summary>
    private const float HighestShot = 0.88f;

    /// <summary>
    /// How often a target crosses the screen's shorter side in a second at most. What goes farther has not moved: the picture has cut to
    /// another camera.
    /// </summary>
    private const float TopSpeed = 6;

    private const int Blockers = LayerMaskCustom.HardAll | LayerMaskCustom.SmallCharacter;

    private float _inViewSince;
    private float _watchedAt = float.NegativeInfinity;
    private Vector2 _middle;

    public Target Target { get; private set; }

    /// <summary>Null while no shot would reach it.</summary>
    public Vector2? Point { get; private set; }

    public float Width { get; private set; }

    public Vector2 Velocity { get; private set; }

    public float LastShotAt { get; set; } = float.NegativeInfinity;

    public bool IsWatched => _watchedAt == Time.UnscaledNow;

    public bool HasBeenInViewFor(float seconds) => IsWatched && Point is not null && Time.UnscaledNow - _inViewSince >= seconds;

    /// <param name="isPointedOut">A lesson points at it, so the player tries it whatever seems to be in the way.</param>
    public void Watch(Target target, bool isPointedOut = false)
    {
        var camera = Data.SceneLinks.MainCamera;
        var middle = camera.WorldToScreen(target.Point).XY;
        var elapsed = Time.UnscaledNow - _watchedAt;
        var isCut = Vector2.Distance(middle, _middle) > TopSpeed * elapsed * Math.Min(Display.Width, Display.Height);
        var wasInView = Point is not null && elapsed <= Time.UnscaledDelta * 1.5f;

        Target = target;
        Point = isPointedOut ? middle : Sight(target.Point) ?? (target.SecondPoint is { } second ? Sight(second) : null);
        Width = MathF.Max(1, Vector2.Distance(middle, camera.WorldToScreen(target.Point + camera.Object.Right * target.Width).XY));
        Velocity = wasInView && !isCut && elapsed > 0 ? (middle - _middle) / elapsed : Vector2.Zero;
        _middle = middle;
        _watchedAt = Time.UnscaledNow;
        if (!wasInView)
            _inViewSince = Time.UnscaledNow;
    }

    private Vector2? Sight(Vector3 point)
    {
        var camera = Data.SceneLinks.MainCamera;
        if (!camera.Sees(point) || camera.WorldToViewport(point).Y > HighestShot)
            return null;

        var eye = camera.Object.Position;
        var isBlocked = Physics.Raycast(new Ray(eye, point - eye), out var hit, Vector3.Distance(eye, point), Blockers)
            && !hit.Object!.IsAtOrBelow(Target.Object);
        return isBlocked ? null : camera.WorldToScreen(point).XY;
    }
}
