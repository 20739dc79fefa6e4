using Vantors.Engine.Screens.Art;

namespace Vantors.Engine.Screens.Fields;

/// <summary>How the open list of a <see cref="Dropdown"/> looks. Its letters are those of the caption.</summary>
/// <param name="Highlight">Lies under the option that Enter or a click would choose.</param>
/// <param name="Thumb">Shows which part of a long list is in sight.</param>
public sealed record DropdownLook(Artwork Sheet, Artwork Highlight, Color Thumb, float RowHeight);
