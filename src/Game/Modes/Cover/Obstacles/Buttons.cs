using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements;
using Vantors.Game.Shooting;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>What opens an obstacle.</summary>
public class ButtonActivated : Behaviour
{
    private bool _isDisabled;

    public event Action? Activated;

    public void Activate()
    {
        if (!_isDisabled)
            Activated?.Invoke();
    }

    public virtual void Disable() => _isDisabled = true;
}

/// <summary>A button that a blast presses.</summary>
public class ButtonExplosionActivated : ButtonActivated, IExplosionTarget
{
    public Vector3 GetCenter() => Object.Get<Collider>()?.Bounds.Center ?? Object.Position;

    public void Explode(Explosive bomb, float explosionRadius) => Activate();
}

/// <summary>A button that a shot or a blast presses.</summary>
public sealed class ButtonAnyActivated : ButtonExplosionActivated, IHitTarget
{
    public const string ButtonPress = "ButtonPress";

    public required Animator Animator { get; init; }

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction) => Activate();

    public override void Disable()
    {
        base.Disable();
        Animator.SetTrigger(ButtonPress);
    }
}
