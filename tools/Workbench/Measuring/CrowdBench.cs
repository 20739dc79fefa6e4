using System.Diagnostics;
using Vantors.Engine.Navigation;

namespace Vantors.Workbench.Measuring;

/// <summary>Navigation with no game around it: a crowd chases a point down a street with ten blocks in it.</summary>
internal static class CrowdBench
{
    private const int Steps = 1200;
    private const int StepsBetweenPaths = 30;
    private const int WarmUps = 3;
    private const int Abreast = 10;
    private const float StepLength = 1 / 60f;
    private const float Radius = 0.4f;

    private static readonly Bounds Street = new(new Vector3(0, -1, 0), new Vector3(140, 0, 12));

    private static readonly Bounds[] Blocks =
        [.. Enumerable.Range(0, 10).Select(i => Bounds.Around(new(40 + 10 * i, 0, i % 2 == 0 ? 3.5f : 8.5f), new(2, 2, 1)))];

    public static CrowdReport Measure(int count)
    {
        for (var i = 0; i < WarmUps; i++)
        {
            Chase(count);
            Bench.AwaitIdleCompiler();
        }

        return Chase(count);
    }

    private static CrowdReport Chase(int count)
    {
        using var folder = new ScratchFolder();
        using var run = new Run(new RunOptions { DataFolder = folder.Path });
        LayStreet();
        var agents = Enumerable.Range(0, count).Select(AddAgent).ToArray();
        run.Step(0);

        var (times, overlaps, offMesh, bytes) = (new List<double>(), new List<double>(), 0, 0L);
        for (var step = 0; step < Steps; step++)
        {
            var (bytesBefore, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            AskForPaths(agents, step);
            run.Step(StepLength);
            var time = Stopwatch.GetElapsedTime(start);
            bytes += GC.GetAllocatedBytesForCurrentThread() - bytesBefore;

            var positions = Array.ConvertAll(agents, agent => agent.Object.Position);
            times.Add(time.TotalMilliseconds);
            overlaps.Add(DeepestOverlap(positions));
            offMesh += positions.Count(IsOffMesh);
        }

        return new CrowdReport
        {
            Agents = count,
            NavMsMedian = Bench.Quantile(times, 0.5),
            NavMsP99 = Bench.Quantile(times, 0.99),
            OverlapM = Bench.Quantile(overlaps, 0.99),
            MeanX = Math.Round(agents.Average(agent => agent.Object.Position.X), 1),
            OffMesh = offMesh,
            BytesPerFrame = bytes / Steps,
        };
    }

    private static void LayStreet()
    {
        var boxes = Blocks.Append(Street).Select(box => new NavBlock(box.Center, box.Size, Quaternion.Identity, IsFloor: box == Street));
        new SceneObject("street").Add<NavSurface>().Data = NavMeshData.Bake(boxes, new NavMeshSettings { AgentRadius = Radius });
    }

    private static NavAgent AddAgent(int number) =>
        new SceneObject("agent") { Position = new Vector3(25 - number / Abreast, 0, 1.5f + number % Abreast) }
            .Add(new NavAgent { Radius = Radius, Speed = 4, Acceleration = 20 });

    private static void AskForPaths(NavAgent[] agents, int step)
    {
        for (var i = 0; i < agents.Length; i++)
        {
            if (step % StepsBetweenPaths == i * StepsBetweenPaths / agents.Length)
                agents[i].Destination = new Vector3(32 + 3.5f * step * StepLength, 0, 6);
        }
    }

    private static bool IsOffMesh(Vector3 position) => !Street.Contains(position.Flat) || Blocks.Any(block => block.Contains(position));

    private static double DeepestOverlap(Vector3[] positions)
    {
        var nearest = 2 * Radius;
        for (var i = 0; i < positions.Length; i++)
        {
            for (var j = 0; j < i; j++)
                nearest = MathF.Min(nearest, Vector3.Distance(positions[i], positions[j]));
        }

        return 2 * Radius - nearest;
    }
}
