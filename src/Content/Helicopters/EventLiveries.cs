using static Vantors.Content.Helicopters.Airframe;
using static Vantors.Content.Helicopters.Livery;

namespace Vantors.Content.Helicopters;

/// <summary>The helicopters that the live events lend. Their best is near the door and the nose, which the player sees in play.</summary>
internal static class EventLiveries
{
    public static readonly Livery[] All =
    [
        new("Bonbon", 0xFF78BC, 0x40D0C0, 0xFFF8F0, 0xFFD23C)
        {
            Pattern = panel => (panel.Ring + panel.Band + 8) / 2 % 2 == 0 ? Belly : Body,
            Extras = Sweets,
            WindowColor = 0x8A48E0,
        },
        new("Pterosaur", 0x18B0A0, 0x1A6878, 0xFFE8B0, 0xFFA828)
        {
            Pattern = panel => panel.Band > 0 && panel.Ring % 3 == 0 ? Trim : null,
            Extras = BeakAndWings,
            WindowColor = 0xE8901E,
        },
        new("Bathysphere", 0xF0A030, 0x188898, 0x28B8B8, 0xFFE070)
        {
            Pattern = panel => panel.Ring is 7 or 11 or 15 or 21 ? Trim : null,
            Extras = Portholes,
            WindowColor = 0x38D0E8,
            HasSkids = false,
        },
    ];

    private static void Sweets(MeshKit kit)
    {
        kit.Rod(new(0, 0.3f, 3.3f), new(0, 0.3f, 2.45f), 0.6f, Trim, 10, 0.12f);
        kit.Mirrored(() =>
        {
            using (kit.At(new(0.95f, 0.35f, 1.35f), yaw: 80))
                kit.Target(default, 0.42f, 0.1f, Trim, Belly);

            for (var i = 0; i < 6; i++)
                kit.Ball(new(0.66f, 1.62f, 1 - i * 0.45f), new(0.3f, 0.38f, 0.3f), Paint.Gloss(Buildings.BuildingPaints.Assorted(i)), 8);
        });
    }

    private static void BeakAndWings(MeshKit kit)
    {
        kit.Rod(new(0, 0.5f, 2.1f), new(0, 0.3f, 4), 0.48f, Accent, 8, 0.04f);
        kit.Rod(new(0, 0.1f, 2.1f), new(0, -0.25f, 3.5f), 0.3f, Accent.Darker(0.15f), 8, 0.04f);
        kit.Rod(new(0, 1.45f, 1.6f), new(0, 2.2f, 0.6f), 0.3f, Accent, 6, 0.05f);
        kit.Mirrored(() =>
        {
            kit.Ball(new(0.6f, 0.85f, 1.9f), 0.42f, Paint.Gloss(0xFFFFFF));
            kit.Ball(new(0.72f, 0.86f, 1.97f), 0.22f, Steel, 8);

            // Raised and far back, or it would reach across the gunner's view.
            using var wing = kit.At(new(0.15f, 1.3f, -3.1f), roll: 38, scale: 0.58f);
            kit.Pipe([Vector3.Zero, new(1.3f, 0, 0.3f), new(2.8f, 0, -0.9f)], 0.08f, Trim);
            using (kit.At(pitch: 90))
            {
                kit.Prism([new(0, -1), new(0.8f, -0.7f), new(1.4f, -1.1f), new(1.9f, -0.7f), new(2.8f, -0.9f), new(1.3f, 0.3f),
                    new(0, 0)], 0.05f, Accent);
            }
        });
    }

    private static void Portholes(MeshKit kit)
    {
        kit.Pipe([new(0, 1.4f, 1.5f), new(0, 2.05f, 1.5f), new(0, 2.15f, 1.62f), new(0, 2.15f, 1.9f)], 0.11f, Trim);
        kit.Disc(new(0, 2.15f, 1.85f), 0.17f, 0.1f, Paint.Glow(0xB8F8FF));
        kit.Disc(new(0, 0.28f, 2.45f), 0.34f, 0.22f, Trim);
        kit.Disc(new(0, 0.28f, 2.5f), 0.26f, 0.2f, Paint.Glow(0xFFF4B8));
        kit.Mirrored(() =>
        {
            kit.Capsule(new(0.8f, -0.45f, -1.4f), new(0.8f, -0.45f, 1.3f), 0.27f, Belly);
            foreach (var z in (float[])[-1.3f, 1.2f])
            {
                using var side = kit.At(new(0.8f, 0.45f, z), yaw: 90);
                kit.Disc(default, 0.32f, 0.12f, Accent);
                kit.Disc(default, 0.23f, 0.14f, Paint.Glow(0x68E0F8));
            }
        });
    }
}
