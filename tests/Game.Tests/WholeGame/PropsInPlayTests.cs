/*
 * Boots a street level made of a given chunk, stops the helicopter before it and fires at a named
 * prop until the expected effect shows. Enter prepares the scene and ShootUntil fires and checks,
 * so anything looked up in the chunk or listened to must come between the two.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Tests.LevelFlow;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Shipped props in shipped chunks, shot with the first gun from a helicopter that hovers before them.</summary>
public sealed class PropsInPlayTests : LevelTest
{
    /// <summary>
    /// Looked up anew at each use, so it is good only after Enter has started the level.
    /// </summary>
    private static SceneObject Chunk => Game.CurrentPattern.Object;

    [Theory]
    [InlineData("street_fuel_01", "FuelStation", DamageCause.Explosion)]
    [InlineData("street_bus_01", "Bus", DamageCause.Explosion)]
    [InlineData("street_market_01", "CarGreen", DamageCause.Explosion)]
    [InlineData("street_site_01", "HangingGirders", DamageCause.Loader)]
    [InlineData("street_cinema_01", "Billboard", DamageCause.Wreckage)]
    [InlineData("street_bus_01", "FuseBox", DamageCause.Trap)]
    public void A_prop_that_is_shot_kills_those_beside_it(string chunk, string prop, DamageCause cause)
    {
        Enter(chunk);
        var causes = new List<DamageCause>();
        // The listeners are added before the first shot, so that no damage is missed. Each cause
        // is noted, and one match is enough.
        Chunk.GetAllInChildren<Killable>().ForEach(character => character.Damaged += (by, _) => causes.Add(by));

        ShootUntil(prop, () => causes.Contains(cause));
    }

    [Fact]
    public void A_barrel_opens_the_wall_behind_it()
    {
        Enter("street_site_01");
        var wall = Chunk.GetInChildren<WallDestroyer>()!;

        ShootUntil("Barrel", () => wall.PiecesRoot.GetAllInChildren<RigidBody>().TrueForAll(block => !block.IsKinematic));
    }

    private void Enter(string chunk)
    {
        UseLevels("street", chunk, chunk);
        Boot();
        SkipLessons();
        StartFromMenu();
        // Set after the start, so that the camera stays put and the prop does not drift out of
        // range between shots.
        LevelServices.CameraTransformManager.MoveSpeed = 0;
    }

    private void ShootUntil(string prop, Func<bool> hasHappened)
    {
        // The collider may sit on the prop itself or on a child of it, so the parent's name counts
        // too. First throws if the chunk has no such prop.
        var target = Chunk.GetAllInChildren<Collider>()
            .First(part => part.Object.Name.StartsWith(prop) || part.Object.Parent!.Name.StartsWith(prop));
        var request = new ShootRequestEvent(new Hit { Point = target.Bounds.Center });

        // Up to 20 shots, 0.3 seconds apart, give the effect about 6 seconds to show. The loop
        // stops as soon as it does.
        for (var shot = 0; shot < 20 && !hasHappened(); shot++)
        {
            EventBus.Dispatch(request);
            StepFor(0.3f);
        }

        Assert.True(hasHappened());
    }
}
