namespace Vantors.Content.Props.Ruins;

/// <summary>Turns its object after the giant for as long as a trap waits for the shot.</summary>
internal sealed class Aiming : Behaviour
{
    private const float Eagerness = 9;

    public required GiantTrap Trap { get; init; }

    /// <summary>Keeps it upright.</summary>
    public bool IsLevel { get; init; }

    protected override void OnUpdate()
    {
        var way = Trap.Mark - Object.Position;
        var facing = Quaternion.Look(IsLevel ? way.Flat : way);
        Object.Rotation = Quaternion.Slerp(Object.Rotation, facing, 1 - MathF.Exp(-Eagerness * Time.Delta));
    }
}
