/*
 * Lists what is worth shooting in a boss fight and reports how the fight stands. The constructor
 * gathers the chunk's explosives and loads once, and Targets filters them anew by where the giant
 * stands at that moment. While the game allows no shooting the list is empty, so the marksman lets
 * go of the button.
 */
using Vantors.Content.Props.SetPieces;
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>A giant's fight: whatever flies at the helicopter, then an explosive or a load near it, and else its head.</summary>
internal sealed class BossTactics : Tactics
{
    private const int Giant = 0, Trap = 1, Threat = 2;

    /// <summary>From the giant's root to its outside, roughly.</summary>
    private const float Girth = 2.5f;

    private readonly BossModeGameController _game;
    private readonly BossPatternController _chunk = BossPatternController.Current;
    private readonly List<Explosive> _explosives;
    private readonly Missiles _missiles = new();
    private readonly List<KillingBoss> _loads;
    private bool _isIntro = true;

    public BossTactics(BossModeGameController game)
    {
        _game = game;
        _explosives = _chunk.Object.GetAllInChildren<Explosive>(includeInactive: true);
        _loads = _chunk.Object.GetAllInChildren<KillingBoss>();
        EventBus.AddListener<StartAnimationFinishedEvent>(_ => _isIntro = false, Scene.Alive);
    }

    public override DirectShooter Shooter => _game.Shooter!;

    public override IEnumerable<IKillable> LivingEnemies => _chunk.Boss.IsAlive ? [_chunk.Boss] : [];

    public override int Kills => _chunk.KilledEnemies + _chunk.KilledBigEnemies + (_chunk.Boss.IsKilled ? 1 : 0);

    /// <summary>
    /// An unknown reason and a killed boss both give null, so a value means that the fight ended in
    /// another way.
    /// </summary>
    public override Enum? Reason => _game.CompleteReason is BossModeCompleteReason.Unknown or BossModeCompleteReason.KillBoss
        ? null
        : _game.CompleteReason;

    public override string Boss { get; } = UniversalBossLogic.GetBossSkinName(UniversalBossLogic.GetBossIdByLevel());

    public override bool? IsSubjectSeen => _isIntro || !_game.IsStarted || KillEnemyCameraAnimator.IsAnimation
        ? null
        : Data.SceneLinks.MainCamera.Sees(_chunk.Boss.Center) && Data.SceneLinks.MainCamera.Sees(Head.Bounds.Center);

    private Collider Head => _chunk.Boss.Skin.Body.HeadCollider;

    /// <summary>
    /// The head's target carries the giant's own object, so a ray that first meets another part of
    /// its body is not taken as blocked. Being tough, it gets the long burst and is not put back
    /// after a shot.
    /// </summary>
    public override IEnumerable<Target> Targets() => !_game.CanShoot ? [] :
    [
        Target.Of(Head, Giant) with { Object = _chunk.Boss.Object, SecondPoint = _chunk.Boss.Center, IsTough = true },
        .. _explosives.Where(Pays).Select(explosive => Target.Of(explosive, Trap)),
        .. _loads.Where(IsAboveGiant).Select(load => Target.Of(load.Object.Parent!.Find("Sign")!.Require<Collider>(), Trap)),
        .. _missiles.Targets(Threat),
    ];

    /// <summary>
    /// The spot that must lie within Girth of the giant is the one at Reach ahead of the load's
    /// parent, not the load itself.
    /// </summary>
    private bool IsAboveGiant(KillingBoss load) => load is { Exists: true, RigidbodyActivated.IsActivated: false }
        && (load.Object.Parent!.TransformPoint(Vector3.Forward * GiantKillers.Reach) - _chunk.Boss.Object.Position).Flat.Length() < Girth;

    /// <summary>
    /// With a blast radius of 4, the giant's root must be less than 6.5 away, height left out.
    /// </summary>
    private bool Pays(Explosive explosive) => explosive is { IsRunning: true, IsDestroyed: false }
        && (explosive.GetCenter() - _chunk.Boss.Object.Position).Flat.Length() < explosive.ExplosionRadius + Girth;
}
