using Vantors.Game.Modes.Cover.Spawning;

namespace Vantors.Game.Modes.Cover.Shield;

/// <summary>Slides a shield that is no projectile straight ahead, and up and down with the floor.</summary>
public sealed class ShieldController : Behaviour
{
    public required float Speed { get; init; }

    protected override void OnUpdate() => Object.Position += Object.Forward * (Speed * Time.Delta);

    protected override void OnPhysicsStep() => Object.Position = CoverFloor.Under(Object.Position, reach: 1);
}
