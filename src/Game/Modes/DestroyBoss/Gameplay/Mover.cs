using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>Once enabled, takes its object to the pose that its target has at that moment.</summary>
public sealed class Mover : Behaviour
{
    /// <summary>Raised in every frame from the arrival on, until the mover is disabled.</summary>
    public event Action? Finished;

    public required SceneObject Target { get; init; }

    /// <summary>In seconds.</summary>
    public required float Time { get; init; }

    /// <summary>The share of the way over the share of the time. It may overshoot.</summary>
    public AnimationCurve Curve { get; init; } = AnimationCurve.Linear((0, 0), (1, 1));

    public void Finish() => Finished?.Invoke();

    protected override void OnEnable() => LevelServices.DestroyBoss?.MoverService.Register(
        this, Object.Parent!.InverseTransformPoint(Target.Position), Object.Parent.Rotation.Inverted * Target.Rotation);

    protected override void OnDisable() => LevelServices.DestroyBoss?.MoverService.Unregister(this);
}
