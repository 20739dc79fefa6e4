using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Effects;

/// <summary>The splashes and sounds of a skin that is hit.</summary>
public class BaseSkinEffects : Behaviour
{
    public BaseSkinBody SkinBody { get; private set; } = null!;

    public BaseSkinMeshRenderer MeshRenderer { get; private set; } = null!;

    protected static bool IsCoverScene => Data.LevelState.Mode.IsChase;

    public virtual void Init(BaseSkinBody skinBody, BaseSkinMeshRenderer meshRenderer)
    {
        SkinBody = skinBody;
        MeshRenderer = meshRenderer;
    }

    /// <summary>The death of the player's own skin.</summary>
    public virtual void KillEffect(Vector3 direction) { }

    public virtual void KillEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction, bool isHeadShot)
    {
        var ownBlood = IsCoverScene ? PoolItemType.EnemyBloodCover : PoolItemType.EnemyBlood;
        Splash(effects.IsCustomBlood ? effects.KillBloodEffect : ownBlood, position, direction);
    }

    public virtual void DamageEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction) =>
        Splash(effects.IsCustomBlood ? effects.DamageBloodEffect : PoolItemType.EnemyDamaged, position, direction);

    public virtual void KillSound() => AudioManager.Play(Sounds.EnemyDeath);

    public virtual void DamageSound() => AudioManager.Play(Sounds.EnemyDamage);

    public virtual bool IsNeedKillImpulse(bool isHeadTarget) => true;

    /// <summary>Blows up a figure that is only there to be looked at.</summary>
    public virtual void DummyExplode(Vector3 impulse) => SkinBody.BodyRigidbody?.AddForce(impulse, ForceMode.Impulse);

    /// <summary>Shows an effect that sprays back against the shot, if blood is allowed.</summary>
    protected static void Splash(PoolItemType kind, Vector3 position, Vector3 direction)
    {
        if (GlobalSettings.CanInstantiateBlood())
            PoolManager.SpawnObject(kind, position, Quaternion.Look(-direction)).Forget();
    }
}

/// <summary>A heroic enemy dies with a roar of its own. Whoever shoots on hits a silent body.</summary>
public sealed class HeroicSkinEffects : BaseSkinEffects
{
    private bool _hasRoared;

    public override void KillSound()
    {
        if (!_hasRoared)
            AudioManager.Play(Sounds.BossDeath);
        _hasRoared = true;
    }
}
