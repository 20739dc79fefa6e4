/*
 * Stands in for a gameplay scene in the startup tests. Build lays out the objects that the scene
 * links need; once running, the behaviour starts data and services, updates them on each frame and
 * announces a ready chunk after half a second. Destroying it shuts the services down before the
 * data.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Startup;

/// <summary>A level with nothing in it, which uses the data hub and the level services as a real one does.</summary>
internal sealed class BareLevel : Behaviour
{
    private const float SecondsToFirstChunk = 0.5f;

    public static void Build(SceneObject root)
    {
        // Holder and Node are both needed: classic modes take the first as the main camera holder,
        // the others the second.
        var holder = root.AddChild("Pivot").AddChild("Holder");
        var controller = new AnimatorController("Camera").Parameter("Aspect43");
        controller.Base.State("Menu");
        holder.Add(new Animator { Controller = controller });
        var camera = holder.AddChild("Node").AddChild("Camera").Add<Camera>();
        root.Add(new SceneLinksAdapter
        {
            MainCamera = camera,
            CameraDirector = camera.Object.Add(new CameraDirector { Camera = camera }),
            GameRoot = root.AddChild("Game").Add<CoverModeTimeManager>().Object.Add<BossModeTimeManager>().Object,
            Canvas = root.AddChild("Canvas").Add<Canvas>(),
        });
        root.Add<BareLevel>();
    }

    protected override void OnStart() => Start().Forget(this);

    protected override void OnUpdate() => LevelServices.Update();

    protected override void OnDestroy()
    {
        LevelServices.DeInit();
        Data.DeInit();
    }

    private async Task Start()
    {
        await Data.Init();
        LevelInitializer.Init(Data.LevelState.Mode);
        LevelServices.Init(isGameplay: true);
        // Unscaled time lets the level become ready even when a request has stopped the game
        // clock. Alive ties the wait to this behaviour, so leaving early cancels it.
        await Wait.Seconds(SecondsToFirstChunk, Alive, Clock.Unscaled);
        // The flag is set before the event, so a listener that checks it finds it true.
        Data.Session.IsChunkReady = true;
        EventBus.Dispatch(new ChunkReadyEvent());
    }
}
