using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Towers;

/// <summary>The walls in the middle of a storey.</summary>
internal enum Plan
{
    /// <summary>Galleries round a core of 5 by 5.</summary>
    Square,

    /// <summary>A hall round a shaft of 3 by 3.</summary>
    Hall,

    /// <summary>Two deep rooms on either side of a wall that is 7 long in x and 2 thick.</summary>
    Spine,

    /// <summary>Four bays between diagonal walls that leave a core of 4 by 4.</summary>
    Bays,

    /// <summary>A round deck without columns, held by a drum of radius 2.6.</summary>
    Round,

    /// <summary>Nothing but the columns, so that whoever stands in the middle is seen from every side.</summary>
    Open,
}

/// <summary>The shell of a tower floor: deck, walls, columns and ceiling. One walks at <see cref="Deck"/>.</summary>
internal sealed record Storey(Plan Plan, Paint Flooring, Paint Wall, Action<MeshKit, float>? Column = null)
{
    public const float Deck = 0.2f;

    /// <summary>The height of a storey in which a load can hang over an enemy.</summary>
    public const float Tall = 4.6f;

    /// <summary>The height of a heroic enemy's lair.</summary>
    public const float Lofty = 6.8f;

    private const float Corner = 4.65f;
    private const float DeckRadius = 5.7f;
    private const float DrumRadius = 2.6f;

    public float Height { get; init; } = 3.8f;

    private float Ceiling => Height - 0.25f;

    private float Room => Ceiling - Deck;

    private IEnumerable<Solid> Walls => Plan switch
    {
        Plan.Square => [WallOf(5, 5)],
        Plan.Open => [],
        Plan.Hall => [WallOf(3, 3)],
        Plan.Spine => [WallOf(7, 2)],
        Plan.Bays => [WallOf(4, 4), .. (WallOf(0.3f, 9.4f) with { Yaw = 45 }).Around(2, 180)],
        _ => WallOf(DrumRadius * 2, DrumRadius * 0.83f).Around(4, 180),
    };

    public Piece Named(string name) => new(name, Model, [.. Walls, .. Plan == Plan.Round ? RoundSolids() : SquareSolids()]);

    private Solid WallOf(float width, float depth) => Solid.Hard(new(0, Deck, 0), new(width, Room, depth));

    private IEnumerable<Solid> SquareSolids() =>
    [
        Solid.Floor(Vector3.Zero, new(10.4f, Deck, 10.4f)),
        Solid.Hard(new(0, Ceiling, 0), new(10, Height - Ceiling, 10)),
        .. Solid.Hard(new(Corner, Deck, Corner), new(0.55f, Room, 0.55f)).Around(4),
    ];

    private IEnumerable<Solid> RoundSolids() =>
    [
        .. Solid.Floor(Vector3.Zero, new(DeckRadius * 2, Deck, DeckRadius * 0.83f)).Around(4, 180),
        Solid.Hard(new(0, Ceiling, 0), new(10, Height - Ceiling, 10)),
    ];

    private void Model(MeshKit kit)
    {
        // The sun shines through decks and ceilings, or the rooms would be gloomy.
        kit.CastsShadow = false;
        kit.Slab(new(0, Ceiling, 0), new(9.7f, Height - Ceiling - 0.01f, 9.7f), Paint.Glow(Plaster.Darker(0.4f)));
        if (Plan == Plan.Round)
            kit.Drum(Vector3.Zero, DeckRadius - 0.2f, Deck, Flooring, 32);
        else
            kit.Slab(Vector3.Zero, new(9.8f, Deck, 9.8f), Flooring);

        kit.CastsShadow = true;
        kit.Around(4, _ => Frieze(kit));
        if (Plan == Plan.Round)
            Rotunda(kit);
        else
            Gallery(kit);
    }

    private void Gallery(MeshKit kit)
    {
        foreach (var wall in Walls)
            PanelledWall(kit, wall);
        kit.Around(4, _ =>
        {
            kit.Block(new(0.2f, -0.14f, 5), new(10, 0.35f, 0.4f), Stone, 0.07f);
            using (kit.At(new(Corner, Deck, Corner)))
                (Column ?? Columns.Brick)(kit, Room);
        });
    }

    private void Frieze(MeshKit kit)
    {
        kit.Block(new(0, Height - 0.47f, 4.88f), new(10.04f, 0.4f, 0.3f), Trim, 0.05f);
        kit.Row(9, 1, _ => kit.Sheet(new(0, Height - 0.3f, 5.04f), 0.5f, 0.1f, Trim.Lighter(0.55f)));
    }

    private void PanelledWall(MeshKit kit, Solid wall)
    {
        using var frame = kit.At(wall.Foot, wall.Yaw);
        kit.Slab(Vector3.Zero, wall.Size, Wall);
        kit.Slab(Vector3.Zero, new(wall.Size.X + 0.08f, 0.8f, wall.Size.Z + 0.08f), Wall.Lighter(0.6f) with { Finish = Finish.Matte });
        kit.Block(new(0, 0.8f, 0), new(wall.Size.X + 0.16f, 0.08f, wall.Size.Z + 0.16f), White, 0.02f);
        kit.Block(new(0, Room - 0.2f, 0), new(wall.Size.X + 0.2f, 0.2f, wall.Size.Z + 0.2f), White);
    }

    private void Rotunda(MeshKit kit)
    {
        const float Rim = DeckRadius;
        kit.Lathe(Stone, 32, new(Rim - 0.4f, -0.14f), new(Rim, -0.12f), new(Rim + 0.06f, 0.04f), new(Rim, 0.21f), new(Rim - 0.4f, 0.21f));
        kit.Drum(new(0, Deck, 0), DrumRadius, Room, Wall, 24);
        kit.Drum(new(0, Deck, 0), DrumRadius + 0.04f, 0.8f, Wall.Lighter(0.6f) with { Finish = Finish.Matte }, 24);
        kit.Drum(new(0, 1, 0), DrumRadius + 0.08f, 0.08f, White, 24);
        kit.Drum(new(0, Ceiling - 0.35f, 0), DrumRadius, 0.35f, White, 24, DrumRadius + 0.7f);
        kit.Around(16, _ => kit.Ball(new(0, 0.03f, Rim + 0.06f), 0.14f, Paint.Glow(Lamplight), 5));
    }
}
