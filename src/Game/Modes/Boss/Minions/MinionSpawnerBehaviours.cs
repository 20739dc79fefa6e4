using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Minions;

/// <summary>What a spawner and its minions need to know of the level's mode: the camera, the helicopter, and how it ends.</summary>
public abstract class MinionSpawnerBehaviourBase
{
    protected MinionSpawnerBehaviourBase(CancellationToken owner) =>
        EventBus.AddListener<BossHelicopterDownEvent>(_ => End(HelicopterDownEvent), owner);

    public event Action? LevelLooseEvent;

    public event Action? LevelFinishedEvent;

    public event Action? HelicopterDownEvent;

    /// <summary>False from the level's result on.</summary>
    public bool IsActive { get; private set; } = true;

    public abstract TrackedDolly? Dolly { get; }

    /// <summary>The height of the ground under the minions.</summary>
    public abstract float Ground { get; }

    public SceneObject HelicopterParent => Data.SceneLinks.Rig!.HelicopterParent!;

    protected void OnLevelFinished(GameEvent _) => End(LevelFinishedEvent);

    protected void OnLevelLost(GameEvent _) => End(LevelLooseEvent);

    private void End(Action? minions)
    {
        IsActive = false;
        minions?.Invoke();
    }
}

/// <summary>For the minions of a chase.</summary>
public sealed class MinionSpawnerBehaviourCover : MinionSpawnerBehaviourBase
{
    public MinionSpawnerBehaviourCover(CancellationToken owner) : base(owner)
    {
        EventBus.AddListener<AgentReachedFinish>(OnLevelFinished, owner);
        EventBus.AddListener<EnemyReachedAgentEvent>(OnLevelLost, owner);
        EventBus.AddListener<HostageDownEvent>(OnLevelLost, owner);
    }

    public override TrackedDolly? Dolly => Data.SceneLinks.Cover?.PatternController?.CameraPathAnimator.Dolly;

    public override float Ground => CoverPatternController.Current.Agent.Object.Position.Y;
}

/// <summary>For the minions of a giant.</summary>
public sealed class MinionSpawnerBehaviourBoss : MinionSpawnerBehaviourBase
{
    public MinionSpawnerBehaviourBoss(CancellationToken owner) : base(owner)
    {
        EventBus.AddListener<BossDownEvent>(OnLevelFinished, owner);
        EventBus.AddListener<BossLevelTimeOutEvent>(OnLevelLost, owner);
        EventBus.AddListener<BossDamageTimeOutEvent>(OnLevelLost, owner);
        EventBus.AddListener<BossModeFinishedPath>(OnLevelLost, owner);
    }

    public override TrackedDolly? Dolly => Data.SceneLinks.BossMode?.PatternController?.LevelCameraPathTrack.Dolly;

    /// <summary>The camera looks up at a giant, so its minions stay far above any ground.</summary>
    public override float Ground => float.NegativeInfinity;
}
