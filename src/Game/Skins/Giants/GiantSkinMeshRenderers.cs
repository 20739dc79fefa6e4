using Vantors.Engine.Tweens;
using Vantors.Game.Characters;
using Vantors.Game.Skins.Meshes;

namespace Vantors.Game.Skins.Giants;

/// <summary>A boss level's giant lies dead as it looked alive.</summary>
public sealed class GiantSkinMeshRenderer : DissolvableSkinMeshRenderer
{
    public override void DeathEffect(PlayerBulletEffect effects, Vector3 position) { }
}

/// <summary>A chasing giant keeps its colours for a moment after an ordinary kill.</summary>
public sealed class DestroyBossSkinMeshRenderer : ConfigurableSkinMeshRenderer
{
    public override void DeathEffect(PlayerBulletEffect effects, Vector3 position)
    {
        if (effects.IsCustomDeath)
        {
            base.DeathEffect(effects, position);
            return;
        }

        Tween.Sequence().BindTo(this)
            .AppendInterval(State.Data.Configs.DestroyBossModeConfig.BossDeathColorDelay)
            .OnComplete(() => base.DeathEffect(effects, position));
    }
}
