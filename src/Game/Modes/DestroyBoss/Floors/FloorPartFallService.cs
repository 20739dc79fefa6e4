/*
 * Moves each loose part through waiting, a short random delay and a tumbling fall. AddParts feeds
 * it from a cracked floor, and Update replaces every entry with the result of Step, where null
 * ends the tracking. Only the first wait depends on the giant.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>Lets the parts of a cracked floor tumble away under the giant. Those that it does not come near stay where they are.</summary>
public sealed class FloorPartFallService : FloorService
{
    private readonly Slots<SceneObject, PartData> _parts = new();
    /// <summary>
    /// One instance serves all falls, so a listener must copy the position while it handles the
    /// event.
    /// </summary>
    private readonly FloorPartFallEvent _floorPartFallEvent = new();

    private enum PartState
    {
        Wait,
        RandomWait,
        Fall,
    }

    public void AddParts(IReadOnlyList<SceneObject> parts)
    {
        for (var i = 0; i < parts.Count; i++)
            AddPart(parts[i]);
    }

    public void AddPart(SceneObject part)
    {
        part.GetInChildren<Collider>()?.Enabled = true;
        _parts.Add(part, new PartData(PartState.Wait));
    }

    /// <summary>What is loose goes on falling after the giant's death.</summary>
    public override void Update()
    {
        for (var i = 0; i < _parts.Count; i++)
        {
            // The timer is advanced before the step, and a null result clears the slot, which this
            // pattern then passes over.
            if (_parts[i] is ({ } part, var data))
                _parts[i] = Step(part, data with { Timer = data.Timer + Time.Delta }) is { } next ? (part, next) : default;
        }
    }

    private static PartData? Tumble(SceneObject part, PartData data)
    {
        var turn = float.DegreesToRadians(Config.FloorPartFallRotationSpeed * Time.Delta);
        part.Rotation = Quaternion.CreateFromAxisAngle(data.RotationAxis, turn) * part.Rotation;
        return Drop(part, data.Timer) ? data : null;
    }

    private static PartData LetGo(SceneObject part, PartData data)
    {
        part.GetInChildren<Collider>()?.Enabled = false;
        // The timer restarts because the speed of the drop grows with it, and the fall has to
        // begin from rest.
        return data with { State = PartState.Fall, Timer = 0 };
    }

    /// <summary>
    /// Nearness is tested before the timeout, so a part that is overdue but within reach still
    /// falls. One that times out is forgotten where it lies, with its collider on.
    /// </summary>
    private PartData? Step(SceneObject part, PartData data) => data.State switch
    {
        PartState.Wait when IsBossWithin(Config.FloorPartActivationDistance, part.Position) => Loosen(part),
        PartState.Wait => data.Timer < Config.FloorPartActivationTimeout ? data : null,
        PartState.RandomWait => data.Timer < 0 ? data : LetGo(part, data),
        _ => Tumble(part, data),
    };

    private PartData Loosen(SceneObject part)
    {
        _floorPartFallEvent.Position = part.Position;
        EventBus.Dispatch(_floorPartFallEvent);
        // A level axis at right angles to the giant's direction, which tips the part's top towards
        // the giant. A part right under it has no such direction and turns about Right.
        var axis = Vector3.Cross(Vector3.Up, (Target!.Position - part.Position).Flat).Normalized;
        // The delay is stored as a negative timer: a limit of 0.4 and a draw of 0.5 give -0.2, so
        // the part is let go about 0.2 seconds later.
        return new PartData(PartState.RandomWait, -Config.FloorPartFallWaitRandomTime * Rand.Value, axis == default ? Vector3.Right : axis);
    }

    /// <param name="Timer">The seconds in this state; the random wait counts up to zero.</param>
    private readonly record struct PartData(PartState State, float Timer = 0, Vector3 RotationAxis = default);
}
