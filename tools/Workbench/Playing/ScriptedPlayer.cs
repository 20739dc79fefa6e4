/*
 * Plays levels through simulated input and yields a report for each attempt. Play keeps the counts
 * and asks PlayAttempt for the next attempt, which waits in AwaitLevel for a level and then runs
 * PlayFrame until the scene is left, stuck or cut short by the game quitting. Marksman, walker and
 * debug monkey share one Hand, so the order within a frame matters: fight, walk the screens,
 * audit, then step the rig. The work is lazy and goes on only while the caller enumerates.
 */
using Vantors.Game.LevelFlow;
using Vantors.Game.LiveEvents.Lobby;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing;

/// <summary>Plays the game with nothing but the pointer and Escape, and tells how each attempt went.</summary>
public sealed class ScriptedPlayer
{
    private const int AttemptsPerLevel = 3;
    private const int AttemptsPerEventLevel = 8;

    /// <summary>Real seconds after which a scene that has not been left counts as stuck.</summary>
    private const float Patience = 400;

    private readonly Rig _rig;
    private readonly PlaySettings _settings;
    private readonly Hand _hand;
    private readonly Auditor _auditor = new();
    private readonly Marksman _marksman;
    private readonly ScreenWalker _walker;
    private readonly DebugMonkey? _debugMonkey;
    /// <summary>
    /// How many of the rig's errors earlier reports have covered; Play skips that many, so that a
    /// report lists only newer ones.
    /// </summary>
    private int _reportedErrors;

    public ScriptedPlayer(Rig rig, PlaySettings settings, IInputDevice? device = null)
    {
        (_rig, _settings) = (rig, settings);
        _hand = new Hand(device ?? new QueuedInput());
        _marksman = new Marksman(_hand, Reflexes.Of(settings.Skill), new Random(settings.Seed));
        // The complement of the seed gives the walker a sequence other than the marksman's, while
        // both still repeat from run to run with the same seed.
        _walker = new ScreenWalker(_hand, new Random(~settings.Seed), settings);
        if (settings is { HasDebugTools: true, Temper: Temper.Monkey })
            _debugMonkey = new DebugMonkey(_hand, new Random(settings.Seed));
    }

    /// <summary>Plays while it is enumerated. It ends early when the game gets stuck or quits.</summary>
    public IEnumerable<AttemptReport> Play()
    {
        var (levels, losses, eventLosses) = (0, 0, 0);
        float? lastShotAt = null;
        while (levels < _settings.Count && PlayAttempt(isLast: losses + 1 == AttemptsPerLevel) is { } attempt)
        {
            // Main levels and events are counted apart, from 1: after two losses on a main level,
            // its next attempt is number 3.
            var number = 1 + (attempt.Event is null ? losses : eventLosses);
            yield return attempt.Report(number, [.. _rig.Errors.Skip(_reportedErrors)], lastShotAt);
            _reportedErrors = _rig.Errors.Count;
            // Updated after the report, which therefore gets the last shot of the attempts before
            // it. An attempt without a shot keeps the older value.
            lastShotAt = attempt.LastShotAt ?? lastShotAt;
            if (attempt.Result == Outcome.Stuck)
                yield break;

            var isWon = attempt.Result == Outcome.Won;
            if (attempt.Event is not null)
            {
                eventLosses = isWon ? 0 : number;
            }
            else
            {
                // A main level is done when won or after its third attempt, and only then counts
                // towards the number of levels asked for.
                var isOver = isWon || number == AttemptsPerLevel;
                levels += isOver ? 1 : 0;
                losses = isOver ? 0 : number;
            }

            // Seven event losses in a row make this false (7 + 1 is not below 8), and the &= keeps
            // a later win from turning it on again.
            _walker.JoinsEvents &= eventLosses + 1 < AttemptsPerEventLevel;
        }
    }

    /// <summary>Plays scenes until one has an outcome; an offer or the way home can reload a level before that.</summary>
    private Attempt? PlayAttempt(bool isLast)
    {
        _debugMonkey?.BeginAttempt();
        while (AwaitLevel() is { } attempt)
        {
            _hand.BeginLevel();
            _walker.BeginScene();
            while (!attempt.IsLeft && attempt.Result != Outcome.Stuck && !_rig.HasQuit)
                PlayFrame(attempt, isLast);
            if (attempt.Result is not null)
                return attempt;
        }

        return null;
    }

    private Attempt? AwaitLevel()
    {
        // The level is looked for before the first step, so one that is already up is taken
        // without losing a frame. Quitting or running out of patience gives null, which ends Play
        // without a further report.
        for (var end = Time.UnscaledNow + Patience; !_rig.HasQuit; _rig.Step())
        {
            if (GameBoot.IsLevelShown && Scene.FindFirst<ILevelController>() is { } controller)
                return new Attempt(controller);
            if (!SceneChange.IsUnderWay && Scene.FindFirst<EventSceneController>() is not null)
                WalkLobby();
            if (Time.UnscaledNow > end)
                break;
        }

        Log.Error("No level came up.");
        return null;
    }

    private void WalkLobby()
    {
        _walker.Walk();
        _auditor.Audit();
    }

    private void PlayFrame(Attempt attempt, bool isLast)
    {
        if (_debugMonkey?.Meddle() == true)
        {
            // A frame the monkey has used is only stepped: no fighting, walking, auditing or check
            // for being stuck.
            _rig.Step();
            return;
        }

        if (attempt.Game is { } game)
            Fight(attempt, game);
        else
            _hand.LetGo();

        // A level that has had its attempts is given up, so that the restart button leads to the next.
        if (isLast && attempt.Event is null && attempt.Result == Outcome.Lost && Var.CurrentLevel == attempt.Level)
            SavedGame.JumpTo(attempt.Level + 1);

        attempt.NotePay();
        _walker.Walk();
        _auditor.Audit();
        _rig.Step();
        if (Time.UnscaledNow > attempt.LoadedAt + Patience || _walker.IsAtALoss)
            attempt.End(Outcome.Stuck);
    }

    private void Fight(Attempt attempt, IGameController game)
    {
        // Tactics are missing only until the first frame that has a game controller, so the fight
        // is begun once per attempt.
        if (attempt.Tactics is not { } tactics)
        {
            tactics = attempt.BeginFight(game, isPatient: _settings.Skill is Skill.Machine or Skill.Expert);
            _marksman.BeginFight(tactics);
        }

        attempt.Record.Note(tactics);
        if (game.CanShoot && !PauseLogic.IsGamePaused && _settings.Temper != Temper.Idle)
            _marksman.Fight(tactics);
        else
            _hand.LetGo();
    }
}
