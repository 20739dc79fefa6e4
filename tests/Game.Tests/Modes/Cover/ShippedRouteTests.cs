/*
 * Plays the cover chunks found in the content folder from their last checkpoint, with nobody
 * shooting, and fails if the hostage gets to the finish. The cases come from the file names, so a
 * new cover chunk is tested without being listed here.
 */
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class ShippedRouteTests : RouteTest
{
    public static TheoryData<string> Chunks =>
    [
        .. Directory.EnumerateFiles(Path.Combine(Content.GameContent.Root, ChunkFile.Folder), "cover_*").Select(AssetKey.NameOf).Order(),
    ];

    [Theory]
    [MemberData(nameof(Chunks))]
    public void A_hostage_whom_nobody_covers_is_caught_even_from_the_last_checkpoint(string name)
    {
        var (catches, arrivals) = (Record<EnemyReachedAgentEvent>(), Record<AgentReachedFinish>());
        var chunk = Load(Asset.Require<TextAsset>(ChunkFile.KeyOf(name)).Bytes);
        BeginGame(chunk);
        // A chunk without checkpoints is played from the place where its agent stands.
        var start = chunk.Checkpoints.MaxBy(checkpoint => checkpoint.CheckpointIndex)?.Object ?? chunk.Agent.Object;
        var (nearest, waypoint) = chunk.Agent.Waypoints!.Waypoints.Index().MinBy(point => Vector3.Distance(point.Item, start.Position));

        foreach (var checkpoint in chunk.Checkpoints)
            checkpoint.MarkTaken();
        chunk.Agent.NavMeshAgent.Enabled = false;
        chunk.Agent.Object.Position = start.Position;
        chunk.Agent.NavMeshAgent.Enabled = true;
        // The nearest waypoint may lie behind the start, which a negative dot product with the
        // start's Right axis shows; the run then heads for the next one, so that it doesn't turn
        // back.
        chunk.Agent.StartMoving(Vector3.Dot(waypoint - start.Position, start.Right) < 0 ? nearest + 1 : nearest);
        chunk.ReachLogic.AddAgent(chunk.Agent);
        StepUntil(() => catches.Count + arrivals.Count > 0, atMostSeconds: 60);

        Assert.Empty(arrivals);
    }
}
