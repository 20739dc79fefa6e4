using Vantors.Engine.Collision;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Presentation;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Chunks;

/// <summary>Stands on the root of a classic chunk: measures it, brings it into play when the camera arrives, and puts it to rest.</summary>
public sealed class PatternController : Behaviour, ILoggablePattern
{
    private const int ElementsPerFrame = 50;

    /// <summary>Seconds for which the loose things of a finished chunk are watched while they settle.</summary>
    private const float SettlingTime = 2.1f;

    private readonly List<IActivatedElement> _activatedElementsForDisable = [];
    private List<IActivatedElement> _activatedElements = [];
    private int? _explosivesCountCached;
    private int? _enemiesCountCached;
    private float _disableUpdateTimer;

    /// <summary>True until play has reached the chunk.</summary>
    public bool IsInactivePattern { get; private set; } = true;

    public bool IsFinished { get; private set; }

    /// <summary>The chunk's height, known after <see cref="Init"/>.</summary>
    public float YSize { get; private set; }

    public string GetName() => Object.Name;

    public int GetExplosivesCount() => _explosivesCountCached ??= Object.GetAllInChildren<Explosive>().Count;

    public int GetEnemiesCount() => _enemiesCountCached ??= Object.GetAllInChildren<IEnemy>().Count;

    public bool IsInactive() => IsInactivePattern;

    public async Task Init()
    {
        if (Data.LevelState.World?.IsSimpleFurniture == true || !GlobalSettings.DecorEnabled)
            RemoveSimpleFurniture();
        YSize = MeasureHeight();
        await Wait.NextFrame(Alive);

        _explosivesCountCached = Object.GetAllInChildren<Explosive>().Count;
        _enemiesCountCached = Object.GetAllInChildren<IEnemy>().Count;
        _activatedElements = Object.GetAllInChildren<IActivatedElement>(includeInactive: true);
        _activatedElements.ForEach(element => element.Init());
    }

    /// <summary>Brings the chunk into play. The glass of a level's first chunk shows without its usual delay.</summary>
    public void ActivatePhysics(bool isFirstChunk)
    {
        IsInactivePattern = false;
        var mover = LevelServices.CameraTransformManager;
        mover.UpdateMoveSpeed(isBonusLevel: BonusLevelsConfigWrapper.AcceptedBonusLevel is not null);
        Log.Info($"Current speed is: {mover.MoveSpeed}");
        if (isFirstChunk)
        {
            foreach (var pane in _activatedElements.OfType<ActivatedGlass>())
                pane.ImmediatelyEnable();
        }

        var removed = Object.GetAllInChildren<PathSegment>().Sum(segment => segment.SegmentPatternStarted());
        _enemiesCountCached = GetEnemiesCount() - removed;
        ActivateElements().Forget(this);
        if (EnergySphereGenerator.IsSphereDue)
            EnergySphereGenerator.TryGenerate(Object);
    }

    /// <summary>Brings the chunk's characters to life.</summary>
    public void ActivateRagdolls() =>
        Object.GetAllInChildren<KillableRagdoll>().ForEach(character => character.Activate().Forget(character));

    public void Finish()
    {
        IsFinished = true;
        try
        {
            _activatedElements.ForEach(FinishElement);
        }
        catch (Exception exception)
        {
            Log.Error(exception.Message, exception);
        }

        if (_activatedElementsForDisable.Count > 0)
            _disableUpdateTimer = SettlingTime;
        Object.GetAllInChildren<EnergySphere>().ForEach(sphere => sphere.Hide());
    }

    protected override void OnUpdate()
    {
        if (_disableUpdateTimer <= 0)
            return;

        foreach (var element in _activatedElementsForDisable)
            element.UpdateDisable(Time.Delta);
        _disableUpdateTimer -= Time.Delta;
    }

    private void RemoveSimpleFurniture()
    {
        foreach (var furniture in Object.GetAllInChildren<WorldLogicObject>(includeInactive: true).Where(piece => piece.IsSimpleFurniture))
            furniture.Object.Destroy();
    }

    private float MeasureHeight()
    {
        var bounds = Object.GetAllInChildren<Collider>()
            .Where(collider => collider.Object.Layer is not (Layers.Enemy or Layers.Hostage))
            .Aggregate(Bounds.Empty, (all, collider) => all.Including(collider.Bounds));
        return bounds.IsEmpty ? 0 : MathF.Max(bounds.Max.Y, Object.Position.Y) - bounds.Min.Y;
    }

    /// <summary>Spread over frames, so that a large chunk does not stall the one in which it is reached.</summary>
    private async Task ActivateElements()
    {
        for (var i = 0; i < _activatedElements.Count; i++)
        {
            if (i % ElementsPerFrame == 0)
                await Wait.NextFrame(WhileActive);
            _activatedElements[i].Enable();
        }
    }

    private void FinishElement(IActivatedElement element)
    {
        if (element.PrepareForUpdateDisable())
            _activatedElementsForDisable.Add(element);
        if (!GlobalSettings.InteractWithFinishedChunk)
            element.Disable();
    }
}
