using Vantors.Engine.Collision;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Checks where the guards of the shipped classic levels stand and walk, and that they give warning.</summary>
public sealed class GuardTests : ShippedContentTest
{
    private const int Obstacles = LayerMaskCustom.Support | LayerMaskCustom.Explosive;

    /// <summary>How far the fastest camera comes through a chunk while a guard steps out of his door.</summary>
    private const float StepProgress = 0.1f;

    /// <summary>How far it comes along a street while a guard who was hit turns to the player and shows his mark for a second.</summary>
    private const float WarningProgress = 0.149f;

    /// <summary>Metres between two places that are tried on a guard's way. He falls through a gap in the time of one frame.</summary>
    private const float Stride = 0.02f;

    private static readonly Vector3 Feet = new(0.22f, 0.11f, 0.18f);
    private static readonly Vector3 Body = new(0.2f, 0.5f, 0.2f);

    public GuardTests()
    {
        LoadConfiguration();

        // In villages and streets the world brings the ground.
        var ground = new SceneObject("Ground") { Layer = Layers.Hard };
        ground.Add(new BoxCollider { Size = new(40, 1, 40), Center = Vector3.Down / 2 });
    }

    [Fact]
    public void Guards_have_free_and_solid_floor_walk_in_most_chunks_and_warn_again_after_a_hit()
    {
        var chunks = new BossEventConfig().Levels.SelectMany(level => level.Chunks)
            .Where(chunk => chunk.Split('_')[0] is "tower" or "street" or "cottage")
            .Distinct()
            .ToList();
        var chunksWithWalkers = chunks.Count(HasFaultlessWalkers);

        Expect(chunksWithWalkers > chunks.Count / 2, $"only {chunksWithWalkers} of {chunks.Count} chunks have guards who walk");
        AssertNoFaults();
    }

    private static bool IsFree(Vector3 place, Quaternion rotation) =>
        Physics.CheckBox(place, Feet, rotation, LayerMaskCustom.Support)
        && !Physics.CheckBox(place + Vector3.Up * 0.9f, Body, rotation, Obstacles);

    private static bool IsFree(Enemy guard) => IsFree(guard.Object.Position, guard.Object.Rotation);

    private static bool IsLegFree(Vector3 from, Vector3 to)
    {
        var strides = (int)MathF.Ceiling(Vector3.Distance(from, to) / Stride);
        return Enumerable.Range(0, strides + 1).All(stride =>
            IsFree(Vector3.Lerp(from, to, (float)stride / strides), Quaternion.Look(to - from)));
    }

    private static bool WarnsAgainAfterHit(Enemy guard) =>
        Array.TrueForAll(guard.Phases, phase => phase.ShootDelta - guard.StunTime >= WarningProgress);

    private static bool StandsStill(Enemy guard) =>
        guard.Object.Get<EnemyMovement>() is null && guard.Object.Get<AirEnemyMovement>() is null;

    /// <summary>The chunk has guards who pace, or who step out of a door.</summary>
    private bool HasFaultlessWalkers(string chunk)
    {
        var holder = Build(chunk);
        var guards = holder.GetAllInChildren<Enemy>();
        var pacing = guards.FindAll(guard => guard.Object.Get<EnemyMovement>() is not null);
        var stepping = guards.FindAll(guard => guard.Object.Get<AirEnemyMovement>() is { EndPoint.Y: 0 });
        foreach (var guard in guards.FindAll(StandsStill))
            Expect(IsFree(guard), $"{chunk}: the guard at {guard.Object.Position} has no floor, or stands in something");
        Expect(guards.TrueForAll(WarnsAgainAfterHit), $"{chunk}: a guard who was hit shoots without showing his mark for a second");
        Expect(pacing.All(IsWayFree), $"{chunk}: the way of a guard who paces is blocked or ends elsewhere");
        Expect(stepping.All(StepsOutFreely), $"{chunk}: the way of a guard out of his door is blocked, or he shoots on it");
        holder.DestroyNow();
        return pacing.Count + stepping.Count > 0;
    }

    private bool IsWayFree(Enemy guard)
    {
        var home = guard.Object.Position;
        Finish(guard.Activate());
        Step();
        var (start, steps) = (guard.Object.Position, guard.MovementConfig!.MovementSteps);
        var turns = steps.Select(step => step.DestinationPoint).Prepend(start).ToList();
        return steps.Count > 0 && turns.Zip(turns.Skip(1), IsLegFree).All(isFree => isFree) && turns[^1] == home;
    }

    private bool StepsOutFreely(Enemy guard)
    {
        if (guard.Phases.Any(phase => phase.StartShootPercent - phase.AttentionPercent < StepProgress))
            return false;

        var flight = guard.Object.Require<AirEnemyMovement>();
        Finish(guard.Activate());
        flight.OnAttentionLineCrossed();
        for (var left = flight.MovementCurve.EndTime; left > 0; left -= Time.Delta)
        {
            Step();
            if (!IsFree(guard))
                return false;
        }

        return true;
    }
}
