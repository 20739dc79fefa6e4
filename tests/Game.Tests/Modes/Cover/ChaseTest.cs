using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>A test on an open square, with a hostage at its middle whose route leads north, round a corner and to a finish.</summary>
public abstract class ChaseTest : CoverSceneTest
{
    protected const float HostageSpeed = 3;

    protected ChaseTest()
    {
        Floor.Tag = Tags.Floor;
        Floor.Add<NavSurface>().Data = NavMeshData.Bake(NavBlock.Gather(Floor, new NavMeshSettings()), new NavMeshSettings());

        Chunk = new SceneObject("Chunk").Add<CoverPatternController>();
        Chunk.Finish = AddVolume<LevelFinish>(Route[^1]);
        Chunk.Agent = Runner = Asset.Require<Template>("Runners/RunningHostage").Instantiate(Chunk.Object).Require<AgentRunnerController>();
        Runner.Object.Add(new RunnerWaypoints { Waypoints = Route });
        Runner.NavMeshAgent.Speed = HostageSpeed;
        Chunk.ReachLogic.AddAgent(Runner);
        BookingManager.Instance.Init(Chunk.Alive);
        Data.LevelState.InitGame();
        StepUntil(() => Runner.Hostage.IsAlive);
    }

    protected static Vector3[] Route { get; } = [new(0, 0, 8), new(0, 0, 16), new(8, 0, 16), new(16, 0, 16)];

    protected CoverPatternController Chunk { get; }

    protected AgentRunnerController Runner { get; }

    protected void StartRun() => Runner.StartMoving(Chunk.Finish.Object);

    protected T AddVolume<T>(Vector3 position) where T : Behaviour, new()
    {
        var volume = Chunk.Object.AddChild(typeof(T).Name, position);
        volume.Add(new BoxCollider { Size = new(3, 3, 3), IsTrigger = true });
        return volume.Add<T>();
    }

    /// <summary>A chaser in play, which faces north and has not moved yet.</summary>
    protected EnemyRunnerController Chaser(Vector3 position, float speed = 0, string kind = "Enemy")
    {
        var chaser = Asset.Require<Template>($"Runners/{kind}").Instantiate(position, Quaternion.Identity).Require<EnemyRunnerController>();
        chaser.Init(Chunk, speed, ignoreDifficultySettings: false);
        EventBus.Dispatch(new EnemySpawnedEvent(chaser));
        Finish(chaser.Enemy.Activate());
        return chaser;
    }

    protected T AddSpawner<T>(T spawner, Vector3 position) where T : Spawner
    {
        spawner.EnemyTemplate ??= Asset.Require<Template>("Runners/Enemy");
        spawner.Trigger = AddVolume<SpawnTrigger>(new(0, 0, 3));
        return Chunk.Object.AddChild("Door", position).Add(spawner);
    }
}
