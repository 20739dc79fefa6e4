/*
 * Builds the jointed figure that the ragdoll and meddling tests throw about. Build lays out a tree
 * of bones with each joint at its bone's origin, then hands a Ragdoll the list of limbs with mass,
 * collider and joint limits. The colliders are passed as functions, so Build itself creates none.
 */
using Vantors.Engine.Collision;

namespace Vantors.Engine.Tests.Collision;

/// <summary>A figure of eleven limbs, 1.8 m tall, that faces +z.</summary>
internal static class Dummy
{
    public const int Layer = 12;

    public static Ragdoll Build(Vector3 position, float scale = 1)
    {
        var root = new SceneObject("dummy") { Position = position, LocalScale = new Vector3(scale), Layer = Layer };
        var hips = root.AddChild("hips", new Vector3(0, 0.95f, 0));
        var chest = hips.AddChild("chest", new Vector3(0, 0.15f, 0));
        var head = chest.AddChild("head", new Vector3(0, 0.42f, 0));
        // The order matters to callers that pick limbs by index: hips, chest and head are 0 to 2,
        // then each side adds thigh, shin, arm and forearm. So 3 and 4 are a thigh and its shin,
        // and the last is a forearm. The hips come first and have no limits.
        List<RagdollLimb> limbs =
        [
            new(hips, 6, () => new BoxCollider { Size = new Vector3(0.34f, 0.24f, 0.22f) }),
            new(chest, 7, () => new BoxCollider { Center = Vector3.Up * 0.2f, Size = new Vector3(0.4f, 0.4f, 0.24f) },
                JointLimits.Cone(Vector3.Up, 25, 20)),
            new(head, 2.5f, () => new SphereCollider { Center = Vector3.Up * 0.14f, Radius = 0.14f }, JointLimits.Cone(Vector3.Up, 35, 40)),
        ];
        foreach (var side in new[] { -1, 1 })
        {
            var thigh = hips.AddChild("thigh", new Vector3(0.1f * side, -0.05f, 0));
            var arm = chest.AddChild("arm", new Vector3(0.26f * side, 0.35f, 0));
            var forearm = arm.AddChild("forearm", Vector3.Down * 0.3f);
            limbs.Add(new(thigh, 4, Rod(0.44f, 0.08f), JointLimits.Cone(Vector3.Down, 55, 20)));
            limbs.Add(new(thigh.AddChild("shin", Vector3.Down * 0.44f), 3, Rod(0.45f, 0.07f), JointLimits.Hinge(Vector3.Right, 0, 120)));
            limbs.Add(new(arm, 1.5f, Rod(0.3f, 0.06f), JointLimits.Cone(Vector3.Down, 100, 40)));
            limbs.Add(new(forearm, 0.75f, Rod(0.3f, 0.05f), JointLimits.Hinge(Vector3.Right, -120, 0)));
        }

        return root.Add(new Ragdoll { Limbs = limbs });
    }

    /// <summary>
    /// Hangs the capsule from the joint by centring it half its length below. A thigh of 0.44 thus
    /// ends where its shin begins.
    /// </summary>
    private static Func<Collider> Rod(float length, float radius) =>
        () => new CapsuleCollider { Center = Vector3.Down * length / 2, Height = length, Radius = radius };
}
