using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Shooting;
using Vantors.Game.Tests.LevelFlow;

namespace Vantors.Game.Tests.ShippedContent;

public sealed class StagedTrapTests : LevelTest
{
    [Theory]
    [InlineData("street", "street_site_01", "HangingGirders", 2)]
    [InlineData("street", "street_site_armored_01", "HangingGirders", 1)]
    [InlineData("street", "street_cinema_01", "Billboard", 2)]
    [InlineData("street", "street_bus_01", "FuseBox", 1)]
    [InlineData("street", "street_disco_heroic_01", "HangingWeight", 1)]
    [InlineData("cottages", "cottage_barn_01", "HangingCargo", 2)]
    [InlineData("cottages", "cottage_barn_armored_01", "HangingCargo", 1)]
    public void A_trap_catches_those_who_were_placed_for_it(string world, string chunk, string trap, int victims)
    {
        Play(world, chunk);
        var root = Game.CurrentPattern.Object;
        var health = root.GetAllInChildren<Killable>().ToDictionary(enemy => enemy, enemy => enemy.CurrentHealth);
        var target = root.Descendants().First(part => part.Name.StartsWith(trap, StringComparison.Ordinal)).GetInChildren<IHitTarget>()!;

        target.Shoot(80, ((Behaviour)target).Object.Require<Collider>().Bounds.Center, Vector3.Forward);

        StepUntil(() => health.Count(before => before.Key.CurrentHealth < before.Value) >= victims, atMostSeconds: 2);
    }
}
