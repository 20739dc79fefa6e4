using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Content.Worlds.Events;

/// <summary>
/// Lets a live event's land take over a piece of the town, since a chase's camera sees little else. It changes only looks, and
/// plants only where something as large stood already, so the route plays as ever.
/// </summary>
internal sealed class RealmDressing(Action<RealmDressing, Realm> dress) : Behaviour
{
    private int _seed;

    /// <summary>Its place goes to some growth.</summary>
    public static void Tree(SceneObject piece) => piece.Add(new RealmDressing((tree, realm) =>
        tree.Cleared().Plant(realm.Growth, Vector3.Zero, scale: 1)));

    /// <summary>Its place goes to a small landmark, which stands in the water.</summary>
    public static void Boat(SceneObject piece) => piece.Add(new RealmDressing((boat, realm) =>
        boat.Cleared().Plant(realm.Landmarks, Vector3.Down * 0.4f, scale: 0.3f)));

    /// <summary>A block of 16 square behind its origin becomes a wood around a landmark.</summary>
    public static void Block(SceneObject piece) => piece.Add(new RealmDressing((block, realm) =>
    {
        block.Cleared().Plant(realm.Landmarks, Vector3.Back * 8, scale: 1);
        for (var i = 0; i < 4; i++)
            block.Plant(realm.Growth, Vector3.Back * 8 + Landscape.Polar(45 + i * 90, 8), scale: 1.3f);
    }));

    /// <summary>It is overgrown at a corner and over its door, and bears a landmark.</summary>
    public static void House(SceneObject piece, float width, float height) => piece.Add(new RealmDressing((house, realm) =>
    {
        house.Plant(realm.Growth, new(width / 2, 0, 0.35f), scale: 0.8f);
        house.Plant(realm.Growth, new(-width / 5, 3.3f, 0.2f), scale: 0.55f);
        house.Plant(realm.Landmarks, new(0, height + 0.6f, -3.6f), scale: 0.7f);
    }));

    protected override void OnStart()
    {
        if (WorldLooks.RealmOf(Data.LevelState.World?.Id) is not { } realm)
            return;

        _seed = (int)(Object.Position.X * 7 + Object.Position.Z * 13);
        dress(this, realm);
    }

    private RealmDressing Cleared()
    {
        Object.Require<MeshRenderer>().Enabled = false;
        return this;
    }

    private void Plant(Mesh[] choice, Vector3 place, float scale)
    {
        var plant = Object.AddChild("Growth", place, Vector3.Up * Scatter.Wobble(++_seed) * 30);
        plant.LocalScale = new Vector3(scale);
        plant.AddMesh(choice[(int)(Scatter.Of(_seed, 0) * choice.Length)]);
    }
}
