using Vantors.Engine.Collision;
using Vantors.Game.Characters.Health;
using Vantors.Game.Characters.Signs;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Choice;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Characters;

/// <summary>
/// A shootable character. At its start it builds its skin and takes its health, but stays hidden and inert until it is activated.
/// Every shot, blast and fall ends in <see cref="SetDamage(int, Vector3, DamageCause, bool)"/>.
/// </summary>
public abstract class Killable : Behaviour, IKillable
{
    private const int ExternalHealth = -1;

    /// <summary>A tough enemy that was killed before the loss returns from a revive with its full health divided by this.</summary>
    private const int RevivedHealthDivisor = 10;

    /// <summary>Half the size of the box at the feet that must touch something.</summary>
    private static readonly Vector3 GravityCheckBox = new(0.22f, 0.11f, 0.18f);

    private bool _isInPlay;
    private bool _hasStartFailed;
    private bool _invincible;
    private float _gunMultiplier = 1;

    public event Action<DamageCause, int>? Damaged;

    public HealthType HealthType { get; set; }

    public float HealthBarHeight { get; set; } = 2.2f;

    public float HealthBarScale { get; init; } = 1;

    /// <summary>Where the skin is put; without it, right under the character.</summary>
    public SceneObject? SkinContainerParent { get; init; }

    /// <summary>The skin that was built at the start; see <see cref="IsInitialized"/>.</summary>
    public SkinContainer Skin { get; private set; } = null!;

    public bool IsInitialized { get; private set; }

    /// <summary>In play and not yet killed. Whether a corpse still exists is told by its object.</summary>
    public bool IsAlive => _isInPlay && !IsKilled && Exists;

    public bool IsKilled { get; protected set; }

    public bool IsStun { get; protected set; }

    public int MaxHealth { get; private set; }

    /// <summary>May fall below zero.</summary>
    public int CurrentHealth { get; protected set; }

    /// <summary>What it starts with after a revive.</summary>
    public int HealthAfterRevive => CurrentHealth > 0 ? CurrentHealth : Math.Max(1, MaxHealth / RevivedHealthDivisor);

    public Vector3 Center
    {
        get
        {
            if (!IsInitialized)
                return Object.Position;

            var bounds = Skin.Body.FullCollider.Bounds;
            return bounds.Center + Vector3.Up * (bounds.Extents.Y / 2);
        }
    }

    private static HealthConfig HealthTable => Data.Configs.HealthConfig;

    private HealthBarLoan HealthBar => field ??= new HealthBarLoan(this);

    /// <summary>Waits for the start-up, and brings the character into play unless that failed or it was killed meanwhile.</summary>
    public async Task Activate()
    {
        if (!IsInitialized)
            await Wait.Until(() => IsInitialized || _hasStartFailed, Alive);

        if (IsInitialized && !IsKilled && !_isInPlay && Object.Exists)
            OnActivated();
    }

    public virtual void Deactivate() { }

    public virtual void Shoot(in Impact impact)
    {
        // A skin that is still being loaded already has its colliders.
        if (!IsInitialized)
            return;

        var wasAlive = IsAlive;
        var isHeadHit = IsHeadCollider(impact.Target);
        if (!impact.IsFakeDamage)
            SetDamage(impact.Damage, impact.Position, impact.DamageCause, isHeadHit);

        ReactToHit(impact, isHeadHit, wasAlive);
        if (wasAlive && IsKilled)
            OnKilled(impact.Position, impact.Effects);
    }

    public void Explode(DamageCause damageCause, float impulse, Vector3 direction, int damage, float upImpulse) => Shoot(new Impact
    {
        Target = Skin.Body.FullCollider,
        Position = Object.Position,
        Direction = direction,
        Damage = damage,
        DamageCause = damageCause,
        BulletImpulse = impulse,
        UpImpulse = upImpulse,
    });

    /// <summary>The damage rule.</summary>
    public void SetDamage(int damage, Vector3 position, DamageCause damageCause, bool headshot)
    {
        if (!IsAlive || _invincible)
            return;

        var effective = headshot ? (int)(GetHeadshotDamageModifier() * damage) : damage;
        CurrentHealth -= effective;
        if (CurrentHealth <= 0)
            Kill(damageCause, effective, position, headshot);
        else
            OnDamaged(effective, position, damageCause, headshot);

        if (HealthType == HealthType.Heroic)
            Var.LastBossHealth = HealthAfterRevive;

        HealthBar.Refresh();
        Damaged?.Invoke(damageCause, damage);
    }

    public void SetDamage(int damage, DamageCause damageCause) => SetDamage(damage, Object.Position, damageCause, headshot: false);

    public void SetFullDamage(DamageCause damageCause) => SetDamage(MaxHealth, damageCause);

    public bool CanKill(int damage) => damage >= CurrentHealth;

    public void MakeInvincible() => _invincible = true;

    public virtual void Annihilate(bool withPoints, DamageCause damageCause) => LeavePlay();

    public virtual void StunEnable(float stunSpeed)
    {
        if (IsAlive)
            IsStun = true;
    }

    public virtual void StunDisable()
    {
        if (IsAlive)
            IsStun = false;
    }

