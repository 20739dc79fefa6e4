/*
 * Describes the working helicopters as a table of liveries, each with four palette colours, a
 * pattern and a builder of extras. The pattern is asked for the paint of a panel, and the extras
 * add their shapes through a MeshKit. Trim, Belly, Accent and Body stand for the livery's own
 * palette, so the shared Roundel, Star and Cross change colour with the skin, while literal
 * colours stay fixed. HelicopterModels registers this list together with the others.
 */
using static Vantors.Content.Helicopters.Airframe;
using static Vantors.Content.Helicopters.Livery;

namespace Vantors.Content.Helicopters;

/// <summary>The helicopters that have a job.</summary>
internal static class WorkLiveries
{
    /// <summary>
    /// Conditions are tried from left to right: on Medic, ring 2 is Accent even above band 5.
    /// Police makes a chequer from the parity of ring plus band, so (2, -2) and (3, -1) are Trim
    /// but (2, -1) is not. Ranger adds two sines in radians: (0, 1) gives about 1.62 and is Trim,
    /// (0, -1) is Belly. Lifeguard's whole division makes stripes two rings wide: 0 and 1, then 4
    /// and 5. Pirate uses &amp; because it yields 1 for odd negative bands too, where % would yield
    /// -1.
    /// </summary>
    public static readonly Livery[] All =
    [
        new("Rescue", 0xFFC20E, 0x1F6FE0, 0xF4F6FF, 0xFFC531)
        {
            // Ring 3 is painted all the way round; behind the comma, only band -2 from ring 7 on.
            Pattern = panel => panel is (3, _) or ( > 6, -2) ? Trim : null,
            Extras = Winch,
        },
        new("Police", 0xF4F6FF, 0x22377E, 0x2B4A9E, 0xFFC531)
        {
            Pattern = panel => panel is ( > 1, -1 or -2) && (panel.Ring + panel.Band) % 2 == 0 ? Trim : null,
            Extras = Beacons,
        },
        new("Medic", 0xFFFFFF, 0x1FB866, 0xB8F0D0, 0xFF9A2E)
        {
            Pattern = panel => panel is ( > 6, -2) or (2 or 4, _) ? Accent : panel.Band > 5 ? Trim : null,
            Extras = Stretcher,
        },
        new("Ranger", 0x74A046, 0x3E5E34, 0xD8C88A, 0xFFAE1A)
        {
            Pattern = panel => (MathF.Sin(panel.Ring * 1.1f + panel.Band) + MathF.Sin(panel.Band * 0.9f - panel.Ring * 0.5f)) switch
            {
                > 0.6f => Trim,
                < -0.8f => Belly,
                _ => Body,
            },
            Extras = RocketPods,
        },
        new("Lifeguard", 0xFF8A2A, 0x12B4C8, 0xFFFFFF, 0xFFE35A)
        {
            Pattern = panel => panel.Ring / 2 % 2 == 0 && panel.Band > -3 ? Belly : null,
            Extras = Floats,
            HasSkids = false,
        },
        new("Orbiter", 0xF0F2FF, 0x39415C, 0x59628C, 0xFF8A1E)
        {
            Pattern = panel => panel is ( > 25, _) ? Trim : panel is (10 or 12, > -3) ? Accent : null,
            Extras = Boosters,
            WindowColor = 0xE8A01E,
        },
        new("Pirate", 0xA8642E, 0x3A2C54, 0xE8C890, 0xFFC531)
        {
            Pattern = panel => panel.Band == -2 ? Accent : (Body with { Finish = Finish.Matte }).Darker((panel.Band & 1) * 0.2f),
            Extras = Rigging,
        },
    ];

    public static void Star(MeshKit kit, float radius, Paint paint) =>
        kit.Prism(MeshShapes.StarOutline(radius), 0.07f, paint, bevel: 0);

