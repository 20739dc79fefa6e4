/*
 * Builds the grid cells of the three wardrobe pages: weapons, characters and helicopters. Register
 * stores one template for each page, and all go through Build, which differs only in the shadow on
 * the closed cell and in how the camera sees the skin. A cell stacks its closed, open, selected
 * and highlighted looks in one body and hands them to CustomizeGridElement, which switches between
 * them. Two small behaviours serve the cell while it runs: Wrapping colours it when closed, and
 * RoomForButton shrinks the model while a button shows.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Wardrobe;

namespace Vantors.Content.Screens.Wardrobe;

/// <summary>The cells of the wardrobes. The kinds differ in how they look at their skin.</summary>
internal static class WardrobeCells
{
    /// <summary>
    /// A cell is 18 units smaller than the pitch of the grid, which leaves the gap between
    /// neighbours.
    /// </summary>
    private const float Side = CustomizationPage.Pitch - 18;

    private static readonly Placement WholeTile = Placement.Inset(5);
    /// <summary>
    /// Raises the lower edge of the model from 5 to 46, clear of most of the button.
    /// </summary>
    private static readonly Placement AboveButton = Placement.Inset(5, 5, 5, 46);
    private static readonly Placement ButtonPlace = Placement.BottomStrip(70, -4, 4);
    /// <summary>
    /// Frames a fixed part of the helicopter. The other kinds pass no focus.
    /// </summary>
    private static readonly Bounds Cabin = Bounds.Around(new Vector3(0, 0.95f, -0.1f), new Vector3(1, 1.5f, 2.5f));
    private static readonly AnimatorController Hop = MakeHop();
    private static readonly Artwork[] Wrappings =
        [.. new[] { 0xFF78B8, 0x20D4C4, 0xFFC030, 0xB088FF, 0xFF8858 }.Select(color => Wrap(Color.Hex(color)))];

    private static readonly Artwork GunShadow = Shadow(OutlineOf(Icons.Gun));
    private static readonly Artwork HelicopterShadow = Shadow(OutlineOf(Icons.Helicopter));
    /// <summary>
    /// A head and shoulders: a disc joined to a rounded box, whose lower part is cut off by the
    /// second box.
    /// </summary>
    private static readonly Artwork FigureShadow =
        Shadow(Shape.Disc(0, 0.3f, 0.54f) | (Shape.Box(0, -0.8f, 0.76f, 0.56f, 0.44f) & Shape.Box(0, 0, 1, 0.86f)));

    /// <summary>
    /// The one place where the key is formed, so that registering and looking up agree.
    /// PageType.Weapons gives "Wardrobe/Weapons cell".
    /// </summary>
    public static string KeyOf(PageType type) => $"Wardrobe/{type} cell";

    public static void Register(AssetCatalog catalog)
    {
        // Guns are the only kind that is tilted, by 22 degrees. Tilt and yaw turn different
        // objects, so they can be set independently.
        catalog.AddTemplate(KeyOf(PageType.Weapons), root => Build(root, GunShadow, yaw: 112, tilt: 22, zoom: 1.16f));
        catalog.AddTemplate(KeyOf(PageType.Characters), root => Build(root, FigureShadow, yaw: 160, tilt: 0, zoom: 1.03f));
        catalog.AddTemplate(KeyOf(PageType.Helicopter), root => Build(root, HelicopterShadow, yaw: 136, tilt: 0, zoom: 1.2f, Cabin));
    }

    private static void Build(SceneObject root, Artwork kind, float yaw, float tilt, float zoom, Bounds? focus = null)
    {
        var select = root.Place(Placement.Center(Side, Side)).MakeButton();
        select.GreysOut = false;
        var body = root.AddArea("Body", Placement.Fill);
        // Tuple elements run in order, so the closed look is added before the selected one, and
        // both before the open and highlighted looks and the model.
        var (closed, selected) = (AddClosed(body, kind), AddSelected(body));
        var open = body.AddImage("Open", Wrap(Palette.Plain.Lit(0.6f)), Placement.Fill).Object;
        var highlighted = body.AddImage("Highlighted", Panels.Tile(Palette.Rare), Placement.Fill).Object;
        var view = body.AddModel("Skin", WholeTile);
        view.Yaw = yaw;
        view.Zoom = zoom;
        view.Focus = focus;

        var buy = body.AddBlankButton("Buy", Palette.Best, ButtonPlace);
        // Two complete price plates lie on the same button, one for coins alone and one for coins
        // with gears. AddPrice returns the label, and its parent is the plate, which is how the
        // plates are reached below.
        var (coins, coinsBesideGears) = (AddPrice(buy.Content, "Coins"), AddPrice(buy.Content, "CoinsAndGears"));
        // The skin hangs from a "Tilt" child of the stage, turned by -tilt about the x axis. At a
        // tilt of 0 the child changes nothing.
        var cell = root.Add(new CustomizeGridElement
        {
            ClosedState = closed,
            OpenState = open,
            SelectedState = selected,
            HighlightedState = highlighted,
            SkinParent = view.Stage.AddChild("Tilt", Vector3.Zero, Vector3.Right * -tilt),
            SelectButton = select,
            AdsButton = AddVideoButton(body),
            SoftButton = buy,
            SoftLabels = [coins, coinsBesideGears],
            GearsLabel = coinsBesideGears.Object.Parent!.AddCounter("Gears", Icons.Gear, Placement.TopLeft(104, 38, 10, -122)),
            OnlyMoneyPlate = coins.Object.Parent!,
            GearsAndMoneyPlate = coinsBesideGears.Object.Parent!,
            Animator = body.Animate(Hop),
        });
        root.Add(new RoomForButton(cell, view));
        // Added after the cell component, because it asks that component about the price each time
        // the lambda is called.
        root.Add(new PriceButton(buy, () => cell.IsAffordable));
    }

    /// <summary>A bright riddle, which gives away only the kind of thing that is inside.</summary>
    private static SceneObject AddClosed(SceneObject body, Artwork kind)
    {
        // Has no artwork yet, as Wrapping supplies it on being enabled.
        var closed = body.AddImage("Closed", null, Placement.Fill);
        closed.Object.AddRays(Placement.Inset(2), color: Color.White.WithAlpha(0.4f));
        closed.Object.AddImage("Shadow", kind, Placement.Inset(16));
        closed.Object.AddText("Riddle", "?", Lettering.Gold(80), Placement.Inset(30));
        closed.Object.AddImage("Lock", Icons.Lock, Placement.BottomRight(54, 54, -4, -4));
        // Wrapping is given the body's parent, the cell's root, since it is the root's place among
        // its siblings that counts, not that of this image.
        return closed.Object.Add(new Wrapping(closed, body.Parent!)).Object;
    }

    private static Artwork Wrap(Color color) => new(
        new BoxLayer(color.Lit(0.7f), color.Lit(0.3f), 32) { Outline = 5 }, new BoxLayer(color.Lit(0.25f), color, 28) { Inset = new(4) });

    /// <summary>
    /// Joins the shapes of all layers into one and grows it by 0.03. The icon needs at least one
    /// layer, and each must be a ShapeLayer, or the cast or the unseeded Aggregate throws.
    /// </summary>
    private static Shape OutlineOf(Artwork icon) =>
        icon.Layers.Cast<ShapeLayer>().Select(layer => layer.Shape).Aggregate((all, next) => all | next).Grown(0.03f);

    private static Artwork Shadow(Shape shape) => new(new ShapeLayer(shape, Color.White.WithAlpha(0.85f), Color.White.WithAlpha(0.6f)));

    /// <summary>
    /// Unlike the closed look, this one has a fixed colour, so its tile can be set at once.
    /// </summary>
    private static SceneObject AddSelected(SceneObject body)
    {
        var selected = body.AddImage("Selected", Panels.Tile(Palette.Reward), Placement.Fill).Object;
        selected.AddRays(Placement.Inset(2), color: Color.White.WithAlpha(0.55f));
        selected.AddImage("Check", Icons.Done, Placement.TopRight(58, 58, -10, -10));
        return selected;
    }

    /// <summary>
    /// The icon takes the left 52 units, and the text begins at 54, so a long price cannot run
    /// under the coin.
    /// </summary>
    private static Label AddPrice(SceneObject button, string name)
    {
        var plate = button.AddArea(name, Placement.Fill);
        plate.AddImage("Icon", Icons.Coin, Placement.Left(42, 42, 10));
        return plate.AddText("Text", "", Lettering.On(Palette.Best, 40), Placement.Inset(54, 0, 10, 0));
    }

    private static SimpleRewardedButtonHandler AddVideoButton(SceneObject body)
    {
        var video = body.AddRewardedButton("Video", "GET", Palette.Rare, ButtonPlace);
        // The localised text replaces the caption given above, which is then moved to start 70
        // units from the left.
        video.Button.Localised("wardrobe_get").Caption.Place(Placement.Inset(70, 0, 14, 0));
        video.SetShouldPump(false);
        return video;
    }

    private static AnimatorController MakeHop()
    {
        var controller = new AnimatorController("Cell");
        controller.Base.State(ScreenParts.Idle, new Pose());
        // Pops the cell from 0.82 of its size to full size and then returns to Idle, ready for the
        // next trigger.
        controller.Base.Triggered(ButtonParameters.OnIn, new Clip(new Pose().Scale(0.82f)).To(new Pose(), 0.3f, Ease.OutBack))
            .Then(ScreenParts.Idle);
        return controller;
    }

    /// <summary>Colours a closed cell by its place in the grid, so that no two neighbours are alike.</summary>
    private sealed class Wrapping(Image tile, SceneObject cell) : Behaviour
    {
        /// <summary>
        /// There are five wrappings, so the cell at index 7 takes number 2, the third one. The
        /// colour is chosen on enabling only, and a cell that changes places while enabled keeps
        /// its old one.
        /// </summary>
        protected override void OnEnable() => tile.Artwork = Wrappings[cell.SiblingIndex % Wrappings.Length];
    }

    private sealed class RoomForButton(CustomizeGridElement cell, ModelView view) : Behaviour
    {
        /// <summary>
        /// Runs late in the frame, so a button switched on or off in the updates before it moves
        /// the model in the same frame.
        /// </summary>
        protected override void OnLateUpdate()
        {
            var place = cell.SoftButton.IsRunning || cell.AdsButton.IsRunning ? AboveButton : WholeTile;
            // Places the model only when the placement really changes, which spares a new layout
            // in every frame.
            if (view.Placement != place)
                view.Place(place);
        }
    }
}
