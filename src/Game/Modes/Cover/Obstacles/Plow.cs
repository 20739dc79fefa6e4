using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Plowing;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Two boxes that trail the hostage: the first breaks buildings and fences up, the second brings the pieces down.</summary>
public sealed class Plow : Behaviour
{
    private readonly Collider[] _collidesCache = new Collider[100];
    private SceneObject? _target;
    private Vector3 _parentPosition;
    private Vector3 _childPosition;

    /// <summary>The half extents of both boxes.</summary>
    public required Vector3 ColliderSize { get; init; }

    public required float ParentDistance { get; init; }

    public required float ChildDistance { get; init; }

    protected override void OnStart()
    {
        _target = Object.GetInParents<CoverPatternController>()?.Agent.Object;
        _parentPosition = Object.Position;
        _childPosition = Object.Position;
        EventBus.AddListener<AgentReachedFinish>(_ => Object.Destroy(), Alive);
        EventBus.AddListener<HostageDownEvent>(_ => Object.Destroy(), Alive);
    }

    protected override void OnUpdate()
    {
        if (_target is null)
            return;

        var (target, way) = (_target.Position, (_target.Position - _parentPosition).Normalized);
        if (Vector3.Distance(target, _parentPosition) > ParentDistance)
        {
            _parentPosition = target - way * ParentDistance;
            _childPosition = target - way * ChildDistance;
        }

        var rotation = Quaternion.Look(-way);
        foreach (var collider in Inside(_parentPosition, rotation))
            collider.Object.Get<ActivatedByPlowParent>()?.Activate();
        foreach (var collider in Inside(_childPosition, rotation))
            collider.Object.Get<ActivatedByPlowChild>()?.Activate(isForce: false);
    }

    private Span<Collider> Inside(Vector3 center, Quaternion rotation) =>
        _collidesCache.AsSpan(0, Physics.OverlapBox(center, ColliderSize, rotation, _collidesCache, LayerMaskCustom.Hard));
}
