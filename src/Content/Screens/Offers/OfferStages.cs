/*
 * Builds the pictures that the offer screens show: a gun on a turntable, a gunner ringed by
 * shields, and a group of three enemies for each bonus level. Register adds two booster templates
 * and then one picture for each entry in Missions, with a key made from the enemy's name. The
 * booster builders finish with a component that holds the slot to be filled or moved, while a
 * mission picture needs none because it is complete once built.
 */
using Vantors.Content.Characters;
using Vantors.Content.Characters.Looks;
using Vantors.Content.Screens.Kit;
using Vantors.Content.Screens.Results;
using Vantors.Engine.Drawing;
using Vantors.Engine.Screens;
using Vantors.Game.Ui.Offers;

namespace Vantors.Content.Screens.Offers;

/// <summary>What the offers show: a turning gun, the gunner within a ring of shields, and the enemies of each bonus level.</summary>
internal static class OfferStages
{
    /// <summary>
    /// A full turn takes 16 seconds (360 / 22.5).
    /// </summary>
    private const float TurnDegreesPerSecond = 22.5f;

    /// <summary>
    /// Each entry gives one picture, keyed by the enemy's name in lower case, so the names must
    /// differ from one another. The colour is that of the tile behind the enemies.
    /// </summary>
    private static readonly (Look Enemy, Color Sky)[] Missions =
    [
        (CreatureLooks.Snowman, Palette.Plain),
        (CreatureLooks.Burger, Palette.Best),
        (CreatureLooks.Zombie, Palette.Rare),
        (CreatureLooks.Robot, Color.Hex(0x1FC8C0)),
        (CreatureLooks.Alien, Palette.Slate),
    ];

    /// <summary>
    /// Built when first read and then kept, so later offers reuse the same mesh. The builder runs
    /// for five places around the circle.
    /// </summary>
    private static Mesh Shields => field ??= Mesh.Build(kit => kit.Around(5, _ =>
    {
        Vector2[] outline = [new(0, -0.5f), new(0.28f, -0.3f), new(0.4f, 0), new(0.4f, 0.36f), new(0, 0.48f)];
        // The five points trace the right half from bottom to top. The left half is the same
        // points mirrored and taken in reverse, so the outline runs on round in one direction. The
        // first and last are left out because they lie on x = 0 and would be doubled: 5 + 3 = 8
        // corners.
        outline = [.. outline, .. outline[1..^1].Reverse().Select(corner => corner with { X = -corner.X })];
        // This placement holds until the builder returns, so all three prisms below land on the
        // same spot, 1 unit out and 0.62 up.
        using var ring = kit.At(new Vector3(0, 0.62f, 1), scale: 0.7f);
        kit.Prism(outline, 0.08f, Paint.Gloss(0xF2F8FF));
        // Each layer is smaller but thicker than the one before (0.08, 0.13, 0.18), so it stands
        // out through it instead of sharing a surface, which would flicker.
        kit.Prism([.. outline.Select(corner => corner * 0.8f)], 0.13f, Paint.Gloss(0x2E9BFF));
        kit.Prism(MeshShapes.StarOutline(0.24f, innerShare: 0.46f), 0.18f, Paint.Gloss(0xFFD84A), bevel: 0.01f);
    }));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Boosters/Gun offer", BuildGun);
        catalog.AddTemplate("Boosters/Shield offer", BuildShields);
        foreach (var (enemy, sky) in Missions)
            catalog.AddTemplate(BonusLevelOffer.PictureKey(enemy.Name.ToLowerInvariant()), root => BuildMission(root, enemy, sky));
    }

    private static void BuildGun(SceneObject root)
    {
        var view = root.Place(Placement.Fill).AddModel("Gun", Placement.Inset(0, 0, 0, 150));
        view.Yaw = 50;
        view.Spin = TurnDegreesPerSecond;
        view.Zoom = 1.05f;
        root.AddSparkles(Placement.Inset(90, 60, 90, 200));
        AddHint(root, "booster_weapon_hint");
        var name = root.AddText("Name", "", Lettering.Gold(92), Placement.BottomStrip(104, 66, 30));
        // The view's stage is still empty and is handed over as GunSlot. Whatever is put there
        // turns with the view's spin.
        root.Add(new NewGunBoosterTemplate { GunSlot = view.Stage, GunName = name });
    }

    private static void BuildShields(SceneObject root)
    {
        var view = root.Place(Placement.Fill).AddModel("Shields", Placement.Inset(0, 0, 0, 70));
        view.Focus = Bounds.Around(new Vector3(0, 0.84f, 0), new Vector3(1.15f, 1.1f, 0.3f));
        Podium.AddGunner(view.Stage.AddChild("Gunner"));
        Podium.AddDisc(view.Stage, radius: 0.8f);
        // The shields get a child of their own beside the gunner and the disc, so that moving
        // ShieldSlot leaves those two where they are.
        var slot = view.Stage.AddChild("Slot");
        slot.AddMesh(Shields, Material.Figure);
        root.AddSparkles(Placement.Inset(90, 60, 90, 160));
        AddHint(root, "booster_shield_hint");
        root.Add(new ShieldBoosterTemplate { ShieldSlot = slot });
    }

    private static void BuildMission(SceneObject root, Look enemy, Color sky)
    {
        var tile = root.Place(Placement.Fill).AddImage("Tile", Panels.Tile(sky), Placement.Fill).Object;
        // The window clips its content, so the 900-wide rays and the figures can't spill out. Its
        // inset of 6 leaves a rim of the tile visible as a border.
        var window = tile.AddWidget("Window", new Widget { Clips = true }, Placement.Inset(6)).Object;
        window.AddRays(Placement.Center(900, 900, 0, -30), color: Color.White.WithAlpha(0.4f));
        var view = window.AddModel("Enemies", Placement.Fill);
        view.Yaw = 180;
        view.Pitch = 7;
        view.Focus = Bounds.Around(new Vector3(0, 0.98f, 0), new Vector3(1.4f, 1.16f, 0.3f));
        Podium.AddDisc(view.Stage, radius: 1.5f);
        foreach (var side in (float[])[-1, 0, 1])
        {
            // Sides -1, 0 and 1 give x = -0.9, 0 and 0.9 and turns of -18, 0 and 18 degrees. The
            // middle figure stands at z = 0.5 and the outer two at -0.4, which makes a wedge and
            // not a flat line.
            var spot = view.Stage.AddChild("Spot", new Vector3(side * 0.9f, 0, side == 0 ? 0.5f : -0.4f), Vector3.Up * side * 18);
            // The figure's template is required at the moment the picture is built, so it must be
            // in the catalog by then.
            Asset.Require<Template>(FigureParts.FigureKey(enemy)).Instantiate(spot);
        }

        window.AddSparkles(Placement.Inset(40));
    }

    private static void AddHint(SceneObject root, string textKey) =>
        root.AddText("Hint", "", Lettering.White(50), Placement.BottomStrip(60, 0, 24)).Localised(textKey);
}
