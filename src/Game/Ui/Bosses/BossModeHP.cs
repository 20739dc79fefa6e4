using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters;

namespace Vantors.Game.Ui.Bosses;

/// <summary>A boss's health, with a second bar that trails behind each hit.</summary>
public class BossModeHP : BaseScreen
{
    public float DamageHoldDuration { get; init; } = 1;

    public float DamageUpdateDuration { get; init; } = 1;

    public required Image Icon { get; init; }

    public required Image MaskHp { get; init; }

    public required Image MaskDamage { get; init; }

    public override UIScreens GetScreenType() => UIScreens.BossModeHP;

    public void Init(IKillable boss, Artwork icon)
    {
        MaskHp.FillAmount = HealthOf(boss);
        MaskDamage.FillAmount = HealthOf(boss);
        Icon.Artwork = icon;
        EventBus.AddListener<EnemyDamagedEvent>(OnEnemyDamaged, Alive);

        void OnEnemyDamaged(EnemyDamagedEvent hit)
        {
            if (hit.Enemy == boss)
                ShowDamage(HealthOf(boss));
        }
    }

    private static float HealthOf(IKillable boss) => (float)boss.CurrentHealth / Math.Max(1, boss.MaxHealth);

    private void ShowDamage(float health)
    {
        MaskHp.FillAmount = health;
        Tween.Value(() => MaskDamage.FillAmount, health, DamageUpdateDuration, fill => MaskDamage.FillAmount = fill)
            .SetDelay(DamageHoldDuration)
            .BindTo(this);
    }
}

/// <summary>The same bar under the id of the destroy-boss levels.</summary>
public sealed class DestroyBossHp : BossModeHP
{
    public override UIScreens GetScreenType() => UIScreens.DestroyBossHP;
}
