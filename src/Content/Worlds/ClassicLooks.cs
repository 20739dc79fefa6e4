/*
 * Lists the looks of the classic levels, each joining a landscape with a sky, a glass colour, a
 * palette and, for some, weather. The landscapes are wrapped in Lazy, so listing the looks plans
 * none of them; the work happens when a look's landscape is first asked for. City, Bay, Valley and
 * Quay are held in static fields and shared by several looks, which then differ only in light,
 * colours and weather. The three farm looks each wrap a landscape of their own, because the season
 * changes its meshes and ground.
 */
using Vantors.Content.Worlds.Backdrops;
using Vantors.Engine.Drawing;
using static Vantors.Content.Worlds.WorldLook;

namespace Vantors.Content.Worlds;

/// <summary>The five places of the classic levels, each at several times of the day or the year.</summary>
internal static class ClassicLooks
{
    /// <summary>
    /// Passing the method itself, not its result, is what delays the planning. Lazy in this default
    /// form lets one thread build while others wait, then hands the same Landscape to all of them;
    /// if the plan throws, the exception is kept and thrown again on later reads. Three looks share
    /// this one, so a change made to the landscape itself would show in all three. That is why rain
    /// is set on the "city_rain" look and not on the city.
    /// </summary>
    private static readonly Lazy<Landscape> City = new(HarbourCity.Plan);
    /// <summary>
    /// Shared by "cuba" and "cuba_sunset". The time of day comes from the sky alone: the sunset
    /// lowers the sun from 0.5 to 0.4 in height, about 30 degrees down to 23, and warms the
    /// horizon. The land lies toward +z in this bay and both suns stand toward -z, so the light
    /// comes in from the sea and falls on the town's seaward walls.
    /// </summary>
    private static readonly Lazy<Landscape> Bay = new(TropicalBay.Plan);
    /// <summary>
    /// Shared by "winter" and "winter_night", so the snow on the ground has to suit both skies. The
    /// night look still has a strong sun light, 0.78 against 0.9 by day; the dark comes from the
    /// deep sky colours and from Night at 0.9. Lowering the light as well would darken the models
    /// themselves.
    /// </summary>
    private static readonly Lazy<Landscape> Valley = new(AlpineValley.Plan);
    /// <summary>
    /// Shared by "street", "street_morning" and "street_rain". The morning sky leaves Night unset,
    /// so it keeps the value a new Sky starts with, while the other two set 0.85 and 0.9. It is
    /// also the one sky written out below whose sun stands at negative x, so its light falls from
    /// the opposite side of the quay.
    /// </summary>
    private static readonly Lazy<Landscape> Quay = new(NightQuay.Plan);

