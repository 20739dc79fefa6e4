/*
 * Lets shots push a body and watches how far it strays from its starting pose. Once it has shifted
 * or turned too far, it moves to the Soft layer for good and the check ends.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>Cover that stops shots until they have knocked it out of place.</summary>
public sealed class HitAbsorber : Behaviour, IHitTarget
{
    private Vector3 _initialPos;
    private Vector3 _initialForward;
    private bool _absorb = true;

    public float DistanceThreshold { get; init; } = 1;

    /// <summary>In degrees.</summary>
    public float AngleThreshold { get; init; } = 15;

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction)
    {
        var body = Object.Require<RigidBody>();
        // A kinematic body does not respond to forces, so it is released before the push.
        if (body.IsKinematic)
            body.Release();
        body.AddShot(bulletImpulse, position, direction);
    }

    protected override void OnStart()
    {
        _initialPos = Object.LocalPosition;
        _initialForward = Object.Forward;
        // In Cover mode the check is off from the start, and this class leaves the layer alone.
        _absorb = Data.LevelState.Mode != GameMode.Cover;
    }

    protected override void OnPhysicsStep()
    {
        if (!_absorb)
            return;

        var shift = Vector3.Distance(Object.LocalPosition, _initialPos);
        // Either limit is enough: with the defaults, a shift of 0.4 with a turn of 20 degrees ends
        // the cover, while exactly 1 and 15 do not.
        if (shift > DistanceThreshold || Object.Forward.AngleTo(_initialForward) > AngleThreshold)
        {
            _absorb = false;
            Object.Layer = Layers.Soft;
        }
    }
}
