using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Services.Instancing;

namespace Vantors.Game.Skins.Meshes;

/// <summary>An insect: rigid meshes that are drawn together with all its kin, and vanish at its death.</summary>
public sealed class CockroachSkinMeshRenderer : BaseSkinMeshRenderer
{
    public required InstanceRenderController InstanceRender { get; init; }

    public float StunRimSize { get; init; } = 0.5f;

    public Color StunRimColor { get; init; } = Color.White;

    public override Task Init() => Task.CompletedTask;

    public override void Hide() => InstanceRender.Enabled = false;

    public override void Show() => InstanceRender.Enabled = true;

    public override void DeathEffect(PlayerBulletEffect effects, Vector3 position) => Hide();

    public override void StunEnableEffect() =>
        InstanceRender.SetMaterialProps(new MaterialProps { RimSize = StunRimSize, RimColor = StunRimColor });

    public override void StunDisableEffect() => InstanceRender.SetMaterialProps(null);
}
