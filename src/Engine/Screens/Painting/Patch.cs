namespace Vantors.Engine.Screens.Painting;

/// <summary>What decides the outline of a <see cref="Patch"/>.</summary>
public enum PatchKind
{
    Box,
    Field,
    Glow,
}

/// <summary>One quad of a screen, laid out as the painter's shader reads it.</summary>
/// <param name="Center">The middle, and in w the <see cref="PatchKind"/>.</param>
/// <param name="Across">One unit to the right, and in w half the width.</param>
/// <param name="Up">One unit up, and in w half the height.</param>
/// <param name="Source">Where a distance field lies in the atlas.</param>
/// <param name="Top">The colour at the top of the gradient.</param>
/// <param name="Bottom">The colour at the bottom of the gradient.</param>
/// <param name="Line">The outline's colour, and in w the opacity of the whole patch.</param>
/// <param name="Look">The corner radius, a field's range or the number of rays; the outline's width; the blur.</param>
/// <param name="Fill">The <see cref="FillDirection"/>, the fill amount, and the heights of the gradient's two ends.</param>
/// <param name="Clip">The corners of the part of the canvas that may be painted.</param>
public readonly record struct Patch(
    Vector4 Center, Vector4 Across, Vector4 Up, Vector4 Source, Vector4 Top, Vector4 Bottom, Vector4 Line, Vector4 Look, Vector4 Fill,
    Vector4 Clip);

/// <summary>A model to be drawn into an area of the canvas once the given number of patches is painted.</summary>
public readonly record struct ModelSlot(ModelView View, int PatchesBefore, Area Area, Area Clip, float Alpha);

/// <summary>The colours of a patch and the width of its outline.</summary>
public readonly record struct Coat(Color Top, Color Bottom, Color Line = default, float Outline = 0);
