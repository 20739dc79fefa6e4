using Vantors.Game.Characters;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>A chaser that takes many hits, and staggers under each.</summary>
public sealed class EnemyArmoredRunnerController : EnemyRunnerController
{
    private const float StaggerCadence = 0.5f;

    private float _slowdownTimer;

    /// <summary>Its speed in a stagger, at the lowest and at the highest difficulty.</summary>
    public required Vector2 SlowdownSpeeds { get; init; }

    /// <summary>The seconds of a stagger, at the lowest and at the highest difficulty.</summary>
    public required Vector2 SlowdownTimes { get; init; }

    public float SlowdownSpeed => ByDifficulty(SlowdownSpeeds);

    public float SlowdownTime => ByDifficulty(SlowdownTimes);

    private bool IsStaggering => _slowdownTimer > 0;

    public override void Init(CoverPatternController patternController, float speed, bool ignoreDifficultySettings)
    {
        base.Init(patternController, speed, ignoreDifficultySettings);
        Enemy.Damaged += OnDamaged;
    }

    public override bool IsStun() => Enemy.IsStun && IsStaggering;

    public override float SpeedAfterStun(float speedBefore) => IsStaggering ? SlowdownSpeed : InitialSpeed;

    protected override void TryStartPathfindingRoutine() => StartPathfindingRoutine();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Enemy.IsKilled || !IsStaggering || (_slowdownTimer -= Time.Delta) > 0)
            return;

        NavMeshAgent.Speed = InitialSpeed;
        Animator?.SetSpeed(1);
    }

    private static float ByDifficulty(Vector2 range) => Mathx.Lerp(range.X, range.Y, CoverDifficultyData.DifficultyPercent);

    private void OnDamaged(DamageCause cause, int damage)
    {
        if (Enemy.IsKilled || IsStun())
            return;

        NavMeshAgent.Speed = SlowdownSpeed;
        NavMeshAgent.Velocity = NavMeshAgent.Velocity.Normalized * SlowdownSpeed;
        _slowdownTimer = SlowdownTime;
        Animator?.Stun();
        Animator?.SetSpeed(StaggerCadence);
    }
}
