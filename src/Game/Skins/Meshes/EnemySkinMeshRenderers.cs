using Vantors.Engine.Drawing;
using Vantors.Game.Skins.Choice;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Meshes;

/// <summary>An enemy in a head, a body and legs that a source picks.</summary>
public sealed class EnemyPartsSkinMeshRenderer : DissolvableSkinMeshRenderer
{
    private Renderer? _headRenderer;

    public required EnemyPartsSourceBase Source { get; init; }

    public bool IsDeathPlaneColor { get; init; }

    protected override bool FlashesAtDeath => IsDeathPlaneColor;

    public override async Task Init()
    {
        await base.Init();
        _headRenderer = SetSkin(Source.GetHeadPrefab());
        SetSkin(Source.GetBodyPrefab());
        SetSkin(Source.GetLegsPrefab());
    }

    public void HideHead() => _headRenderer?.Object.SetActive(false);
}

/// <summary>An enemy in the set of the colour that the skin choice has named.</summary>
public class EnemyColoredSkinMeshRenderer : DissolvableSkinMeshRenderer
{
    protected override bool FlashesAtDeath => true;

    public override async Task Init()
    {
        await base.Init();
        foreach (var part in (string[])["head", "body", "legs"])
            SetSkin(Asset.Require<Template>($"Characters/Parts/Colored cover {GetColor()} {part}.prefab"));
    }

    protected virtual string GetColor() => Data.Preferences.EnemyCustomSkinAdditionalInfo;
}

/// <summary>A heroic enemy in a coloured set.</summary>
public sealed class HeroicColoredSkinMeshRenderer : EnemyColoredSkinMeshRenderer
{
    protected override string GetColor() => HeroicSkins.CoverName;
}

/// <summary>An enemy of one single mesh.</summary>
public sealed class EnemySimpleSkinMeshRenderer : DissolvableSkinMeshRenderer
{
    protected override bool FlashesAtDeath => true;
}
