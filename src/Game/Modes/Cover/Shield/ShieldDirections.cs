using Vantors.Game.Characters;

namespace Vantors.Game.Modes.Cover.Shield;

/// <summary>Which way a hostage's shield faces.</summary>
public interface IShieldActivatorDirection
{
    Vector3 GetDirection();
}

/// <summary>One way, for as long as the shield is up.</summary>
public sealed class ShieldConstDirection(Vector3 direction) : IShieldActivatorDirection
{
    public Vector3 GetDirection() => direction;
}

/// <summary>Toward the player, wherever the helicopter flies.</summary>
public sealed class ShieldPlayerDirection(SceneObject player, IKillable hostage) : IShieldActivatorDirection
{
    public Vector3 GetDirection() => (player.Position - hostage.Center).Normalized;
}
