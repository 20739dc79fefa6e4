using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.State;

/// <summary>The main objects of the current scene. Those that every scene has throw unless <see cref="IsLinked"/>.</summary>
public sealed partial class SceneLinks
{
    private const float FarClip = 1000;
    private const float LowEffectsFarClip = 75;

    /// <summary>Up to this height for each unit of width, the camera takes its poses for wide pictures.</summary>
    private const float WidePictureLimit = 1.51f;

    private SceneLinksAdapter? _adapter;
    private RoutineRunner? _routineHolder;
    private SceneObject? _mainCameraHolder;
    private Player? _player;
    private WeaponHolder? _weaponHolder;

    public static bool IsWidePicture => (float)Display.Height / Display.Width <= WidePictureLimit;

    /// <summary>True from <see cref="Init"/> to the end of the scene.</summary>
    public bool IsLinked => _adapter is not null;

    /// <summary>The gunner of a chase or of a fight with a giant comes with its cameras, some time after the other links.</summary>
    public bool HasPlayer => _player is not null;

    public Camera MainCamera => Linked(_adapter).MainCamera;

    public SceneObject MainCameraTransform => MainCamera.Object;

    public SceneObject MainCameraHolder => Linked(_mainCameraHolder);

    /// <summary>What the camera mover turns or slides. It carries the camera and the helicopter.</summary>
    public SceneObject CameraPivot => Linked(_adapter?.CameraPivot ?? MainCameraHolder.Parent);

    public Player Player => Linked(_player);

    public SceneObject GameRoot => Linked(_adapter).GameRoot;

    /// <summary>Owns the waits of those who are no behaviour themselves.</summary>
    public RoutineRunner RoutineHolder => Linked(_routineHolder);

    public Canvas Canvas => Linked(_adapter).Canvas;

    public Animator? HelicopterAnimator => _adapter?.HelicopterAnimator;

    public Animator? MainCameraAnimator { get; private set; }

    public WeaponHolder WeaponHolder => Linked(_weaponHolder);

    /// <summary>Exists only in the scenes of cover and destroy-boss levels.</summary>
    public CoverModeSceneLinks? Cover { get; private set; }

    /// <summary>Exists only in the scenes of boss levels.</summary>
    public BossModeSceneLinks? BossMode { get; private set; }

    /// <summary>The links of whichever mode has brought its own cameras.</summary>
    public ModeSceneLinks? Rig => (ModeSceneLinks?)Cover ?? BossMode;

    public void Init(GameMode gameMode)
    {
        _adapter = Scene.FindFirst<SceneLinksAdapter>();
        if (_adapter is null)
        {
            Log.Error("SceneLinksAdapter not found on scene");
            return;
        }

        _player = _adapter.Player;
        _routineHolder = new SceneObject("Routines").Add<RoutineRunner>();
        if (!_adapter.IsGameplayScene)
            return;

        LinkCamera(gameMode.IsClassic);
        Cover = gameMode.IsChase ? new CoverModeSceneLinks(Linked(_adapter.CameraDirector)) : null;
        BossMode = gameMode == GameMode.BossMode ? new BossModeSceneLinks(Linked(_adapter.CameraDirector)) : null;
        EventBus.AddListener<CamerasReadyEvent>(OnCamerasReady, Scene.Alive);
    }

    public void InitMainCameraAnimator(Animator? animator)
    {
        if (animator is null)
        {
            Log.Error("MainCameraAnimator not found on scene");
            return;
        }

        MainCameraAnimator = animator;
        animator.SetBool(RigParameters.Aspect43, IsWidePicture);
    }

    /// <summary>Sets a trigger on the camera's and on the helicopter's animator.</summary>
    public void TriggerRig(string trigger)
    {
        MainCameraAnimator?.SetTrigger(trigger);
        HelicopterAnimator?.SetTrigger(trigger);
    }

    public void InitWeaponHolder(WeaponHolder weaponHolder) => _weaponHolder = weaponHolder;

    public void DeInit()
    {
        _adapter = null;
        _routineHolder = null;
        _mainCameraHolder = null;
        _player = null;
        _weaponHolder = null;
        MainCameraAnimator = null;
        Cover = null;
        BossMode = null;
    }

    private static T Linked<T>(T? link) where T : class => link ?? throw new InvalidOperationException("No scene has set this link.");

    private void LinkCamera(bool isClassic)
    {
        MainCamera.FarClip = !isClassic && GlobalSettings.PerformanceLowEffects ? LowEffectsFarClip : FarClip;
        _mainCameraHolder = isClassic ? MainCameraTransform.Parent?.Parent : MainCameraTransform.Parent;
        if (isClassic)
            InitMainCameraAnimator(_mainCameraHolder?.Get<Animator>());
    }

    private void OnCamerasReady(CamerasReadyEvent ready)
    {
        EventBus.RemoveListener<CamerasReadyEvent>(OnCamerasReady);
        InitMainCameraAnimator(ready.Cameras.MenuCameraAnimator);
        _player = ready.Cameras.Helicopter.GetInChildren<Player>();
    }
}
