using Vantors.Engine.Tweens;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Asks every track of the level to go no faster than this, until the sender lets go.</summary>
public sealed record PathTrackAddAccelerationEvent(float Value, object Sender) : GameEvent;

/// <summary>Takes back all that a sender has asked of the tracks.</summary>
public sealed record PathTrackRemoveAccelerationEvent(object Sender) : GameEvent;

/// <summary>Something that moves along a path, and can be held.</summary>
public interface ISpeedTrack
{
    /// <summary>Its speed while nobody asks for another.</summary>
    float Speed { get; }
}

/// <summary>Eases one track's speed to the lowest that anybody asks for, and back to its own when nobody does.</summary>
public sealed class AccelerationResolveContainer
{
    private const float ChangeSeconds = 0.2f;

    private readonly ISpeedTrack _pathTrack;
    private readonly List<PathTrackAddAccelerationEvent> _resolvers = [];
    private Tween? _change;

    public AccelerationResolveContainer(ISpeedTrack pathTrack, CancellationToken owner)
    {
        _pathTrack = pathTrack;
        CurrSpeed = pathTrack.Speed;
        EventBus.AddListener<PathTrackAddAccelerationEvent>(OnAdd, owner);
        EventBus.AddListener<PathTrackRemoveAccelerationEvent>(OnRemove, owner);
    }

    public float CurrSpeed { get; private set; }

    public float DefaultSpeed => _pathTrack.Speed;

    public bool CanMove => _resolvers.TrueForAll(static request => request.Value > 0);

    /// <summary>To be called when the track's own speed has changed.</summary>
    public void Update()
    {
        _change?.Kill();
        var target = _resolvers.Count > 0 ? _resolvers.Min(request => request.Value) : DefaultSpeed;
        if (target != CurrSpeed)
            _change = Tween.Value(CurrSpeed, target, ChangeSeconds, speed => CurrSpeed = speed).OnComplete(() => CurrSpeed = target);
    }

    private void OnAdd(PathTrackAddAccelerationEvent request)
    {
        _resolvers.Add(request);
        Update();
    }

    private void OnRemove(PathTrackRemoveAccelerationEvent release)
    {
        _resolvers.RemoveAll(request => ReferenceEquals(request.Sender, release.Sender));
        Update();
    }
}
