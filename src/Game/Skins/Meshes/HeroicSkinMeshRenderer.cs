using Vantors.Game.Characters;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Skins.Choice;

namespace Vantors.Game.Skins.Meshes;

/// <summary>Dresses a heroic enemy by its record, and gives the whole character the record's size and the heights of its signs.</summary>
public class HeroicSkinMeshRenderer : DissolvableSkinMeshRenderer
{
    protected virtual string SkinName => HeroicSkins.ClassicName;

    public override async Task Init()
    {
        await base.Init();
        var record = HeroicSkins.Find(SkinName);
        if (SkinParent.GetInParents<Killable>() is { } wearer)
        {
            wearer.Object.LocalScale = new Vector3(record.Scale);
            wearer.HealthBarHeight = record.HealthBarPositionY;
            wearer.Object.Get<Marks>()?.ExclamationPosY = record.ExclamationPositionY;
        }

        SetSkin(record.SkinPrefab!);
    }
}

/// <summary>The armored chaser, who wears a heroic record too.</summary>
public sealed class HeroicCoverSkinMeshRenderer : HeroicSkinMeshRenderer
{
    protected override string SkinName => HeroicSkins.CoverName;

    protected override bool FlashesAtDeath => true;
}
