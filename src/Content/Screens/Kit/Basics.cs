using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui;

namespace Vantors.Content.Screens.Kit;

/// <summary>Images, texts, bars and containers. Each takes a placement, and another if a tall window needs its own.</summary>
public static class Basics
{
    extension(SceneObject parent)
    {
        public Image AddImage(string name, Artwork? artwork, Placement place, Placement? tall = null) =>
            parent.AddWidget(name, new Image { Artwork = artwork }, place, tall);

        /// <summary>Text that wraps if its rectangle is high enough for two lines.</summary>
        public Label AddText(string name, string text, TextStyle style, Placement place, Placement? tall = null)
        {
            var label = parent.AddWidget(name, new Label { Text = text, Style = style }, place, tall);
            label.Wraps = label.Size.Y >= 2 * style.Size;
            return label;
        }

        public SceneObject AddCard(string name, Placement place, Placement? tall = null) =>
            parent.AddImage(name, Panels.Card, place, tall).Object;

        /// <summary>Gives the filling, whose parent is the groove.</summary>
        public Image AddBar(string name, Color color, Placement place, Placement? tall = null) =>
            parent.AddImage(name, Panels.Track, place, tall).Object.AddImage("Fill", Panels.Filling(color), Placement.Inset(3));

        /// <summary>A dark pill with an "Icon" over its left end. Gives the amount's "Text", whose parent is the pill.</summary>
        public Label AddCounter(string name, Artwork icon, Placement place, Placement? tall = null)
        {
            var pill = parent.AddImage(name, Panels.Pill, place, tall);
            var height = pill.Size.Y;
            pill.Object.AddImage("Icon", icon, Placement.Left(height * 1.3f, height * 1.3f, -height * 0.3f));
            return pill.Object.AddText("Text", "0", Lettering.White(height * 0.78f), Placement.Inset(height * 1.1f, 0, height * 0.35f, 0))
                .Aligned(TextAlign.Right);
        }

        /// <summary>A short word on a coloured tag, such as "NEW". Gives the text, whose parent is the tag.</summary>
        public Label AddTag(string name, string text, Color color, Placement place, Placement? tall = null)
        {
            var tag = parent.AddImage(name, Panels.Tag(color), place, tall);
            return tag.Object.AddText("Text", text, Lettering.On(color, tag.Size.Y * 0.72f), Placement.Inset(12, 0, 12, 0));
        }

        /// <summary>The pulsing sign on a top-right corner that says there is something new.</summary>
        public SceneObject AddMark(string name = "Mark") =>
            parent.AddImage(name, Icons.Alert, Placement.TopRight(60, 60, -18, -18)).Object.Animate(Motions.Pulse).Object;

        public ModelView AddModel(string name, Placement place, Placement? tall = null) =>
            parent.AddWidget(name, new ModelView(), place, tall);

        public SceneObject AddRow(string name, float spacing, Placement place, Placement? tall = null) =>
            parent.AddArea(name, place, tall).Add(new RowLayout { Spacing = spacing }).Object;

        public SceneObject AddColumn(string name, float spacing, Placement place, Placement? tall = null) =>
            parent.AddArea(name, place, tall).Add(new RowLayout { Spacing = spacing, IsVertical = true }).Object;

        /// <summary>A scrolling grid of three columns with a thumb that shows where it stands. Cells go under its content.</summary>
        public ScrollArea AddGrid(string name, Vector2 pitch, Placement place, Placement? tall = null)
        {
            var scroll = parent.AddWidget(name, new ScrollArea(), place, tall);
            scroll.Content.Object.Add(new GridLayout { Pitch = pitch, Margin = 15 });
            scroll.Object.AddWidget("Thumb", new ScrollThumb(scroll, Palette.Slate), Placement.Inset(0, 14, 3, 14));
            return scroll;
        }
    }

    extension(Label label)
    {
        /// <summary>Shows the message of a key in place of the label's own text.</summary>
        public Label Localised(string key)
        {
            label.Object.Add(new LocalisedString { Id = key });
            return label;
        }

        public Label Aligned(TextAlign align)
        {
            label.Align = align;
            return label;
        }
    }
}
