using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Ui.Elements;

namespace Vantors.Content.Screens.Kit;

/// <summary>Buttons that click, swell and dip by themselves. What is on one lies under its child "Content", as "Text" and "icon".</summary>
public static class Buttons
{
    private const float LargestCaption = 68;

    extension(SceneObject parent)
    {
        /// <summary>A face in a colour of the palette, with an empty "Content".</summary>
        public Button AddBlankButton(string name, Color color, Placement place, Placement? tall = null)
        {
            var face = parent.AddImage(name, artwork: null, place, tall);
            face.Artwork = Panels.Button(color, Math.Clamp(MathF.Min(face.Size.X, face.Size.Y) * 0.27f, 20, 40));
            face.Object.AddArea("Content", Placement.Inset(0, 0, 0, Panels.Lip));
            return face.Object.MakeButton();
        }

        /// <summary>A caption may hold icons, as in "&lt;sprite name=video&gt; CLAIM".</summary>
        public Button AddButton(string name, string caption, Color color, Placement place, Placement? tall = null)
        {
            var button = parent.AddBlankButton(name, color, place, tall);
            var size = MathF.Min(button.Content.Require<Widget>().Size.Y * 0.56f, LargestCaption);
            button.Content.AddText("Text", caption, Lettering.On(color, size), Placement.Inset(24, 0, 24, 2)).Wraps = false;
            return button;
        }

        /// <summary>An icon on the left and a caption beside it.</summary>
        public Button AddButton(string name, Artwork icon, string caption, Color color, Placement place, Placement? tall = null)
        {
            var button = parent.AddButton(name, caption, color, place, tall);
            var side = button.Caption.Style.Size * 1.25f;
            button.Content.AddImage("icon", icon, Placement.Left(side, side, 28));
            button.Caption.Place(Placement.Inset(side + 40, 0, 28, 2));
            return button;
        }

        public Button AddIconButton(string name, Artwork icon, Color color, Placement place, Placement? tall = null)
        {
            var button = parent.AddBlankButton(name, color, place, tall);
            button.Content.AddImage("icon", icon, Placement.Inset(button.Content.Require<Widget>().Size.Y * 0.17f));
            return button;
        }

        /// <summary>Words alone, for the way out of an offer.</summary>
        public Button AddTextButton(string name, string caption, Placement place, Placement? tall = null)
        {
            var button = parent.AddArea(name, place, tall).MakeButton();
            button.Object.AddArea("Content", Placement.Fill).AddText("Text", caption, Lettering.Tinted(48, Palette.Mist), Placement.Fill);
            return button;
        }

        /// <summary>The red cross on the top-right corner of a card.</summary>
        public Button AddCloseButton() => parent.AddIconButton("Close", Icons.Close, Palette.Title, Placement.TopRight(92, 98, -22, -26));

        /// <summary>A switch that starts off. About 180 by 76 suits it.</summary>
        public SwitchButton AddSwitch(string name, Placement place, Placement? tall = null)
        {
            var root = parent.AddArea(name, place, tall).MakeButton().Object;
            var (on, off) = (AddSwitchState(root, isOn: true), AddSwitchState(root, isOn: false));
            return root.Add(new SwitchButton { OnState = on.State, OnTextField = on.Text, OffState = off.State, OffTextField = off.Text });
        }

        /// <summary>Makes this widget, whatever it looks like, a button with the click sound.</summary>
        public Button MakeButton()
        {
            var button = parent.Add<Button>();
            parent.Add<ButtonSound>();
            return button;
        }
    }

    extension(Button button)
    {
        public SceneObject Content => button.Object.Find("Content")!;

        public Label Caption => button.Object.Find("Content/Text")!.Require<Label>();

        /// <summary>Shows the message of a key in place of the button's own caption.</summary>
        public Button Localised(string key)
        {
            button.Caption.Localised(key);
            return button;
        }
    }

    private static (SceneObject State, Label Text) AddSwitchState(SceneObject root, bool isOn)
    {
        var color = isOn ? Palette.Reward : Palette.Slate;
        var groove = new Artwork(new BoxLayer(color.Shaded(0.25f), color.Lit(0.1f), Panels.Round) { Outline = 5 });
        var state = root.AddImage(isOn ? "On" : "Off", groove, Placement.Fill);
        var (height, knob) = (state.Size.Y, state.Size.Y - 16);
        var end = isOn ? Placement.Right(knob, knob, 8) : Placement.Left(knob, knob, 8);
        state.Object.AddImage("Knob", Panels.Tag(Palette.Mist.Lit(0.4f)), end);
        var room = isOn ? Placement.Inset(16, 0, height, 6) : Placement.Inset(height, 0, 16, 6);
        state.Object.SetActive(!isOn);
        return (state.Object, state.Object.AddText("Text", "", Lettering.On(color, height * 0.58f), room));
    }
}
