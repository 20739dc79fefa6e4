using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>Lets what lies on the street go down with it.</summary>
public sealed class FloorObjectFallService : FloorService
{
    private readonly Slots<FloorObject, ObjectData> _objects = new();

    public void AddObject(FloorObject thing) => _objects.Add(thing, default);

    public void RemoveObject(FloorObject thing) => _objects.Remove(thing);

    public override void Update()
    {
        for (var i = 0; i < _objects.Count; i++)
        {
            if (_objects[i] is not ({ } thing, var data))
                continue;

            if (data.IsFalling)
            {
                _objects[i] = (thing, data = data with { Timer = data.Timer + Time.Delta });
                Drop(thing.Object, data.Timer);
            }
            else if (IsBossWithin(Config.FloorPartActivationDistance, thing.Object.Position))
            {
                _objects[i] = (thing, new ObjectData(IsFalling: true, Timer: 0));
                thing.Fall();
            }
        }
    }

    private readonly record struct ObjectData(bool IsFalling, float Timer);
}

/// <summary>Falls with the street when the giant comes near.</summary>
public sealed class FloorObject : Behaviour
{
    public event Action? Fallen;

    public void Fall() => Fallen?.Invoke();

    protected override void OnEnable() => LevelServices.DestroyBoss?.FloorObjectFall.AddObject(this);

    protected override void OnDisable() => LevelServices.DestroyBoss?.FloorObjectFall.RemoveObject(this);
}

/// <summary>Makes the dead chasers fall with the street.</summary>
public sealed class DeadEnemyFallService : IDestroyBossService
{
    public void Init() =>
        GlobalEventDispatcher.Instance.AddListener<EnemyKilled>(dead => dead.Enemy.Object.Add<FloorObject>(), Scene.Alive);
}
