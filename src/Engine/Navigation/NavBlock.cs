using Vantors.Engine.Collision;

namespace Vantors.Engine.Navigation;

/// <summary>A box in the world that is in the way of walkers, and whose top they can walk on if it is a floor.</summary>
public readonly record struct NavBlock(Vector3 Center, Vector3 Size, Quaternion Rotation, bool IsFloor)
{
    internal const int CornerCount = 8;

    internal Bounds Bounds =>
        Bounds.Around(Center, Bounds.Around(Vector3.Zero, Size / 2).Transformed(Matrix4x4.CreateFromQuaternion(Rotation)).Max);

    /// <summary>The floors and walls at and below an object. Triggers are none, nor is anything that moves or can be pushed over.</summary>
    public static List<NavBlock> Gather(SceneObject root, NavMeshSettings settings) =>
    [
        .. root.GetAllInChildren<Collider>()
            .Where(collider => Counts(collider, settings))
            .Select(collider => Around(collider, isFloor: collider.Object.Tag == settings.FloorTag)),
        .. root.GetAllInChildren<NavFloor>().Select(floor => On(floor.Object, floor.Center, floor.Size, isFloor: true)),
    ];

    internal static NavBlock On(SceneObject owner, Vector3 center, Vector3 size, bool isFloor) =>
        new(owner.TransformPoint(center), Vector3.Abs(size * owner.WorldScale), owner.Rotation, isFloor);

    /// <summary>Bits 0, 1 and 2 of the index choose the far end along x, y and z.</summary>
    internal Vector3 Corner(int index) =>
        Center + Rotation * (Size * (new Vector3(index & 1, (index >> 1) & 1, index >> 2) - new Vector3(0.5f)));

    private static bool Counts(Collider collider, NavMeshSettings settings)
    {
        var owner = collider.Object;
        return collider is { Enabled: true, IsTrigger: false }
            && (settings.LayerMask & (1 << owner.Layer)) != 0
            && (owner.Tag == settings.FloorTag || collider.AttachedBody is null)
            && owner.GetInParents<INavIgnored>() is null;
    }

    private static NavBlock Around(Collider collider, bool isFloor)
    {
        var solid = collider.Measure();
        return new NavBlock(solid.Center, 2 * (solid.Core + new Vector3(solid.Radius)), solid.Rotation, isFloor);
    }
}
