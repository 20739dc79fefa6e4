/*
 * Builds the ribbon announcing a boss or hard level, and two variants of a boss's health bar, one
 * of them with a countdown. Register stores the three builders in the catalog. Both bar templates
 * go through AddHealthBar, which also fills the window with the root and marks it as a HudPart, so
 * the callers only add the component that drives the images. The ribbon holds two faces in the
 * same spot, and BossMessage gets both.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Hud;

namespace Vantors.Content.Screens.Hud;

/// <summary>The ribbon before a boss or a hard level, and the bosses' health bars.</summary>
internal static class BossScreens
{
    private static readonly AnimatorController RibbonMotion =
        ScreenParts.Appearing("BossRibbon", new Pose().Scale(new Vector3(1.6f, 0.1f, 1)).Alpha(0), seconds: 0.45f, Ease.OutBack);

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Screens/BossMessage", BuildRibbon);
        catalog.AddTemplate("Screens/BossModeHP", root =>
        {
            // The bar spans -380 to 440 from the middle of a wide window, and the clock 460 to
            // 760, so moving or widening one means checking the other.
            var (icon, health, damage) = AddHealthBar(root, Placement.Top(820, 44, 150, 30), Placement.Top(520, 48, 250, 36));
            root.Add(new BossModeHP { Icon = icon, MaskHp = health, MaskDamage = damage });

            // Beside the bar where there is room, so that it keeps off the giant's head.
            var clock = root.AddArea("Clock", Placement.Top(300, 100, 122, 610), Placement.Top(300, 100, 320));
            // The label starts hidden, and the countdown component holds the reference to it.
            var counter = clock.AddText("Countdown", "", Lettering.Tinted(84, Palette.Cream), Placement.Fill);
            root.Add(new BossModeTimeOutCountdown { CounterLabel = counter.Hidden() });
        });
        catalog.AddTemplate("Screens/DestroyBossHP", root =>
        {
            // It leaves room for the level bar's points, and in a tall window for the kill counter.
            var (icon, health, damage) = AddHealthBar(root, Placement.Top(820, 44, 186, 30), Placement.Top(350, 48, 230, -76));
            root.Add(new DestroyBossHp { Icon = icon, MaskHp = health, MaskDamage = damage });
        });
    }

    private static void BuildRibbon(SceneObject root)
    {
        root.Place(Placement.Fill);

        // It is still there when the fight begins, so it hangs right below the level bar, above every enemy.
        var place = root.AddArea("Place", Placement.Top(0, 0, 236).Scaled(0.8f), Placement.Top(0, 0, 270).Scaled(0.7f));
        // "Place" has no size and serves as an anchor that carries the window's scale. The motion
        // scales the ribbon inside it, so the two multiply: at the start the width is 1.6 × 0.8 =
        // 1.28 in a wide window.
        var ribbon = place.AddArea("Ribbon", Placement.Center(720, 150));
        // Init comes last because the initializer must have set the animator and both faces first.
        root.Add(new BossMessage
        {
            RibbonAnimator = ribbon.Animate(RibbonMotion),
            BossRibbon = AddFace(ribbon, "ribbon_boss", Icons.Skull, Palette.Title),
            HardRibbon = AddFace(ribbon, "ribbon_hard", Icons.Warning, Palette.Rare),
        }).Init(LevelType.Boss);
    }

    private static SceneObject AddFace(SceneObject ribbon, string key, Artwork icon, Color color)
    {
        var text = ribbon.AddRibbon(key, "", color, Placement.Fill).Localised(key);
        // The label's parent is the ribbon itself. Returning that, not the label, lets one object
        // stand for the words and both icons.
        var face = text.Object.Parent!;
        // Each icon takes 26 + 104 = 130 from its side, so an inset of 140 keeps long words 10
        // clear of it.
        text.Place(Placement.Inset(140, 0, 140, Panels.Lip + 2));
        face.AddImage("Left", icon, Placement.Left(104, 104, 26, 6)).Object.Animate(Motions.Pulse);
        face.AddImage("Right", icon, Placement.Right(104, 104, 26, 6)).Object.Animate(Motions.Pulse);
        return face;
    }

    private static (Image Icon, Image Health, Image Damage) AddHealthBar(SceneObject root, Placement whenWide, Placement whenTall)
    {
        var bar = root.Place(Placement.Fill).AddArea("Bar", whenWide, whenTall);
        bar.Animate(Motions.FromAbove);
        root.Add<HudPart>();
        // The damage bar is added before the health and so lies beneath it: its cream shows only
        // where the health does not cover it.
        var damage = bar.AddBar("Track", Palette.Cream, Placement.Fill);
        var health = bar.AddImage("Health", Panels.Filling(Palette.Title), Placement.Inset(3));
        // The frame sticks out 96 to the left and overlaps the bar by 16.
        var frame = bar.AddImage("Frame", Panels.Tile(Palette.Title), Placement.Left(112, 112, -96)).Object;
        return (frame.AddImage("Icon", Icons.Skull, Placement.Inset(14)), health, damage);
    }
}
