using Vantors.Engine.Drawing.Effects;
using static Vantors.Content.Effects.EffectLayers;

namespace Vantors.Content.Effects;

/// <summary>Rockets that climb to the height of their object, and burst there in a sheet of sky that faces along z.</summary>
internal static class Fireworks
{
    private const float Seconds = 7;
    private const float Climb = 0.5f;
    private const float ClimbSpeed = 26;

    public static Emitter[] Show(int rockets) => [.. Enumerable.Range(0, rockets).SelectMany(i => Rocket(i, i * Seconds / rockets))];

    private static IEnumerable<Emitter> Rocket(int index, float start)
    {
        var color = PartyColors[index % PartyColors.Length];
        var place = new Vector3((index * 0.618f % 1 - 0.5f) * 30, Scatter.Of(index, 1) * 11 - 3, Scatter.Of(index, 2) * 4);
        Emitter[] burst =
        [
            Flash(0xFFFFFF, 3, 0.2f),
            Glow(color, 7, 0.5f, strength: 0.4f),
            Drops(80, 0.26f, 17, 1.7f, color) with { Size = (0.17f, 0.26f), Speed = (13, 17), Drag = 2.6f, Gravity = 3, Smear = 0.14f },
            Twinkles(16, 0.7f, 5, 0xFFF4B8) with { Life = (0.8f, 1.6f) },
        ];
        var trail = Sparks(1, 0.22f, ClimbSpeed, Climb, FlameYellow).Rising(0) with
        {
            Delay = start,
            Offset = place + Vector3.Down * ClimbSpeed * Climb,
            Speed = ClimbSpeed,
            Life = Climb,
            Drag = 0,
            Gravity = 0,
        };
        return burst.Select(layer => layer with { Delay = start + Climb, Offset = place }).Append(trail);
    }
}
