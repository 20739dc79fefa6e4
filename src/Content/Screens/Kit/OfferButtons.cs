using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Ui.Elements;

namespace Vantors.Content.Screens.Kit;

/// <summary>The buttons that take or decline an offer, and the notice that says why one cannot be taken.</summary>
public static class OfferButtons
{
    private const string NoticeKey = "Screens/FlyText";

    private static readonly AnimatorController Rising = MakeRising();

    /// <summary>The template of a <see cref="FlyText"/>.</summary>
    public static Template Notice => Asset.Require<Template>(NoticeKey);

    extension(SceneObject parent)
    {
        /// <summary>A button with the video sign, which is a clock while there is no video.</summary>
        public SimpleRewardedButtonHandler AddRewardedButton(
            string name, string caption, Color color, Placement place, Placement? tall = null)
        {
            var button = parent.AddButton(name, Icons.Video, caption, color, place, tall);
            var video = button.Content.Find("icon")!;
            var clock = button.Content.AddImage("Loading", Icons.Clock, video.Require<Widget>().Placement).Object.Hidden();
            return button.Object.Add(new SimpleRewardedButtonHandler
            {
                Button = button,
                Animator = button.Object.Animate(Motions.Button),
                WatchAdObject = video,
                WatchAdLoadingObject = clock,
                AdsNotAvailableText = Notice,
            });
        }

        /// <summary>Words that pop in when they are switched on. About 480 by 100 suits them.</summary>
        public ButtonNoThanks AddNoThanks(string name, Placement place, Placement? tall = null)
        {
            var button = parent.AddTextButton(name, "", place, tall);
            var big = button.Content.AddText("Big", "", Lettering.White(62), Placement.Fill);
            button.Caption.Object.SetActive(false);
            button.Object.Animate(Motions.Button);
            return button.Object.Add(new ButtonNoThanks { Button = button, BigLabel = big, SmallLabel = button.Caption });
        }
    }

    /// <summary>Shows the message of a key in place of the button's own caption.</summary>
    public static SimpleRewardedButtonHandler Localised(this SimpleRewardedButtonHandler handler, string key)
    {
        handler.Button.Localised(key);
        return handler;
    }

    internal static void Register(AssetCatalog catalog) => catalog.AddTemplate(NoticeKey, root =>
    {
        var label = root.Place(Placement.Center(540, 76)).AddTag("Tag", "", Palette.Title, Placement.Inset(16, 0, 16, 0));
        root.Add(new FlyText { Label = label, Animator = label.Object.Parent!.Animate(Rising) });
    });

    private static AnimatorController MakeRising()
    {
        var flight = new Clip(new Pose().Scale(0.4f).Alpha(0))
            .To(new Pose().Offset(0, 100), 0.25f, Ease.OutBack)
            .To(new Pose().Offset(0, 130), 0.9f, Ease.Linear)
            .To(new Pose().Offset(0, 190).Alpha(0), 0.2f, Ease.InQuad);
        var controller = new AnimatorController("FlyText");
        controller.Base.State("Fly", flight).Then(ScreenParts.Finished);
        controller.Base.State(ScreenParts.Finished);
        return controller;
    }
}
