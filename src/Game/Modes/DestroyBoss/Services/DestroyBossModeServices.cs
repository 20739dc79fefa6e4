/*
 * Builds the level's services and passes each stage of the level on to them, one after another, in
 * the order of one array. Init comes first, RegisterBoss and then BeginChase bring in the giant,
 * Update runs the frames, and UnregisterBoss and DeInit wind things up. The services share state
 * only through the references handed over in the constructor, so two that work together must be
 * given the same instance.
 */
using Vantors.Game.Modes.DestroyBoss.Floors;
using Vantors.Game.Modes.DestroyBoss.Giant;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>The services of a destroy-boss level. Every step reaches them in one fixed order.</summary>
public sealed class DestroyBossModeServices
{
    private readonly IDestroyBossService[] _services;

    public DestroyBossModeServices()
    {
        // These three need another service, which a property initializer cannot refer to. The
        // initializers have already run when this body starts, so SpeedService and RageService
        // exist by now.
        SpeedModifierService = new DestroyBossSpeedModifierService(SpeedService);
        AcceleratorService = new AcceleratorService(SpeedService);
        HostageDistanceService = new HostageDistanceService(RageService);
        // The order matters within a frame. SpeedModifierService files its request before
        // SpeedService applies one, so a new pace holds in the same frame. RageService counts its
        // points before HostageDistanceService may force the rage.
        _services =
        [
            FloorDestroy, FloorPartFall, SweepSpheres, DetectorService, HpbarService, RigidbodySleepService, MoverService,
            SpeedModifierService, AbilityService, RigidbodyDeactivateService, FloorDustService, FloorObjectFall, SpeedService,
            AcceleratorService, CheckPointService, new DeadEnemyFallService(), RageService, HostageDistanceService, ShieldStunService,
        ];
    }

    public FloorDestroyService FloorDestroy { get; } = new();

    public FloorPartFallService FloorPartFall { get; } = new();

    public SweepSphereService SweepSpheres { get; } = new();

    public DetectorService DetectorService { get; } = new();

    public DestroyBossHpbarService HpbarService { get; } = new();

    public RigidbodySleepService RigidbodySleepService { get; } = new();

    public MoverService MoverService { get; } = new();

    public DestroyBossSpeedModifierService SpeedModifierService { get; }

    public DestroyBossPathAbilityService AbilityService { get; } = new();

    public RigidbodyDeactivateService RigidbodyDeactivateService { get; } = new();

    public FloorDustService FloorDustService { get; } = new();

    public FloorObjectFallService FloorObjectFall { get; } = new();

    public SpeedService SpeedService { get; } = new();

    public AcceleratorService AcceleratorService { get; }

    public CheckPointService CheckPointService { get; } = new();

    public RageService RageService { get; } = new();

    public HostageDistanceService HostageDistanceService { get; }

    public ShieldStunService ShieldStunService { get; } = new();

    public void Init() => Array.ForEach(_services, static service => service.Init());

    public void Update() => Array.ForEach(_services, static service => service.Update());

    public void DeInit()
    {
        // The giant may be gone already, so a service has to bear UnregisterBoss without a boss,
        // and more than once.
        UnregisterBoss();
        Array.ForEach(_services, static service => service.DeInit());
    }

    public void RegisterBoss(DestroyBossEnemy boss) => Array.ForEach(_services, service => service.RegisterBoss(boss));

    public void BeginChase(DestroyBossEnemy boss) => Array.ForEach(_services, service => service.BeginChase(boss));

    public void UnregisterBoss() => Array.ForEach(_services, static service => service.UnregisterBoss());
}
