using Vantors.Game.Services;

namespace Vantors.Game.Tests;

/// <summary>Lets a test listen for as long as its run lasts.</summary>
internal static class Listening
{
    public static void AddListener<T>(this GlobalEventDispatcher bus, Action<T> listener) where T : GameEvent =>
        bus.AddListener(listener, Run.Alive);
}
