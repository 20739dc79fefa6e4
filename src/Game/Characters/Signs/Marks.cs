/*
 * Puts two kinds of sign on a character: an exclamation mark that each instance holds as its own
 * child object, and damage numbers that a static method takes from the pool. The two share no
 * state. Showing the mark replaces any earlier one, and hiding it destroys the object and clears
 * the field that IsActive reads. A number is spawned asynchronously, then placed, sized and
 * coloured by the cause of the damage.
 */
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Signs;

/// <summary>The exclamation mark over a character that threatens the player, and the numbers that jump out of hits.</summary>
public class Marks : Behaviour
{
    private SceneObject? _exclamationMarkGo;

    public Template? ExclamationMarkTemplate { get; init; }

    /// <summary>The mark's height in the character's own space.</summary>
    public float ExclamationPosY { get; set; } = 1.8f;

    /// <summary>The mark's size in the world, whatever the character's.</summary>
    public float ExclamationMarkScale { get; init; } = 1;

    public float HealthHitEffectScale { get; init; } = 1;

    public bool IsActive => _exclamationMarkGo is not null;

    public static void ShowHitValue(int damage, DamageCause damageCause, bool headshot, Vector3 position, float scale)
    {
        // A scale of zero or less turns the numbers off for that call. The caller does not wait
        // for the spawn.
        if (GlobalSettings.PerformanceHitValues && scale > 0)
            Show().Forget();

        async Task Show()
        {
            if ((await PoolManager.SpawnObject(PoolItemType.EnemyHitValue))?.Require<HitValueObject>() is not { } number)
                return;

            var looks = Data.Configs.HitConfig.HitParams;
            // A headshot changes the look only for Shot: a Trap hit flagged as a headshot still
            // gets the Explosion look.
            var look = damageCause switch
            {
                DamageCause.Shot when headshot => looks.HeadShot,
                DamageCause.Explosion or DamageCause.Squashed or DamageCause.Trap => looks.Explosion,
                _ => looks.Shot,
            };
            number.Init(damage, position, scale * look.Scale);
            // Has to follow Init, which sets the number back to its default colour.
            number.SetColor(look.Color);
        }
    }

    public virtual void ShowExclamationMark()
    {
        // A repeated call would otherwise leave the earlier mark behind with nothing pointing to
        // it.
        HideExclamationMark();
        _exclamationMarkGo = ExclamationMarkTemplate?.Instantiate(Object);
        _exclamationMarkGo?.LocalPosition = _exclamationMarkGo.LocalPosition with { Y = ExclamationPosY };
        // Dividing by the mean of the three world scales cancels the character's size: in a
        // character of scale (2, 2, 2) a mark of size 1 gets the local scale 6 / 3 = 2, 1 / 2 =
        // 0.5.
        _exclamationMarkGo?.LocalScale = new Vector3(ExclamationMarkScale / (Vector3.Sum(Object.WorldScale) / 3));
    }

    public void HideExclamationMark()
    {
        _exclamationMarkGo?.Destroy();
        _exclamationMarkGo = null;
    }
}
