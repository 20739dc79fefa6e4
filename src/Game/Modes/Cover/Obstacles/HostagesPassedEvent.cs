namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Runs a callback, once, as soon as every running hostage is past its object, which the route crosses toward +x.</summary>
public sealed class HostagesPassedEvent : Behaviour
{
    private CoverPatternController? _chunk;

    /// <summary>From the object's origin, in metres.</summary>
    public required float Distance { get; init; }

    public required Action OnPassed { get; init; }

    protected override void OnStart() => _chunk = Object.GetInParents<CoverPatternController>();

    protected override void OnUpdate()
    {
        if (_chunk?.ReachLogic.Agents is not { Count: > 0 } runners)
            return;

        foreach (var runner in runners)
        {
            if (Object.InverseTransformPoint(runner.Object.Position).X < Distance)
                return;
        }

        Enabled = false;
        OnPassed();
    }
}
