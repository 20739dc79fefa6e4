/*
 * Registers three screen templates with the asset catalogue, one builder for each. A builder first
 * calls AddFrame, which fills the root and makes the card, the grid, its page and the animator,
 * and hands them back as a Frame. The builder then puts its own title or tabs on the card and adds
 * the screen component that receives the Frame's parts. Where two placements are passed together,
 * the first is for a wide layout and the second for a tall one.
 */
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Ui.Wardrobe;

namespace Vantors.Content.Screens.Wardrobe;

/// <summary>The gun, outfit and helicopter screens. Their card leaves the helicopter in view: on its left, or above it.</summary>
internal static class WardrobeScreens
{
    private const float CardWidth = 680;
    private const float TabWidth = 172;

    /// <summary>
    /// Both anchors sit at 0.73 of the width, so the card is centred right of the middle. The gun's
    /// info area uses 0.26 in the same way, so moving one means checking the other.
    /// </summary>
    private static readonly Placement WideCard =
        Placement.Center(CardWidth, 960, 0, -34).Scaled(1.16f) with { AnchorMin = new(0.73f, 0.5f), AnchorMax = new(0.73f, 0.5f) };

    private static readonly Placement TallCard = Placement.Bottom(CardWidth, 630, 22).Scaled(0.96f);

    public static void Register(AssetCatalog catalog)
    {
        WardrobeCells.Register(catalog);
        catalog.AddTemplate("Screens/Guns", BuildGuns);
        catalog.AddTemplate("Screens/Outfits", BuildOutfits);
        catalog.AddTemplate("Screens/Helicopters", BuildHelicopters);
    }

    private static void BuildGuns(SceneObject root)
    {
        var frame = AddFrame(root, PageType.Weapons);
        frame.Card.AddTitle("", Palette.Plain).Localised("wardrobe_guns");
        // The info hangs on the animated body, so it comes in together with the card. The two
        // header slots below hang on the root and stay out of that motion.
        var info = frame.Animator.Object.AddArea(
            "Gun",
            Placement.Bottom(660, 230, 50) with { AnchorMin = new(0.26f, 0), AnchorMax = new(0.26f, 0) },
            Placement.TopLeft(380, 340, 16, 26).Scaled(0.7f));
        root.Add(new CustomizeScreen
        {
            CloseButton = frame.Card.AddCloseButton(),
            Page = frame.Page,
            GridElementTemplate = frame.Cell,
            CenterAnimator = frame.Animator,
            GunNameText = info.AddTag("Name", "", Palette.Best, Placement.TopStrip(104), Placement.TopStrip(88)),
            BulletDamageText = AddFigure(info, "damage", Icons.Skull, Placement.BottomLeft(300, 104, 14), row: 1),
            BulletCountText = AddFigure(info, "bullets", Icons.Target, Placement.BottomRight(300, 104, 14), row: 2),
            MoneyHeader = root.AddHeaderSlot(row: 0, isLeftWhenWide: true),
            GearsParent = root.AddHeaderSlot(row: 1, isLeftWhenWide: true),
            NotEnoughMoneyTemplate = OfferButtons.Notice,
        });
    }

    private static void BuildOutfits(SceneObject root)
    {
        var frame = AddFrame(root, PageType.Characters);
        root.Add(new CharactersScreen
        {
            Tabs =
            [
                AddTab(frame.Card, SkinType.Head, Icons.Head),
                AddTab(frame.Card, SkinType.Body, Icons.Shirt),
                AddTab(frame.Card, SkinType.Legs, Icons.Legs),
            ],
            CloseButton = frame.Card.AddCloseButton(),
            Page = frame.Page,
            GridElementTemplate = frame.Cell,
            CenterAnimator = frame.Animator,
        });
    }

    private static void BuildHelicopters(SceneObject root)
    {
        var frame = AddFrame(root, PageType.Helicopter);
        frame.Card.AddTitle("", Palette.Plain).Localised("wardrobe_helicopters");
        root.Add(new HelicopterCustomiseScreen
        {
            CloseButton = frame.Card.AddCloseButton(),
            Page = frame.Page,
            GridElementTemplate = frame.Cell,
            CenterAnimator = frame.Animator,
        });
    }

    /// <summary>
    /// The page type picks both what the page is told to show and the key of its cell, so the two
    /// cannot disagree.
    /// </summary>
    private static Frame AddFrame(SceneObject root, PageType type)
    {
        // The root fills the screen and blocks the pointer, so a press beside the card does not
        // reach what lies behind.
        root.Place(Placement.Fill).Require<Widget>().BlocksPointer = true;
        var body = root.AddArea("Body", Placement.Fill);
        var card = body.AddCard("Card", WideCard, TallCard);
        var grid = card.AddGrid("Grid", new Vector2(CustomizationPage.Pitch), Placement.Inset(12, 76, 12, 30));
        var page = grid.Object.Add(new CustomizationPage { Grid = grid, PageType = type });
        return new Frame(card, page, new SceneObjectLink(WardrobeCells.KeyOf(type)), body.Animate(Motions.FromBelow));
    }

    /// <summary>
    /// The name is also the end of the text key: "damage" gives "wardrobe_damage". In the tall
    /// layout row 1 starts at 108 and row 2 at 224, which leaves 12 between pills 104 high.
    /// </summary>
    private static Label AddFigure(SceneObject info, string name, Artwork icon, Placement wide, int row)
    {
        var pill = info.AddImage(name, Panels.Pill, wide, Placement.TopLeft(300, 104, 0, row * 116 - 8)).Object;
        pill.AddImage("Icon", icon, Placement.Left(72, 72, 18));
        pill.AddText("Name", "", Lettering.Flat(32, Palette.Mist), Placement.TopRight(184, 38, 24, 8)).Localised("wardrobe_" + name);
        return pill.AddText("Text", "", Lettering.Gold(56), Placement.BottomRight(184, 60, 24, 4));
    }

    private static OutfitTab AddTab(SceneObject card, SkinType type, Artwork icon)
    {
        // Neighbouring values of the type lie 186 apart: 1 gives -14 and 2 gives 172. Renumbering
        // the enum would move the tabs.
        var x = ((int)type - 1) * (TabWidth + 14) - 14;
        var button = card.AddIconButton($"{type}Tab", icon, Palette.Slate, Placement.Top(TabWidth, 112, -46, x));
        // The raised face is 24 taller than the button and starts 24 higher, so both end at 66,
        // short of the 76 where the grid begins.
        var top = card.AddArea($"{type}Top", Placement.Top(TabWidth + 6, 136, -70, x));
        var face = top.AddImage("Face", Panels.Button(Palette.Best), Placement.Fill).Object;
        face.AddImage("Icon", icon, Placement.Inset(12, 12, 12, 12 + Panels.Lip));
        face.Animate(Motions.Swap);
        return new OutfitTab(type, button, top);
    }

    private sealed record Frame(SceneObject Card, CustomizationPage Page, SceneObjectLink Cell, Animator Animator);
}
