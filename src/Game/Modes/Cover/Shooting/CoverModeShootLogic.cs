using Vantors.Engine.Collision;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Shooting.Aiming;

namespace Vantors.Game.Modes.Cover.Shooting;

/// <summary>Aims at a street from above: it leads runners by the shot's flight, and prefers a barrel to a runner beside it.</summary>
public sealed class CoverModeShootLogic(ShootModeConfig config) : ModeShootLogic(config)
{
    private static readonly int[] AssistedTargets = [LayerMaskCustom.Explosive, LayerMaskCustom.Enemy];

    protected override Vector3? Predict(Hit hit, float seconds) => GetRunnerController(hit) is { } runner
        ? hit.Point + runner.NavMeshAgent.Velocity * seconds
        : base.Predict(hit, seconds);

    protected override ReadOnlySpan<int> GetLayerMasksForApproxCheck() => AssistedTargets;

    private static RunnerController? GetRunnerController(Hit hit) => hit.Object?.GetInParents<RunnerController>();
}
