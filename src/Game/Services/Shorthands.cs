namespace Vantors.Game.Services;

/// <summary>Names that are in scope wherever the game is.</summary>
public static class Shorthands
{
    public static GlobalEventDispatcher EventBus => GlobalEventDispatcher.Instance;
}
