/*
 * Holds the set of services that the running scene shares, reached through static properties that
 * read one current instance. Init publishes the instance first and then builds on it, because
 * later steps find their services through those same properties. A level also gets a Gameplay
 * object; other scenes run without it. Update pumps the timer, the time scale and then the
 * gameplay, and DeInit takes everything down and clears the instance last.
 */
using Vantors.Engine.Input;
using Vantors.Engine.Tweens;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelFlow;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services.Instancing;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.State;

namespace Vantors.Game.Services;

/// <summary>
/// The services of one scene. Its controller sets them up, pumps them once a frame and tears them down. But for
/// <see cref="Timer"/>, they may be asked for only while <see cref="IsActive"/>.
/// </summary>
public sealed class LevelServices
{
    private readonly Timer _timer = new();
    /// <summary>
    /// Captures Time.Scale and Time.FixedStep as its defaults when it is made, so the level's
    /// clocks must be set before Init.
    /// </summary>
    private readonly TimeController _timeController = new();
    /// <summary>
    /// Making the pool already publishes it to the static pool operations and starts the
    /// prewarming.
    /// </summary>
    private readonly PoolManager _poolManager = new();
    private readonly InstanceRenderingService _instanceRendering;
    private Gameplay? _gameplay;
    private bool _isInitialized;

    /// <summary>
    /// A field initializer can't read another instance field, so the service that needs the timer
    /// is made here.
    /// </summary>
    private LevelServices() => _instanceRendering = new InstanceRenderingService(_timer);

    public static bool IsActive => Instance is not null;

    public static Timer? Timer => Instance?._timer;

    public static TimeController TimeController => Standing(Instance)._timeController;

    public static InstanceRenderingService InstanceRendering => Standing(Instance)._instanceRendering;

    /// <summary>
    /// This and the other members that read the gameplay also throw in an active scene that is no
    /// level, and while Gameplay is still being constructed, since the field is assigned only
    /// afterwards.
    /// </summary>
    public static BossEventConfigWrapper BossEventConfigWrapper => Standing(Instance?._gameplay).BossEvent;

    public static CameraTransformManager CameraTransformManager => Standing(Instance?._gameplay).CameraMover;

    public static TouchController TouchController => Standing(Instance?._gameplay).Touch;

    public static AimPoint AimPoint => Standing(Instance?._gameplay).AimPoint;

    public static BoosterManager BoosterManager => Standing(Instance?._gameplay).Boosters;

    /// <summary>What the level's mode adds; null in a classic level.</summary>
    public static ModeLevelServices? Mode => Instance?._gameplay?.Mode;

    /// <summary>Exists only during cover and destroy-boss levels.</summary>
    public static CoverModeLevelServices? Cover => Mode as CoverModeLevelServices;

    /// <summary>Exists only during destroy-boss levels.</summary>
    public static DestroyBossModeServices? DestroyBoss => Instance?._gameplay?.DestroyBoss;

    /// <summary>Exists only during boss levels.</summary>
    public static BossModeLevelServices? Boss => Mode as BossModeLevelServices;

    private static LevelServices? Instance { get => Run.State<Slot>().Instance; set => Run.State<Slot>().Instance = value; }

    /// <summary>A scene that is no level gets no camera mover, boosters, touch input or boss event.</summary>
    public static void Init(bool isGameplay)
    {
        LayerRules.Apply();
        var services = Instance = new LevelServices();
        // The timer is new, so drawing becomes its first listener and runs ahead of those added
        // later.
        services._instanceRendering.Init();
        StartSound();
        EventManager.InitOverride();

        PauseLogic.ResumeGame();
        if (isGameplay)
            services._gameplay = new Gameplay();
        // Runs only after the gameplay is assigned, because Mode and DestroyBoss are read through
        // it and would be null before.
        Mode?.Init();
        DestroyBoss?.Init();
        // Set last, so Update does nothing if a step above throws, while DeInit can still tear
        // down what was made.
        services._isInitialized = true;
    }

    public static void Update()
    {
        if (Instance is not { _isInitialized: true } services)
            return;

        // The timer goes first, so a time-scale request made by one of its actions is taken into
        // account by the controller in the same frame.
        services._timer.Update();
        services._timeController.Update();
        services._gameplay?.Update();
    }

    public static void DeInit()
    {
        // Makes a second call, or one without an Init, do nothing.
        if (Instance is not { } services)
            return;

        // Drops only the frame listeners. Countdowns that are left do not run, since Update no
        // longer reaches this timer once the instance is cleared.
        services._timer.DeInit();
        services._timeController.DeInit();
        // From here on the pool ignores returned items and spawns give null, also for the teardown
        // steps below.
        services._poolManager.DeInit();
        services._gameplay?.Touch.DeInit();
        services._instanceRendering.DeInit();
        Mode?.DeInit();
        DestroyBoss?.DeInit();
        EventBus.Clear();
        Tween.KillAll();
        // Must come last, because Mode and DestroyBoss above are found through the instance;
        // clearing it earlier would skip their DeInit.
        Instance = null;
    }

    private static T Standing<T>(T? services) where T : class =>
        services ?? throw new InvalidOperationException("A level service was asked for outside a level.");

    private static void StartSound()
    {
        AudioManager.Create();
        AudioManager.EnableSounds(Var.SoundEnabled);
        AudioManager.EnableMusic(Var.MusicEnabled);
        AudioManager.ResetMusicLevel();
        Haptics.Enabled = Var.HapticEnabled;
        HelicopterSoundController.Create();
        HelicopterSoundController.SetHelicopterSound(HelicopterSoundVolume.Menu);
    }

    /// <summary>What only a level has, in the order in which it is made.</summary>
    private sealed class Gameplay
    {
        /// <summary>
        /// The mode and the scene links are read during construction, so both must describe the new
        /// level before Init is called.
        /// </summary>
        public CameraTransformManager CameraMover { get; } =
            ModeServicesFabric.GetCameraTransformManager(Data.LevelState.Mode, Data.SceneLinks.CameraPivot);

        public BoosterManager Boosters { get; } = new();

        public TouchController Touch { get; } = new();

        public AimPoint AimPoint { get; } = new();

        public BossEventConfigWrapper BossEvent { get; } = new();

        public ModeLevelServices? Mode { get; } = ModeServicesFabric.GetLevelServices(Data.LevelState.Mode);

        /// <summary>
        /// Chosen apart from Mode, so a level can have both, each with its own Init and DeInit.
        /// </summary>
        public DestroyBossModeServices? DestroyBoss { get; } = Data.LevelState.Mode == GameMode.DestroyBossMode ? new() : null;

        public void Update()
        {
            CameraMover.Update();
            Touch.Update();
            Tween.Step();
            DestroyBoss?.Update();
        }
    }

    /// <summary>
    /// A private type of its own keeps this state apart from the Slot of InstanceRenderingService.
    /// </summary>
    private sealed class Slot
    {
        public LevelServices? Instance { get; set; }
    }
}
