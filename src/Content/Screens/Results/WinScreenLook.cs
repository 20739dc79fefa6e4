/*
 * Assembles the win screen from parts that the other builders make. Build lays down the
 * background, the podium view, the titles and the column of rewards, then adds three components to
 * the root. Podium dresses the figures, WinLayout moves the podium to where the rewards leave
 * room, and WinScreen receives the pieces and runs the sequence. The same objects are shared among
 * them: the money plate tells Podium about hostages, and the Continue button and the gears plate
 * tell WinLayout when there is room.
 */
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Content.Screens.Map;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Ui.Results;

namespace Vantors.Content.Screens.Results;

/// <summary>The win screen: a title, the gunner on a podium, and beside him a column in which the rewards take turns.</summary>
internal static class WinScreenLook
{
    /// <summary>
    /// Each title drops in from 120 units off while growing from nothing. All four use this one
    /// controller.
    /// </summary>
    private static readonly AnimatorController TitleMotion =
        ScreenParts.Appearing("WinTitle", new Pose().Scale(0).Offset(0, 120), seconds: 0.5f, Ease.OutBack);

    /// <summary>Low enough to pass below the counters of the narrowest wide window.</summary>
    private static readonly Placement WideRewards = Placement.Center(880, 1010, 350, -138).Scaled(0.96f);

    /// <summary>Leaves the podium's figures their heads and shoulders.</summary>
    private static readonly Placement TallRewards = Placement.Center(676, 990, 0, -190).Scaled(0.88f);

    public static void Build(SceneObject root)
    {
        root.Place(Placement.Fill).AddDim();
        root.AddRays(Placement.Center(1700, 1700, -520, -40), Placement.Center(1400, 1400, 0, 0));
        // Fills the window only for the moment, as WinLayout places it anew in every update.
        var podium = root.AddModel("Podium", Placement.Fill);
        root.AddConfetti();
        var header = AddTitles(root);
        // Takes a placement for wide windows and one for tall ones. WinLayout later changes only
        // the alignment of the rows.
        var column = root.AddColumn("Rewards", 22, WideRewards, TallRewards);
        // Each call appends to the column, and tuple elements are evaluated from left to right, so
        // the order of these lines is the order of the rewards in the column.
        var (money, progress) = (PlateLook.Add(column), PrizeLook.Add(column));
        var (shop, chests, bossChests) = (ShopLook.Add(column), ChestLook.Add(column), ChestLook.AddForBoss(column));
        var (gears, bossEventChests) = (PlateLook.AddForGears(column), ChestLook.AddForBossEvent(column));
        var next = column.AddButton("Continue", "", Palette.Reward, Placement.Center(560, 150)).Hidden();
        // While either of these two chests is opening, Podium holds back a change of outfit, so
        // the figure does not give away the contents.
        root.Add(new Podium { View = podium, Plate = money, Chests = [chests, bossChests] });
        // Reads whether Continue or the gears plate is active. Either one gives the podium its
        // lower, larger place in a tall window.
        root.Add(new WinLayout
        {
            Podium = podium,
            Rewards = column.Require<RowLayout>(),
            Continue = next.Object,
            GearsPlate = gears.Object,
        });

        // It only fades in. The cover of the next scene takes its place at once, as a fade out would show the level that is over.
        root.Animate(ScreenParts.Fade);
        // Comes last because it needs references to nearly everything built above.
        root.Add(new WinScreen
        {
            Header = header,
            Progress = progress,
            ChestOffer = chests,
            BossChestOffer = bossChests,
            BossEventChestOffer = bossEventChests,
            GearsPlate = gears,
            WeaponShop = shop,
            MoneyPlate = money,
            ContinueButton = next,
            ContinueButtonTextField = next.Caption,
            ContinueButtonAnimator = next.Object.Animate(Motions.Button),
            MoneyParent = root.AddHeaderPlace(0),
            ShieldParent = root.AddHeaderPlace(1),
            GearsParent = root.AddHeaderPlace(2),
            MapGps = MapScreens.AddPanel(root).Hidden(),
        });
    }

    private static WinScreenHeader AddTitles(SceneObject root)
    {
        var titles = root.AddArea("Titles", WinLayout.WideTitles, WinLayout.TallTitles);
        // Boss and event titles are made ahead of the initialiser because they need more than
        // AddTitle gives them: extra icons, or tails taken away.
        var boss = AddTitle(titles, "Boss", "winscreen_title_boss", Palette.Rare, Palette.Title);
        var liveEvent = AddTitle(titles, "Event", "winscreen_title", Palette.Rare, Palette.Title);

        // An event's mascots stand where the tails would be.
        liveEvent.Find("LeftTail")!.SetActive(false);
        // The tails and the band are found by name, so renaming them in the ribbon's builder would
        // make these lookups fail while the screen is being built.
        liveEvent.Find("RightTail")!.SetActive(false);
        return titles.Add(new WinScreenHeader
        {
            HeaderNormal = AddTitle(titles, "Normal", "winscreen_title", Palette.Reward, Palette.Plain),
            HeaderSpecial = AddTitle(titles, "Bonus", "winscreen_title_bonus", Palette.Best, Palette.Rare),
            HeaderSpecialEvent = liveEvent,
            HeaderSpecialEventImage = liveEvent.Find("Band")!.Require<Image>(),
            HeaderSpecialEventIcons =
            [
                liveEvent.AddImage("Left", null, Placement.Left(190, 190, -150), Placement.Left(156, 156, -110)),
                liveEvent.AddImage("Right", null, Placement.Right(190, 190, -150), Placement.Right(156, 156, -110)),
            ],
            HeaderBoss = boss,
            HeaderBossIcon = boss.AddImage("Icon", Icons.Skull, Placement.Left(190, 190, -160, 6), Placement.Left(140, 140, -112, 6)),
        });
    }

    private static SceneObject AddTitle(SceneObject titles, string name, string textKey, Color color, Color tagColor)
    {
        // AddRibbon gives back the label, so its parent is the ribbon itself, which is what must
        // carry the tag, the motion and the hidden state.
        var ribbon = titles.AddRibbon(name, "", color, Placement.Fill).Localised(textKey).Object.Parent!;
        ribbon.AddLevelTag(tagColor);
        return ribbon.Animate(TitleMotion).Hidden().Object;
    }
}