    /// <summary>
    /// Each read builds the whole array anew, with new looks and new Lazy wrappers for the farms. A
    /// caller that reads All twice and uses a farm from each plans that farm twice, so read it once
    /// and keep the array; the shared landscapes above survive either way. Where a palette is given
    /// it has sixteen colours, and "default" passes an empty one. Sun directions are written close
    /// to unit length, such as (0.45, 0.6, -0.66) at about 0.999; keep new ones so. "cottages" sets
    /// no SkyLight and so follows the default of Sky.
    /// </summary>
    public static WorldLook[] All =>
    [
        new("default", City, Sky.Day, Glass: 0x9FE0FF, Palette: []),
        new("city_rain", City, new Sky
        {
            Zenith = Color.Hex(0x4868B8),
            Middle = Color.Hex(0x88A8D8),
            Horizon = Color.Hex(0xC8DCEC),
            ToSun = new(0.45f, 0.6f, -0.66f),
            SunLight = Lit(0xFFF4E0, 0.68f),
            SkyLight = Lit(0xB8D0FF, 0.64f),
            GroundLight = Lit(0xC8D0E8, 0.48f),
            Night = 0.3f,
        }, Glass: 0xB0E0FF, Palette:
        [
            0xF4F6FA, 0xFFB828, 0x48B090, 0xD8A070, 0xFFF4E0, 0xFFE8B0, 0xB8ECD8, 0xFFD8E0,
            0xFFF0D0, 0x9868E0, 0x7C90C0, 0xCCD4E8, 0x98A8D0, 0x38B060, 0x68C060, 0x48A8E0,
        ]) { Weather = Weather.Rain },
        new("city_night", City, new Sky
        {
            Zenith = Color.Hex(0x0C1458),
            Middle = Color.Hex(0x2030A0),
            Horizon = Color.Hex(0x5058C8),
            ToSun = new(0.55f, 0.5f, -0.66f),
            SunLight = Lit(0xFFE4B8, 0.8f),
            SkyLight = Lit(0xA8B8FF, 0.56f),
            GroundLight = Lit(0xFFD8C0, 0.52f),
            Night = 0.9f,
        }, Glass: 0xC0C8FF, Palette:
        [
            0xF4F0FF, 0x9058E8, 0xF0C890, 0xD89868, 0xFFE8C0, 0xFFE8B8, 0xA8ECE0, 0xFFD0E8,
            0xFFF0C8, 0xFF80C0, 0x8088C8, 0xD0C8E8, 0x9090C8, 0x38B070, 0x58B878, 0x40A0F0,
        ]),
        new("cuba", Bay, new Sky
        {
            Zenith = Color.Hex(0x1484E8),
            Middle = Color.Hex(0x58CCF8),
            Horizon = Color.Hex(0xFFF0E4),
            ToSun = new(0.6f, 0.5f, -0.62f),
            SunLight = Lit(0xFFEED0, 0.8f),
            SkyLight = Lit(0xB8CCFF, 0.56f),
            GroundLight = Lit(0xF0D0F0, 0.48f),
        }, Glass: 0x9CF5E0, Palette:
        [
            0xFFF8F4, 0x14C0B8, 0xFFC050, 0xE8A868, 0xFFF4E8, 0x90ECF0, 0xFFD0E0, 0xB8F4C0,
            0xFFE0B0, 0xFF8CB8, 0x5CB0D0, 0xFFE0D0, 0xF0A878, 0x38C058, 0xFFE4A0, 0x20D8D8,
        ]),
        new("cuba_sunset", Bay, new Sky
        {
            Zenith = Color.Hex(0x6858D0),
            Middle = Color.Hex(0xF098B8),
            Horizon = Color.Hex(0xFFD088),
            ToSun = new(0.7f, 0.4f, -0.6f),
            SunLight = Lit(0xFFDCA8, 0.9f),
            SkyLight = Lit(0xD0D0FF, 0.62f),
            GroundLight = Lit(0xFFE4D0, 0.52f),
            Night = 0.2f,
        }, Glass: 0xFFE0C0, Palette:
        [
            0xFFF8F0, 0x8060D8, 0x58C8C0, 0xE0A068, 0xFFF0E0, 0xC0ECFF, 0xFFF0C0, 0xC8F4D8,
            0xE8DCFF, 0xFFB838, 0x6898D0, 0xFFE0D0, 0xE8A080, 0x40B060, 0xFFDCA0, 0x30C8D8,
        ]),
        new("winter", Valley, new Sky
        {
            Zenith = Color.Hex(0x2A6CE0),
            Middle = Color.Hex(0x78BCFA),
            Horizon = Color.Hex(0xE0ECFF),
            ToSun = new(0.58f, 0.54f, -0.58f),
            SunLight = Lit(0xFFF0D0, 0.9f),
            SkyLight = Lit(0xB0D0FF, 0.58f),
            GroundLight = Lit(0xD8DCFF, 0.48f),
        }, Glass: 0xD0ECFF, Palette:
        [
            0xF8FBFF, 0x3C68D0, 0xA8704C, 0xDCA468, 0xFFF0DC, 0xFFE8C0, 0xC0E0FF, 0xE0D4FF,
            0xC8F0E0, 0x28A890, 0x8098C8, 0xD4DCF0, 0xF4F9FF, 0x1F9C78, 0xF4F9FF, 0x98DCFA,
        ]),
        new("winter_night", Valley, new Sky
        {
            Zenith = Color.Hex(0x101858),
            Middle = Color.Hex(0x183C98),
            Horizon = Color.Hex(0x3898B8),
            ToSun = new(0.5f, 0.52f, -0.66f),
            SunLight = Lit(0xFFE4B8, 0.78f),
            SkyLight = Lit(0xA0B8FF, 0.54f),
            GroundLight = Lit(0xFFE0C8, 0.52f),
            Night = 0.9f,
        }, Glass: 0xC0F0FF, Palette:
        [
            0xF8FBFF, 0x20A078, 0xC08858, 0xE0A868, 0xFFE8C0, 0xFFE4A8, 0xFFF0D8, 0xFFDCC8,
            0xF0F0B8, 0xFFB838, 0x8098C8, 0xD4DCF0, 0xF4F9FF, 0x1F9C78, 0xF4F9FF, 0x98DCFA,
        ]),
        new("cottages", new(() => Farmland.Plan(Season.Summer)), new Sky
        {
            Zenith = Color.Hex(0x2C80E8),
            Middle = Color.Hex(0x74C4F8),
            Horizon = Color.Hex(0xF4F4DC),
            ToSun = new(0.5f, 0.6f, -0.62f),
            SunLight = Lit(0xFFECC4, 0.78f),
            GroundLight = Lit(0xE0DCC8, 0.42f),
        }, Glass: 0xB0E8FF, Palette:
        [
            0xE4E0F0, 0x2C9C8C, 0xD89868, 0xE0AC6C, 0xFFF4E0, 0xA8DCFF, 0xA8ECD0, 0xD4C8FF,
            0xFFE8A8, 0xFFB83C, 0x8FA6D0, 0xF0D8A8, 0x5878D0, 0x50BC48, 0x8CD45C, 0x40C0F0,
        ]),
        new("cottages_autumn", new(() => Farmland.Plan(Season.Autumn)), new Sky
        {
            Zenith = Color.Hex(0x4880E0),
            Middle = Color.Hex(0xA8C0F0),
            Horizon = Color.Hex(0xFFE0B8),
            ToSun = new(0.66f, 0.48f, -0.58f),
            SunLight = Lit(0xFFE8C0, 0.84f),
            SkyLight = Lit(0xC0D0FF, 0.6f),
            GroundLight = Lit(0xF0D8C8, 0.44f),
        }, Glass: 0xFFE8C0, Palette:
        [
            0xECE0E8, 0x3878C8, 0xC88860, 0xD8A060, 0xFFF0DC, 0xC0E0FF, 0xC8ECD8, 0xE0D0FF,
            0xFFF0C8, 0x9868D8, 0x8FA6D0, 0xE8CCA0, 0x7068C0, 0xE8A838, 0xBCC45C, 0x50A8E0,
        ]) { Weather = Weather.Leaves },
        new("cottages_snow", new(() => Farmland.Plan(Season.Winter)), new Sky
        {
            Zenith = Color.Hex(0x3878E0),
            Middle = Color.Hex(0x90C0F8),
            Horizon = Color.Hex(0xDCECFF),
            ToSun = new(0.58f, 0.52f, -0.6f),
            SunLight = Lit(0xFFF4E0, 0.92f),
            SkyLight = Lit(0xA0D0FF, 0.66f),
            GroundLight = Lit(0xD8DCFF, 0.48f),
        }, Glass: 0xD0ECFF, Palette:
        [
            0xC8D0EC, 0x2880C8, 0xB87850, 0xC88C58, 0xFFF4E0, 0x78C8F0, 0x88DCC0, 0xC0B0FF,
            0xFFD470, 0x28A890, 0x8098C8, 0xC8D4F0, 0xF4F9FF, 0x58B8A0, 0xE4EEFF, 0x98DCFA,
        ]) { Weather = Weather.Snow },
        new("street", Quay, new Sky
        {
            Zenith = Color.Hex(0x1C2078),
            Middle = Color.Hex(0x6840C0),
            Horizon = Color.Hex(0xF078A0),
            ToSun = new(0.55f, 0.5f, -0.66f),
            SunLight = Lit(0xFFE4C8, 0.56f),
            SkyLight = Lit(0x98A0FF, 0.58f),
            GroundLight = Lit(0xF8A8C8, 0.42f),
            Night = 0.85f,
        }, Glass: 0xC0C8FF, Palette:
        [
            0xF0ECFA, 0x19B5B0, 0xE0A088, 0xE0A870, 0xFFF0DC, 0x98C4FF, 0x88E0D0, 0xC4B0FF,
            0xFFDC98, 0xFFB030, 0x7C8CC0, 0xC4BCE0, 0x8C90C4, 0x38B070, 0x58B878, 0x3858C8,
        ]),
        new("street_morning", Quay, new Sky
        {
            Zenith = Color.Hex(0x3888E8),
            Middle = Color.Hex(0x98D0F8),
            Horizon = Color.Hex(0xFFE4C0),
            ToSun = new(-0.5f, 0.52f, -0.7f),
            SunLight = Lit(0xFFE4B8, 0.62f),
            SkyLight = Lit(0xB8D4FF, 0.52f),
            GroundLight = Lit(0xF0E0D0, 0.44f),
        }, Glass: 0xB0E8FF, Palette:
        [
            0xFFF8F0, 0x2C80E0, 0xE8A878, 0xE0B074, 0xFFF4E0, 0x90D0FF, 0xFFC8A8, 0xA0E0B0,
            0xFFE090, 0x20B8A8, 0x8FA6D0, 0xE4D8D8, 0xA8B0D8, 0x48BC50, 0x78C860, 0x38B0F0,
        ]),
        new("street_rain", Quay, new Sky
        {
            Zenith = Color.Hex(0x102860),
            Middle = Color.Hex(0x2068A8),
            Horizon = Color.Hex(0x58C0C8),
            ToSun = new(0.55f, 0.5f, -0.66f),
            SunLight = Lit(0xFFECD8, 0.56f),
            SkyLight = Lit(0x90C0F8, 0.58f),
            GroundLight = Lit(0xC8D8F0, 0.44f),
            Night = 0.9f,
        }, Glass: 0xB0F0F0, Palette:
        [
            0xECF4FA, 0xE868B8, 0xC09888, 0xD0A070, 0xFFF0DC, 0xFFE0B0, 0xD0D8FF, 0xB0E8E8,
            0xFFD8D8, 0xFFB030, 0x7090B8, 0xB0C4DC, 0x7898C0, 0x38B080, 0x58B888, 0x2870B8,
        ]) { Weather = Weather.Rain },
    ];
}
