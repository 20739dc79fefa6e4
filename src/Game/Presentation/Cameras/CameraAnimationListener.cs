using Vantors.Engine.Animation;
using Vantors.Game.Services;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Puts the marked moments of the camera's animation on the event bus.</summary>
public sealed class CameraAnimationListener : Behaviour
{
    public enum EventType
    {
        ShowShield = 0,
    }

    public static void OnAnimation(int eventId) => EventBus.Dispatch(new Event((EventType)eventId));

    protected override void OnCreate() => Object.Require<Animator>().Listen(nameof(OnAnimation), id => OnAnimation((int)id));

    /// <summary>The camera's animation has passed a marked moment.</summary>
    public sealed record Event(EventType Type) : GameEvent;
}
