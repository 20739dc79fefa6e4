using Vantors.Game.Services;

namespace Vantors.Game.ChunkElements;

/// <summary>Asks the level's controller to set off explosives. The controller of the classic modes does not listen.</summary>
public sealed record ShouldExplodeEvent(params Explosive[] Explosives) : GameEvent
{
    /// <summary>Raises the request for one explosive, if there is one.</summary>
    public static void RaiseFor(Explosive? explosive)
    {
        if (explosive is not null)
            EventBus.Dispatch(new ShouldExplodeEvent(explosive));
    }
}
