/*
 * Paints an endless drifting town from the clock alone, with no state of its own. Clouds come
 * first, then the rows from far to near, so nearer houses cover what lies behind. Clouds and
 * houses are numbered along an unbounded line, and that number seeds Scatter, so a shape stays the
 * same while it crosses the screen.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Loading;

/// <summary>
/// Clouds and rows of houses that drift by. They follow the run's clock, so one loading screen takes over from another unseen.
/// </summary>
internal sealed class Skyline : Widget
{
    private const float CloudPitch = 520;
    private const float WindowPitch = 44;

    /// <summary>
    /// The order is the painting order, far to near. Nearer rows are lower and faster, which gives
    /// depth.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(Pitch: 130, Height: 520, Speed: 14, Color.Hex(0x9CD0FA), Color.Hex(0xC4EAFF), Windows: Color.Clear),
        new(Pitch: 170, Height: 410, Speed: 32, Color.Hex(0x6C9CF0), Color.Hex(0x94C4FA), Color.Hex(0xD8F0FF, 0.55f)),
        new(Pitch: 220, Height: 290, Speed: 64, Color.Hex(0x3C50B8), Color.Hex(0x283078), Color.Hex(0xFFE08A, 0.9f)),
    ];

    protected override void Paint(in Brush brush)
    {
        PaintClouds(brush);
        foreach (var row in Rows)
        {
            var travelled = Time.UnscaledNow * row.Speed;
            // Starts a house or more left of the edge and ends one pitch past the right, so none
            // pops in. With pitch 130 and 280 travelled, the first is house 1, at -150. Adding the
            // pitch to the seed keeps the rows from repeating one another.
            for (var house = (int)(travelled / row.Pitch) - 1; house * row.Pitch - travelled < Size.X + row.Pitch; house++)
                PaintHouse(brush, row, house + (int)row.Pitch, new Vector2(house * row.Pitch - travelled, -30) - Size / 2);
        }
    }

    private static void PaintHouse(in Brush brush, Row row, int house, Vector2 foot)
    {
        var size = new Vector2(row.Pitch * (0.86f + 0.2f * Scatter.Of(house, 0)), row.Height * (0.6f + 0.55f * Scatter.Of(house, 1)));
        var roof = foot + new Vector2(0, size.Y);
        var top = new Coat(row.Top, row.Top);
        // One number decides both: above 0.6 a mast and a block, above 0.3 the block alone, else a
        // bare roof. Both are centred on the roof line, and the body painted next hides their
        // lower halves.
        if (Scatter.Of(house, 2) > 0.6f)
            brush.Box(Area.Around(roof, new Vector2(8, 150)), top, radius: 4);
        if (Scatter.Of(house, 2) > 0.3f)
            brush.Box(Area.Around(roof, new Vector2(size.X * 0.5f, 56)), top, radius: 8);
        brush.Box(Area.Around((foot + roof) / 2, size), new Coat(row.Top, row.Bottom), radius: 10);
        brush.Box(Area.Around(roof, new Vector2(size.X + 14, 16)), top, radius: 6);
        if (row.Windows.A > 0)
            PaintWindows(brush, row.Windows, house, roof, size);
    }

    private static void PaintWindows(in Brush brush, Color color, int house, Vector2 roof, Vector2 size)
    {
        // A house of 220 by 290 gets 4 columns and 5 floors.
        var (columns, floors) = ((int)(size.X / WindowPitch - 0.4f), (int)(size.Y / WindowPitch) - 1);
        for (var i = 0; i < columns * floors; i++)
        {
            // About a third are lit. Traits start at 3, as 0 to 2 shape the house.
            var pane = color.WithAlpha(color.A * (Scatter.Of(house, 3 + i) > 0.68f ? 1 : 0.12f));
            // Centres the columns, and fills floors downwards from one pitch below the roof.
            var place = roof + new Vector2(i % columns - (columns - 1) / 2f, -1 - i / columns) * WindowPitch;
            brush.Box(Area.Around(place, new Vector2(22, 26)), new Coat(pane, pane), radius: 5);
        }
    }

    private void PaintClouds(in Brush brush)
    {
        var travelled = Time.UnscaledNow * 22;
        for (var cloud = (int)(travelled / CloudPitch) - 1; cloud * CloudPitch - travelled < Size.X + CloudPitch; cloud++)
        {
            // Odd clouds fly higher than even ones. The bit test also works for cloud -1, where a
            // remainder would be negative.
            var place = new Vector2(cloud * CloudPitch - travelled - Size.X / 2,
                Size.Y * ((cloud & 1) * 0.3f + 0.14f * Scatter.Of(cloud, 0)));
            var faded = brush.Tinted(Color.White.WithAlpha(0.82f + 0.18f * Scatter.Of(cloud, 1)));
            Icons.Cloud.Paint(faded, Area.Around(place, new Vector2(240 + 170 * Scatter.Of(cloud, 2))));
        }
    }

    private sealed record Row(float Pitch, float Height, float Speed, Color Top, Color Bottom, Color Windows);
}