    /// <summary>
    /// The star's points reach 0.22 on a disc of 0.27, which leaves a rim of 0.05. The flank's
    /// frame ends with the lambda, so it is opened afresh for each side.
    /// </summary>
    private static void Roundel(MeshKit kit, Paint disc, Paint star) => kit.Mirrored(() =>
    {
        using var flank = OnFlank(kit);
        kit.Rod(new(0, 0, -0.06f), new(0, 0, 0.02f), 0.27f, disc, 16);
        Star(kit, 0.22f, star);
    });

    private static void Winch(MeshKit kit)
    {
        Roundel(kit, Trim, Belly);
        kit.Beam(new(0.45f, 1.7f, 0.7f), new(0.92f, 1.74f, 0.7f), 0.08f, Steel);
        kit.Capsule(new(0.92f, 1.72f, 0.55f), new(0.92f, 1.72f, 0.85f), 0.1f, Belly, 8);
    }

    private static void Beacons(MeshKit kit)
    {
        Roundel(kit, Trim, Accent);
        kit.Box(new(0, 1.74f, 1.05f), new(1.3f, 0.14f, 0.3f), Steel);
        // A loop instead of Mirrored, as the two lights differ in colour: blue on the +x side,
        // amber on the other.
        foreach (var side in MeshKit.Sides)
            kit.Box(new(side * 0.38f, 1.9f, 1.05f), new(0.52f, 0.24f, 0.26f), Paint.Glow(side > 0 ? 0x2E8BFF : 0xFFAE1A), 0.09f);
        kit.Rod(new(0.75f, -0.08f, 1.7f), new(0.85f, -0.16f, 2.15f), 0.16f, Steel, 10, 0.24f);
        kit.Ball(new(0.85f, -0.16f, 2.12f), new(0.4f, 0.4f, 0.2f), Paint.Glow(0xFFF4E0));
    }

    private static void Stretcher(MeshKit kit)
    {
        kit.Mirrored(() =>
        {
            // This frame must close before the boxes below, whose positions are relative to the
            // hull and not to the flank.
            using (OnFlank(kit))
                Cross(kit);
            kit.Box(new(1.08f, -0.4f, 0.85f), new(0.36f, 0.2f, 1.1f), Accent, 0.08f);
            // It sinks 0.04 into the box beneath, whose top is at -0.3, so no gap shows.
            kit.Box(new(1.08f, -0.29f, 1.2f), new(0.28f, 0.1f, 0.28f), Body, 0.05f);
        });
        // Outside Mirrored, as it stands on the centre line. The yaw turns its faces to the sides.
        using (kit.At(new(0, 1.95f, 1.1f), yaw: 90))
            Cross(kit);
    }

    private static void Cross(MeshKit kit)
    {
        kit.Box(default, new(0.56f, 0.19f, 0.1f), Trim, 0.02f);
        kit.Box(default, new(0.19f, 0.56f, 0.1f), Trim, 0.02f);
    }

    private static void RocketPods(MeshKit kit)
    {
        Roundel(kit, Trim, 0xFFFFFF);
        kit.Rod(new(0, -0.12f, 2), new(0, -0.12f, 3.1f), 0.06f, Steel);
        kit.Ball(new(0, -0.1f, 2), 0.44f, Trim);
        kit.Mirrored(() =>
        {
            kit.Box(new(0.9f, 0.16f, 1.2f), new(0.6f, 0.08f, 0.5f), Body);
            kit.Rod(new(1.12f, -0.04f, 0.85f), new(1.12f, -0.04f, 1.7f), 0.2f, Trim, 10);
            // The pitch turns y into z, so the tips point forward out of the pod, from 1.7 to
            // 1.94. At 0.1 from the axis and 0.06 thick they stay within its radius of 0.2.
            using (kit.At(new(1.12f, -0.04f, 1.7f), pitch: 90))
                kit.Around(4, _ => kit.Rod(new(0.1f, 0, 0), new(0.1f, 0.24f, 0), 0.06f, Accent, 6, 0.01f));
        });
    }

