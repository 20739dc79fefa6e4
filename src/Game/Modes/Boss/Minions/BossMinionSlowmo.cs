using Vantors.Game.Characters.Signs;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Minions;

/// <summary>A minion in flight has come close, and time should slow down.</summary>
public sealed record BossMinionSlowmoActivate(BossMinionSlowmo Sender) : GameEvent;

/// <summary>Waits for its minion to come close to something, once.</summary>
public abstract class MinionApproach : Behaviour
{
    private SceneObject? _target;

    public required float ActivationRadius { get; init; }

    public BossCameraLookAt.ELookAtTargetType TargetType { get; init; } = BossCameraLookAt.ELookAtTargetType.Helicopter;

    public AnimationCurve TimescaleCurve { get; init; } = AnimationCurve.Linear((0, 1), (1, 1));

    protected virtual bool IsArmed => true;

    protected override void OnStart() => _target = BossCameraLookAt.GetLookAtTargetTransform(TargetType);

    protected override void OnUpdate()
    {
        if (_target is null || !IsArmed || Vector3.Distance(_target.Position, Object.Position) > ActivationRadius)
            return;

        Enabled = false;
        OnClose();
    }

    protected abstract void OnClose();
}

/// <summary>Slows time when the debris on its object comes close in flight.</summary>
public sealed class BossMinionSlowmo : MinionApproach
{
    private IDebris _minionDebris = null!;

    protected override bool IsArmed => _minionDebris.IsInitialized;

    protected override void OnCreate() => _minionDebris = Object.Require<IDebris>();

    protected override void OnClose() => EventBus.Dispatch(new BossMinionSlowmoActivate(this));
}

/// <summary>Marks its minion when it comes close. The time manager does not hear of it.</summary>
public sealed class MinionSlowmo : MinionApproach
{
    public Marks? Marks { get; init; }

    protected override void OnClose()
    {
        Marks?.ShowExclamationMark();
        EventBus.Dispatch(new BossMinionSlowmoActivate(this));
    }

    /// <summary>A minion has come close.</summary>
    public sealed record BossMinionSlowmoActivate(MinionSlowmo Sender) : GameEvent;
}
