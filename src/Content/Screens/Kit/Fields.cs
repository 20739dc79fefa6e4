using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Fields;

namespace Vantors.Content.Screens.Kit;

/// <summary>Fields to type in and to choose from. A height of about 68 suits them.</summary>
public static class Fields
{
    private const float LetterSize = 36;
    private const float Radius = 16;
    private const float Indent = 20;
    private const float ArrowSize = 36;

    private static readonly Color Marked = Palette.Plain.Lit(0.6f);

    private static readonly Artwork Arrow =
        new(new ShapeLayer(Shape.Line(0.2f, -0.6f, 0.3f, 0, -0.3f, 0.6f, 0.3f), Palette.Navy, Palette.Navy));

    private static readonly Artwork Ring = new(new BoxLayer(Color.Clear, Color.Clear, Radius) { Outline = 7, OutlineColor = Palette.Gold });

    private static readonly DropdownLook ListLook =
        new(Panels.Box(Color.White, Radius, outline: 4), Panels.Box(Marked, Radius - 4), Thumb: Palette.Slate, RowHeight: 60);

    extension(SceneObject parent)
    {
        public InputField AddInputField(string name, Placement place, Placement? tall = null)
        {
            var (face, mark) = AddFace(parent, name, Color.White, place, tall);
            var line = new TextLine { LetterSize = LetterSize, Color = Palette.Navy, SelectionColor = Marked };
            face.AddWidget("Text", line, Placement.Inset(Indent, 0, Indent, 0));
            return face.Add(new InputField { Line = line, FocusMark = mark });
        }

        public Dropdown AddDropdown(string name, Placement place, Placement? tall = null)
        {
            var (face, mark) = AddFace(parent, name, Palette.Mist, place, tall);
            var caption = face.AddText("Text", "", Lettering.Dark(LetterSize), Placement.Inset(Indent, 0, ArrowSize + Indent, 0));
            caption.Align = TextAlign.Left;
            face.AddImage("Arrow", Arrow, Placement.Right(ArrowSize, ArrowSize, Indent - 4));
            return face.Add(new Dropdown { Caption = caption, Look = ListLook, FocusMark = mark });
        }

        /// <summary>The mark of the field that has the keyboard.</summary>
        public SceneObject AddFocusRing() => parent.AddImage("Focus", Ring, Placement.Fill).Object;
    }

    private static (SceneObject Face, SceneObject FocusMark) AddFace(
        SceneObject parent, string name, Color color, Placement place, Placement? tall)
    {
        var face = parent.AddImage(name, Panels.Box(color, Radius, outline: 3), place, tall).Object;
        return (face, face.AddFocusRing());
    }
}
