using Vantors.Game.Modes.Boss.Abilities;

namespace Vantors.Content.Minions;

/// <summary>The throws that a giant knows, as abilities under "Boss/".</summary>
internal static class DebrisAttacks
{
    /// <summary>How many times faster than a thrown piece a hurled one flies. Much more, and a crossbow cannot keep up.</summary>
    private const float Fury = 1.35f;

    private static readonly string[] Rubble = ["Wall", "Road", "Chimney"];

    /// <summary>Over real seconds, from a moment before the piece leaves the hand.</summary>
    private static readonly AnimationCurve SlowMotion = AnimationCurve.Smooth((0, 1), (0.3f, 0.5f), (3, 0.6f), (3.6f, 1));

    private static readonly Attack[] All =
    [
        new("ThrowCar", AttackType.OneHand, 1, ["Car"], []),
        new("ThrowRubble", AttackType.OneHand, 3, ["Wall"], Rubble),
        new("ThrowTank", AttackType.OneHand, 3, ["FuelTank"], Rubble),
        new("ThrowWagon", AttackType.OneHand, 2, ["Wagon"], ["Track"]),
        new("ThrowTwice", AttackType.OneHandTwice, 1, ["Car"], []),
        new("ThrowGirders", AttackType.TwoHands, 2, ["Girder"], Rubble),
        new("ThrowTrain", AttackType.TwoHands, 2, ["Wagon"], ["Track"]),
        new("HurlRubble", AttackType.OneHand, 2, ["Wall"], Rubble, Fury),
        new("HurlGirders", AttackType.TwoHands, 2, ["Girder"], Rubble, Fury),
        new("HurlTrain", AttackType.TwoHands, 2, ["Wagon"], ["Track"], Fury),
    ];

    public static void Register(AssetCatalog catalog)
    {
        foreach (var attack in All)
            catalog.AddTemplate($"Boss/{attack.Name}", root => Build(root, attack));
    }

    private static void Build(SceneObject root, Attack attack) => root.Add(new BossAbility_Attack
    {
        AttackType = attack.Type,
        DebrisCountRange = new(attack.Pieces, attack.Pieces + 1),
        DebrisPersistantTemplates = Templates(attack.InHand),
        DebrisProbabilityTemplates = Templates(attack.Around),
        // Pieces that hide each other are shot too late, but what two hands hold must fit into a tall window.
        PickDebrisRadius = attack.Type == AttackType.TwoHands ? 0.8f : 1.4f,
        ScatterSpeedRange = new(5.5f * attack.Force, 7.8f * attack.Force),
        ScatterRange = new(new(-0.3f, -0.9f), new(0.3f, 0.9f)),
        // The hand lets go high up, and a piece that rose from there would leave the picture.
        FlyCurveUp = -0.6f,
        TimescaleCurve = SlowMotion,
    });

    private static Template[] Templates(string[] names) => Array.ConvertAll(names, name => Asset.Require<Template>($"Debris/{name}"));

    /// <param name="Pieces">In each hand.</param>
    private sealed record Attack(string Name, AttackType Type, int Pieces, string[] InHand, string[] Around, float Force = 1);
}
