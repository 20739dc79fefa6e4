/*
 * Builds the card on which the player picks among three chests, in a plain, a boss event and a
 * boss version. Row lays out what they share, namely the card, the best prize, the slots and the
 * refusal button, and keeps a chest view for each slot. The Add methods then put chests of one
 * model, or two for a boss, into those views and give everything to a ChestOffer or
 * BossChestOffer. The finished offer is returned hidden, so its owner has to show it.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Results.Chests;

namespace Vantors.Content.Screens.Results;

/// <summary>The card with three chests and their best prize.</summary>
internal static class ChestLook
{
    /// <summary>
    /// Sets both the number of slots and the share of the width that each one gets.
    /// </summary>
    private const int ChestCount = 3;

    /// <summary>A prize leaps out of its chest.</summary>
    private static readonly AnimatorController Leap =
        ScreenParts.Appearing("Leap", new Pose().Scale(0.1f).Offset(0, -150), seconds: 0.4f, Ease.OutBack);

    /// <summary>
    /// The gun preview and the three amounts of a slot share this place, so a slot can show just
    /// one prize at a time.
    /// </summary>
    private static readonly Placement PrizePlace = Placement.TopStrip(190, 14, 8);

    public static ChestOffer Add(SceneObject column) => Add(new Row(column, "ChestOffer", Palette.Plain), ChestModel.Wooden);

    public static ChestOffer AddForBossEvent(SceneObject column) =>
        Add(new Row(column, "BossEventChestOffer", Palette.Title), ChestModel.Golden);

    /// <summary>
    /// Each view gets both a blue and a golden chest standing in the same spot, all hidden, so the
    /// offer must reveal one of the two in each slot.
    /// </summary>
    public static BossChestOffer AddForBoss(SceneObject column)
    {
        var row = new Row(column, "BossChestOffer", Palette.Rare);
        // Row has filled Slots and Views by now, both in slot order. Chests, BlueChests,
        // GoldenChests and StarParticles therefore line up: index i means the same slot in each.
        return row.Root.Add(new BossChestOffer
        {
            ScreenAnimator = row.Animator,
            Chests = row.Slots,
            BlueChests = row.AddChests(ChestModel.Blue),
            GoldenChests = row.AddChests(ChestModel.Golden),
            StarParticles = [.. row.Views.Select(view => view.Object.Parent!.AddSparkles(Placement.Inset(-10)).Hidden().Object)],
            ContinueButton = row.Continue,
            BestOfferIcon = row.Best,
            FlyMoney = ResultParts.Coin,
            FlyGears = ResultParts.Gear,
            FlyShield = ResultParts.Shield,
        }).Hidden();
    }

    private static ChestOffer Add(Row row, ChestModel model) => row.Root.Add(new ChestOffer
    {
        ScreenAnimator = row.Animator,
        Chests = row.Slots,
        ChestAnimators = row.AddChests(model),
        ContinueButton = row.Continue,
        BestOfferIcon = row.Best,
        FlyMoney = ResultParts.Coin,
        FlyGears = ResultParts.Gear,
        FlyShield = ResultParts.Shield,
    }).Hidden();

    /// <summary>
    /// The hidden object is the area around the icon and the text, but what is returned is the
    /// label inside it. Showing the prize means showing the label's parent, as the label alone
    /// stays out of sight.
    /// </summary>
    private static Label AddAmount(SceneObject tile, string name, Artwork icon)
    {
        var prize = tile.AddArea(name, PrizePlace).Animate(Leap).Hidden().Object;
        prize.AddImage("Icon", icon, Placement.Top(120, 120, 4));
        return prize.AddText("Amount", "", Lettering.White(68), Placement.BottomStrip(76));
    }

    /// <summary>
    /// The constructor builds the whole layout, and the properties expose the parts that an offer
    /// needs. It makes no chests, which leaves the model to the caller through AddChests.
    /// </summary>
    private sealed class Row
    {
        public Row(SceneObject column, string name, Color color)
        {
            // The height of 756 holds the 650 card at the top and the 96 refusal button at the
            // bottom, with 10 between them.
            Root = column.AddArea(name, Placement.TopStrip(756));
            var card = Root.AddCard("Card", Placement.TopStrip(650));
            var heading = card.AddRow("BestOffer", 16, Placement.TopStrip(84, 16, 24));
            heading.AddText("Title", "", Lettering.Dark(52), Placement.Center(290, 80)).Localised("winscreen_best_prize");
            Best = heading.AddImage("Prize", Panels.Pill, Placement.Center(310, 76)).Object
                .AddText("Text", "", Lettering.Gold(50), Placement.Inset(22, 0, 22, 0));
            var chests = card.AddArea("Chests", Placement.Inset(24, 114, 24, 38));
            // The column index runs from 0 to 2, and each call of AddSlot also adds one entry to
            // Views, which keeps the two lists in step.
            for (var i = 0; i < ChestCount; i++)
                Slots.Add(AddSlot(chests.AddArea($"Chest{i}", ResultParts.Column(i, ChestCount, 18)), color));
            Animator = card.Animate(Motions.PopUp);
            // The button hangs from the root and not from the card, so the card's pop-up animation
            // doesn't move it.
            Continue = Root.AddNoThanks("NoThanks", Placement.Bottom(520, 96)).Hidden();
        }

        public SceneObject Root { get; }
        public Animator Animator { get; }
        public Label Best { get; }
        public ButtonNoThanks Continue { get; }
        public List<ChestSlot> Slots { get; } = [];
        public List<ModelView> Views { get; } = [];

        /// <summary>
        /// Adds one more hidden chest to each view and returns their animators in slot order. It
        /// can be called again with another model, as the boss offer does, and the earlier chests
        /// stay.
        /// </summary>
        public Animator[] AddChests(ChestModel model) => [.. Views.Select(view => model.AddTo(view).Hidden())];

        private ChestSlot AddSlot(SceneObject slot, Color color)
        {
            var tile = slot.AddImage("Tile", Panels.Tile(color), Placement.Inset(0, 0, 0, 118)).Object;
            tile.AddText("Riddle", "?", Lettering.On(color, 130), Placement.Top(140, 150, 20)).Object.Animate(Motions.Bob);
            var back = tile.AddImage("BackOrange", Panels.Tile(Palette.Best), Placement.Fill).Object;
            back.AddRays(Placement.Top(260, 260, -10), Placement.Top(200, 200, 10), Color.White.WithAlpha(0.6f));
            // The view must be added to the list before the slot is put together below, because
            // Flight takes Views[^1] to be the view of this very slot.
            Views.Add(ChestModel.AddView(tile, Placement.BottomStrip(290, 6, 4)));
            var preview = tile.AddModel("IconGunContainer", PrizePlace);
            preview.Yaw = 130;
            preview.Object.Add<ShowingOff>();

            var buttons = slot.AddArea("Buttons", Placement.BottomStrip(102, 0, 6));
            var free = buttons.AddButton("OpenFree", "", Palette.Reward, Placement.Fill).Localised("winscreen_open").Hidden();
            var rewarded = buttons.AddRewardedButton("OpenForVideo", "", Palette.Rare, Placement.Fill).Hidden();
            // The sign for watching and the sign for loading get the same centred place, so one
            // can replace the other without a jump. Both must exist, as a missing one would fail
            // here.
            foreach (var sign in (SceneObject?[])[rewarded.WatchAdObject, rewarded.WatchAdLoadingObject])
                sign!.Require<Widget>().Place(Placement.Center(76, 76));
            free.Object.Animate(Motions.Button).SetBool(ButtonParameters.IsPump, true);
            // The buttons are tried in this order at the moment of the click, and the first one
            // running takes it. While neither runs, a click on the tile does nothing.
            AnswerLike(tile, free, rewarded.Button);
            return new ChestSlot
            {
                OpenFreeButton = free,
                RewardedButton = rewarded,
                CompleteMark = buttons.AddImage("Done", Icons.Done, Placement.Center(84, 84)).Object.Animate(Motions.Swap).Hidden().Object,
                BackOrange = back.Animate(ScreenParts.Fade).Hidden().Object,
                Amounts = new Dictionary<string, Label>
                {
                    [RewardTypes.Money] = AddAmount(tile, "IconMoney", Icons.Coin),
                    [RewardTypes.Gears] = AddAmount(tile, "IconGears", Icons.Gear),
                    [RewardTypes.Shields] = AddAmount(tile, "IconShield", Icons.Shield),
                },
                IconGunContainer = preview.Object.Animate(Leap).Hidden().Object.Require<ModelView>(),
                Flight = tile.AddFlight(Views[^1].Object, perIcon: 25),
            };
        }

        /// <summary>A click on the chest itself does what the button under it does.</summary>
        private static void AnswerLike(SceneObject tile, params Button[] buttons) =>
            tile.Add<PointerTrigger>().Clicked += () => buttons.FirstOrDefault(button => button.IsRunning)?.Click();
    }
}
