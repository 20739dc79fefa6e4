/*
 * Keeps the running game's curve progress and optional motion service in one Instance per run. A
 * progress that is set is what marks a game as running. Init fills both by the level's mode,
 * Update needs the progress, and DeInit clears both.
 */
using Vantors.Game.Modes;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;

namespace Vantors.Game.Services;

/// <summary>The services of a running game controller.</summary>
public static class GameServices
{
    public static bool IsActive => Current.CurveProgress is not null;

    public static CurveProgress CurveProgress => Current.CurveProgress ?? throw new InvalidOperationException("No game is running.");

    /// <summary>The camera of a classic level is on its way to the next chunk.</summary>
    public static bool IsBetweenChunks => Current.CurveProgress is { InTransition: true };

    public static IMotionService? Motion => Current.Motion;

    private static Instance Current => Run.State<Instance>();

    public static void Init()
    {
        Init(ModeServicesFabric.GetCurveProgress(Data.LevelState.Mode));
        // Set after the progress, so that the motion service's Init can already read
        // CurveProgress.
        Current.Motion = ModeServicesFabric.GetMotionService(Data.LevelState.Mode);
        Motion?.Init();
    }

    /// <summary>
    /// Leaves Motion as it was.
    /// </summary>
    public static void Init(CurveProgress curveProgress) => Current.CurveProgress = curveProgress;

    public static void Update() => CurveProgress.Update();

    public static void DeInit()
    {
        // Runs before the clearing, while CurveProgress can still be read.
        Motion?.DeInit();
        Current.CurveProgress = null;
        Current.Motion = null;
    }

    private sealed class Instance
    {
        public CurveProgress? CurveProgress { get; set; }

        public IMotionService? Motion { get; set; }
    }
}
