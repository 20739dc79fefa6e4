namespace Vantors.Game.Modes.Boss.Minions.Frog;

/// <summary>Puts a frog where it stands when the camera passes one place of the rail, and lets it jump at a later one.</summary>
public sealed class MinionFrogSpawner : MinionSpawnerBase
{
    private MinionFrogBase? _minion;

    public override MinionType MinionType => MinionType.Frog;

    public required Template MinionTemplate { get; init; }

    /// <summary>It brings a frog in every lap, not only in the first.</summary>
    public bool IsReusable { get; set; }

    public float TrackAttackTriggerPosition { get; set; }

    public float Speed { get; set; }

    public float AngleVertical { get; set; }

    public float AngleHorizontal { get; set; }

    public override void Activate()
    {
        if (!IsReusable && _minion is not null)
            return;

        _minion = MinionTemplate.Instantiate(Object.Position, Object.Rotation).Require<MinionFrogBase>();
        _minion.SetBehaviour(SpawnerBehaviour!);
    }

    public void PrepareToAttack()
    {
        if (_minion is { Exists: true })
            _minion.PrepareToAttack(Speed, AngleVertical, AngleHorizontal);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (HasJustPassed(TrackAttackTriggerPosition))
            PrepareToAttack();
    }
}
