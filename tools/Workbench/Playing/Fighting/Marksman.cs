using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Workbench.Playing.Modes;

namespace Vantors.Workbench.Playing.Fighting;

/// <summary>
/// Shoots like a fair human player: only at what is in plain view, never sooner than a reaction time after it came into view, with
/// a moment to swing from one target to the next, and a little beside the mark. All its times are real seconds.
/// </summary>
internal sealed class Marksman(Hand hand, Reflexes reflexes, Random random)
{
    /// <summary>How long a beam or a minigun is held on what should fall to one shot, before the next target gets its turn.</summary>
    private const float BurstTime = 0.2f;

    /// <summary>How long a tough enemy is worked on at a time.</summary>
    private const float LongBurstTime = 0.7f;

    /// <summary>How long the player waits to see whether a shot has done its work.</summary>
    private const float FlightTime = 0.5f;

    /// <summary>The width in metres of what a lesson points at.</summary>
    private const float LessonWidth = 0.8f;

    private readonly Dictionary<SceneObject, Sighting> _memory = [];
    private readonly List<Sighting> _sightings = [];
    private Sighting? _current;
    private float _arrivesAt;
    private bool _hasFired;
    private Vector2 _stray;

    private static float Now => Time.UnscaledNow;

    public void BeginFight(Tactics tactics)
    {
        _memory.Clear();

        // A click while the gun reloads does nothing, so a target keeps its turn until the gun has gone off.
        tactics.Shooter.ShotStarted += () => _hasFired = true;
    }

    public void Fight(Tactics tactics)
    {
        Survey(tactics);
        var isContinuous = tactics.Shooter.IsContinuousShooting;
        var turn = _current?.Target.IsTough == true || !(_hasFired || isContinuous) ? LongBurstTime
            : isContinuous ? BurstTime
            : reflexes.ClickTime;
        if (_current is null || !IsNoticed(_current) || Now > _arrivesAt + turn)
            Choose();

        if (_current?.Point is not { } point)
        {
            hand.LetGo();
        }
        else if (Now < _arrivesAt)
        {
            hand.SwingTo(point + _stray, _arrivesAt - Now);
        }
        else
        {
            _current.LastShotAt = Now;
            hand.FireAt(point + _stray, isContinuous);
        }
    }

    private bool IsNoticed(Sighting sighting) => sighting.HasBeenInViewFor(reflexes.ReactionTime);

    /// <summary>While a lesson holds the game, there is nothing to shoot but what it points at.</summary>
    private void Survey(Tactics tactics)
    {
        _sightings.Clear();
        if (Time.Scale == 0 && ScreenManager.Instance.TryGetScreen(UIScreens.TutorialMessage) is TutorialMessage { Point: { } at } lesson)
        {
            SightingOf(lesson.Object).Watch(new Target(lesson.Object, at, LessonWidth, 0), isPointedOut: true);
            return;
        }

        foreach (var target in tactics.Targets())
            SightingOf(target.Object).Watch(target);
    }

    private Sighting SightingOf(SceneObject target)
    {
        _sightings.Add(_memory.TryGetValue(target, out var known) ? known : _memory[target] = new Sighting());
        return _sightings[^1];
    }

    /// <summary>Takes the most pressing of the targets at which no bullet is on its way.</summary>
    private void Choose()
    {
        var next = _sightings.Where(IsNoticed)
            .OrderBy(sighting => !sighting.Target.IsTough && Now < sighting.LastShotAt + FlightTime)
            .ThenByDescending(sighting => sighting.Target.Urgency)
            .ThenBy(SwingTimeTo)
            .ThenBy(sighting => sighting.LastShotAt)
            .FirstOrDefault();

        _arrivesAt = next is null || next == _current ? Now : Now + SwingTimeTo(next);
        _current = next;
        _hasFired = false;
        _stray = reflexes.Stray(random, next?.Width ?? 0, next?.Velocity ?? Vector2.Zero);
    }

    private float SwingTimeTo(Sighting sighting) => reflexes.SwingTime(Vector2.Distance(hand.Aim, sighting.Point!.Value), sighting.Width);
}
