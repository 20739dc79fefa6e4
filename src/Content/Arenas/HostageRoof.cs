using Vantors.Content.Buildings.Cottages;
using Vantors.Content.Buildings.Town;
using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Moves;
using Vantors.Content.Characters.Templates;
using Vantors.Content.Props;
using Vantors.Game;
using Vantors.Game.Modes.Boss.Endings;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Arenas;

/// <summary>The house that a walking giant makes for, round its origin and facing the giant, with five people on its flat roof.</summary>
internal static class HostageRoof
{
    /// <summary>From the place where the giant stops to the middle of the house, so that its fists land on the roof.</summary>
    public const float Reach = 8.5f;

    private const float Deck = 0.35f;

    private static readonly House School = new("HostageRoof", Paint.Bricks(0xFFE8A0), 0x30A878, 1, FlatRoof) { Trade = "SCHOOL" };

    private static readonly Vector2[] Places = [new(-2.3f, -1.5f), new(-0.9f, -1.1f), new(-0.1f, 0.3f), new(1.2f, 0.5f), new(2, 1.8f)];

    /// <summary>Of the roof on which the hostages stand.</summary>
    public static float Height => School.Height + Deck;

    public static void Build(SceneObject root)
    {
        var feeler = root.AddChild("Feeler", Vector3.Forward * Reach / 2).OnLayer(Layers.Hard).AddBox(new(1, 1, Reach), isTrigger: true);
        root.Add(new BossHostageBuilding
        {
            ActivatedPlow = Crumbling.AddHouse(root, School, feeler),
            Hostages = [.. HostageLooks.All.Zip(Places, (look, place) => AddHostage(root, look, place))],
        });
    }

    private static BossModeHostage AddHostage(SceneObject roof, Look look, Vector2 place)
    {
        var hostage = roof.AddChild("Hostage", place.AtHeight(Height));
        var figure = new PersonFrame(hostage, Layers.Soft, HostageMoves.OnRoof);
        figure.Skeleton.Wear(look.Whole);
        figure.FullCollider.Enabled = false;
        return hostage.Add(new BossModeHostage
        {
            Animator = figure.Animator,
            HelpBalloon = CharacterSigns.AddHelpBalloon(hostage),
            Ragdoll = figure.Ragdoll,
        });
    }

    private static void FlatRoof(MeshKit kit, House house)
    {
        kit.Block(default, new(house.Width + 0.4f, Deck - 0.03f, House.Depth + 0.7f), Stone, 0.08f);
        kit.Patch(Vector3.Up * Deck, house.Width - 0.4f, House.Depth - 0.4f, Paint.Tiles(Grounds.Sandstone));
        kit.Walls(house.Width, House.Depth, _ => kit.Slab(Vector3.Up * Deck, new(house.Width + 0.2f, 0.3f, 0.25f), house.Woodwork));
    }
}
