using Vantors.Content.Characters.Tailoring;

namespace Vantors.Content.Characters.Giants;

/// <summary>
/// The proportions of one giant. It is modelled about two units high, stands on the origin and faces +z; its skin scales it up.
/// Of a pair of points the right one is given.
/// </summary>
internal sealed record Physique
{
    public const float AnkleHeight = 0.12f;

    private const float WaistHeight = 0.1f;

    /// <summary>The length of the thigh, and of the shin.</summary>
    public required float Leg { get; init; }

    /// <summary>The length of the upper arm, and from the elbow to the middle of the fist.</summary>
    public required float Arm { get; init; }

    /// <summary>The radius of a fist.</summary>
    public required float Fist { get; init; }

    /// <summary>From the middle to a hip joint.</summary>
    public required float HipWidth { get; init; }

    /// <summary>On the chest, whose joint is the waist.</summary>
    public required Vector3 Shoulder { get; init; }

    /// <inheritdoc cref="Shoulder"/>
    public required Vector3 Neck { get; init; }

    /// <summary>On the head.</summary>
    public required Vector3 Eye { get; init; }

    /// <summary>The joint of the jaw, on the head.</summary>
    public required Vector3 Hinge { get; init; }

    public required Blob Belly { get; init; }

    public required Blob Chest { get; init; }

    public required Blob Skull { get; init; }

    /// <summary>Degrees by which it hunches when at ease.</summary>
    public float Stoop { get; init; }

    /// <summary>The height of the hips at ease, with the knees a little bent.</summary>
    public float HipHeight => AnkleHeight + 1.88f * Leg;

    /// <summary>Where the right ankle stands at ease.</summary>
    public Vector3 Foothold => new(HipWidth + 0.08f, AnkleHeight, 0);

    /// <summary>Where a bone's joint lies in its parent's space.</summary>
    public Vector3 OffsetOf(GiantBone bone) => bone switch
    {
        GiantBone.Hips => Vector3.Up * HipHeight,
        GiantBone.Tail => Vector3.Back * Belly.Size.Z * 0.3f,
        GiantBone.Chest => Vector3.Up * WaistHeight,
        GiantBone.Head => Neck,
        GiantBone.Jaw => Hinge,
        GiantBone.Brows or GiantBone.Eyes or GiantBone.Crosses => Eye with { X = 0 },
        GiantBone.UpperArmR => Shoulder,
        GiantBone.UpperArmL => Shoulder with { X = -Shoulder.X },
        GiantBone.UpperLegR => Vector3.Right * HipWidth,
        GiantBone.UpperLegL => Vector3.Left * HipWidth,
        _ => Vector3.Down * (bone.Twin < GiantBone.UpperLegL ? Arm : Leg),
    };
}
