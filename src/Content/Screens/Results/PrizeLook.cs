/*
 * Builds the progress part of the win screen's reward column: two bars that fill towards the next
 * outfit part and the next helicopter, and a panel that shows off the prize. Add lays all three
 * out under one root and hands their pieces to a Progress component, which drives them from then
 * on. The bars and the prize panel share AddShowcase for their card, title and tile. The root, the
 * bars, the panel and several of its pieces start hidden, so nothing appears until it is asked
 * for.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Ui.Results.Prizes;

namespace Vantors.Content.Screens.Results;

/// <summary>The bars of the next outfit part and helicopter, and the panel on which the prize turns.</summary>
internal static class PrizeLook
{
    /// <summary>
    /// One controller serves every label it is given to, as it holds only the states and the clip.
    /// </summary>
    private static readonly AnimatorController Stamp = MakeStamp();

    public static Progress Add(SceneObject column)
    {
        var root = column.AddArea("Progress", Placement.TopStrip(980));
        var panel = root.AddArea("Reward", Placement.Fill);
        // The title is left empty here and passed on as RewardTitleText, since it depends on the
        // prize.
        var (card, title, tile) = AddShowcase(panel, "Card", Palette.Rare, Placement.TopStrip(716));
        var view = tile.AddModel("Prize", Placement.Inset(4));
        view.Yaw = 150;
        view.Zoom = 1.08f;
        view.Object.Add(new ShowingOff { KeepsItsFront = true });
        // Both ways of taking the prize share one place, so only one of the two buttons should be
        // visible at a time.
        var button = Placement.Bottom(520, 140, 104);
        var free = panel.AddButton("GetFree", "", Palette.Reward, button).Localised("winscreen_get");
        var get = panel.AddRewardedButton("Get", "", Palette.Reward, button).Localised("winscreen_get");
        return root.Add(new Progress
        {
            OutfitBar = AddBar(root, "OutfitBar", "winscreen_next_outfit", Palette.Rare, AddChestSign),
            HelicopterBar = AddBar(root, "HelicopterBar", "winscreen_next_helicopter", Palette.Plain, AddHelicopterSign),
            RewardPanel = panel.Animate(Motions.PopUp).Hidden(),
            RewardTitleText = title,
            DummyHolder = view.Stage,
            StarsEffect = card.AddSparkles(Placement.Inset(30, 120, 30, 40)).Hidden().Object,
            GetButton = get,
            GetFreeButton = free,
            NoThanksButton = panel.AddNoThanks("NoThanks", Placement.Bottom(480, 90)).Hidden(),
            Equipped = panel.AddDoneLabel("Equipped", "winscreen_equipped", Placement.Bottom(440, 100, 124)).Animate(Stamp).Hidden(),
        }).Hidden();
    }

    /// <summary>
    /// The tile is returned as a plain object, so callers can put either a turning model or a bar
    /// with its sign inside the same frame.
    /// </summary>
    private static (SceneObject Card, Label Title, SceneObject Tile) AddShowcase(
        SceneObject parent, string name, Color color, Placement place)
    {
        var card = parent.AddCard(name, place);
        var title = card.AddText("Title", "", Lettering.Dark(68), Placement.TopStrip(90, 18, 40));
        var tile = card.AddImage("Tile", Panels.Tile(color), Placement.Inset(28, 118, 28, 44));
        var light = tile.Object.AddArea("Light", Placement.Inset(8));
        light.Require<Widget>().Clips = true;
        light.AddRays(Placement.Center(820, 820), color: Color.White.WithAlpha(0.3f));
        return (card, title, tile.Object);
    }

    /// <summary>
    /// The sign is passed in as a function because the two bars differ only in what they picture, a
    /// chest or a helicopter.
    /// </summary>
    private static ProgressBar AddBar(SceneObject root, string name, string titleKey, Color color, Action<SceneObject> addSign)
    {
        var (card, title, tile) = AddShowcase(root, name, color, Placement.Inset(0, 110, 0, 190));
        title.Localised(titleKey);
        addSign(tile.AddArea("Sign", Placement.Inset(20, 16, 20, 110)));
        var bar = tile.AddBar("Bar", Palette.Gold, Placement.BottomStrip(64, 32, 40));
        // The percentage is a sibling of the bar, not its child, so it is laid out against the
        // tile and does not depend on how the bar is built.
        var label = bar.Object.Parent!.AddText("Percent", "", Lettering.White(52), Placement.Center(240, 70));
        return new ProgressBar(card.Animate(Motions.PopUp).Hidden(), bar, label);
    }

    private static void AddChestSign(SceneObject place)
    {
        var view = ChestModel.AddView(place, Placement.Fill, headroom: 1);
        view.Zoom = 0.88f;
        ChestModel.Wooden.AddTo(view);
    }

    private static void AddHelicopterSign(SceneObject place) =>
        place.AddImage("Helicopter", Icons.Helicopter, Placement.Center(380, 380)).Object.Animate(Motions.Bob);

    private static AnimatorController MakeStamp()
    {
        // Grows from nothing to 1.25 times its size, then settles back to 1. The first state holds
        // scale 0, so the label stays invisible, even when active, until EquippedTrigger fires.
        var stamp = new Clip(new Pose().Scale(0)).To(new Pose().Scale(1.25f), 0.15f).To(new Pose(), 0.3f, Ease.OutBack);
        var controller = new AnimatorController("Stamp");
        controller.Base.State("Hidden", new Pose().Scale(0));
        controller.Base.Triggered(Progress.EquippedTrigger, stamp);
        return controller;
    }
}
