using Vantors.Engine.Drawing;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters;
using Vantors.Game.Config.Tuning;

namespace Vantors.Game.Skins.Meshes;

/// <summary>
/// The meshes of most characters. All their parts share one block of shader values, through which they light up while stunned and,
/// at death, either flash and turn pale or dissolve from the point of the hit.
/// </summary>
public class DissolvableSkinMeshRenderer : BaseSkinMeshRenderer
{
    private const float SecondsToPale = 0.9f;

    private readonly List<Renderer> _parts = [];

    /// <summary>The mesh of a skin that attaches no parts.</summary>
    public Renderer? Renderer { get; init; }

    public float StunRimSize { get; set; } = 0.5f;

    public Color StunRimColor { get; set; } = Color.Hex(0x9FE0FF);

    public MaterialProps PropertyBlock { get; } = new();

    /// <summary>Whether an ordinary kill flashes the body to a flat colour.</summary>
    protected virtual bool FlashesAtDeath => false;

    public override Task Init()
    {
        if (Renderer is not null)
            Adopt(Renderer);
        return base.Init();
    }

    public override void Hide() => _parts.ForEach(static part => part.Enabled = false);

    public override void Show() => _parts.ForEach(static part => part.Enabled = true);

    public override void DeathEffect(PlayerBulletEffect effects, Vector3 position)
    {
        if (effects.IsCustomDeath)
        {
            Dissolve(effects, position);
            return;
        }

        TurnPale();
        if (FlashesAtDeath)
            Flash(MotionConfigWrapper.Instance.Config);
    }

    public override void StunEnableEffect()
    {
        PropertyBlock.RimSize = StunRimSize;
        PropertyBlock.RimColor = StunRimColor;
    }

    public override void StunDisableEffect() => PropertyBlock.RimSize = 0;

    /// <summary>Lets a mesh that stands directly below <see cref="BaseSkinMeshRenderer.SkinParent"/> share the body's fate.</summary>
    public void Adopt(Renderer part)
    {
        part.Props = PropertyBlock;
        _parts.Add(part);
    }

    /// <summary>Attaches a mesh part and binds it to the skeleton.</summary>
    protected SkinnedMeshRenderer SetSkin(Template part)
    {
        var link = part.Instantiate(SkinParent).Require<CharacterSkinLink>();
        link.SetBones(BonesDictionary);
        InitAdditionalSkinInfo(link.Object);
        Adopt(link.Renderer);
        return link.Renderer;
    }

    private void InitAdditionalSkinInfo(SceneObject skinObject)
    {
        if (skinObject.Get<AdditionalSkinMeshInfo>() is { } info)
        {
            StunRimSize = info.StunRimSize;
            StunRimColor = info.StunRimColor;
        }
    }

    /// <summary>The burn spreads from the wound, wherever the body flies.</summary>
    private void Dissolve(PlayerBulletEffect effects, Vector3 position)
    {
        var bone = SkinParent.Get<SkinContainer>()?.Body.BodyTransform ?? SkinRoot;
        var wound = bone.InverseTransformPoint(position);
        void DeathUpdate(float deathProgress)
        {
            PropertyBlock.Dissolve = deathProgress;
            PropertyBlock.DissolvePoint = SkinParent.InverseTransformPoint(bone.TransformPoint(wound));
        }

        PropertyBlock.DissolveColor = effects.TargetColor;
        Tween.Value(0, 1, effects.DeathTime, DeathUpdate).SetEase(Ease.Linear).SetClock(Clock.Unscaled).OnComplete(Hide).BindTo(this);
    }

    private void TurnPale() => Tween.Value(0, 1, SecondsToPale, pallor => PropertyBlock.Pallor = pallor).SetEase(Ease.InQuad).BindTo(this);

    private void Flash(MotionConfig motion)
    {
        var flash = Tween.Sequence().BindTo(this).Append(Tween.Value(0, 1, motion.TerroristColorTimeIn, ColorUpdate));
        if (motion.UseTerroristColorOut)
            flash.AppendInterval(motion.TerroristColorTimeStay).Append(Tween.Value(1, 0, motion.TerroristColorTimeOut, ColorUpdate));
    }

    private void ColorUpdate(float value) => PropertyBlock.FlatAmount = Mathx.Clamp01(value);
}
