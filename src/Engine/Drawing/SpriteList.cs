using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing;

/// <summary>The sprites of one picture. They are drawn after all meshes, from far to near, in a single call.</summary>
public sealed class SpriteList
{
    private readonly List<Sprite> _sprites = [];
    private readonly List<long> _order = [];
    private Vector3 _eye;
    private Vector3 _right;
    private Vector3 _up;

    public int Count => _sprites.Count;

    /// <summary>From far to near once the list is collected; sprites at the same distance keep their order.</summary>
    public ref readonly Sprite this[int index] => ref CollectionsMarshal.AsSpan(_sprites)[(int)_order[index]];

    public void Add(in Sprite sprite)
    {
        // Floats that are not negative sort like their bits.
        var distance = MathF.Max(0, Vector3.Distance(sprite.Center, _eye) - sprite.SortBias);
        _order.Add((long)(int.MaxValue - BitConverter.SingleToInt32Bits(distance)) << 32 | (uint)_sprites.Count);
        _sprites.Add(sprite);
    }

    /// <summary>
    /// Faces the camera, turned by <paramref name="roll"/> degrees. <paramref name="pull"/> slides it toward the eye at the same size
    /// on screen, so that it cuts into no wall.
    /// </summary>
    public void AddBillboard(
        SpriteShape shape, Vector3 center, float radius, Color color, float seed = 0, float pull = 0, float roll = 0) =>
        AddBillboard(shape, center, new Vector2(radius), color, seed, pull, roll);

    public void AddBillboard(
        SpriteShape shape, Vector3 center, Vector2 halfSize, Color color, float seed = 0, float pull = 0, float roll = 0)
    {
        var kept = MathF.Max(0.2f, 1 - pull / MathF.Max(Vector3.Distance(center, _eye), 1e-3f));
        var (sin, cos) = MathF.SinCos(roll * Mathx.DegreesToRadians);
        var (right, up) = ((_right * cos + _up * sin) * halfSize.X, (_up * cos - _right * sin) * halfSize.Y);
        Add(new Sprite(shape, Vector3.Lerp(_eye, center, kept), right * kept, up * kept, color, seed));
    }

    /// <summary>Reaches from one point to another and turns its face to the camera.</summary>
    public void AddStretched(SpriteShape shape, Vector3 tail, Vector3 head, float halfWidth, Color color, float seed = 0) =>
        Add(new Sprite(shape, (tail + head) / 2, (head - tail) / 2, Across(head, head - tail) * halfWidth, color, seed));

    /// <summary>Lies in the xy plane of a rotation.</summary>
    public void AddOriented(SpriteShape shape, Vector3 center, Quaternion rotation, Vector2 halfSize, Color color, float seed = 0) =>
        Add(new Sprite(shape, center, rotation * Vector3.Right * halfSize.X, rotation * Vector3.Up * halfSize.Y, color, seed));

    /// <summary>A band without gaps through the points, facing the camera.</summary>
    public void AddRibbon(ReadOnlySpan<RibbonPoint> points, float seed = 0)
    {
        for (var i = 1; i < points.Length; i++)
        {
            var (from, to) = (points[i - 1].Position, points[i].Position);
            var fromSide = Across(from, to - points[Math.Max(i - 2, 0)].Position) * points[i - 1].HalfWidth;
            var toSide = Across(to, points[Math.Min(i + 1, points.Length - 1)].Position - from) * points[i].HalfWidth;
            Add(new Sprite(SpriteShape.Ribbon, (from + to) / 2, (to - from) / 2, (fromSide + toSide) / 2, points[i - 1].Color, seed)
            {
                Flare = (toSide - fromSide) / 2,
                EndColor = points[i].Color,
            });
        }
    }

    internal void Begin(in View view)
    {
        _eye = view.Eye;
        _right = view.Right;
        _up = view.Up;
        _sprites.Clear();
        _order.Clear();
    }

    /// <summary>Moves and scales all sprites from the given one on. They keep their order.</summary>
    internal void Warp(int first, in Matrix4x4 warp)
    {
        foreach (ref var sprite in CollectionsMarshal.AsSpan(_sprites)[first..])
        {
            sprite = sprite with
            {
                Center = Vector3.Transform(sprite.Center, warp),
                Right = Vector3.TransformNormal(sprite.Right, warp),
                Up = Vector3.TransformNormal(sprite.Up, warp),
                Flare = Vector3.TransformNormal(sprite.Flare, warp),
            };
        }
    }

    internal void Sort() => _order.Sort();

    private Vector3 Across(Vector3 point, Vector3 heading) => Vector3.Cross(point - _eye, heading).Normalized;
}

/// <summary>A point of a trail or a line.</summary>
public readonly record struct RibbonPoint(Vector3 Position, float HalfWidth, Color Color);
