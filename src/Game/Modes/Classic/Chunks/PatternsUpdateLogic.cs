using Vantors.Engine.Drawing;
using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Chunks;

/// <summary>
/// Takes a classic level from chunk to chunk: notices that the one in play is cleared, finishes it, saves the checkpoint and carries
/// the camera on. The chunks are listed from the last that is played to the first.
/// </summary>
public abstract class PatternsUpdateLogic(
    IReadOnlyDictionary<PatternController, IEnemy[]> enemies, IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
{
    /// <summary>The camera stands still for the last seconds of a transit.</summary>
    private const float ArrivalPause = 0.1f;

    private Tween? _transit;
    private int? _chunkToReach;

    protected SceneObject CameraParent { get; } = cameraParent;

    public void UpdatePatterns(int firstActivePatternIndex)
    {
        if (firstActivePatternIndex < 0)
            return;

        var current = patterns[firstActivePatternIndex];
        if (ShouldFinishCurrentPattern(current))
            FinishCurrentPattern(firstActivePatternIndex);
        else if (!current.IsFinished && _transit is not { IsActive: true } && IsLeftBehind(current))
            FlyTo(current);
    }

    protected virtual float GetTransitDuration() => 2.5f;

    /// <summary>Real seconds into the transit at which the next chunk comes into play.</summary>
    protected virtual float GetChunkActivationDelay() => 0;

    /// <summary>Whether the camera has passed a chunk and would never come by it again on its own.</summary>
    protected virtual bool IsLeftBehind(PatternController chunk) => false;

    /// <summary>The degrees by which the pivot turns on its way to a chunk.</summary>
    protected abstract float GetCameraAngle(PatternController chunk);

    protected abstract Vector3 GetCameraPosition(PatternController chunk);

    /// <summary>A turn that ends where the camera enters a round chunk; it may hold a full circle too many.</summary>
    protected float GetTurnTo(PatternController chunk)
    {
        var bounds = chunk.Object.Require<RoundPatternBounds>();
        return bounds.StartYaw - bounds.PatternStartDirection.AngleTo(bounds.NonFirstPatterStart) - CameraParent.EulerAngles.Y;
    }

    private static void EnableCameraRotation(bool isEnabled) => EventBus.Dispatch(new CameraRotationEnableEvent(isEnabled));

    private static void Activate(PatternController chunk)
    {
        chunk.ActivatePhysics(isFirstChunk: false);
        chunk.ActivateRagdolls();
    }

    private bool ShouldFinishCurrentPattern(PatternController current)
    {
        for (var i = 0; i < patterns.Count; i++)
        {
            if (patterns[i] is { IsInactivePattern: false, IsFinished: false } chunk
                && Array.Exists(enemies[chunk], static enemy => !enemy.IsKilled && !enemy.IsDefeated))
            {
                return false;
            }
        }

        return !current.IsFinished;
    }

    private void FinishCurrentPattern(int index)
    {
        BriefSlowMotion.TimeLapseOnLastKilledEnemyOnPattern();
        KillAllAliveEnemiesOnPattern(patterns[index]);
        patterns[index].Finish();
        if (index == 0)
            return;

        TrySetCheckpoint(index - 1);
        GoToNextChunk(index - 1);
    }

    private void KillAllAliveEnemiesOnPattern(PatternController chunk)
    {
        foreach (var enemy in enemies[chunk].Where(enemy => !enemy.IsKilled))
            enemy.SetFullDamage(DamageCause.Other);
    }

    private void TrySetCheckpoint(int newIndex)
    {
        // An event level always starts at its top, and what is saved here would outlast it if the game were closed.
        if (!Var.IsEventPlayActive)
            Var.StartFromChunk = patterns.Count - newIndex;
    }

    private void GoToNextChunk(int index)
    {
        // A chunk can be cleared on the way to it. The camera then goes on from where it is.
        if (_transit is { IsActive: true })
        {
            _transit.Kill();
            EndTransit();
        }

        var chunk = patterns[index];
        _chunkToReach = index;
        GameServices.CurveProgress.CurrentPattern = chunk;
        Tween.DelayedCall(GetChunkActivationDelay(), () => Activate(chunk), Clock.Unscaled).BindTo(chunk);
        GlobalSettings.DebugChunk = chunk.GetName();
        FlyTo(chunk);
    }

    private void FlyTo(PatternController chunk)
    {
        GameServices.CurveProgress.InTransition = true;
        Data.SceneLinks.TriggerRig(RigParameters.NextChunk);
        EnableCameraRotation(false);

        var seconds = GetTransitDuration() - ArrivalPause;
        _transit = Tween.Sequence()
            .Append(Tween.MoveLocal(CameraParent, GetCameraPosition(chunk), seconds).SetEase(Ease.InOutCubic))
            .Join(Tween.RotateBy(CameraParent, Vector3.Up * GetCameraAngle(chunk), seconds).SetEase(Ease.Linear))
            .AppendInterval(ArrivalPause)
            .OnComplete(EndTransit)
            .BindTo(CameraParent);
    }

    private void EndTransit()
    {
        // The level may have been decided on the way.
        if (GameServices.IsActive)
        {
            GameServices.CurveProgress.InTransition = false;
            if (_chunkToReach is { } index)
                OnChunkReached(index);
        }

        _chunkToReach = null;
        EnableCameraRotation(true);
    }

    private void OnChunkReached(int index)
    {
        foreach (var farBehind in patterns.Skip(index + 2))
            Swell.ShrinkAway(farBehind.Object, farBehind.Object.Position, seconds: 0.5f);
        LogAnalytics.ClassicChunkFinished(isComplete: true, isLastChunk: false);
        LogAnalytics.ChunkStarted();
    }
}
