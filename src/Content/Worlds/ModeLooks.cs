using Vantors.Content.Worlds.Backdrops;
using Vantors.Engine.Drawing;
using static Vantors.Content.Worlds.WorldLook;

namespace Vantors.Content.Worlds;

/// <summary>The worlds of the chases and of the giants' fights.</summary>
internal static class ModeLooks
{
    private static readonly Lazy<Landscape> GiantsBay = new(TownBay.Thundery);

    public static WorldLook[] All =>
    [
        new("boss_mode_default", new(Lagoon.Evening), new Sky
        {
            Zenith = Color.Hex(0x4858D0),
            Middle = Color.Hex(0xA890E8),
            Horizon = Color.Hex(0xF0C8D0),
            ToSun = new(0.62f, 0.5f, 0.6f),
            SunLight = Lit(0xFFE0B0, 0.78f),
            SkyLight = Lit(0xB8C4FF, 0.6f),
            GroundLight = Lit(0xE8C8E8, 0.48f),
            Night = 0.2f,
        }, Glass: 0xB8E8FF, Palette:
        [
            0xFFF6EC, 0x14A8B0, 0xE89870, 0xE0AC70, 0xFFF0DC, 0x98CCFF, 0x8CE4CC, 0xC8B8FF,
            0xFFDC88, 0xFFB030, 0x8C9CD0, 0xE0CCCC, 0xE88058, 0x48B458, 0x80C860, 0x40B4F0,
        ]),
        new("boss_mode_noon", new(Lagoon.Noon), new Sky
        {
            Zenith = Color.Hex(0x1484E8),
            Middle = Color.Hex(0x60C8F8),
            Horizon = Color.Hex(0xE8F8F8),
            ToSun = new(0.4f, 0.74f, 0.54f),
            SunLight = Lit(0xFFF4D8, 0.74f),
            SkyLight = Lit(0xC8DCFF, 0.62f),
            GroundLight = Lit(0xFFE8D0, 0.5f),
        }, Glass: 0xA8F0E8, Palette:
        [
            0xFFFAF4, 0x2C7CE0, 0xF8D8B0, 0xE8BC88, 0xFFFAF0, 0xF4F8FF, 0xC0F0E8, 0xFFDCE0,
            0xFFF0C0, 0xFF9AC0, 0x88A8D8, 0xF8E4C8, 0xF09860, 0x48C058, 0x98D860, 0x20D0E0,
        ]),
        new("boss_mode_night", new(Lagoon.Night), new Sky
        {
            Zenith = Color.Hex(0x101858),
            Middle = Color.Hex(0x243C9C),
            Horizon = Color.Hex(0x4880C8),
            ToSun = new(0.5f, 0.62f, 0.6f),
            SunLight = Lit(0xFFF0D8, 0.68f),
            SkyLight = Lit(0xB0C0FF, 0.64f),
            GroundLight = Lit(0xFFC8A0, 0.46f),
            Night = 0.9f,
        }, Glass: 0xFFE8A0, Palette:
        [
            0xE8ECFA, 0x19B5B0, 0xC898A0, 0xD0A078, 0xF0E8E0, 0x88B4F8, 0x80D0D0, 0xB0A0F8,
            0xF0D098, 0xFFB030, 0x7080B8, 0xA8A8D8, 0x7078B8, 0x289878, 0x389878, 0x3070D8,
        ]),
        new("boss_mode_winter", new(Lagoon.Winter), new Sky
        {
            Zenith = Color.Hex(0x3C70D0),
            Middle = Color.Hex(0x90BCF0),
            Horizon = Color.Hex(0xFFE8DC),
            ToSun = new(0.64f, 0.48f, 0.6f),
            SunLight = Lit(0xFFECD0, 0.78f),
            SkyLight = Lit(0xB8D4FF, 0.6f),
            GroundLight = Lit(0xE0E4FF, 0.52f),
            Night = 0.2f,
        }, Glass: 0xD0ECFF, Palette:
        [
            0xF8FBFF, 0x3C68D0, 0xC08868, 0xDCA468, 0xFFF0DC, 0xFFE8C0, 0xC0E0FF, 0xE0D4FF,
            0xC8F0E0, 0x28A890, 0x8098C8, 0xDCE4F4, 0xF4F9FF, 0xC8E8E8, 0xF4F9FF, 0x98DCFA,
        ]),
        new("cover_mode_default", new(TownBay.Northern), Sky.Day with
        {
            ToSun = new(0.42f, 0.7f, -0.58f),
            SunLight = Lit(0xFFEEC8, 0.72f),
        }, Glass: 0x9FE0FF, Palette:
        [
            0xFAF6F0, 0x10A8B8, 0xE8A878, 0xE0B074, 0xFFF4E0, 0x9CD8FF, 0x8FE8D4, 0xC8C0FF,
            0xFFE090, 0xF5B83D, 0x8FA6D0, 0xE4D0C4, 0xF09058, 0x4CBF4A, 0x84D058, 0x38B8F0,
        ]),
        new("cover_mode_light", new(TownBay.Southern), new Sky
        {
            Zenith = Color.Hex(0x4C88E8),
            Middle = Color.Hex(0xA8C4F8),
            Horizon = Color.Hex(0xFFDCB8),
            ToSun = new(0.66f, 0.5f, -0.56f),
            SunLight = Lit(0xFFE6B8, 0.82f),
            SkyLight = Lit(0xC0CCFF, 0.58f),
            GroundLight = Lit(0xFFD0D8, 0.46f),
        }, Glass: 0xA8F0E8, Palette:
        [
            0xFFFAF4, 0x2C7CE0, 0xF4DCC0, 0xE8BC88, 0xFFFAF0, 0xF4F8FF, 0xC0F0E8, 0xFFDCE0,
            0xFFF0D0, 0xFF9AC0, 0x88A8D8, 0xF0DCD4, 0x4C9CE0, 0x58B860, 0xA8D068, 0x30D0D8,
        ]),
        new("cover_mode_night", new(TownBay.Lamplit), new Sky
        {
            Zenith = Color.Hex(0x141860),
            Middle = Color.Hex(0x3838A8),
            Horizon = Color.Hex(0xC068B8),
            ToSun = new(0.3f, 0.72f, -0.62f),
            SunLight = Lit(0xFFDCC0, 0.47f),
            SkyLight = Lit(0x8C9CFF, 0.56f),
            GroundLight = Lit(0xFFB8A0, 0.42f),
            Night = 0.9f,
        }, Glass: 0xC0C8FF, Palette:
        [
            0xE8E4FA, 0x19B5B0, 0xC890A8, 0xC89878, 0xF0E4E0, 0x80A8F8, 0x70C8D0, 0xA890F0,
            0xF0C890, 0xFFB030, 0x7080B8, 0xB0A8D8, 0x6868B8, 0x289878, 0x389878, 0x2850B8,
        ]),
        new("cover_mode_winter", new(TownBay.Snowbound), new Sky
        {
            Zenith = Color.Hex(0x3C78DC),
            Middle = Color.Hex(0x98C4F4),
            Horizon = Color.Hex(0xF0F0FF),
            ToSun = new(0.46f, 0.68f, -0.56f),
            SunLight = Lit(0xFFF4E0, 0.68f),
            SkyLight = Lit(0xB8D8FF, 0.62f),
            GroundLight = Lit(0xE0E8FF, 0.52f),
            Night = 0.3f,
        }, Glass: 0xD0ECFF, Palette:
        [
            0xF8FBFF, 0x3C68D0, 0xC88C70, 0xC89C70, 0xFFF0DC, 0xFFDCA0, 0xA8D8F8, 0xD8C0F8,
            0xA8E4C8, 0x28A890, 0x8098C8, 0xECF2FC, 0xF4F9FF, 0xA4DCD0, 0xF4F9FF, 0x98DCFA,
        ]),
        new("destroy_boss_world_default", GiantsBay, new Sky
        {
            Zenith = Color.Hex(0x3838A8),
            Middle = Color.Hex(0x8878D8),
            Horizon = Color.Hex(0xFFC8B8),
            ToSun = new(0.72f, 0.52f, -0.46f),
            SunLight = Lit(0xFFE0A8, 0.88f),
            SkyLight = Lit(0xB8B8FF, 0.54f),
            GroundLight = Lit(0xF8C8C8, 0.44f),
        }, Glass: 0xFFE0B0, Palette:
        [
            0xFFF6EC, 0x18A0A8, 0xE8A070, 0xE0AC70, 0xFFF0D8, 0xA8D4F8, 0xA0E4C8, 0xD8C0F8,
            0xFFDC88, 0xFFB040, 0x8894C8, 0xE8D0C0, 0x6878C8, 0x68B848, 0x98CC58, 0x2C90D8,
        ]),
        new("destroy_boss_world_night", GiantsBay, new Sky
        {
            Zenith = Color.Hex(0x0C1458),
            Middle = Color.Hex(0x2038A0),
            Horizon = Color.Hex(0x5870D8),
            ToSun = new(0.72f, 0.52f, -0.46f),
            SunLight = Lit(0xFFF0D8, 0.66f),
            SkyLight = Lit(0x88A0FF, 0.5f),
            GroundLight = Lit(0x90D8E0, 0.38f),
            Night = 1,
        }, Glass: 0xC0E0FF, Palette:
        [
            0xF0F4FF, 0x18A0A8, 0xC89080, 0xE0AC70, 0xFFF0D8, 0x88B4F8, 0x80D8C8, 0xB8A8F8,
            0xF0D088, 0xFFB040, 0x7080C0, 0xA8B0D8, 0x4858B0, 0x309868, 0x388870, 0x2050B8,
        ]),
    ];
}
