using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Skins.Weapons;
using Vantors.Game.Utilities;

namespace Vantors.Game.Skins.Meshes;

/// <summary>What is seen of a skin: mesh parts that are bound to its skeleton by the names of the bones.</summary>
public abstract class BaseSkinMeshRenderer : Behaviour
{
    /// <summary>The root of the skeleton.</summary>
    public required SceneObject SkinRoot { get; init; }

    /// <summary>Where the mesh parts are put.</summary>
    public required SceneObject SkinParent { get; init; }

    protected Dictionary<string, SceneObject> BonesDictionary { get; } = [];

    public virtual Task Init()
    {
        SkinRoot.FillChildrenNames(BonesDictionary);
        return Task.CompletedTask;
    }

    public abstract void Hide();

    public abstract void Show();

    public virtual void DeathEffect(PlayerBulletEffect effects, Vector3 position) { }

    public virtual void StunEnableEffect() { }

    public virtual void StunDisableEffect() { }

    public virtual Renderer? GetRenderer() => null;

    /// <summary>For a body that vanishes: its gun would hang in the air.</summary>
    protected void HideWeapon() => Object.Get<BaseSkinWeapon>()?.Show(false);
}

/// <summary>A skin that always stays as its template shows it.</summary>
public sealed class DummySkinMeshRenderer : BaseSkinMeshRenderer
{
    public override void Hide() { }

    public override void Show() { }
}
