/*
 * Builds the pills that show money, gears, shield and energy, and decides where screens put them.
 * Register stores one template for each; a screen makes room with AddHeaderSlot for a stack or
 * AddHeaderPlace for a single header. Both work from the same width, height and pitch, so the
 * templates fit the places. FlyingIcon makes the template for one icon of a burst, which other
 * screens pass to their FlyingMoney. The builders find parts of a counter by the names "Pill" and
 * "Icon", which ties them to how AddCounter names its children.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Currencies;

namespace Vantors.Content.Screens.Hud;

/// <summary>The currency headers, their place on every screen, and the icons that fly to them.</summary>
public static class Headers
{
    private const float Width = 232;
    private const float Height = 62;
    /// <summary>
    /// The distance from one header's top to the next: 62 of height and a gap of 26.
    /// </summary>
    private const float Pitch = 88;
    private const float TallScale = 0.76f;

    /// <summary>
    /// It plays on the icon, two levels below the template's root, so it does not disturb anything
    /// that moves the root or "Scattered".
    /// </summary>
    private static readonly AnimatorController IconMotion = ScreenParts.Appearing("FlyingIcon", new Pose().Scale(0), 0.25f, Ease.OutBack);
    private static readonly AnimatorController EnergyMotion = MakeEnergyMotion();
    private static readonly AnimatorController ShieldMotion = MakeShieldMotion();

    public static void Register(AssetCatalog catalog)
    {
        RegisterWallet(catalog, "Money", Icons.Coin, (text, icon) => new ConsumeHeader_Money { ValueText = text, Icon = icon });
        RegisterWallet(catalog, "Gears", Icons.Gear, (text, icon) => new ConsumeHeader_Gears { ValueText = text, Icon = icon });
        catalog.AddTemplate("Headers/Shield", BuildShield);
        catalog.AddTemplate("Headers/Energy", BuildEnergy);
    }

    /// <summary>A parent for headers in the top-right corner. They stack from its row down, and hidden ones leave no gap.</summary>
    public static SceneObject AddHeaderSlot(this SceneObject parent, int row, bool isLeftWhenWide = false)
    {
        // Row 1 starts at 36 + 88 = 124, exactly where a second header in the slot of row 0 would
        // lie. Slots are three pitches high and overlap, so a row above another slot should show
        // one header at most.
        var top = 36 + row * Pitch;
        var wide = isLeftWhenWide ? Placement.TopLeft(Width, 3 * Pitch, 56, top) : Placement.TopRight(Width, 3 * Pitch, 36, top);
        // The pitch is scaled here as the slot's contents shrink too: row 1 starts at 30 + 88 ×
        // 0.76, about 97.
        var tall = Placement.TopRight(Width, 3 * Pitch, 16, 30 + row * Pitch * TallScale).Scaled(TallScale);
        var slot = parent.AddArea($"Headers{row}", wide, tall);
        slot.Add(new RowLayout { IsVertical = true, Align = 0, Spacing = Pitch - Height });
        return slot;
    }

    /// <summary>The place of one header on a screen with a title: down the right edge, or along the top of a tall window.</summary>
    public static SceneObject AddHeaderPlace(this SceneObject parent, int row) => parent.AddArea(
        $"Header{row}",
        Placement.TopRight(Width, Height, 36, 36 + row * Pitch),
        Placement.TopRight(Width, Height, 20 + row * (Width + 2), 24).Scaled(0.86f));

    /// <summary>One icon of a <see cref="FlyingMoney"/> burst.</summary>
    public static Template FlyingIcon(Artwork icon) => new("FlyingIcon", root =>
        root.AddChild("Scattered").AddImage("Icon", icon, Placement.Center(88, 88)).Object.Animate(IconMotion));

    private static void BuildEnergy(SceneObject root)
    {
        var count = root.Place(Placement.Center(Width, Height)).AddCounter("Pill", Icons.Energy, Placement.Fill);
        // The label's parent is the pill. The tag is added to it, so the motion carries counter,
        // icon and tag together while the root keeps its place.
        var pill = count.Object.Parent!;
        var full = pill.AddTag("Max", "", Palette.Title, Placement.BottomRight(92, 40, -14, -18)).Localised("energy_max");
        // The last property takes the tag that holds the words, so that its background is switched
        // with them.
        root.Add(new ConsumeHeader_Energy
        {
            EnergyAnimator = pill.Animate(EnergyMotion),
            EnergyCounter = count,
            Icon = pill.Find("Icon")!,
            MaxEnergyTextObject = full.Object.Parent!,
        });
    }

    private static void BuildShield(SceneObject root)
    {
        // The rays are added before the pill so that they lie behind it.
        root.Place(Placement.Center(Width, Height)).AddRays(Placement.Left(340, 340, -150), color: Color.Hex(0xFFE45C));
        var text = root.AddCounter("Pill", Icons.Shield, Placement.Fill);
        // The motion sits on the root because its poses name both "Rays" and "Pill", which are
        // siblings.
        root.Add(new ConsumeHeader_Shield { ValueText = text, Icon = root.Find("Pill/Icon")!, Animator = root.Animate(ShieldMotion) });
    }

    private static AnimatorController MakeEnergyMotion()
    {
        var (controller, still, gone) = (new AnimatorController("Energy"), new Pose(), new Pose().Scale(0.4f).Alpha(0));
        var jolt = new Clip(still).To(new Pose().Scale(1.22f), 0.08f, Ease.OutCubic).To(still, 0.22f, Ease.OutBack);
        controller.Base.State(ScreenParts.Idle, still);
        controller.Base.Triggered(ConsumeHeader_Energy.In, new Clip(gone).To(still, 0.3f, Ease.OutBack)).Then(ScreenParts.Idle);
        controller.Base.Triggered(ConsumeHeader_Energy.Changed, jolt).Then(ScreenParts.Idle);
        // Out leads nowhere, so the header stays gone until another trigger such as In, which
        // starts from the same pose. The duration comes from the header class, so the motion and
        // the class share one number.
        controller.Base.Triggered(ConsumeHeader_Energy.Out, gone, ConsumeHeader_Energy.OutSeconds);
        return controller;
    }

    private static AnimatorController MakeShieldMotion()
    {
        var controller = new AnimatorController("Shield");
        var still = new Pose().Scale(0.4f, "Rays").Alpha(0, "Rays");
        var shining = new Pose().Scale(1, "Rays").Alpha(1, "Rays");
        var popped = new Pose().Scale(1, "Rays").Alpha(1, "Rays").Scale(1.12f, "Pill").Scale(1.5f, "Pill/Icon");
        controller.Base.State(ScreenParts.Idle, still);
        // The whole flash lasts 0.16 + 0.2 + 0.35 + 0.7 + 0.5 = 1.91 seconds, then the rays are
        // invisible again.
        controller.Base.Triggered(
                ConsumeHeader_Shield.Raised,
                new Clip(still).To(popped, 0.16f, Ease.OutCubic).Hold(0.2f).To(shining, 0.35f, Ease.OutBack).Hold(0.7f).To(still, 0.5f))
            .Then(ScreenParts.Idle);
        return controller;
    }

    /// <summary>
    /// The wallets differ only in name, icon and header class, so the caller passes a function that
    /// makes the header from the finished label and icon.
    /// </summary>
    private static void RegisterWallet(
        AssetCatalog catalog, string name, Artwork icon, Func<Label, SceneObject, ConsumeHeader_Base> header) =>
        catalog.AddTemplate($"Headers/{name}", root =>
        {
            var text = root.Place(Placement.Center(Width, Height)).AddCounter("Pill", icon, Placement.Fill);
            root.Add(header(text, root.Find("Pill/Icon")!));
        });
}
