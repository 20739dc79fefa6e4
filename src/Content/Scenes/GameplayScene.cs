using Vantors.Content.Characters.Templates;
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Skins;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Content.Scenes;

/// <summary>The scene of the classic levels: camera and helicopter on their pivot, and roots for the level and the screens.</summary>
public static class GameplayScene
{
    public static void Register(AssetCatalog catalog) => catalog.AddTemplate(LevelSceneLoader.GameplayScene, Build);

    private static void Build(SceneObject root)
    {
        root.Add<LevelController>();
        var pivot = root.AddChild("CameraPivot");
        var helicopter = pivot.AddChild(HelicopterMoves.Name);
        var links = root.Add(new SceneLinksAdapter
        {
            MainCamera = AddCamera(pivot),
            HelicopterAnimator = AddRigAnimator(helicopter, HelicopterMoves.Controller),
            Player = AddHelicopter(helicopter.AddChild(HelicopterMoves.Body)),
            GameRoot = root.AddChild("GameRoot"),
            Canvas = root.AddScreenCanvas(),
        });
        root.AddChild("Background").Add<BackgroundSwitcher>();
        links.Canvas.Object.AddHintCollector();
    }

    /// <summary>One writer for each link: the gun kicks the holder, the animator poses the node, kill cameras move the camera.</summary>
    private static Camera AddCamera(SceneObject pivot)
    {
        var holder = pivot.AddChild("MainCameraHolder");
        AddRigAnimator(holder, CameraMoves.Controller);
        holder.Add<CameraAnimationListener>();
        var camera = holder.AddChild(CameraMoves.Node).AddChild("MainCamera").Add<Camera>();
        camera.Object.Add<CameraScaler>();
        return camera;
    }

    private static Animator AddRigAnimator(SceneObject part, AnimatorController controller)
    {
        part.Add<WindowShapeFeed>();
        return part.Add(new Animator { Controller = controller });
    }

    private static Player AddHelicopter(SceneObject body)
    {
        body.Add(new HelicopterSkinChanger { ModelParent = body.AddChild("Model") });
        var gunner = body.AddChild("Seat", Views.Seat, Vector3.Up * Views.SeatYaw).AddChild("Player");
        var skin = FriendlySkins.BuildGunner(gunner);
        gunner.Add(new WeaponHolder { WeaponParent = skin.Hands[0], SecondWeaponParent = skin.Hands[1], ShooterAnimator = skin.Animator });
        return gunner.Add(new Player
        {
            SkinContainer = gunner.Require<SkinContainer>(),
            ShieldPrefab = Asset.Load<Template>(ShieldBooster.TemplateKey),
            KillTimescaleCurve = AnimationCurve.Smooth((0, 0.2f), (0.3f, 0.35f), (1, 0.9f)),
            KillTime = 0.8f,
            FallVelocity = new(2.4f, 2.2f, 1.6f),
            FallSpin = new(-6, 0, -7),
        });
    }
}
