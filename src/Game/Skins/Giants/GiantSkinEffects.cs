using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Characters;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Skins.Effects;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Giants;

/// <summary>The effects of a boss level's giant, whose clips make its sounds.</summary>
public class BossSkinEffects : BaseSkinEffects
{
    public ParticleSystem? DeathEffect { get; init; }

    public override void KillSound() { }

    public override void DamageSound() { }

    protected static void ChangeEffectColor(SceneObject? effect)
    {
        if (effect is null || GlobalSettings.BossBloodColor == Color.Clear)
            return;

        foreach (var particles in effect.GetAllInChildren<ParticleSystem>())
            particles.StartColor = GlobalSettings.BossBloodColor;
    }
}

/// <summary>
/// A shot chips the giant; a blast shakes pieces from its head and its body. Wounds keep a pause between them, or pellets and rays would
/// bury its face.
/// </summary>
public sealed class GiantSkinEffects : BossSkinEffects
{
    private const float WoundPause = 0.08f;
    private const float BurstPause = 2;

    private float _nextWound;
    private float _nextBurst;
    private bool _hasDied;

    public ParticleSystem? DamageHeadEffect { get; init; }

    public ParticleSystem? DamageBodyEffect { get; init; }

    public override void DamageEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction)
    {
        var bursts = effects.IsCustomBlood && Time.Now >= _nextBurst;
        if (!GlobalSettings.CanInstantiateBlood() || (!bursts && Time.Now < _nextWound))
            return;

        _nextWound = Time.Now + WoundPause;
        Bleed(bursts, position, direction).Forget(this);
        if (!bursts)
            return;

        _nextBurst = Time.Now + BurstPause;
        Play(DamageHeadEffect);
        Play(DamageBodyEffect);
    }

    public override void KillEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction, bool isHeadShot)
    {
        if (!GlobalSettings.CanInstantiateBlood() || _hasDied)
            return;

        _hasDied = true;
        Bleed(effects.IsCustomDeath, position, direction).Forget(this);
        Play(DeathEffect);
    }

    private static async Task Bleed(bool bursts, Vector3 position, Vector3 direction) => ChangeEffectColor(await PoolManager.SpawnObject(
        bursts ? PoolItemType.GiantBloodExplosion : PoolItemType.GiantBlood, position, Quaternion.Look(-direction)));

    private static void Play(ParticleSystem? effect)
    {
        ChangeEffectColor(effect?.Object);
        effect?.Play();
    }
}

/// <summary>A chasing giant bleeds as its record says, and leaves the sounds to its clips.</summary>
public sealed class DestroyBossSkinEffects : ConfigurableSkinEffects
{
    public override void KillSound() { }

    public override void DamageSound() { }
}