    private static void Floats(MeshKit kit) => kit.Mirrored(() =>
    {
        kit.Capsule(new(0.95f, -0.66f, -1.2f), new(0.95f, -0.66f, 1.7f), 0.26f, Accent, 12);
        foreach (var z in (float[])[-0.9f, 1])
        {
            // The strut ends inside the float, 0.16 from its axis, and the band of radius 0.28
            // stands out from the float by 0.02.
            kit.Rod(new(0.5f, -0.05f, z), new(0.95f, -0.5f, z), 0.05f, Steel);
            kit.Rod(new(0.95f, -0.66f, z - 0.07f), new(0.95f, -0.66f, z + 0.07f), 0.28f, Trim, 12);
        }

        using var flank = OnFlank(kit);
        // Torus and Around both turn about y; the pitch lays that axis across the flank, so the
        // ring stands flat against it.
        using var upright = kit.At(new(0, 0.02f, 0.04f), pitch: 90);
        kit.Torus(default, 0.26f, 0.08f, Trim);
        kit.Around(4, _ => kit.Box(new(0.26f, 0, 0), new(0.18f, 0.18f, 0.1f), Belly));
    });

    private static void Boosters(MeshKit kit)
    {
        kit.Rod(new(0, 0.27f, 2.5f), new(0, 0.27f, 3.2f), 0.08f, Chrome, endRadius: 0.01f);
        kit.Mirrored(() =>
        {
            kit.Rod(new(0.8f, 1.62f, -1.9f), new(0.8f, 1.72f, 0.4f), 0.21f, Accent, 12);
            // Nose and nozzle each begin a little within the tube, at 0.38 and -1.85, to close the
            // joints.
            kit.Rod(new(0.8f, 1.72f, 0.38f), new(0.8f, 1.75f, 0.95f), 0.21f, Body, 12, 0.02f);
            kit.Rod(new(0.8f, 1.61f, -2.2f), new(0.8f, 1.62f, -1.85f), 0.25f, Steel, 10, 0.13f);
            kit.Rod(new(0.8f, 1.61f, -2.2f), new(0.8f, 1.58f, -2.9f), 0.17f, Paint.Glow(0x58D0FF), endRadius: 0.01f);
            // The outline's y becomes z here: the fin's root runs from -1 back to -2.1, and its
            // tip, 0.9 further out, from -2.25 to -2.6.
            using (kit.At(new(0.5f, 0.3f, -1.9f), pitch: 90))
                kit.Prism([new(0, 0.9f), new(0, -0.2f), new(0.9f, -0.7f), new(0.9f, -0.35f)], 0.08f, Trim);
        });
    }

    private static void Rigging(MeshKit kit)
    {
        kit.Rod(new(0, 0.3f, 2.4f), new(0, 0.75f, 3.3f), 0.09f, Body, endRadius: 0.04f);
        kit.Rod(new(0, 1.3f, -3), new(0, 2.35f, -3), 0.035f, Belly);
        kit.Box(new(0, 2.05f, -3.42f), new(0.04f, 0.55f, 0.8f), Trim, bevel: 0);
        // Thicker than the flag, so that it shows on both faces.
        kit.Ball(new(0, 2.08f, -3.42f), new(0.08f, 0.28f, 0.3f), 0xFFFFFF, 8);
        kit.Mirrored(() =>
        {
            kit.Rod(new(1, -0.05f, 0.95f), new(1.08f, 0.02f, 1.9f), 0.18f, Steel, 10, 0.12f);
            kit.Rod(new(1.07f, 0.01f, 1.8f), new(1.08f, 0.02f, 1.93f), 0.16f, Accent, 10);
            using var flank = OnFlank(kit);
            using var upright = kit.At(new(0, 0, 0.05f), pitch: 90);
            kit.Torus(default, 0.22f, 0.04f, Accent);
            // Spokes of 0.35 pass through the ring of 0.22 and stick out as handles.
            kit.Around(8, _ => kit.Rod(default, new(0.35f, 0, 0), 0.028f, Accent, 5));
        });
    }
}
