using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;

namespace Vantors.Content.Characters;

/// <summary>Builds the bones of a person below an object, and knows where guns, shield and colliders go.</summary>
public sealed class Skeleton
{
    private static readonly Bone[] AllBones = Enum.GetValues<Bone>();

    private static readonly List<LimbPlan> LimbPlans =
    [
        new(Bone.Hips, 8, () => new BoxCollider { Size = new Vector3(0.38f, 0.26f, 0.28f) }),
        new(
            Bone.Chest,
            8,
            () => new BoxCollider { Center = new Vector3(0, 0.23f, 0), Size = new Vector3(0.42f, 0.42f, 0.32f) },
            new JointLimits(Vector3.Right, -20, 35, Vector3.Up, 25, 15)),
        new(Bone.Head, 3, Shape: null, JointLimits.Cone(Vector3.Up, 30, 45)),
        .. ArmAndLeg(Bone.UpperArmL, Bone.UpperLegL),
        .. ArmAndLeg(Bone.UpperArmR, Bone.UpperLegR),
    ];

    public Skeleton(SceneObject parent)
    {
        Root = parent.AddChild("Root");
        foreach (var bone in AllBones)
            Bones[(int)bone] = (bone.Parent is { } above ? this[above] : Root).AddChild(BoneNames[(int)bone], bone.Offset);

        this[Bone.Gasp].LocalScale = new Vector3(Anatomy.Hidden);
        this[Bone.Crosses].LocalScale = new Vector3(Anatomy.Hidden);
        WeaponR = this[Bone.HandR].AddChild("WeaponR");
        WeaponL = this[Bone.HandL].AddChild("WeaponL");
        ShieldSocket = this[Bone.Chest].AddChild("ShieldSocket", new Vector3(0, 0.1f, 0));
    }

    /// <summary>The names of the bones, in the order in which meshes refer to them.</summary>
    public static IReadOnlyList<string> BoneNames { get; } = Enum.GetNames<Bone>();

    public SceneObject Root { get; }

    public SceneObject[] Bones { get; } = new SceneObject[BoneNames.Count];

    /// <summary>Holds a gun whose origin is its grip and whose barrel points along +z.</summary>
    public SceneObject WeaponR { get; }

    public SceneObject WeaponL { get; }

    public SceneObject ShieldSocket { get; }

    public SceneObject this[Bone bone] => Bones[(int)bone];

    /// <summary>For the bone <see cref="Bone.Head"/>.</summary>
    public static SphereCollider HeadCollider() => new() { Center = new Vector3(0, 0.22f, 0), Radius = 0.24f };

    /// <summary>For the object at the feet. It ends at the neck, so that a shot at the head meets only the head.</summary>
    public static CapsuleCollider FullCollider(float radius = 0.3f) =>
        new() { Center = new Vector3(0, 0.73f, 0), Radius = radius, Height = 1.38f };

    public Animator Animate(AnimatorController controller) => Root.Add(new Animator { Controller = controller });

    /// <summary>Shows a mesh on these bones.</summary>
    public SkinnedMeshRenderer Wear(Mesh mesh) => Root.AddChild("Mesh").Add(new SkinnedMeshRenderer { Mesh = mesh, Bones = [.. Bones] });

    /// <summary>Puts on the face of the dead. The animator must be off.</summary>
    public void CloseEyes()
    {
        this[Bone.Eyes].LocalScale = new Vector3(Anatomy.Hidden);
        this[Bone.Smile].LocalScale = new Vector3(Anatomy.Hidden);
        this[Bone.Crosses].LocalScale = Vector3.One;
        this[Bone.Gasp].LocalScale = Vector3.One;
    }

    /// <summary>The ragdoll's limbs, hips first, 34 kilograms in all. The head keeps the collider that it has in life.</summary>
    public List<RagdollLimb> Limbs() => LimbPlans.ConvertAll(plan => new RagdollLimb(this[plan.Bone], plan.Mass, plan.Shape, plan.Limits));

    private static CapsuleCollider Hanging(float length, float radius) =>
        new() { Center = Vector3.Down * length / 2, Height = length + radius, Radius = radius };

    private static LimbPlan[] ArmAndLeg(Bone arm, Bone leg) =>
    [
        new(arm, 1.5f, () => Hanging(Anatomy.UpperArm, 0.08f), JointLimits.Cone(Vector3.Down, 130, 70)),
        new(arm + 1, 1, () => Hanging(Anatomy.LowerArm + 0.04f, 0.075f), JointLimits.Hinge(Vector3.Right, -135, 0)),
        new(leg, 3, () => Hanging(Anatomy.UpperLeg, 0.1f), new JointLimits(Vector3.Right, -100, 25, Vector3.Forward, 40, 30)),
        new(leg + 1, 2, () => Hanging(Anatomy.LowerLeg + 0.03f, 0.095f), JointLimits.Hinge(Vector3.Right, 0, 135)),
    ];

    private sealed record LimbPlan(Bone Bone, float Mass, Func<Collider>? Shape, JointLimits Limits = default);
}
