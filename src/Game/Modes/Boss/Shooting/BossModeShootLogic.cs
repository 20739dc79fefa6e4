using Vantors.Game.Config.Tuning;
using Vantors.Game.Shooting.Aiming;

namespace Vantors.Game.Modes.Boss.Shooting;

/// <summary>Aims round a giant, and forgives a near miss of its debris and minions too.</summary>
public sealed class BossModeShootLogic(ShootModeConfig config) : ModeShootLogic(config)
{
    private static readonly int[] AssistedTargets = [LayerMaskCustom.Enemy | LayerMaskCustom.Explosive | LayerMaskCustom.Debris];

    protected override ReadOnlySpan<int> GetLayerMasksForApproxCheck() => AssistedTargets;
}
