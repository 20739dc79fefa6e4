/*
 * Takes each registered object from Init through Wait to Fall. Its resting place is recorded once
 * a giant is registered, and the fall begins when the giant comes within reach of that place. A
 * fall that has begun needs no giant to go on.
 */
using Vantors.Game.Modes.DestroyBoss.Services;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>Lets what lies on the street go down with it.</summary>
public sealed class FloorObjectFallService : FloorService
{
    private readonly Slots<FloorObject, ObjectData> _objects = new();

    private enum ObjectState
    {
        Init,
        Wait,
        Fall,
    }

    public void AddObject(FloorObject thing) => _objects.Add(thing, new ObjectData(ObjectState.Init));

    public void RemoveObject(FloorObject thing) => _objects.Remove(thing);

    public override void Update()
    {
        for (var i = 0; i < _objects.Count; i++)
        {
            if (_objects[i] is not ({ } thing, var data))
                continue;

            if (data.State == ObjectState.Fall)
            {
                // Stored before the drop, because the last drop switches the object off, and its
                // OnDisable removes this entry.
                _objects[i] = (thing, data = data with { Timer = data.Timer + Time.Delta });
                Drop(thing.Object, data.Timer);
            }
            else if (data.State == ObjectState.Init && Target is not null)
            {
                // Until a giant is registered the object stays in Init, as the distance test below
                // fails too.
                _objects[i] = (thing, new ObjectData(ObjectState.Wait, thing.Object.Position));
            }
            else if (IsBossWithin(Config.FloorPartActivationDistance, data.StartPosition))
            {
                // The state changes before the object is told, so a listener that removes it has
                // the last word.
                _objects[i] = (thing, new ObjectData(ObjectState.Fall));
                thing.Fall();
            }
        }
    }

    /// <param name="StartPosition">Taken a frame after it is added, when its chunk has put it in place.</param>
    private readonly record struct ObjectData(ObjectState State, Vector3 StartPosition = default, float Timer = 0);
}
