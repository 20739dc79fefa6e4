/*
 * Compares each sphere's position with the one stored in the frame before. A sphere that has moved
 * is cast along its way, so it cannot jump over a thin collider, and one that stands still is
 * tested for overlap where it is. Either way OnTriggered gets the collider, the point and the
 * normal.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Modes.DestroyBoss.Gameplay;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Tells each detect sphere what it has touched on its way since the last frame.</summary>
public sealed class DetectorService : IDestroyBossService
{
    /// <summary>A sphere that has moved no more than this stands still.</summary>
    public const float Standstill = 0.01f;

    private readonly Slots<DetectSphere, Vector3> _detectors = new();
    /// <summary>
    /// Room for one, as a resting sphere reports a single collider even where it touches several.
    /// </summary>
    private readonly Collider[] _tempColliders = new Collider[1];

    public void Register(DetectSphere owner) => _detectors.Add(owner, owner.Object.Position);

    public void Unregister(DetectSphere owner) => _detectors.Remove(owner);

    public void Update()
    {
        for (var i = 0; i < _detectors.Count; i++)
        {
            if (_detectors[i] is not ({ } sphere, var oldPosition))
                continue;

            // Stored before the check, because OnTriggered may unregister the sphere, and a later
            // write would put it back into its emptied slot.
            _detectors[i] = (sphere, sphere.Object.Position);
            Check(sphere, oldPosition, sphere.Object.Position);
        }
    }

    private void Check(DetectSphere sphere, Vector3 from, Vector3 to)
    {
        var way = to - from;
        // The stored position moves on even after a tiny step, so a sphere that creeps 0.005 a
        // frame counts as resting in every frame.
        if (way.Length() > Standstill)
        {
            if (Physics.SphereCast(new Ray(from, way), sphere.Radius, out var hit, way.Length(), sphere.LayerMask))
                sphere.OnTriggered(hit.Collider!, hit.Point, hit.Normal);
        }
        else if (Physics.OverlapSphere(to, sphere.Radius, _tempColliders, sphere.LayerMask) > 0)
        {
            var point = _tempColliders[0].ClosestPoint(to);
            sphere.OnTriggered(_tempColliders[0], point, (to - point).Normalized);
        }
    }
}
