using Vantors.Engine.Collision;
using Vantors.Game;

namespace Vantors.Content.Buildings;

/// <summary>A box of a <see cref="Piece"/> that things collide with. It stands on <paramref name="Foot"/>.</summary>
public readonly record struct Solid(Vector3 Foot, Vector3 Size, int Layer, bool IsFloor = false, float Yaw = 0)
{
    /// <summary>Tilts the box about the piece's origin, its far end down.</summary>
    public float Pitch { get; init; }

    /// <summary>Stops shots.</summary>
    public static Solid Hard(Vector3 foot, Vector3 size) => new(foot, size, Layers.Hard);

    /// <summary>Stops shots, and takes burn marks.</summary>
    public static Solid Floor(Vector3 foot, Vector3 size) => new(foot, size, Layers.Hard, IsFloor: true);

    /// <summary>Carries bodies but lets shots pass, so that furniture never shields an enemy.</summary>
    public static Solid Soft(Vector3 foot, Vector3 size) => new(foot, size, Layers.Soft);

    public static Solid Soft(float width, float height, float depth) => Soft(Vector3.Zero, new(width, height, depth));

    /// <summary>A soft box whose back is at z = 0.</summary>
    public static Solid AtWall(float width, float height, float depth) => Soft(new(0, 0, depth / 2), new(width, height, depth));

    /// <summary>Copies evenly turned about the piece's axis.</summary>
    public IEnumerable<Solid> Around(int count, float degrees = 360)
    {
        var first = this;
        return Enumerable.Range(0, count).Select(i => first with { Yaw = first.Yaw + i * degrees / count });
    }

    internal void AddTo(SceneObject piece)
    {
        var holder = piece.AddChild("Solid");
        holder.Layer = Layer;
        holder.LocalRotation = Quaternion.Euler(Pitch, Yaw, 0);
        if (IsFloor)
            holder.Tag = Tags.Floor;
        holder.Add(new BoxCollider { Center = Foot + new Vector3(0, Size.Y / 2, 0), Size = Size });
    }
}
