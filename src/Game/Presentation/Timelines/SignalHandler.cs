/*
 * Carries signals from the TimelinePlayer on the same object to typed listeners. TimelineSignals
 * writes a signal as the name of a Type member, and the handler turns that name back into the
 * member, so both ends share the enum's spelling. Subscribing happens on creation, which requires
 * the player to be on the object already.
 */
using Vantors.Engine.Timelines;

namespace Vantors.Game.Presentation.Timelines;

/// <summary>Turns the named signals of the timeline on its object into typed ones.</summary>
public sealed class SignalHandler : Behaviour
{
    public event Action<SignalHandler, Type>? SignalReceived;

    /// <summary>What a cut-scene can tell the game.</summary>
    public enum Type
    {
        CoverStartGame = 0,
        CoverEndGame = 1,
        CoverStartHelicopterArcStart = 2,
        CoverStartHelicopterArcEnd = 3,
        BossActivateRoofHostage = 4,
        BossStartGame = 5,
        BossStartHelicopterArcStart = 6,
        BossStartHelicopterArcEnd = 7,
        BossEndGameHostagesReached = 8,
        BossEndGame = 9,
        BossEndGameTimeout = 10,
        BossEndGameHelicopterDestroy = 11,
        CoverShowAimMarker = 12,
        BossStartCrashBuilding = 13,
        EnableBuildingPlowCollider = 14,
        BossMovingFall = 15,
        BossStartMove = 16,
    }

    public void OnSignalReceived(string signal)
    {
        // Only an exact member name passes, so Parse cannot fail: "BossStartMove" is raised, while
        // "bossStartMove" and "16" are dropped silently.
        if (Enum.IsDefined(typeof(Type), signal))
            SignalReceived?.Invoke(this, Enum.Parse<Type>(signal));
    }

    protected override void OnCreate() => Object.Require<TimelinePlayer>().Signalled += OnSignalReceived;
}
