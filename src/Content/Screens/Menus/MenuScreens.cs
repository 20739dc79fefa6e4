/*
 * Registers the menu templates and builds the main menu and the rating popup, while SettingsPopups
 * builds the settings and the pause. Each builder lays out its objects under the root it is given
 * and then adds a screen component that holds references to them. Animations are attached once the
 * parts they move exist. Captions get their words through localisation keys, some of which are
 * made from the object's name, so renaming an object can change its key.
 */
using Vantors.Content.Screens.Events;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Menus;

namespace Vantors.Content.Screens.Menus;

/// <summary>The main menu, the settings, the pause and the request for a rating.</summary>
internal static class MenuScreens
{
    /// <summary>The start button leaves this much of the top to the level bar, which lies beneath it.</summary>
    private const float LevelBarHeight = 160;

    /// <summary>
    /// The pose is where the menu comes from: unseen, with title and foot pushed apart in opposite
    /// directions. Title and Foot must match the names of the areas under the body in
    /// BuildMainMenu.
    /// </summary>
    private static readonly AnimatorController MenuMotion = ScreenParts.Appearing(
        "MainMenu", new Pose().Alpha(0).Offset(0, 200, "Title").Offset(0, -240, "Foot"), seconds: 0.45f, Ease.OutBack);

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Screens/MainMenu", BuildMainMenu);
        catalog.AddTemplate("Screens/Settings", SettingsPopups.BuildSettings);
        catalog.AddTemplate("Screens/Pause", SettingsPopups.BuildPause);
        catalog.AddTemplate("Screens/StoreRateGame", BuildRating);
    }

    private static void BuildMainMenu(SceneObject root)
    {
        // The button covers the window below the level bar, so a tap need not hit the prompt.
        var start = root.Place(Placement.Fill).AddArea("Start", Placement.Inset(0, LevelBarHeight, 0, 0)).MakeButton();
        start.Reacts = false;

        var body = root.AddArea("Body", Placement.Fill);
        var title = body.AddArea("Title", Placement.Fill);
        var logo = title.AddArea("LogoPlace", Placement.Fill);
        logo.AddLogo(
            Placement.TopLeft(Logo.Width, Logo.Height, 160, 30).Scaled(0.54f), Placement.Top(Logo.Width, Logo.Height, 150).Scaled(0.46f));
        // The banners are added in the initializer below, and their order there is their order in
        // this column.
        var banners = title.AddColumn(
            "Banners", 36, Placement.TopRight(400, 520, 64, 440).Scaled(1.15f), Placement.TopRight(400, 520, 38, 450).Scaled(0.8f));
        banners.Require<RowLayout>().Align = 0;

        var foot = body.AddArea("Foot", Placement.Fill);
        var prompt = foot.AddText("Prompt", "", Lettering.White(92), Placement.Bottom(900, 116, 270), Placement.Bottom(660, 100, 250));
        prompt.Localised("menu_start").Object.Add<TapToStartScript>();

        // In a tall window the same row shrinks to 0.73, from 940 wide to about 686, rather than
        // being laid out anew.
        var row = foot.AddRow("Buttons", 22, Placement.Bottom(940, 190, 40), Placement.Bottom(940, 190, 40).Scaled(0.73f));
        var promotion = foot.AddArea("Luremark", Placement.Right(200, 200, 30));
        // An initializer runs from top to bottom, so the lines for the bottom buttons also set
        // their order in the row: Bank, Garage, Look, Guns, Map. Moving a line moves its button.
        var menu = root.Add(new MainMenu
        {
            StartButton = start,
            Logo = logo,
            BossEventBanner = banners.AddBossEventBanner(),
            EventBanner = banners.AddEventBanner(),
            AnnounceBanner = banners.AddAnnounceBanner().Object,
            CustomizeUi = row,
            BankButton = AddBottomButton(row, "Bank", Icons.Shop, Palette.Plain, size: 116),
            GarageButton = AddBottomButton(row, "Garage", Icons.Helicopter, Palette.Plain),
            LookButton = AddBottomButton(row, "Look", Icons.Shirt, Palette.Rare),
            GunsButton = AddBottomButton(row, "Guns", Icons.Gun, Palette.Best),
            MapButton = AddBottomButton(row, "Map", Icons.Map, Palette.Plain, size: 116),
            Luremark = promotion.Add(new LuremarkPrefab { Box = promotion.AddCard("Box", Placement.Fill) }),
        });
        // Comes last because it needs the finished menu, whose closing the body's animation is
        // tied to.
        body.Animate(MenuMotion).OutliveOnClose(menu);
    }

    /// <summary>
    /// The name serves three times: for the object, for the first caption and, in lower case, for
    /// the key, so Bank reads menu_bank. Icon and lock scale with the size: at 190 the icon is
    /// about 129 wide, and at 116 about 79.
    /// </summary>
    private static LockableButton AddBottomButton(SceneObject row, string name, Artwork icon, Color color, float size = 190)
    {
        var button = row.AddBlankButton(name, color, Placement.Center(size, size));
        var caption = button.Content.AddText("Text", name, Lettering.On(color, 40), Placement.BottomStrip(48, 8, 10));
        return button.Object.Add(new LockableButton
        {
            Icon = button.Content.AddImage("icon", icon, Placement.Top(size * 0.68f, size * 0.68f, 4)).Object,
            Text = caption.Localised($"menu_{name.ToLowerInvariant()}").Object,
            Lock = button.Content.AddImage("Lock", Icons.Lock, Placement.Center(size * 0.5f, size * 0.5f)).Object,
        });
    }

    private static void BuildRating(SceneObject root)
    {
        var popup = root.AddPopup("RATE US", height: 780, Palette.Rare);
        var card = popup.Card;
        popup.Title.Localised("rate_title");
        popup.Close.Object.Animate(ScreenParts.Popup);
        card.AddRays(Placement.Top(340, 340, 30), color: Palette.Gold.WithAlpha(0.5f));
        card.AddImage("Heart", Icons.Heart, Placement.Top(190, 190, 104)).Object.Animate(Motions.Pulse);
        card.AddText("Text", "", Lettering.Dark(48), Placement.TopStrip(110, 310, 40)).Localised("rate_question");

        var stars = card.AddRow("Stars", 6, Placement.TopStrip(110, 436, 30));
        // The row of stars exists before this, but the stars are added to it while the initializer
        // runs, from index 0 to 4.
        var screen = root.Add(new StoreRateGameScreen
        {
            CloseButton = popup.Close,
            RateButton = card.AddButton("Rate", "RATE", Palette.Reward, Placement.Bottom(400, 130, 60)).Localised("rate_button"),
            RateStars = stars.Add(new RateStarsController { Stars = [.. Enumerable.Range(0, 5).Select(index => AddStar(stars, index))] }),
        });
        // The popup's own animator is handed to the screen, which must exist by then.
        screen.RegisterScreenAnimator(popup.Animator);
    }

    private static RateStar AddStar(SceneObject row, int index)
    {
        // Names count from 1 and the index from 0, so Star1 has index 0.
        var star = row.AddArea($"Star{index + 1}", Placement.Center(104, 104)).MakeButton().Object;
        var off = star.AddImage("Off", Icons.EmptyStar, Placement.Fill).Object;
        // Both images fill the star, with the full one added after the empty one. Only the full
        // one is animated, so it can come and go over the other.
        var on = star.AddImage("On", Icons.Star, Placement.Fill).Object;
        on.Animate(Motions.Swap);
        return star.Add(new RateStar { Index = index, OnImage = on, OffImage = off });
    }
}
