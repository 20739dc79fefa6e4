using Vantors.Game.Characters;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Ragdolls;
using Vantors.Game.Skins.Weapons;

namespace Vantors.Game.Skins;

/// <summary>The root of a character's look. A character talks to its skin only through the parts that are linked here.</summary>
public sealed class SkinContainer : Behaviour
{
    public required BaseSkinBody Body { get; init; }

    public required BaseSkinMeshRenderer MeshRenderer { get; init; }

    public required BaseSkinEffects Effects { get; init; }

    public required BaseSkinAnimator SkinAnimator { private get; init; }

    public required BaseSkinRagdoll Ragdoll { get; init; }

    public BaseSkinWeapon? Weapon { get; init; }

    /// <summary>The character that wears the skin; none for the player's.</summary>
    public IKillable? Killable { get; private set; }

    public async Task Init(IKillable? killable = null)
    {
        Killable = killable;
        Body.Init();
        await MeshRenderer.Init();
        Effects.Init(Body, MeshRenderer);
        SkinAnimator.Init();
        Ragdoll.Init(Body);
        if (Weapon is not null)
            await Weapon.Init();
    }

    public void Hide() => MeshRenderer.Hide();

    public void Show() => MeshRenderer.Show();

    /// <summary>The animator part if it is of this kind; asking for another kind is a fault of the template, and is logged.</summary>
    public T? TryGetSkinAnimator<T>() where T : BaseSkinAnimator
    {
        if (SkinAnimator is not T)
            Log.Error($"Skin container {Object.Name} not contains animator type: T");
        return SkinAnimator as T;
    }
}
