using Vantors.Engine.Navigation;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>A chaser of the swarming kind. It hugs the floor, and in a crowd it never stands still.</summary>
public sealed class EnemySimpleRunnerController : EnemyRunnerController
{
    private const float TiltRate = 4;
    private const float MillingRadius = 3;

    /// <summary>Nearer to the hostage than the root of this, it keeps pushing toward its place.</summary>
    private const float SqrDistanceToPersist = 5;

    private bool _isMilling;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!Enemy.IsAlive || !IsOnNavMesh)
            return;

        var body = Enemy.Skin.Object;
        var standing = Quaternion.FromTo(body.Up, FloorNormal) * body.Rotation;
        body.Rotation = Quaternion.Slerp(body.Rotation, standing, Mathx.Clamp01(Time.Delta * TiltRate));
    }

    protected override void OnPathComplete()
    {
        if (Doing != Errand.Crowding)
            base.OnPathComplete();
        else if (!_isMilling)
            Mill().Forget(this);
    }

    protected override void OnNoPath()
    {
        if (!_isMilling && Vector3.DistanceSquared(Object.Position, Agent.Object.Position) > SqrDistanceToPersist)
            base.OnNoPath();
    }

    private async Task Mill()
    {
        _isMilling = true;
        NavMeshAgent.AvoidanceQuality = AvoidanceQuality.None;
        while (IsOnNavMesh)
        {
            NavMeshAgent.AvoidancePriority = Rand.Range(10, 100);
            FindPath(CrowdCenter + Rand.InsideUnitSphere.Flat * MillingRadius);
            await Wait.Seconds(Rand.Range(0.1f, 1), WhileActive);
        }
    }
}
