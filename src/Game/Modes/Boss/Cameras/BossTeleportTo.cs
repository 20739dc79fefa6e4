using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;

namespace Vantors.Game.Modes.Boss.Cameras;

/// <summary>Marks a place in a chunk for a <see cref="BossTeleportTo"/>.</summary>
public sealed class BossTeleportTarget : Behaviour;

/// <summary>Puts a part of a cut-scene at something of the level when it is switched on, if the level has it.</summary>
public sealed class BossTeleportTo : Behaviour
{
    public required ELookAtTargetType TargetType { get; init; }

    public bool UnparentTransform { get; init; }

    public bool IgnoreRotation { get; init; }

    protected override void OnEnable()
    {
        if (GetLookAtTargetTransform(TargetType) is not { } target)
            return;

        if (UnparentTransform)
            Object.SetParent(null, keepWorldPose: true);
        Object.SetPose(target.Position, IgnoreRotation ? Object.Rotation : target.Rotation);
    }
}
