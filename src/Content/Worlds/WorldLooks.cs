using Vantors.Content.Worlds.Events;
using Vantors.Engine.Drawing;
using static Vantors.Content.Worlds.WorldLook;

namespace Vantors.Content.Worlds;

/// <summary>The sky, materials and backdrop of each world, under the keys that the worlds' configuration names.</summary>
public static class WorldLooks
{
    private static readonly WorldLook[] All =
    [
        .. ClassicLooks.All,
        .. ModeLooks.All,
        .. Event("candy", CandyRealm.Realm, new Sky
        {
            Zenith = Color.Hex(0x8068F0),
            Middle = Color.Hex(0xE0A0F8),
            Horizon = Color.Hex(0xFFE0E8),
            SunLight = Lit(0xFFF0DC, 0.72f),
            SkyLight = Lit(0xD8C8FF, 0.56f),
            GroundLight = Lit(0xFFD8E8, 0.46f),
        }, glass: 0xFFD0F0, palette:
        [
            0xFFF8F4, 0xB070F0, 0x9C5C3C, 0xF0C078, 0xFFF0F4, 0xFFD4E8, 0xB8F8E0, 0xDCCCFF,
            0xFFF0B0, 0xFF80C0, 0x68D8D0, 0xFFE4C8, 0xFFA8D4, 0xFF98CC, 0x98ECC8, 0xFF94C4,
        ]),
        .. Event("dino", DinoRealm.Realm, new Sky
        {
            Zenith = Color.Hex(0x3090C0),
            Middle = Color.Hex(0x98DCD0),
            Horizon = Color.Hex(0xFFC070),
            ToSun = new(0.62f, 0.5f, -0.6f),
            SunLight = Lit(0xFFF0CC, 0.82f),
            SkyLight = Lit(0xB8D4FF, 0.58f),
            GroundLight = Lit(0xE8E4D8, 0.48f),
        }, glass: 0xFFE8A8, palette:
        [
            0xFFF4DC, 0x38984C, 0x8C7CA8, 0xC89058, 0xF8E8C8, 0xD0E8A8, 0xA8E0C8, 0xD8D0E8,
            0xF8E0A8, 0xFFB030, 0xA88058, 0xD8C098, 0xD8B858, 0x28A858, 0x78C040, 0x20B8A0,
        ]),
        .. Event("reef", ReefRealm.Realm, new Sky
        {
            Zenith = Color.Hex(0x70F0F0),
            Middle = Color.Hex(0x18A8E0),
            Horizon = Color.Hex(0x1474D0),
            ToSun = new(0.36f, 0.76f, -0.54f),
            SunLight = Lit(0xFFF4E0, 0.72f),
            SkyLight = Lit(0xA8D0FF, 0.56f),
            GroundLight = Lit(0xB8D0F8, 0.48f),
        }, glass: 0xA0F8F8, palette:
        [
            0xFFF4E8, 0xFFB838, 0x48C8C0, 0xE8C898, 0xF0F8FF, 0xB0F0F0, 0xD0F8D8, 0xE0D0FF,
            0xFFF0C8, 0xC080F8, 0xE8B860, 0xF4E0B8, 0xB890F0, 0xF890D0, 0xF8DC98, 0x1898C8,
        ]),
    ];

    public static void Register(AssetCatalog catalog)
    {
        foreach (var look in All)
        {
            var folder = $"Worlds/{look.Id}";
            catalog.AddTemplate($"{folder}/Background.prefab", look.BuildBackdrop);
            catalog.Add($"{folder}/Sky.mat", () => look.Sky);
            catalog.Add($"{folder}/Architecture.mat", () => Painted($"{look.Id} architecture", look.Palette));
            catalog.Add($"{folder}/Water.mat", () => Painted($"{look.Id} water", look.Palette));
            catalog.Add($"{folder}/Glass.mat", () => Painted($"{look.Id} glass", look.Glass) with { Tint = Color.Hex(look.Glass, 0.35f) });
        }
    }

    /// <summary>The land that has overgrown the town in a world, if any has.</summary>
    internal static Realm? RealmOf(string? worldId) => Array.Find(All, look => look.Id == worldId)?.Realm;

    /// <summary>A live event's two worlds: one for its towers, one for its chases and its lobby.</summary>
    private static WorldLook[] Event(string type, Realm realm, Sky sky, int glass, int[] palette) =>
    [
        new($"event_{type}", new(realm.Clearing), sky, glass, palette),
        new($"event_{type}_cover", new(realm.Bay), sky, glass, palette, realm),
    ];

    private static Material Painted(string name, params int[] palette) =>
        new(name) { Palette = [.. palette.Select(rgb => Color.Hex(rgb))] };
}
