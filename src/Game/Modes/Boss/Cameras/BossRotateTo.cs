using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;

namespace Vantors.Game.Modes.Boss.Cameras;

/// <summary>Turns a part of a cut-scene by something of the level when it is switched on, if the level has it.</summary>
public sealed class BossRotateTo : Behaviour
{
    public enum ELookAtRotationType
    {
        SameAsTarget = 1,
        LookAtTarget = 2,
    }

    public required ELookAtTargetType TargetType { get; init; }

    public ELookAtRotationType RotationType { get; init; } = ELookAtRotationType.SameAsTarget;

    /// <summary>When it looks at the target, it keeps its own pitch and roll.</summary>
    public bool OnlyYAxis { get; init; }

    protected override void OnEnable()
    {
        if (GetLookAtTargetTransform(TargetType) is not { } target)
            return;

        var look = Quaternion.Look(target.Position - Object.Position);
        Object.Rotation = RotationType == ELookAtRotationType.SameAsTarget ? target.Rotation
            : OnlyYAxis ? Quaternion.Euler(Object.EulerAngles with { Y = look.EulerAngles.Y })
            : look;
    }
}
