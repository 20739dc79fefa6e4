/*
 * Boots the game into a boss level on a bare chunk and gives the derived tests short handles to
 * steer and read the fight. UseArena writes the chunk and lists it as the level; PlayArena also
 * boots, leaves the menu and steps through the intro, so one of them has to run before Giant,
 * Track, Cameras or Fight is read. Those handles look up the live objects at each read and so
 * follow a scene reload. The remaining helpers act through damage, events or a hung Piece.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Tests.Modes.Cover;

namespace Vantors.Game.Tests.Modes.Boss;

/// <summary>A test that boots the whole game into a boss level on bare ground, with what the test adds to its source.</summary>
public abstract class ArenaTest : StreetTest
{
    /// <summary>A giant that is at the hostages' house after some ten seconds.</summary>
    protected const string ShortWalk = """ "route": [16], "speed": 2, "goal": true, "camera": { "bearing": [[0, 20], [12, 80]] } """;

    protected static BossPatternController Arena => BossPatternController.Current;

    protected static BossEnemy Giant => Arena.Boss;

    protected static CameraPathTrack Track => Arena.LevelCameraPathTrack;

    protected static BossSceneCameras Cameras => (BossSceneCameras)Data.SceneLinks.BossMode!.SceneCameras!;

    protected static BossModeGameController Fight => Scene.FindFirst<BossModeLevelController>()!.GameController!;

    protected static void ListBossLevels(params string[] chunks) =>
        ListLevels(new { type = "BossMode", world_id = "boss_mode_default", boss_id = "giant", chunks });

    /// <summary>
    /// Adds an acceleration of 0 to the rail on behalf of the sender. Release names nothing but the
    /// sender, so both calls need the same object.
    /// </summary>
    protected static void Hold(object sender) => EventBus.Dispatch(new PathTrackAddAccelerationEvent(0, sender));

    protected static void Release(object sender) => EventBus.Dispatch(new PathTrackRemoveAccelerationEvent(sender));

    protected static void Scratch() => Giant.SetDamage(1, DamageCause.Other);

    /// <summary>A piece in flight that hangs some metres before the camera.</summary>
    protected static Piece Hang(float metres, BossModeCompleteReason reason = BossModeCompleteReason.Car)
    {
        // The place is worked out once in the cabin camera's own space and the piece gets no
        // parent, so it stays there in the world while the helicopter may fly on. The kinematic
        // body keeps physics from moving it.
        var piece = new SceneObject("Piece") { Layer = Layers.Debris };
        piece.Position = Cameras.CabinCamera.Object.TransformPoint(Vector3.Forward * metres);
        piece.Add(new RigidBody { IsKinematic = true });
        piece.Add(new SphereCollider { Radius = 0.5f });
        return piece.Add(new Piece { BossModeCompleteReason = reason });
    }

    protected void UseArena(string settings = "", string children = "")
    {
        // Both arguments are pasted in as raw JSON, without outer brackets. Left empty they leave
        // a trailing comma, which the chunk reader has to accept.
        UseChunk($$"""{ "kind": "boss", "children": [["Cobbles", 0, 0, 0, { "scale": [9, 1, 9] }], {{children}}], {{settings}} }""");
        ListBossLevels(Lane);
    }

    /// <summary>Plays up to the end of the intro.</summary>
    protected void PlayArena(string settings = "", string children = "")
    {
        UseArena(settings, children);
        Boot();
        StartFromMenu();
        StepUntil(() => LevelServices.Boss!.TimeManager.Resolvers is not null);
    }

    /// <summary>Steps while hurting the giant just enough to keep the fight going.</summary>
    protected void KeepFighting(Func<bool> until, float atMostSeconds = 30) => StepUntil(
        () =>
        {
            // Counts the game's frames and not those since the call: the scratches fall on frames
            // 240, 480 and so on, so the first may come at once or 239 frames later.
            if (Time.FrameCount % 240 == 0)
                Scratch();
            return until();
        },
        atMostSeconds);

    protected sealed class Piece : Behaviour, IDebris
    {
        public event Action<IDebris>? OnDie;

        public float GetShieldEnableDistance => 5;

        public float GetShieldCollisionDistance => 3;

        public bool IsInitialized => Exists;

        public BossModeCompleteReason BossModeCompleteReason { get; init; }

        public Vector3 GetPosition() => Object.Position;

        /// <summary>
        /// OnDie goes out before the object is destroyed, so its listeners can still read the
        /// piece. A piece that is destroyed in another way raises only the destroy event below.
        /// </summary>
        public void ShieldCollision()
        {
            OnDie?.Invoke(this);
            Object.Destroy();
        }

        protected override void OnStart() => EventBus.Dispatch(new BossModeDebrisCreate(this));

        protected override void OnDestroy() => EventBus.Dispatch(new BossModeDebrisDestoy(this));
    }
}
