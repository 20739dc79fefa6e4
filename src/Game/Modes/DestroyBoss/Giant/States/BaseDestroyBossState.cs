/*
 * Gives the giant's states one life cycle. DestroyBossStateMachine calls Enter once, Step on its
 * updates and Leave at the switch, and these run the Init, Update and Deinit that a state
 * overrides. A switch made inside Update has already run Leave when it returns, so a state must
 * not ask for speed after it.
 */
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.DestroyBoss.Rail;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Giant.States;

/// <summary>One thing that the giant does, made anew each time. The speed that it asks for ends with it.</summary>
public abstract class BaseDestroyBossState
{
    private int? _speedChangeRequest;

    protected static DestroyBossModeConfig Config => Data.Configs.DestroyBossModeConfig;

    protected DestroyBossStateMachine Context { get; private set; } = null!;

    protected DestroyBossEnemy Boss => Context.Boss;

    protected DestroyBossSkinAnimator? Animator => Boss.GetSkinAnimator();

    /// <summary>Game seconds since the state began.</summary>
    protected float Elapsed { get; private set; }

    public void Enter(DestroyBossStateMachine context)
    {
        // Set before Init, since Boss, Animator and RequestSpeed go through it; a state's
        // constructor can't use them.
        Context = context;
        Init();
    }

    public void Step()
    {
        Elapsed += Time.Delta;
        Update();
    }

    public void Leave()
    {
        if (_speedChangeRequest is { } token)
            Context.Speeds.RemoveRequest(token);
        Deinit();
    }

    public virtual void OnAbilityStarted(DestroyBossPathAbility started) { }

    public virtual void OnAbilityEnded(DestroyBossPathAbility ended) { }

    protected virtual void Init() { }

    protected virtual void Update() { }

    protected virtual void Deinit() { }

    protected void RequestSpeed(float speed)
    {
        // Only the first call adds a request and later ones update it, so Leave has a single token
        // to remove.
        _speedChangeRequest ??= Context.Speeds.AddSpeedRequest(speed, SpeedService.Priority.Normal);
        Context.Speeds.UpdateSpeedRequest(_speedChangeRequest.Value, speed);
    }
}
