using Vantors.Engine.Cameras;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>A part of the screen, given as shares of its size from the centre: left, right, below, above.</summary>
internal readonly record struct ScreenRect(Vector4 Shares)
{
    public bool Contains(Vector2 point) => Clamp(point) == point;

    public Vector2 Clamp(Vector2 point) => Vector2.Clamp(
        point,
        Display.Size / 2 - new Vector2(Shares.X, Shares.Z) * Display.Size,
        Display.Size / 2 + new Vector2(Shares.Y, Shares.W) * Display.Size);
}
