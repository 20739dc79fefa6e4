/*
 * Assembles the lobby: a rig that takes camera and helicopter round the town, and for each path
 * its groups of dummies and its fireworks. Three animators share the rig without writing the same
 * node: the paths move pivot, crane and Flight, the framing sets Camera and Helicopter, and the
 * hover sways Body. The first two find nodes by name, so a renamed child would lose its motion.
 * Sun and scene controller both depend on the EventAnimatorController that is added before them.
 */
using Vantors.Content.Characters.Behaviours;
using Vantors.Content.Effects;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Characters;
using Vantors.Game.LiveEvents;
using Vantors.Game.LiveEvents.Lobby;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Scenes.Lobby;

/// <summary>The scene of the event's lobby. Sky, colours and the land across the water are those of the event's chases.</summary>
internal static class CityScene
{
    /// <summary>
    /// Stops in one path. Multiplied by CityIsland.Paths it must give the island's thirty, or the
    /// waves would no longer match their districts.
    /// </summary>
    private const int Steps = EventSceneController.CountAnimationSteps;

    /// <summary>The camera sees a stop from this many degrees to its side.</summary>
    private const float Slant = 53;

    /// <summary>Brings the middle of a chase's backdrop behind the island.</summary>
    private static readonly Vector3 Backdrop = new(-90, 0, 36);

    private static readonly EnemyIdleState[] Stances =
        [EnemyIdleState.StayAutomate, EnemyIdleState.Stay, EnemyIdleState.Shotgun, EnemyIdleState.Thinking, EnemyIdleState.Stay2];

    private static readonly Template Dummy = new("Dummy", root =>
        root.Add<TerroristDummy>().Exploded += skin => BlastFlight.LaunchOncePushed(skin).Forget(skin));

    public static void Register(AssetCatalog catalog) => catalog.AddTemplate(EventUtils.LobbyScene, Build);

    private static void Build(SceneObject root)
    {
        var pivot = root.AddChild("Pivot");
        var crane = pivot.AddChild(CityFlight.Crane);
        var camera = crane.AddChild("Camera").Add<Camera>();
        camera.Object.Add<CameraScaler>();
        AddHelicopter(crane.AddChild("Helicopter").AddChild("Flight").AddChild("Body"));
        crane.AddFittedAnimator(CityFlight.Framing);

        var town = root.AddChild("Town");
        CityIsland.Build(town);
        root.AddChild("Background", Backdrop).Add<BackgroundSwitcher>();
        root.Add(new SceneLinksAdapter { MainCamera = camera, GameRoot = town, Canvas = root.AddScreenCanvas(), IsGameplayScene = false });
        var flight = pivot.Add(new EventAnimatorController
        {
            Animator = pivot.Add(new Animator { Controller = CityFlight.Paths }),
            SecondsPerStep = CityFlight.SecondsPerStep,
        });
        // Passed as a function, so that the angle follows the current path. It is reckoned from
        // eight tenths of the way: on path 0 that is stop 8 with a bearing of 84, and 84 - 180 +
        // 53 gives -43.
        root.Add(new LobbySun(() => CityIsland.BearingOf((flight.PathIndex + 0.8f) * Steps) - 180 + Slant));
        root.Add(new EventSceneController
        {
            Animator = flight,
            DummyPaths = [.. Enumerable.Range(0, CityIsland.Paths).Select(path => AddPath(root.AddChild($"Path{path}"), path * Steps))],
            TerroristDummyTemplate = Dummy,
        });
    }

    private static void AddHelicopter(SceneObject body)
    {
        body.Add(new Animator { Controller = CityFlight.Hover });
        body.Add(new HelicopterSkinChanger { ModelParent = body.AddChild("Model") });
        body.AddChild("Seat", Views.Seat, Vector3.Up * Views.SeatYaw).Add<LobbyGunner>();
    }

    private static TerroristDummyPath AddPath(SceneObject path, int firstStop)
    {
        // One stop past the last, where the flight's finale ends. On path 0 this is stop 11 with a
        // bearing of 48, and the fireworks, at 24, stand two stops further on.
        var bearing = CityIsland.BearingOf(firstStop + Steps + 1);
        var sky = path.AddChild("Fireworks", Polar(bearing - 24, 56, 19), Vector3.Up * (bearing + Slant));
        // Whole-number division makes the groups grow in jumps: 3 figures at steps 1 and 2, 4 from
        // step 3, 5 from step 6, and 6 at steps 9 and 10. The fireworks do not play until they are
        // told to.
        return path.Add(new TerroristDummyPath
        {
            GroupTransforms = [.. Enumerable.Range(1, Steps).Select(step => AddGroup(path, firstStop + step, figures: 3 + step / 3))],
            ExplosionTemplate = PoolItemType.GrenadeGunBulletHit,
            SmallFirework = sky.AddChild("Small").Add(new ParticleSystem(Fireworks.Show(rockets: 20)) { PlayOnEnable = false }),
            LargeFirework = sky.AddChild("Large").Add(new ParticleSystem(Fireworks.Show(rockets: 44)) { PlayOnEnable = false }),
        });
    }

    /// <summary>Two rows that face the camera, and grow towards the wave's end.</summary>
    private static SceneObject AddGroup(SceneObject path, int stop, int figures)
    {
        var bearing = CityIsland.BearingOf(stop);
        var group = path.AddChild($"Stop{stop}", Polar(bearing, CityIsland.StopRadius), Vector3.Up * (bearing + Slant));
        for (var i = 0; i < figures; i++)
        {
            // Centres the group on its stop: three figures get -1, 0 and 1, four get -1.5, -0.5,
            // 0.5 and 1.5.
            var side = i - (figures - 1) / 2f;
            // Even and odd figures form the two rows, and each turns 9 degrees further than the
            // one before. Stances go by stop and figure together, so neighbours differ and the
            // next stop starts with another one.
            group.AddChild("Point", new Vector3(side * 0.95f, 0.08f, i % 2 == 0 ? -0.7f : 0.9f), Vector3.Up * (10 + side * 9))
                .Add(new TerroristDummyPoint { IdleState = Stances[(stop + i) % Stances.Length] });
        }

        return group;
    }
}
