using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;
using Vantors.Game.Skins.Animators;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Hostages;

/// <summary>The character that the player must not hit. Its death loses the level.</summary>
public sealed class Hostage : KillableRagdoll
{
    /// <summary>The balloon that calls for help while the hostage is in play.</summary>
    public SceneObject? HelpBanner { get; init; }

    /// <summary>None before its skin is built.</summary>
    public GameModeSkinAnimator? Animator => Skin?.TryGetSkinAnimator<GameModeSkinAnimator>();

    public override void Shoot(in Impact impact)
    {
        if (impact.SecondaryBullet && Data.LevelState.Mode == GameMode.Cover)
            return;

        var question = new BeforeHostageDownEvent(Object, impact.DamageCause, impact.Direction);
        EventBus.Dispatch(question);
        if (question.IsShieldActivated)
            EventBus.Dispatch(new HostageShieldActivatorEvent(impact.DamageCause));
        else
            base.Shoot(impact);
    }

    /// <summary>A hostage never just vanishes: it dies.</summary>
    public override void Annihilate(bool withPoints, DamageCause damageCause) => SetFullDamage(damageCause);

    protected override HealthType ChooseHealthType() => Object.Require<HealthTypeSourceBase>().GetHealthType();

    protected override void OnInitialized()
    {
        base.OnInitialized();
        HelpBanner?.SetActive(false);
        EventBus.AddListener<EnemyReachedAgentEvent>(_ => LeavePlay(), Alive);
        EventBus.AddListener<BossHelicopterDownEvent>(OnHelicopterDown, Alive);
        EventBus.AddListener<DestroyBossKilledEvent>(_ => Animator?.Dance(), Alive);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        HelpBanner?.SetActive(true);
        GetSkinAnimator()?.Rebind();
    }

    protected override void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        base.Kill(damageCause, damage, position, isHeadshot);
        HelpBanner?.SetActive(false);
        EventBus.Dispatch(new HostageDownEvent(Object, damageCause));
    }

    private void OnHelicopterDown(BossHelicopterDownEvent _)
    {
        LeavePlay();
        Animator?.Fall();
    }
}
