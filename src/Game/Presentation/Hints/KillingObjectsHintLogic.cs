/*
 * Groups prop kills into short windows and asks GameHintCollector for at most one banner per
 * window. The first counted kill opens a window and sets its timer; later ones add to their prop
 * type's tally without prolonging it. OnUpdate runs the timer down and closes the window, which
 * picks the banner and retires the props.
 */
using Vantors.Game.ChunkElements.Killing;

namespace Vantors.Game.Presentation.Hints;

/// <summary>The banner that a kind of prop earns for some kills at once, and the seconds before it can earn it again.</summary>
public sealed record SingleHint(KillingObjectType ObjectType, int MinKillsToShowHint, GameHintType HintType, float RefreshTime = 1);

/// <summary>Raises a banner when deadly props kill enough characters within a short window. Each prop counts in one window only.</summary>
public sealed class KillingObjectsHintLogic : Behaviour
{
    private readonly OrderedDictionary<KillingObjectType, int> _killsForDeltatime = [];
    private readonly Dictionary<KillingObjectType, float> _refreshedAt = [];
    private readonly HashSet<KillingObject> _handledObjects = [];
    private readonly HashSet<KillingObject> _currentObjects = [];
    private float _killCountTimer;

    public float KillCountTimeout { get; init; } = 0.3f;

    public required IReadOnlyList<SingleHint> HintsSettings { get; init; }

    protected override void OnStart() =>
        EventBus.AddListener<KillingObject.CharacterAffectedByKillingObjectEvent>(kill => Count(kill.KillingObject), Alive);

    protected override void OnUpdate()
    {
        if (_currentObjects.Count > 0 && (_killCountTimer -= Time.Delta) <= 0)
            CloseWindow();
    }

    private void Count(KillingObject prop)
    {
        Log.Info($"OnEnemyDown:: {prop.ObjectType}");
        if (_handledObjects.Contains(prop))
            return;

        if (_currentObjects.Count == 0)
            _killCountTimer = KillCountTimeout;
        _killsForDeltatime[prop.ObjectType] = _killsForDeltatime.GetValueOrDefault(prop.ObjectType) + 1;
        _currentObjects.Add(prop);
    }

    private void CloseWindow()
    {
        // A type without a setting gives a null hint, and comparing with null is false, so it
        // drops out. The sort is stable and the dictionary keeps insertion order: at 3 kills each,
        // the type that killed first wins.
        var earned =
            from kills in _killsForDeltatime
            let hint = HintsSettings.FirstOrDefault(hint => hint.ObjectType == kills.Key)
            where kills.Value >= hint?.MinKillsToShowHint && Time.Now >= _refreshedAt.GetValueOrDefault(kills.Key)
            orderby kills.Value descending
            select hint;
        if (earned.FirstOrDefault() is { } best)
        {
            GameHintCollector.ShowHint(best.HintType, Vector3.Zero);
            _refreshedAt[best.ObjectType] = Time.Now + best.RefreshTime;
        }

        _killsForDeltatime.Clear();
        // Props are retired only now, so several kills by one prop within a window all count, and
        // its later ones are ignored.
        _handledObjects.UnionWith(_currentObjects);
        _currentObjects.Clear();
    }
}
