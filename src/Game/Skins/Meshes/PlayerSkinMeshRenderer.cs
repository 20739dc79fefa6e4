/*
 * Keeps one slot per SkinType, holding the part now worn and the number of the latest request for
 * it. Init fills the slots for head, body and legs one after another, and later calls to SetSkin
 * replace a single slot. Showing and hiding act on the parts in the slots and are remembered for
 * parts still loading.
 */
using Vantors.Game.Config.Customization;
using Vantors.Game.Skins.Choice;

namespace Vantors.Game.Skins.Meshes;

/// <summary>Dresses a character in three parts of the player's wardrobe, each of which can be swapped later.</summary>
public sealed class PlayerSkinMeshRenderer : BaseSkinMeshRenderer
{
    private readonly Dictionary<SkinType, Slot> _slots = Enum.GetValues<SkinType>().ToDictionary(type => type, _ => new Slot());
    private bool _isShown = true;

    public required PlayerSkinSourceBase SkinSource { get; init; }

    public override async Task Init()
    {
        await base.Init();
        await SetSkin(SkinSource.GetHead());
        await SetSkin(SkinSource.GetBody());
        await SetSkin(SkinSource.GetLegs());
    }

    public override void Hide() => SetShown(false);

    public override void Show() => SetShown(true);

    /// <summary>Swaps one part. Of several swaps that overlap, the newest wins.</summary>
    public async Task SetSkin(CharacterCustomizationConfig.SkinInfo skinInfo)
    {
        var slot = _slots[skinInfo.Type];
        // Taken before the first await, so that overlapping calls can be told apart. If calls 1
        // and 2 overlap and call 1 finishes last, it finds 2 here, destroys its own part and
        // leaves the slot to call 2.
        var request = ++slot.NewestRequest;
        slot.Part?.Destroy();

        var material = await skinInfo.GetMaterialAsync(Alive);
        var part = await skinInfo.InstantiateSkinInfo(SkinParent);
        if (request != slot.NewestRequest)
        {
            part.Destroy();
            return;
        }

        slot.Part = part;
        var link = part.Require<CharacterSkinLink>();
        link.SetBones(BonesDictionary);
        link.SetMaterial(material);
        // A Hide or Show during the load could not reach this part, so it takes the remembered
        // state now.
        part.SetActive(_isShown);
    }

    private void SetShown(bool isShown)
    {
        _isShown = isShown;
        foreach (var slot in _slots.Values)
            slot.Part?.SetActive(isShown);
    }

    private sealed class Slot
    {
        public SceneObject? Part { get; set; }

        public int NewestRequest { get; set; }
    }
}
