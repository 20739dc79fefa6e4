using Vantors.Engine.Navigation;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Tutorials;
using Vantors.Game.Presentation;

namespace Vantors.Content.ChunkSources.Cover;

/// <summary>What the game takes for granted of a cover level. <see cref="HostageRun"/> has already walked the route.</summary>
internal sealed class CoverChecks(Route route, HostageRun run, List<SourceNode> nodes, NavMeshData surface)
{
    private const float LessonReach = 16;

    public void CheckAll(CoverModeExtensionData level, List<WaveSyntax.Wave> waves)
    {
        waves.ForEach(wave => CheckReach(wave.Point, wave.When));
        level.SecondaryHostages.ForEach(hostage => CheckReach(nodes[hostage.Id], DistanceOf(hostage.TriggerId)));
        level.Checkpoints.ForEach(checkpoint => CheckCheckpoint(nodes[checkpoint.Id], waves));
        level.Elevators.ForEach(lift => CheckLoad(nodes[lift.Id], level.SecondaryHostages));
        nodes.FindAll(node => node.Has<CoverModeTutorial>()).ForEach(lesson => CheckLesson(lesson, waves));
    }

    private float DistanceOf(ushort id) => route.DistanceOf(nodes[id].Object.Position);

    /// <summary>One who waits beyond a lift may set off while the hostage is still on its way there.</summary>
    private void CheckReach(SourceNode node, float when)
    {
        var meetings = route.Lifts.Where(lift => lift.To > when).Select(lift => lift.To + Route.LiftLength).Prepend(when);
        if (meetings.All(distance => surface.WayBetween(node.Object.Position, run.NearestWaypoint(distance)) is null))
            throw node.Place.Error($"nobody can walk from here to the route at {when:0.#} m");
    }

    private void CheckCheckpoint(SourceNode checkpoint, List<WaveSyntax.Wave> waves)
    {
        var distance = DistanceOf(checkpoint.Id);
        CheckReach(checkpoint, distance);
        if (!waves.Exists(wave => wave.When > distance))
            throw checkpoint.Error("has no wave after it, so a restart from there would win by itself");
    }

    private void CheckLesson(SourceNode lesson, List<WaveSyntax.Wave> waves)
    {
        var hasTarget = lesson.Object.Require<CoverModeTutorial>().Type switch
        {
            TutorialType.CoverModeKillEnemy => waves.Exists(wave => wave.When < DistanceOf(lesson.Id)),
            TutorialType.CoverModeBrokeGlass => IsNear<GlassDestroyer>(),
            TutorialType.CoverModeObstacle => IsNear<ObstacleLogicBase>(),
            TutorialType.HitHandler => IsNear<HitHandler>(),
            _ => IsNear<Explosive>(),
        };
        if (!hasTarget)
            throw lesson.Error($"has nothing to point at: it needs a wave before it, or its kind of thing within {LessonReach} m");

        bool IsNear<T>() where T : Behaviour => nodes[0].Object.GetAllInChildren<T>(includeInactive: true)
            .Exists(target => Vector3.Distance(target.Object.Position, lesson.Object.Position) < LessonReach);
    }

    private void CheckLoad(SourceNode lift, List<SecondaryHostageData> others)
    {
        var riders = 1 + others.Count(hostage => DistanceOf(hostage.TriggerId) < DistanceOf(lift.Id));
        if (riders > ObstacleLogicElevator.Places)
            throw lift.Error($"gets {riders} hostages, and has room for {ObstacleLogicElevator.Places}");
    }
}
