/*
 * Builds the boss event's banner for a menu column and registers the popup that presents the
 * event. Both lay out their widgets first and then hand them to a game component, which gets the
 * pictures empty and the bars, tags and buttons ready to drive. The banner is returned hidden, so
 * its owner has to show it. Fixed texts come from localisation keys; the others start blank.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Game.Ui.Bosses;

namespace Vantors.Content.Screens.Events;

/// <summary>The boss event's banner on the main menu, and its popup.</summary>
internal static class BossEventScreens
{
    public static void Register(AssetCatalog catalog) => catalog.AddTemplate("Screens/BossEventPopup", BuildPopup);

    public static BossEventBanner AddBossEventBanner(this SceneObject column)
    {
        var root = column.AddArea("BossEvent", Placement.Center(400, 150));
        var button = root.AddBlankButton("Giant", Palette.Title, Placement.Fill);
        // The progress bar and the last chance tag share this place, so one stands in for the
        // other.
        var (face, barPlace) = (button.Object, Placement.BottomRight(256, 50, 16, 27));
        face.AddText("Heading", "", Lettering.Gold(42), Placement.TopRight(224, 52, 40, 12)).Localised("giant_event_window_title");
        var gained = face.AddBar("Progress", Palette.Cream, barPlace);
        // AddBar returns the filling, and the bar itself is its parent. The second filling and the
        // text must go on that parent to line up with the first.
        var bar = gained.Object.Parent!;
        // Added after the cream filling and so drawn over it: cream shows only where it reaches
        // farther than this one.
        var filling = bar.AddImage("Won", Panels.Filling(Palette.Best), Placement.Inset(3));
        var lastChance = face.AddTag("LastChance", "", Palette.Best, barPlace).Localised("giant_event_last_chance");
        face.AddImage("Chest", Icons.Chest, Placement.TopRight(64, 64, -26, -32));
        // LastChance gets the label's parent, so that hiding it takes the tag's plate away along
        // with the words.
        return root.Add(new BossEventBanner
        {
            Icon = face.AddImage("Icon", artwork: null, Placement.Left(160, 160, -36, 10)),
            ButtonShow = button,
            ButtonAnimator = root.Animate(Motions.Button),
            ProgressLabel = bar.AddText("Text", "", Lettering.White(34), Placement.Inset(12, 0, 12, 0)),
            ProgressMask = filling,
            ProgressMaskPink = gained,
            Progress = bar,
            LastChance = lastChance.Object.Parent!,
        }).Hidden();
    }

    private static void BuildPopup(SceneObject root)
    {
        var popup = root.AddPopup("", height: 970, Palette.Title);
        var card = popup.Card;
        popup.Title.Localised("giant_event_window_title");
        var stage = card.AddImage("Stage", Panels.Tile(Palette.Rare), Placement.TopStrip(420, 84, 32)).Object;
        stage.AddRays(Placement.Center(420, 420), color: Palette.Gold.WithAlpha(0.6f));
        var giant = stage.AddImage("Giant", artwork: null, Placement.Center(390, 390, 0, 6));
        giant.Object.Animate(Motions.Pulse);
        var filling = card.AddBar("Progress", Palette.Best, Placement.TopStrip(64, 566, 70));
        // The well of prizes takes nearly the same place at the card's foot, 56 up against 50, so
        // showing one calls for hiding the other.
        var fight = card.AddButton("Fight", "", Palette.Reward, Placement.Bottom(420, 124, 50)).Localised("giant_event_window_fight_btn");
        fight.Object.Animate(Motions.Pulse);
        // The name tag spans 470 to 540 from the card's top and so straddles the stage's lower
        // edge at 84 + 420 = 504.
        root.Add(new BossEventPopup
        {
            ButtonClose = popup.Close,
            ButtonCloseAnimator = popup.Close.Object.Animate(Motions.Button),
            ContinueButton = fight,
            Prizes = AddPrizes(card),
            NameLabel = card.AddTag("Name", "", Palette.Title, Placement.Top(400, 70, 470)),
            ProgressLabel = filling.Object.Parent!.AddText("Text", "", Lettering.White(44), Placement.Inset(20, 0, 20, 0)),
            DescriptionLabel = card.AddText("Description", "", Lettering.Dark(44), Placement.TopStrip(120, 650, 36)),
            Icon = giant,
            ProgressMask = filling,
        }).RegisterScreenAnimator(popup.Animator);
    }

    private static SceneObject AddPrizes(SceneObject card)
    {
        var well = card.AddImage("Prizes", Panels.Well, Placement.Bottom(460, 120, 56)).Object;
        // Chests of 116 at steps of 140 leave gaps of 24, and the row of 396 fits the well's 460.
        foreach (var x in (float[])[-140, 0, 140])
            well.AddImage("Chest", Icons.Chest, Placement.Center(116, 116, x, 4));
        well.AddSparkles(Placement.Inset(10));
        return well;
    }
}
