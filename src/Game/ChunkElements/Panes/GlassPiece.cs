/*
 * Pushes one shard away and brightens it by its speed; GlassDestroyer calls Explode at the break,
 * then UpdateBreak on each update while its timer runs.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Panes;

/// <summary>A shard, which turns the more opaque the faster it flies.</summary>
public sealed class GlassPiece : Behaviour
{
    private RigidBody _rigidbody = null!;
    private Renderer _renderer = null!;

    public float StartOpacity { get; init; } = 0.2f;

    public float EndOpacity { get; init; } = 0.5f;

    public float OpacitySpeed { get; init; } = 1;

    public void Explode(float impulse, Vector3 position, float radius, ForceMode mode)
    {
        _rigidbody.AddExplosionForce(impulse, position, radius, upwardModifier: 0, mode);
        _renderer.Opacity = StartOpacity;
    }

    /// <summary>
    /// The gain grows with the square of the speed. With the default values, a speed of 2 over 0.05
    /// s adds 0.2, so 0.2 becomes 0.4, and the next such step stops at 0.5.
    /// </summary>
    public void UpdateBreak(float deltaTime) =>
        _renderer.Opacity = MathF.Min(EndOpacity, _renderer.Opacity + _rigidbody.Velocity.LengthSquared() * OpacitySpeed * deltaTime);

    protected override void OnCreate()
    {
        _rigidbody = Object.Require<RigidBody>();
        _renderer = Object.Require<Renderer>();
        if (!GlobalSettings.GlassEnabled)
            Object.SetActive(false);
    }
}
