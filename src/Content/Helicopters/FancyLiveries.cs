using static Vantors.Content.Helicopters.Airframe;
using static Vantors.Content.Helicopters.Livery;

namespace Vantors.Content.Helicopters;

/// <summary>The helicopters that are dressed up as something else.</summary>
internal static class FancyLiveries
{
    public static readonly Livery[] All =
    [
        new("Tiger", 0xFF9420, 0x2A2C44, 0xFFF4E0, 0xFFA8B8)
        {
            Pattern = panel => panel.Ring % 2 == 1 && panel.Ring < 26 && panel.Band > panel.Ring * 7 % 3 - 3 ? Trim : null,
            Extras = Whiskers,
        },
        new("Shark", 0x4A8CD8, 0x2A4C8C, 0xF4F6FF, 0xFF7A98)
        {
            Pattern = panel => panel is ( >= 21, -2 or -3) ? Accent : panel is (10 or 12 or 14, >= -1 and <= 1) ? Trim : null,
            Extras = Fins,
        },
        new("Bumblebee", 0xFFD21E, 0x33284C, 0xFFE98A, 0xFFFFFF)
        {
            Pattern = panel => panel.Ring / 2 % 2 == 1 ? Trim : Body,
            Extras = Feelers,
        },
        new("Royal", 0xFFC531, 0x6A2CC8, 0xFFF4E0, 0x3CE0D0)
        {
            Pattern = panel => panel.Band == -2 ? Trim : panel.Band > -2 && (panel.Ring + panel.Band) % 2 == 0 ? Body.Lighter(0.35f) : null,
            Extras = Crown,
            WindowColor = 0x5A2CA8,
        },
        new("Neon", 0x2E2866, 0x4A3CA8, 0x3C3488, 0xFF4AD8)
        {
            Pattern = panel => panel.Band is -2 or 6 ? Paint.Glow(0x28E0F0) : panel.Ring is 3 or 5 or 13 or 21 ? Paint.Glow(Accent) : null,
            Extras = LightRings,
            WindowColor = 0xC02CB8,
            HasSkids = false,
        },
        new("Roadster", 0x7A3CE0, 0x2A2C44, 0xFFD23C, 0xFF7A1E)
        {
            Pattern = panel => (panel.Ring - (panel.Band & 1) * 4 - Math.Abs(panel.Band + 2)) switch
            {
                > 16 => Belly,
                > 8 => Accent,
                _ => Body,
            },
            Extras = Exhausts,
        },
        new("Dragon", 0x2FB86A, 0x1A7A62, 0xFFE08A, 0xB45CFF)
        {
            Pattern = panel => panel.Band < -2 ? Belly.Darker(panel.Ring % 2 * 0.15f) : Body.Lighter((panel.Ring + panel.Band & 1) * 0.22f),
            Extras = Horns,
            WindowColor = 0xE8901E,
        },
        new("Sundae", 0x8CE8D0, 0x8A4A34, 0xFFF4E0, 0xFF8AC0)
        {
            Pattern = panel => panel.Band > panel.Ring * 5 % 4 - 1 ? Accent : null,
            Extras = Toppings,
        },
    ];

    private static void Eyes(MeshKit kit) => kit.Mirrored(() =>
    {
        kit.Ball(new(0.5f, 0.8f, 2.05f), 0.36f, Paint.Gloss(0xFFFFFF));
        kit.Ball(new(0.58f, 0.81f, 2.14f), 0.2f, Steel, 8);
    });

    /// <summary>A fin in the plane of the keel; the outline's x runs toward the tail.</summary>
    private static void Fin(MeshKit kit, Vector3 root, float roll, float size, Paint paint)
    {
        using var leaning = kit.At(root, roll: roll, scale: size);
        using var alongKeel = kit.At(yaw: 90);
        kit.Prism([new(-0.5f, 0), new(0.4f, 0), new(0.35f, 0.45f), new(0.6f, 1), new(0, 0.65f)], 0.12f, paint, 0.04f);
    }

