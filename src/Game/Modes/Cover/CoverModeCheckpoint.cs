using Vantors.Engine.Collision;
using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Services;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Cover;

/// <summary>Saves the run when the main hostage passes, so that the next try begins here.</summary>
public sealed class CoverModeCheckpoint : Behaviour, ITriggerListener
{
    private bool _checkpointTaken;

    /// <summary>Counted from 1 along the route.</summary>
    public int CheckpointIndex { get; set; }

    public IReadOnlyList<CheckPointLogic> AdditionalLogic { get; init; } = [];

    /// <summary>Told when the hostage takes the checkpoint, and when a run resumes at it.</summary>
    public Action? Taken { get; set; }

    public void MarkTaken()
    {
        _checkpointTaken = true;
        Taken?.Invoke();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (_checkpointTaken || other.Object.Tag != Tags.RunningAgent || other.Object.Get<SecondaryHostage>() is not null)
            return;

        Log.Info($"Checkpoint!!!: {CheckpointIndex}");
        SavedRun.Save(Object.GetInParents<CoverPatternController>()!, CheckpointIndex);
        ScreenManager.Instance.TryGetScreen<LevelBar>()?.SetProgress(CheckpointIndex);
        MarkTaken();
        foreach (var logic in AdditionalLogic)
            logic.Save();
    }
}

/// <summary>Saves what a mode adds to a checkpoint.</summary>
public abstract class CheckPointLogic : Behaviour
{
    public abstract void Save();
}

/// <summary>The level has begun at a saved checkpoint, and the hostage stands on it.</summary>
public sealed record RestoreFromCheckpointEvent : GameEvent;
