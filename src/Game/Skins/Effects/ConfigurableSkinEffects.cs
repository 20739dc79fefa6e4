/*
 * Replaces the bullet's choice of blood and the common enemy sounds with those of a SkinData
 * record. Init fetches the record once from Source, and the overrides read it at each hit, so Init
 * must come before any hit. The subclasses keep the record but change the moment, the place or the
 * kind of the kill effect.
 */
using Vantors.Game.Characters;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Effects;

/// <summary>Bleeds and sounds as a skin record says, whatever the bullet would like.</summary>
public class ConfigurableSkinEffects : BaseSkinEffects
{
    public required ConfigurableSkinSourceBase Source { get; init; }

    /// <summary>
    /// Null until Init has run. Inside this class and its subclasses, the name Data means this
    /// record and not the game state's Data.
    /// </summary>
    public SkinPrefabConfig.SkinData Data { get; private set; } = null!;

    public override void Init(BaseSkinBody skinBody, BaseSkinMeshRenderer meshRenderer)
    {
        base.Init(skinBody, meshRenderer);
        Data = Source.RequireData();
    }

    public override void KillEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction, bool isHeadShot) =>
        Splash(Data.KillEffect, position, direction);

    public override void DamageEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction) =>
        Splash(Data.DamageEffect, position, direction);

    public override void KillSound() => AudioManager.Play(Data.DeathSound);

    public override void DamageSound() => AudioManager.Play(Data.DamageSound);
}

/// <summary>Sounds only hit when it is killed, and bursts a while later.</summary>
public sealed class DelayedDeathSkinEffects : ConfigurableSkinEffects
{
    public required float DeathDelay { get; init; }

    public override void KillEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction, bool isHeadShot)
    {
        // The hit position is not handed on, since the body may have moved when the delay ends;
        // only the shot's direction is kept.
        if (GlobalSettings.CanInstantiateBlood())
            LevelServices.Timer?.AddDelayListener(() => OnEndKillEffect(direction), DeathDelay);
    }

    public override void KillSound() => DamageSound();

    private void OnEndKillEffect(Vector3 killDirection)
    {
        // The call needs base, because this class's own KillSound plays the damage sound.
        base.KillSound();
        Splash(Data.KillEffect, SkinBody.BodyTransform.Position, killDirection);
    }
}

/// <summary>The upper half of the body bursts.</summary>
public sealed class HalfBodySkinEffects : ConfigurableSkinEffects
{
    /// <summary>
    /// Ignores the hit position and hangs the effect on the head. It does not go through Splash, so
    /// it checks the blood setting itself.
    /// </summary>
    public override void KillEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction, bool isHeadShot)
    {
        if (GlobalSettings.CanInstantiateBlood())
            PoolManager.SpawnObject(PoolItemType.HalfBodyDeath, SkinBody.HeadTransform).Forget(this);
    }
}

/// <summary>An insect bursts where it stands, wherever it was hit, and is never thrown.</summary>
public sealed class CockroachSkinEffects : ConfigurableSkinEffects
{
    private const float DummyBloodScale = 2.5f;

    private static readonly Vector3 DummyBloodOffset = new(0, 0.15f, 0);

    /// <summary>
    /// Swaps the hit position for the skin's own, and leaves the blood check to Splash.
    /// </summary>
    public override void KillEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction, bool isHeadShot) =>
        base.KillEffect(effects, Object.Position, direction, isHeadShot);

    public override void DamageEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction) =>
        base.DamageEffect(effects, Object.Position, direction);

    public override bool IsNeedKillImpulse(bool isHeadTarget) => false;

    /// <summary>
    /// Replaces the push of the base class, so the impulse goes unused.
    /// </summary>
    public override void DummyExplode(Vector3 impulse) => Burst().Forget(this);

    private async Task Burst()
    {
        // Awaited so that the mesh's death effect starts only after the spawn has finished; it
        // also runs when no splash comes back.
        var splash = await PoolManager.SpawnObject(Data.DamageEffect, Object.Position + DummyBloodOffset, Quaternion.Identity);
        splash?.LocalScale = new Vector3(DummyBloodScale);
        // No shot was fired at a dummy, so a default bullet effect and a zero position stand for
        // one.
        MeshRenderer.DeathEffect(PlayerBulletEffect.GetDefault(), Vector3.Zero);
    }
}
