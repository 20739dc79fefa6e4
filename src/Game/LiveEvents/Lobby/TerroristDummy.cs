/*
 * Shows an enemy's skin as a standing figure, and later blows it up as a ragdoll. A point makes
 * one figure from a template and starts its Init without waiting for it. Both halves of the
 * figure's life meet in _skinContainer, which stays null until the skin has been initialised, so
 * an explosion before then does nothing.
 */
using Vantors.Game.Characters;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Choice;

namespace Vantors.Game.LiveEvents.Lobby;

/// <summary>An enemy in the lobby, who only stands for a level until it is won.</summary>
public sealed class TerroristDummy : Behaviour
{
    private SkinContainer? _skinContainer;

    public event Action<SkinContainer>? Exploded;

    public async Task Init(string skinName, EnemyIdleState idleState)
    {
        var skin = KillableSkinGenerator.GetSkinPrefabByNameForDummy(skinName)!.Instantiate(Object).Require<SkinContainer>();
        await skin.Init().WaitAsync(Alive);
        _skinContainer = skin;
        skin.Show();
        skin.Weapon?.Spawn(owner: null);
        GetSkinAnimator()?.SetIdleState(idleState);
        EnableAnimation(true);
    }

    public void Explode(float impulse, Vector3 bombPosition)
    {
        if (_skinContainer is not { } skin)
            return;

        EnableAnimation(false);
        skin.Body.FullCollider.Enabled = false;
        // Only the direction away from the bomb counts: figures one metre and five metres off get
        // an impulse of the same strength.
        skin.Effects.DummyExplode(Vector3.Normalize(skin.Body.BodyTransform.Position - bombPosition) * impulse);
        Exploded?.Invoke(skin);
    }

    private EnemySkinAnimator? GetSkinAnimator() => _skinContainer?.TryGetSkinAnimator<EnemySkinAnimator>();

    /// <summary>
    /// Animation and ragdoll exclude each other, so one call switches both.
    /// </summary>
    private void EnableAnimation(bool isEnable)
    {
        GetSkinAnimator()?.Enable(isEnable);
        _skinContainer?.Ragdoll.Enable(!isEnable);
    }
}

/// <summary>The place of one figure in a step's group.</summary>
public sealed class TerroristDummyPoint : Behaviour
{
    public EnemyIdleState IdleState { get; init; } = EnemyIdleState.Stay;

    public TerroristDummy? Dummy { get; private set; }

    public void Spawn(string skinName, Template template)
    {
        // A point keeps its first figure, even when called again with another skin name.
        if (Dummy is not null)
            return;

        Dummy = template.Instantiate(Object).Require<TerroristDummy>();
        Dummy.Init(skinName, IdleState).Forget(this);
    }
}