    public void SetIsHealthBar(bool isHealthBar)
    {
        HealthBar.IsWanted = isHealthBar && MaxHealth > 1;
        if (IsAlive)
            ShowHealthBar();
    }

    /// <summary>Gives an armored chaser its health, where the table leaves that open.</summary>
    public void SetExternalHealth(int maxHealth)
    {
        if (MaxHealth != ExternalHealth || HealthType != HealthType.CoverModeArmored)
            return;

        CurrentHealth = maxHealth;
        MaxHealth = maxHealth;
        HealthBar.IsWanted = maxHealth > 1;
    }

    /// <summary>What else strikes a giant grows as its health does, so that fuel and traps are worth as much with every gun.</summary>
    public int GrowWithGun(int damage) => (int)MathF.Round(_gunMultiplier * damage);

    public bool IsHeadCollider(Collider target) => Skin.Body.IsHeadCollider(target);

    /// <summary>Whether a bullet stops in this collider.</summary>
    public bool IsSolidCollider(Collider target) => Skin.Body.IsSolidCollider(target);

    protected override void OnStart() => StartUp().Forget(this);

    protected override void OnDestroy() => HealthBar.Return();

    /// <summary>Asked once, before the skin is built.</summary>
    protected virtual HealthType ChooseHealthType() => HealthType;

    /// <summary>Counts as dead from now on, without a fall and without any event.</summary>
    protected void LeavePlay()
    {
        IsKilled = true;
        HealthBar.Return();
    }

    /// <summary>A giant grows with the tier of the player's gun, and is then in full health.</summary>
    protected void ApplyGunMultiplier(GameMode mode)
    {
        var gun = GlobalSettings.GetCurrentWeaponSkinInfo();
        if (!RemoteConfigWrapper.UseHealthBossGunMultiplier || gun.Id == RemoteConfigWrapper.WeaponDefaultSkinId)
            return;

        _gunMultiplier = Data.Configs.HealthBossGunMultiplierConfig.GetHealthBossMultiplier(gun.GunLevel, mode);
        MaxHealth = (int)(_gunMultiplier * MaxHealth);
        CurrentHealth = MaxHealth;
    }

    protected void DieIfUnsupported()
    {
        if (IsAlive && !Physics.CheckBox(Object.Position, GravityCheckBox, Object.Rotation, LayerMaskCustom.Support))
            SetFullDamage(DamageCause.Fall);
    }

    /// <summary>The skin stands, hidden, and the health is set.</summary>
    protected virtual void OnInitialized() { }

    protected virtual void OnActivated()
    {
        Skin.Show();
        _isInPlay = true;
        ShowHealthBar();
    }

    /// <summary>Called for every hit once its damage is dealt, also for hits on a corpse.</summary>
    protected virtual void ReactToHit(in Impact impact, bool isHeadHit, bool wasAlive)
    {
        if (isHeadHit && !IsKilled)
            OnHeadShot(impact.Position);
    }

    protected virtual void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        IsKilled = true;
        Skin.Body.FullCollider.Enabled = false;
        Skin.Body.NeckCollider?.Enabled = false;
        HealthBar.Return();
    }

    /// <summary>Called for the hit that killed, after <see cref="Kill"/>.</summary>
    protected virtual void OnKilled(Vector3 position, PlayerBulletEffect effects) { }

    protected virtual void OnHeadShot(Vector3 position) { }

    /// <summary>Called for damage that did not kill.</summary>
    protected virtual void OnDamaged(int damage, Vector3 position, DamageCause damageCause, bool headshot) { }

    protected virtual float GetHeadshotDamageModifier() => 1;

    private void ShowHealthBar() => HealthBar.Borrow(HealthTable.GetHealthLevel(HealthType)).Forget(this);

    private async Task StartUp()
    {
        try
        {
            HealthType = ChooseHealthType();
            await BuildSkin();
            Skin.Hide();
            MaxHealth = HealthTable.GetHealthData(HealthType).GetHealth(HealthTable.GetHealthLevel(HealthType));
            CurrentHealth = CarriedOverHealth() ?? MaxHealth;
            HealthBar.IsWanted = MaxHealth > 1;
            OnInitialized();
            IsInitialized = true;
        }
        finally
        {
            _hasStartFailed = !IsInitialized;
        }
    }

    private async Task BuildSkin()
    {
        var template = KillableSkinGenerator.GetSkin(HealthType)
            ?? throw new InvalidOperationException($"There is no skin for the family {HealthType}.");

        Skin = template.Instantiate(SkinContainerParent ?? Object).Require<SkinContainer>();
        await Skin.Init(this);
        Alive.ThrowIfCancellationRequested();
        Object.Get<ActivatedRagdoll>()?.Init(Skin.Body, Skin.Ragdoll);
    }

    /// <summary>What an earlier attempt at the level has left of a tough enemy.</summary>
    private int? CarriedOverHealth() => HealthType switch
    {
        HealthType.Heroic when Var.LastBossHealth > 0 => Var.LastBossHealth,
        HealthType.Armored => Var.HealthList?.FirstOrDefault(record => record.Path == Object.GetFullPath())?.Health,
        _ => null,
    };
}
