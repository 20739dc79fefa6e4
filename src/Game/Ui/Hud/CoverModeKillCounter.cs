using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Presentation.Hints;

namespace Vantors.Game.Ui.Hud;

/// <summary>One look of the kill counter, for bursts of more than some kills.</summary>
/// <param name="CounterObj">Its number is its child "Text".</param>
public sealed record SingleCounter(int MinKillsCount, SceneObject CounterObj, GameHintType Hint, float CounterAdditionalScale = 0.5f)
{
    public Label CounterText => field ??= BaseScreen.GetTextByPath(CounterObj, "Text")!;
}

/// <summary>Counts a cover level's kills in bursts. It pops for each, and a large one flashes it in colour and earns a banner.</summary>
public sealed class CoverModeKillCounter : BaseScreen
{
    private const float MinScale = 0.6f;
    private const float MaxScale = 1.2f;
    private const int MaxScaleKillsCount = 100;

    /// <summary>Seconds of game time from a burst's first kill to its end.</summary>
    private const float KillCountTimeout = 0.3f;

    private const float CounterPopTimeIn = 0.2f;
    private const float CounterPopTimeOut = 0.2f;

    private float _killCountTimer;
    private int _killsForDeltaTime;
    private int _counter;

    /// <summary>The plain counter, which is always seen, and then the coloured ones for ever larger bursts.</summary>
    public required SingleCounter[] Counters { get; init; }

    /// <summary>The opacity of a coloured counter over its fade.</summary>
    public required AnimationCurve AlphaCurve { get; init; }

    public required SceneObject ScaleTransform { get; init; }

    private float RestingScale => Mathx.Lerp(MinScale, MaxScale, (float)_counter / MaxScaleKillsCount);

    public override UIScreens GetScreenType() => UIScreens.CoverModeKillCounter;

    public override Task Show()
    {
        foreach (var coloured in Counters.AsSpan(1))
            coloured.CounterObj.SetActive(false);
        SetCount(SavedRun.Kills + SavedRun.StrongKills + SavedRun.BigKills);
        ScaleTransform.LocalScale = new Vector3(RestingScale);
        EventBus.AddListener<EnemyDownEvent>(OnEnemyDown, Alive);
        return base.Show();
    }

    protected override void OnUpdate()
    {
        if (_killsForDeltaTime > 0 && (_killCountTimer -= Time.Delta) <= 0)
            CloseBurst();
    }

    private void OnEnemyDown(EnemyDownEvent _)
    {
        if (_killsForDeltaTime++ == 0)
            _killCountTimer = KillCountTimeout;
    }

    private void CloseBurst()
    {
        var selected = Counters.LastOrDefault(counter => counter.MinKillsCount < _killsForDeltaTime, Counters[0]);
        SetCount(_counter + _killsForDeltaTime);
        _killsForDeltaTime = 0;

        var pop = Tween.Sequence().BindTo(this)
            .Append(Tween.Scale(ScaleTransform, RestingScale + selected.CounterAdditionalScale, CounterPopTimeIn))
            .Append(Tween.Scale(ScaleTransform, RestingScale, CounterPopTimeOut));

        // A giant who dances over its victory tramples chasers, and that earns no praise.
        if (selected == Counters[0] || Scene.FindFirst<ILevelController>()?.Game is { IsDecided: true })
            return;

        GameHintCollector.ShowHint(selected.Hint, Vector3.Zero);
        pop.Join(Flash(selected.CounterObj));
    }

    private Tween Flash(SceneObject coloured)
    {
        var fading = coloured.Require<AlphaGroup>();
        return Tween.Value(0, 1, CounterPopTimeOut, progress => fading.Alpha = AlphaCurve.Evaluate(progress)).SetEase(Ease.Linear)
            .OnStart(() => coloured.SetActive(true))
            .OnComplete(() => coloured.SetActive(false));
    }

    private void SetCount(int kills)
    {
        _counter = kills;
        var text = $"{kills}";
        foreach (var counter in Counters)
            counter.CounterText.Text = text;
    }
}
