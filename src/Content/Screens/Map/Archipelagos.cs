/*
 * Builds the two maps as data: each call makes a fresh Archipelago with its sea colour, the toys
 * afloat and twelve islands. An island joins one of the soils below to a trail, a landmark and a
 * list of fillers, and leaves the drawing to Island. The order of the rows is the order of the
 * stages, so moving a row moves a stage. The name also seeds the island's coast and the places of
 * its toys, so renaming one reshapes it.
 */
using static Vantors.Content.Screens.Map.Landmarks;
using static Vantors.Content.Screens.Map.Toys;
using static Vantors.Content.Screens.Map.Trail;

namespace Vantors.Content.Screens.Map;

/// <summary>One map: a sea, what floats on it, and its islands in the order of their stages.</summary>
internal sealed record Archipelago(Color Sea, Toy[] Afloat, Island[] Islands);

/// <summary>The maps, in the order of the worlds. An island's name is its text's key after "map_".</summary>
internal static class Archipelagos
{
    /// <summary>
    /// The three colours are the top, the rim and the cliff. The trail is painted in the rim's
    /// colour on the top, so the two must stand apart. Forest and Ash serve both maps, so a change
    /// to either shows in both.
    /// </summary>
    private static readonly Soil Grass = new(0x86DC52, 0xFFEAB0, 0xD89858);
    private static readonly Soil Forest = new(0x54C45C, 0xF0DCA0, 0xB87C50);
    private static readonly Soil Wheat = new(0xD0E058, 0xFFF0C0, 0xD89858);
    private static readonly Soil Sand = new(0xFFD884, 0xFFF4D0, 0xE89858);
    private static readonly Soil Paving = new(0xA8D0E8, 0xFFF0D4, 0x8490CC);
    private static readonly Soil Ash = new(0xA8849C, 0xF0C8B0, 0x74547C);
    /// <summary>
    /// The one soil whose rim is darker than its top, because a lighter trail would not show on
    /// near-white snow.
    /// </summary>
    private static readonly Soil Snow = new(0xF0F8FF, 0xB8DCFF, 0x78A8E8);
    private static readonly Soil Autumn = new(0xF0B850, 0xFFE8C0, 0xB06C54);
    private static readonly Soil Heather = new(0xB894F0, 0xF0DCFF, 0x7C5CBC);
    private static readonly Soil Moss = new(0x54CCA4, 0xDCF8E0, 0x5C7CA8);
    private static readonly Soil Asphalt = new(0x5C64B0, 0xA8B0F0, 0x444488);

    /// <summary>
    /// Fillers are dealt in turn, starting from the second, because the landmark already counts as
    /// the first toy. On gull_point the first free spot gets the green tree, then come the blue
    /// house, the palm and the red house, and the round starts again.
    /// </summary>
    public static Archipelago SunnyIsles() => new(Color.Hex(0x22A8F0), [Boat, Whale, Boat],
    [
        new("gull_point", Grass, Hook, Lighthouse, House(Red), Tree(Green), House(Blue), Palm),
        new("crate_harbour", Paving, Ring, Crane, Crates(Red), Crates(Blue), House(Teal), Crates(Orange), Tree(Green)),
        new("mill_meadows", Wheat, Snake, Windmill(Red), Haystack, Tree(Green), House(Orange), Haystack),
        new("old_town", Grass, Hook.Mirrored(), ClockTower(Red), House(Red), House(Orange, Pink), House(Red, Yellow), Tree(Green)),
        new("candy_pier", Sand, Ring.Mirrored(), FerrisWheel, Parasol(Red), Palm, Tent(Pink), Parasol(Blue), Palm),
        new("downtown", Paving, Snake.Mirrored(), Towers(Blue, Pink, Teal, White), Flats(Orange, 56), Flats(Violet, 72), Tree(Green)),
        new("oak_hollow", Forest, Ring, GreatTree(0x78DC48), Tree(0x9CE048), Pine(0x1C9858), Tree(0x28A850), Tent(Orange)),
        new("dune_kings", Sand, Hook, Pyramids, Cactus, Rock(0xE89858), Palm, Cactus),
        new("cup_park", Grass, Snake, Stadium, Tree(Green), Flats(Yellow, 52), Tree(Pink), House(Blue)),
        new("rotor_field", Wheat, Ring.Mirrored(), Airport, Crates(Teal), Tree(Green), Tent(Steel), Pine(Green)),
        new("mount_grumble", Ash, Hook.Mirrored(), Volcano, Rock(0x74547C), Palm, Crystal(Orange)),
        new("red_keep", Forest, Snake.Mirrored(), Castle(Cream, Red), Pine(0x1C9858), Tent(Red), House(Red, Stone), Pine(0x1C9858)),
    ]);

    /// <summary>
    /// As on the first map, the three trail shapes, plain and mirrored, are used twice apiece, and
    /// no two islands in a row share a shape. Keep to that when reordering, or neighbours will look
    /// alike.
    /// </summary>
    public static Archipelago TwilightReach() => new(Color.Hex(0x4C54CC), [Iceberg, Boat, Whale, Iceberg],
    [
        new("amber_landing", Autumn, Snake.Mirrored(), Windmill(Teal), Tree(Red), House(Teal, Cream, Orange), Tree(Orange), Haystack),
        new("toadstool_wood", Moss, Hook.Mirrored(), GreatTree(Violet), Toadstool(Red), Pine(0x188078), Toadstool(Violet)),
        new("lantern_hill", Forest, Ring, Pagoda(Red), Tree(Pink), House(Steel, Cream, Red), Tree(0xFFC0DC), Rock(Stone)),
        new("neon_quay", Asphalt, Hook, Towers(Violet, Teal, Pink, Lamp), Flats(Pink, 70, Lamp), Flats(Blue, 54, Lamp), Palm),
        new("smokestack", Ash, Snake, Factory, Crates(Orange), House(Steel, 0xE07850, Lamp), Crates(Teal), Rock(Steel)),
        new("moon_circus", Heather, Ring.Mirrored(), BigTop, Tent(Red), Parasol(Yellow), Tent(Blue), Tree(Teal)),
        new("frost_village", Snow, Hook.Mirrored(), ClockTower(Blue), House(White, Wood, Lamp), Pine(0x28A080, White), Snowman),
        new("star_watch", Moss, Snake.Mirrored(), Observatory, Pine(0x188078), Crystal(Glass), Rock(Stone)),
        new("last_light", Autumn, Ring, Lighthouse, Tree(Orange), House(Red, White), Pine(0x28A080), Tree(Red)),
        new("high_horn", Snow, Snake, Mountains(0x8C9CDC), Pine(0x28A080, White), Rock(Stone), Pine(0x188078, White), Tent(Orange)),
        new("cape_comet", Asphalt, Ring.Mirrored(), Rocket, Crates(Yellow), Flats(White, 48, Blue), Crystal(Teal)),
        new("ice_crown", Heather, Hook, Castle(0xD0F0FF, Blue), Crystal(Glass), Pine(White), Crystal(Pink)),
    ]);
}