    private static void Whiskers(MeshKit kit)
    {
        kit.Ball(new(0, 0.42f, 2.56f), new(0.32f, 0.22f, 0.2f), Accent);
        kit.Pipe([new(0, 1.3f, -4.6f), new(0, 1.1f, -5), new(0, 1.2f, -5.3f), new(0, 1.6f, -5.4f)], 0.09f, Body);
        kit.Ball(new(0, 1.65f, -5.4f), 0.28f, Trim, 8);
        kit.Mirrored(() =>
        {
            kit.Ball(new(0.62f, 1.78f, 1.05f), new(0.55f, 0.62f, 0.2f), Body);
            kit.Ball(new(0.62f, 1.78f, 1.12f), new(0.32f, 0.38f, 0.12f), Accent, 8);
            kit.Ball(new(0.2f, 0.2f, 2.46f), new(0.46f, 0.36f, 0.34f), Belly);
            for (var i = -1; i <= 1; i++)
                kit.Rod(new(0.3f, 0.22f, 2.5f), new(0.95f, 0.24f + i * 0.16f, 2.4f), 0.014f, Trim, 4);
        });
    }

    private static void Fins(MeshKit kit)
    {
        Eyes(kit);
        Fin(kit, new(0, 1.5f, -2), 0, 0.9f, Body);
        kit.Mirrored(() =>
        {
            Fin(kit, new(0.75f, 0.25f, 1.1f), -115, 0.6f, Body);
            Vector3[] jaw =
            [
                new(0.81f, 0.36f, 1.5f), new(0.76f, 0.34f, 1.72f), new(0.68f, 0.3f, 1.94f),
                new(0.58f, 0.28f, 2.15f), new(0.44f, 0.25f, 2.34f),
            ];
            foreach (var tooth in jaw)
                kit.Rod(tooth, tooth + new Vector3(-0.03f, -0.26f, 0), 0.09f, Belly, 6, 0.005f);
        });
    }

    private static void Feelers(MeshKit kit)
    {
        kit.Rod(new(0, 1.3f, -4.6f), new(0, 1.3f, -5.4f), 0.13f, Trim, endRadius: 0.005f);
        kit.Mirrored(() =>
        {
            kit.Pipe([new(0.35f, 1.45f, 1.3f), new(0.45f, 1.95f, 1.5f), new(0.65f, 2.15f, 1.9f)], 0.035f, Trim);
            kit.Ball(new(0.65f, 2.15f, 1.9f), 0.26f, Body, 8);
            using (kit.At(new(0.4f, 1.6f, -1.5f), yaw: -28, pitch: 18))
                kit.Ball(new(0, 0, -0.9f), new(0.9f, 0.07f, 1.9f), Paint.Pane(0xC8ECFF), 12);
        });
    }

    private static void Crown(MeshKit kit)
    {
        kit.Mirrored(() =>
        {
            using (OnFlank(kit))
                kit.Ball(default, new(0.4f, 0.56f, 0.2f), Accent, 4);
        });
        using var onBrow = kit.At(new(0, 1.58f, 1.15f), pitch: 14);
        kit.Torus(new(0, 0.05f, 0), 0.42f, 0.1f, Belly);
        kit.Ball(new(0, 0.25f, 0), new(0.74f, 0.55f, 0.74f), Trim);
        kit.Around(6, _ =>
        {
            kit.Rod(new(0.38f, 0.05f, 0), new(0.52f, 0.55f, 0), 0.16f, Body, 5, 0.02f);
            kit.Ball(new(0.52f, 0.58f, 0), 0.14f, Accent, 6);
        });
    }

    private static void LightRings(MeshKit kit) => kit.Mirrored(() =>
    {
        Fin(kit, new(0.5f, 1.4f, -1.8f), -35, 0.85f, Paint.Glow(Accent));
        foreach (var z in (float[])[-1.3f, 1.35f])
        {
            kit.Rod(new(0.85f, -0.36f, z), new(0.75f, 0, z), 0.36f, Trim, 12, 0.15f);
            kit.Torus(new(0.85f, -0.38f, z), 0.36f, 0.06f, Paint.Glow(0x28E0F0));
        }
    });

