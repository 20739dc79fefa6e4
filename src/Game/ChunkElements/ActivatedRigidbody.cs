/*
 * Carries a prop through the life of its chunk. Init finds the body and renderer, then freezes and
 * hides the prop; Enable records where it starts, wakes it and lets it grow in. At the end
 * PrepareForUpdateDisable starts a countdown, which UpdateDisable runs down before it freezes the
 * body, shrinking away a prop that still moves. Props that have fallen too far skip the countdown,
 * and Disable switches them off.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;

namespace Vantors.Game.ChunkElements;

/// <summary>A loose prop that is hidden and frozen until its chunk comes into play, and is frozen again afterwards.</summary>
public class ActivatedRigidbody : Behaviour, IActivatedElement
{
    private const float LostDepth = 10;

    private RigidBody? _rigidBody;
    private float _sleepTimeout;

    public IReadOnlyList<Renderer> AdditionalRenderers { get; init; } = [];

    public Renderer? Renderer { get; private set; }

    public Vector3 StartPosition { get; private set; }

    /// <summary>
    /// Measured from the height at Enable: a prop that started at 2 is lost below -8.
    /// </summary>
    private bool IsLost => Object.Position.Y < StartPosition.Y - LostDepth;

    public void Init()
    {
        _rigidBody = Object.Require<RigidBody>();
        Renderer = Object.Get<Renderer>();
        _rigidBody.Freeze();
        SetVisibility(false);
    }

    public void Enable()
    {
        // Before Init there is no body, and the call does nothing.
        if (_rigidBody is null)
            return;

        StartPosition = Object.Position;
        Wake(_rigidBody);
        Swell.GrowIn(Object);
    }

    public void Disable()
    {
        if (IsLost)
            Object.SetActive(false);
    }

    public bool PrepareForUpdateDisable()
    {
        if (IsLost)
            return false;

        _sleepTimeout = IActivatedElement.SleepTimeout;
        return true;
    }

    public void UpdateDisable(float deltaTime)
    {
        if (_rigidBody is null || !Countdown.RunsOut(ref _sleepTimeout, deltaTime))
            return;

        // The speed is read before the freeze stops the body. A slower prop stays visible where it
        // lies.
        if (_rigidBody.Velocity.Length() > IActivatedElement.RestingSpeed)
            Swell.ShrinkAway(Object, Object.Position);
        _rigidBody.Freeze();
    }

    public void SetVisibility(bool isVisible)
    {
        Renderer?.Enabled = isVisible;
        foreach (var renderer in AdditionalRenderers)
            renderer.Enabled = isVisible;
    }

    /// <summary>
    /// Called by Enable after StartPosition is recorded and before the growth starts. An override
    /// decides when the body is released and the prop shown.
    /// </summary>
    protected virtual void Wake(RigidBody body)
    {
        body.Release();
        SetVisibility(true);
    }
}
