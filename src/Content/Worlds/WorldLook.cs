using Vantors.Content.Buildings;
using Vantors.Content.Worlds.Events;
using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds;

/// <summary>How one world looks. Worlds that differ only in light and weather share their landscape.</summary>
/// <param name="Palette">By <see cref="PaletteSlot"/>; an empty one leaves the buildings as they are painted.</param>
internal sealed record WorldLook(string Id, Lazy<Landscape> Landscape, Sky Sky, int Glass, int[] Palette, Realm? Realm = null)
{
    public Action<SceneObject>? Weather { get; init; }

    public static Light Lit(int color, float intensity) => new(Color.Hex(color), intensity);

    public void BuildBackdrop(SceneObject root)
    {
        Landscape.Value.BuildInto(root);
        Weather?.Invoke(root);
    }
}