    private static void Exhausts(MeshKit kit)
    {
        kit.Box(new(0, 1.8f, 1), new(0.6f, 0.34f, 0.6f), Chrome, 0.08f);
        kit.Box(new(0, 2.05f, -2.9f), new(1.8f, 0.07f, 0.5f), Accent, 0.03f);
        kit.Mirrored(() =>
        {
            kit.Rod(new(0.16f, 2.02f, 0.9f), new(0.16f, 2.05f, 1.45f), 0.12f, Accent, endRadius: 0.16f);
            kit.Beam(new(0.15f, 1.4f, -2.7f), new(0.4f, 2.05f, -2.9f), 0.06f, Chrome);
            for (var i = 0; i < 3; i++)
            {
                var (x, z) = (0.86f - i * 0.07f, -1 - i * 0.24f);
                kit.Pipe([new(x - 0.15f, 0.3f, z), new(x + 0.08f, 0.36f, z), new(x + 0.16f, 0.95f, z - 0.4f)], 0.065f, Chrome, 8);
                kit.Rod(new(x + 0.16f, 0.93f, z - 0.39f), new(x + 0.19f, 1.2f, z - 0.57f), 0.065f, Paint.Glow(Belly), 6, 0.005f);
            }
        });
    }

    private static void Horns(MeshKit kit)
    {
        Eyes(kit);
        for (var i = 0; i < 5; i++)
            Fin(kit, new(0, 1.62f - MathF.Sqrt(i) * 0.1f, -1.95f - i * 0.42f), 0, 0.5f - i * 0.04f, Accent);
        kit.Mirrored(() =>
        {
            kit.Rod(new(0.55f, 1.45f, 1.3f), new(0.78f, 1.9f, 1.1f), 0.15f, Belly, endRadius: 0.1f);
            kit.Rod(new(0.77f, 1.87f, 1.12f), new(0.85f, 2.25f, 0.65f), 0.1f, Belly, endRadius: 0.005f);
            kit.Ball(new(0.18f, 0.5f, 2.46f), 0.22f, Trim, 8);
            using var shoulder = kit.At(new(0.62f, 1.3f, -1.5f), roll: -42);
            using var wing = kit.At(yaw: 90);
            kit.Prism(
                [new(-0.3f, 0), new(0.6f, 0), new(1.3f, 0.4f), new(0.9f, 0.6f), new(1.2f, 1.1f), new(0.6f, 1), new(0.1f, 1.4f)],
                0.07f, Accent);
        });
    }

    private static void Toppings(MeshKit kit)
    {
        int[] sprinkles = [0xFFFFFF, 0xFFE35A, 0x58B8FF, 0xB45CFF];
        kit.Mirrored(() =>
        {
            using var flank = OnFlank(kit);
            kit.Prism([new(0, -0.42f), new(0.18f, 0.05f), new(-0.18f, 0.05f)], 0.1f, 0xE8B060);
            kit.Ball(new(0, 0.16f, 0), new(0.42f, 0.38f, 0.16f), Belly);
        });
        using var onBrow = kit.At(new Vector3(0, 1.6f, 1.1f));
        for (var i = 0; i < 3; i++)
            kit.Torus(new(0, 0.08f + i * 0.19f, 0), 0.36f - i * 0.13f, 0.16f - i * 0.01f, Belly, 12);
        kit.Ball(new(0, 0.66f, 0), 0.24f, Paint.Gloss(0xD83C8C), 8);
        kit.Around(9, i => kit.Box(new(0.46f - i % 2 * 0.14f, 0.2f + i % 2 * 0.18f, 0), new(0.05f, 0.05f, 0.14f), sprinkles[i % 4], 0));
    }
}
