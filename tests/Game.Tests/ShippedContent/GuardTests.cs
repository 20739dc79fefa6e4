using Vantors.Engine.Collision;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Checks the ways that the guards of the shipped classic levels walk.</summary>
public sealed class GuardTests : ShippedContentTest
{
    private const int Obstacles = LayerMaskCustom.Support | LayerMaskCustom.Explosive;

    private static readonly Vector3 Feet = new(0.22f, 0.11f, 0.18f);
    private static readonly Vector3 Body = new(0.2f, 0.5f, 0.2f);

    public GuardTests() => LoadConfiguration();

    [Fact]
    public void Guards_walk_in_most_chunks_and_always_on_free_and_solid_floor()
    {
        var chunks = new BossEventConfig().Levels.SelectMany(level => level.Chunks)
            .Where(chunk => chunk.Split('_')[0] is "tower" or "street" or "cottage")
            .Distinct()
            .ToList();
        var chunksWithWalkers = chunks.Count(HasFaultlessWalkers);

        Expect(chunksWithWalkers > chunks.Count / 2, $"only {chunksWithWalkers} of {chunks.Count} chunks have guards who walk");
        AssertNoFaults();
    }

    private static bool IsFree(Vector3 place) =>
        Physics.CheckBox(place, Feet, Quaternion.Identity, LayerMaskCustom.Support)
        && !Physics.CheckBox(place + Vector3.Up * 0.9f, Body, Quaternion.Identity, Obstacles);

    private bool HasFaultlessWalkers(string chunk)
    {
        var holder = new SceneObject(chunk);
        Finish(ChunkEditor.InstantiateChunk(Asset.Require<TextAsset>(ChunkFile.KeyOf(chunk)), holder));
        var walkers = holder.GetAllInChildren<Enemy>().FindAll(enemy => enemy.Object.Get<EnemyMovement>() is not null);
        foreach (var walker in walkers)
        {
            var home = walker.Object.Position;
            Finish(walker.Activate());
            Step();
            var (start, steps) = (walker.Object.Position, walker.MovementConfig!.MovementSteps);
            var turns = steps.Select(step => step.DestinationPoint).Prepend(start).ToList();
            var way = turns.Zip(turns.Skip(1), (from, to) => Enumerable.Range(0, 7).Select(sixth => Vector3.Lerp(from, to, sixth / 6f)));
            Expect(way.All(leg => leg.All(IsFree)) && turns[^1] == home, $"{chunk}: a guard's way to {home} is blocked or ends elsewhere");
        }

        holder.DestroyNow();
        return walkers.Count > 0;
    }
}
