using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>Falls with the street when the giant comes near.</summary>
public sealed class FloorObject : Behaviour
{
    public event Action? Fallen;

    public void Fall() => Fallen?.Invoke();

    protected override void OnEnable() => LevelServices.DestroyBoss?.FloorObjectFall.AddObject(this);

    protected override void OnDisable() => LevelServices.DestroyBoss?.FloorObjectFall.RemoveObject(this);
}
