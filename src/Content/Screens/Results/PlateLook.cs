/*
 * Builds the cards that show what a level earned: one for coins with a row of rewarded offers
 * under it, and one for gears. Add makes the coin card and has AddPlates make one hidden plate for
 * each RewardedPlateType, each with a button for coins and, for some types, a second for gears.
 * The coin sum has a single animator that the soft plates share, so an accepted offer can make the
 * total swell. Both cards are returned hidden, with all their parts wired into MoneyPlate or
 * GearsPlate.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Results.Plates;

namespace Vantors.Content.Screens.Results;

/// <summary>The card with the level's coins, and under it the row in which one of six plates offers more.</summary>
internal static class PlateLook
{
    private const float Gap = 34;

    private static readonly AnimatorController Swelling = MakeSwelling();

    public static MoneyPlate Add(SceneObject column)
    {
        var card = column.AddCard("MoneyPlate", Placement.TopStrip(210));
        // The coin and the amount share an area so that they swell together and leave the tallies
        // alone. The right margin of 240 keeps clear of the tallies, which take up 226 (26 + 200),
        // and in the second placement 204 clears 194.
        var sum = card.AddArea("Sum", Placement.Inset(24, 10, 240, 26), Placement.Inset(10, 10, 204, 26));
        var coin = sum.AddImage("Coin", Icons.Coin, Placement.Left(140, 140, 24), Placement.Left(120, 120, 14));
        var amount = sum.AddText("Amount", "", Lettering.Gold(140), Placement.Inset(170, 0, 0, 0), Placement.Inset(144, 0, 6, 0));
        var row = column.AddArea("Offers", Placement.TopStrip(116, 0, 10));
        // The sum gets its animator once, here, and every plate receives that same one. The gears
        // plate takes the right half, the same place as a plate's gears button.
        var (plates, gears) = (AddPlates(row, sum.Animate(Swelling)), row.AddImage("GearsPlate", Panels.Pill, RightHalf).Hidden().Object);
        var gear = gears.AddImage("Gear", Icons.Gear, Placement.Center(84, 84, -80, 0));
        // The row is off as a whole and the plates in it are hidden too, so showing an offer takes
        // both the row and one plate.
        row.SetActive(false);
        return card.Add(new MoneyPlate
        {
            PlateAnimator = card.Animate(Motions.PopUp),
            DefaultMoneyTextField = amount,
            EnemiesText = AddTally(card, "Enemies", Icons.Skull, top: 22),
            HostagesText = AddTally(card, "Hostages", Icons.Hostage, top: 102),
            FlyingMoney = card.AddFlight(coin.Object),
            FlyMoneyTemplate = ResultParts.Coin,
            FlyGearsTemplate = ResultParts.Gear,
            OffersRow = row,
            RewardedPlates = plates,
            DefaultGearsPlate = gears.AddFlight(gear.Object, perIcon: 4),
            DefaultGearsTextField = gears.AddText("Amount", "", Lettering.Gold(64), Placement.Center(170, 90, 54, 0)),
        }).Hidden();
    }

    public static GearsPlate AddForGears(SceneObject column)
    {
        var card = column.AddCard("GearsPlate", Placement.TopStrip(330));
        var tile = card.AddImage("Tile", Panels.Tile(Palette.Rare), Placement.Inset(24, 24, 24, 40)).Object;
        tile.AddRays(Placement.Center(260, 260, -130, 0), color: Color.White.WithAlpha(0.5f));
        var gear = tile.AddImage("Gear", Icons.Gear, Placement.Center(200, 200, -130, 0)).Object;
        gear.Animate(Motions.Bob);
        tile.AddSparkles(Placement.Inset(30));
        return card.Add(new GearsPlate
        {
            GearsCountText = tile.AddText("Amount", "", Lettering.Gold(160), Placement.Center(280, 190, 120, 0)),
            PlateAnimator = card.Animate(Motions.PopUp),
            FlyingGears = card.AddFlight(gear, perIcon: 1),
            FlyGearsTemplate = ResultParts.Gear,
        }).Hidden();
    }

    /// <summary>
    /// The second of two columns. The coins of a plate with gears take the first one with the same
    /// gap, so the halves line up.
    /// </summary>
    private static Placement RightHalf => ResultParts.Column(1, 2, Gap);

    /// <summary>
    /// The caller sets only the height: tops of 22 and 102 with wells 70 high leave 10 between the
    /// two tallies.
    /// </summary>
    private static Label AddTally(SceneObject card, string name, Artwork icon, float top)
    {
        var well = card.AddImage(name, Panels.Well, Placement.TopRight(200, 70, 26, top), Placement.TopRight(170, 70, 24, top)).Object;
        well.AddImage("Icon", icon, Placement.Left(54, 54, 16, -2));
        return well.AddText("Count", "", Lettering.Dark(48), Placement.Inset(76, 4, 14, 0));
    }

    /// <summary>
    /// The plates follow the enum, so a new RewardedPlateType gets a plate without any change here,
    /// and AddPlate then decides its kind.
    /// </summary>
    private static RewardedPlate[] AddPlates(SceneObject row, Animator sum) =>
        [.. Enum.GetValues<RewardedPlateType>().Select(type => new RewardedPlate(type, AddPlate(row, type, sum).Hidden()))];

    private static RewardPlateBase AddPlate(SceneObject row, RewardedPlateType type, Animator sum)
    {
        var plate = row.AddArea(type.ToString(), Placement.Fill);
        // These types offer gears beside the coins, so their coin button shrinks to the left half.
        // The others keep one button in the middle.
        var hasGears = type
            is RewardedPlateType.MoneyAndGearsValue or RewardedPlateType.GearsValue or RewardedPlateType.MoneyFixedValueAndGearsValue;
        var place = plate.AddArea("Coins", hasGears ? ResultParts.Column(0, 2, Gap) : Placement.Center(440, 116));
        // The claimed label lies in the same area as the button, so it can take the button's place
        // once the offer has been used.
        place.AddDoneLabel("Claimed", "winscreen_claimed", Placement.Inset(22));
        plate.Animate(ScreenParts.Fade);
        // This text is only the starting caption. Types that get an ExtraSoftTextField below are
        // handed this same label for their own amount, while MoneyX3 and GearsValue are not.
        var button = place.AddRewardedButton("ExtraCoins", "<sprite name=coin>×3", Palette.Rare, Placement.Fill);
        var (text, gears) = (button.Button.Caption, hasGears ? AddGearsOffer(plate) : null);
        // The last case takes all types not named above it, among them
        // MoneyFixedValueAndGearsValue, and would also catch a newly added one. Gears is null for
        // a type without a gears offer.
        return plate.Add(type switch
        {
            RewardedPlateType.MoneyX3 or RewardedPlateType.GearsValue => new RewardPlateBase { ExtraButton = button, Gears = gears },
            RewardedPlateType.MoneyValue or RewardedPlateType.MoneyAndGearsValue =>
                new RewardPlateSoft { ExtraButton = button, Gears = gears, ExtraSoftTextField = text, MoneyPlateAnimator = sum },
            _ =>
                new RewardPlateSoftFixedReward { ExtraButton = button, Gears = gears, ExtraSoftTextField = text, MoneyPlateAnimator = sum },
        });
    }

    private static GearsOffer AddGearsOffer(SceneObject plate)
    {
        var button = plate.AddRewardedButton("ExtraGears", "", Palette.Rare, RightHalf);
        return new GearsOffer(button, button.Button.Caption);
    }

    /// <summary>
    /// The state names come from RewardPlateSoft, so they agree with the names that class uses. The
    /// swell takes 0.8 seconds (0.2 up, 0.3 held, 0.3 back) and then moves on to IncreaseFinished,
    /// where the sum rests at its normal size.
    /// </summary>
    private static AnimatorController MakeSwelling()
    {
        var swell = new Clip(new Pose()).To(new Pose().Scale(1.18f), 0.2f, Ease.OutCubic).Hold(0.3f).To(new Pose(), 0.3f, Ease.OutBack);
        var controller = new AnimatorController("Sum");
        controller.Base.State(RewardPlateSoft.IncreaseFinished, new Pose());
        controller.Base.State(RewardPlateSoft.Increase, swell).Then(RewardPlateSoft.IncreaseFinished);
        return controller;
    }
}
