namespace Vantors.Game.Utilities;

/// <summary>A cubic Bézier curve from p0 to p3, kept in power form.</summary>
public readonly struct CubicSpline(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3)
{
    private readonly Vector3 _a = p3 - 3 * p2 + 3 * p1 - p0;
    private readonly Vector3 _b = 3 * p0 - 6 * p1 + 3 * p2;
    private readonly Vector3 _c = 3 * p1 - 3 * p0;
    private readonly Vector3 _d = p0;

    public Vector3 GetPosition(float t) => ((_a * t + _b) * t + _c) * t + _d;
}
