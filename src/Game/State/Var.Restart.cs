using Vantors.Game.Modes.Cover;

namespace Vantors.Game.State;

// What a level carries across the scene load of a restart, a revive or a checkpoint.
public static partial class Var
{
    private static readonly CheckpointGroup Checkpoints = new();

    /// <summary>The level is replayed after a loss, with the same chunks.</summary>
    public static bool IsRestarted { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }

    public static bool IsRevived { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }
    public static int RestartHostageFloor { get => Saved.Int(-1); set => Saved.Set(value); }
    public static int RestartHostageIndex { get => Saved.Int(-1); set => Saved.Set(value); }

    public static List<int> RestartRandomSequence { get => [.. Saved.Ints()]; set => Saved.SetList(value); }

    /// <summary>Above 0, the health with which the boss returns after a revive.</summary>
    public static int LastBossHealth { get => Saved.Int(); set => Saved.Set(value); }

    /// <summary>The health of the armored enemies when the level was lost; null when nothing is known.</summary>
    public static List<PersistentHealth>? HealthList
    {
        get => Run.State<HealthListFile>().Read();
        set => Run.State<HealthListFile>().Write(value ?? []);
    }

    /// <summary>The file behind <see cref="HealthList"/> was written completely.</summary>
    public static bool HealthListSaved { get => Saved.Bool(); set => Saved.Set(value); }

    // A chase's last checkpoint. All ask SavedRun for it.
    public static int CurrentCoverCheckpoint { get => Chase.Int(); set => Chase.Set(value); }
    public static string CurrentCoverCheckpointChunk { get => Chase.Text(); set => Chase.Set(value); }
    public static float CameraPathTime { get => Chase.Float(); set => Chase.Set(value); }
    public static int CurrentHostageWaypointIndex { get => Chase.Int(); set => Chase.Set(value); }
    public static int KillsOnCheckpoint { get => Chase.Int(); set => Chase.Set(value); }
    public static int StrongKillsOnCheckpoint { get => Chase.Int(); set => Chase.Set(value); }
    public static int BigKillsOnCheckpoint { get => Chase.Int(); set => Chase.Set(value); }
    public static List<int> RunningSecondaryHostagesOnCheckpoint { get => [.. Chase.Ints()]; set => Chase.SetList(value); }

    private static SavedGroup Chase => Checkpoints.Current;

    public static void ResetCoverCheckpoint() => SavedRun.Clear();
}
