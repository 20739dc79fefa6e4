using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;

namespace Vantors.Game.Ui.Currencies;

/// <summary>Sends bursts of currency icons from one point of a screen to another, in real time.</summary>
public sealed class FlyingMoney : Behaviour
{
    private const float ScatterRadius = 250;
    private const float ArrivalScale = 0.5f;

    /// <summary>Nobody can tell more of them apart, and each costs time to draw.</summary>
    private const int MostIcons = 100;

    private readonly List<Tween> _activeSequences = [];
    private readonly List<SceneObject> _flyObjects = [];

    /// <summary>One icon. Its first child is the part that is scattered.</summary>
    public required Template FlyParticleTemplate { get; set; }

    public SceneObject? FlySource { get; set; }

    public SceneObject? FlyTarget { get; set; }

    /// <summary>The delay of an icon in seconds, by its place in the burst from 0 to 1.</summary>
    public AnimationCurve SpawnCurve { get; init; } = AnimationCurve.Linear((0, 0), (1, 1));

    /// <summary>The seconds of one icon's flight.</summary>
    public float TotalDuration { get; init; } = 1.4f;

    public int MoneyPerSpawn { get; init; } = 10;

    public float SpawnRadius { get; init; } = 105;

    public Action? ElementAppearedAction { get; set; }

    public Action? ElementDestroyedAction { get; set; }

    public Action? AllElementsDestroyed { get; set; }

    /// <summary>Calls back after <see cref="TotalDuration"/>, which is when the first icon arrives.</summary>
    public void StartFly(int amount, Action? finished = null)
    {
        var (from, to) = ((FlySource ?? Object).Position, (FlyTarget ?? Object).Position);
        var count = Math.Clamp(amount / MoneyPerSpawn, 1, MostIcons);
        for (var i = 0; i < count; i++)
            NewSequence().AppendInterval(SpawnCurve.Evaluate((float)i / count)).AppendCallback(() => Spawn(from, to));
        NewSequence().AppendInterval(TotalDuration).OnComplete(() => finished?.Invoke());
    }

    protected override void OnDestroy()
    {
        foreach (var sequence in _activeSequences.ToArray())
            sequence.Complete();
        _flyObjects.ForEach(icon => icon.Destroy());
    }

    private Sequence NewSequence()
    {
        var sequence = Tween.Sequence().SetClock(Clock.Unscaled);
        _activeSequences.Add(sequence);
        return sequence;
    }

    private void Spawn(Vector3 from, Vector3 to)
    {
        // A screen that opens meanwhile covers the icons as it covers the one that they belong to.
        var screen = Object.GetInParents<BaseScreen>()?.Object;
        if ((screen?.Parent ?? Object.GetInParents<Canvas>()?.Object) is not { } layer)
            return;

        var icon = FlyParticleTemplate.Instantiate(from, Quaternion.Yaw(Rand.Value > 0.5f ? 0 : 180), layer);
        if (_flyObjects is [.., var previous])
            icon.SiblingIndex = previous.SiblingIndex;
        else if (screen is not null)
            icon.SiblingIndex = screen.SiblingIndex + 1;
        _flyObjects.Add(icon);

        var (part, direction, time) = (icon.Children[0], new Vector3(Rand.InsideUnitCircle, 0), TotalDuration);
        part.LocalPosition = direction * SpawnRadius;
        NewSequence()
            .Insert(0.15f * time, Tween.MoveLocal(part, direction * ScatterRadius, 0.4f * time).SetEase(Ease.InOutSine))
            .Insert(0.2f * time, Tween.Move(icon, to, 0.8f * time).SetEase(Ease.InSine))
            .Insert(0.8f * time, Tween.Scale(icon, ArrivalScale, 0.2f * time).SetEase(Ease.InOutSine))
            .Insert(0.95f * time, Tween.MoveLocal(part, Vector3.Zero, 0.05f * time).SetEase(Ease.InSine))
            .OnComplete(() => Land(icon));
        ElementAppearedAction?.Invoke();
    }

    private void Land(SceneObject icon)
    {
        icon.Destroy();
        _flyObjects.Remove(icon);
        ElementDestroyedAction?.Invoke();
        if (_flyObjects.Count == 0)
            AllElementsDestroyed?.Invoke();
    }
}
