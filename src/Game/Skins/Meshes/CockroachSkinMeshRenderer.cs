using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Services.Instancing;

namespace Vantors.Game.Skins.Meshes;

/// <summary>An insect: rigid meshes that are drawn together with all its kin, and vanish at its death.</summary>
public sealed class CockroachSkinMeshRenderer : BaseSkinMeshRenderer
{
    /// <summary>One block for all, so that a stunned swarm is still drawn together.</summary>
    private static readonly MaterialProps StunProps = new() { RimSize = 0.5f };

    private MaterialProps? _normalProps;

    public required InstanceRenderController InstanceRender { get; init; }

    public override Task Init() => Task.CompletedTask;

    public override void Hide() => InstanceRender.Enabled = false;

    public override void Show() => InstanceRender.Enabled = true;

    public override void DeathEffect(PlayerBulletEffect effects, Vector3 position)
    {
        Hide();
        HideWeapon();
    }

    public override void StunEnableEffect()
    {
        _normalProps = InstanceRender.GetRenderers()[0].Props;
        InstanceRender.SetMaterialProps(StunProps);
    }

    public override void StunDisableEffect() => InstanceRender.SetMaterialProps(_normalProps);
}
