/*
 * Keeps opacity in the renderer's own Props and reads the material's tint while Props has none.
 */
using Vantors.Engine.Drawing;

namespace Vantors.Game.ChunkElements.Panes;

/// <summary>Fades one renderer, whatever others share its material.</summary>
internal static class RendererOpacity
{
    extension(Renderer renderer)
    {
        public float Opacity
        {
            get => (renderer.Props?.Tint ?? renderer.Material.Tint).A;
            // Each write takes its colour from the material again.
            set => (renderer.Props ??= new MaterialProps()).Tint = renderer.Material.Tint.WithAlpha(value);
        }
    }
}
