using Vantors.Engine.Cameras.Rails;

namespace Vantors.Game.Modes.DestroyBoss.Rail;

/// <summary>Drives the cart that carries the giant, and keeps the giant upright on a slope.</summary>
public sealed class EnemyPathController : Behaviour
{
    public required PathCart Cart { get; init; }

    public required SceneObject DestroyBossBody { get; init; }

    /// <summary>The giant does not lean with its rail.</summary>
    public bool LockUpDirection { get; init; } = true;

    /// <summary>The speed that the chunk gave the cart.</summary>
    public float DefaultSpeed { get; private set; }

    public float PathPosition => Cart.Position;

    public float CurrentSpeed => Cart.Speed;

    /// <summary>Stands the cart at the rail's start, ready to go.</summary>
    public void Init()
    {
        DefaultSpeed = Cart.Speed;
        Cart.Speed = 0;
        Cart.Enabled = true;
        Cart.Place();
    }

    public void MoveTo(float position) => Cart.Position = position;

    public void SetSpeed(float speed) => Cart.Speed = speed;

    protected override void OnLateUpdate()
    {
        if (LockUpDirection)
            DestroyBossBody.Forward = Object.Forward.Flat;
    }
}
