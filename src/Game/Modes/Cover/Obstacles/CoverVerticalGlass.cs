using Vantors.Game.ChunkElements.Panes;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>A pane that is solid and breakable only while the hostage is near.</summary>
public sealed class CoverVerticalGlass : ActivatedGlass
{
    private CoverPatternController? _chunk;

    public override void Enable() { }

    protected override void SetupDisabledOpacity() { }

    protected override void OnStart() => _chunk = Object.GetInParents<CoverPatternController>();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_chunk is not null && Vector3.DistanceSquared(Object.Position, _chunk.Agent.Object.Position) < _chunk.SqrDistanceToDisableGlass)
            base.Enable();
        else
            Disable();
    }
}
