using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Plowing;

/// <summary>A piece of a ploughed building: it comes loose, falls, and is taken away after a while.</summary>
public sealed class ActivatedByPlowChild : Behaviour
{
    private const float YPositionToDestroy = -100;

    private bool _activated;
    private bool _isLoose;
    private float _disableTimer;
    private float _activationTimer;

    public required RigidBody Rigidbody { get; init; }

    /// <summary>The longest wait in seconds before it comes loose.</summary>
    public float ActivationRandomTime { get; init; }

    public required float LifeTime { get; init; }

    /// <param name="isForce">It comes loose at once.</param>
    public void Activate(bool isForce)
    {
        if (_activated)
            return;

        _activated = true;
        _disableTimer = LifeTime;
        if (isForce)
            ComeLoose();
        else
            _activationTimer = Rand.Value * ActivationRandomTime;
    }

    protected override void OnUpdate()
    {
        if (Object.Position.Y <= YPositionToDestroy || (_isLoose && (_disableTimer -= Time.Delta) <= 0))
            Object.SetActive(false);
        else if (_activated && !_isLoose && (_activationTimer -= Time.Delta) <= 0)
            ComeLoose();
    }

    private void ComeLoose()
    {
        _isLoose = true;
        Rigidbody.Release();
    }
}
