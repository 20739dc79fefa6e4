/*
 * Shows or hides its object by comparing the level's world with WorldId, again at each world
 * update; with no world set, the object is hidden.
 */
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Dressing that exists in one world only, and not on weak machines.</summary>
public sealed class WorldSceneObject : Behaviour
{
    public required string WorldId { get; init; }

    protected override void OnStart()
    {
        EventBus.AddListener<WorldUpdatedEvent>(OnWorldUpdated, Alive);
        // Once the level has started, the update may already have passed, so the choice is made
        // now.
        if (Data.LevelState.LevelStarted)
            Init();
    }

    private void OnWorldUpdated(WorldUpdatedEvent _) => Init();

    private void Init() => Object.SetActive(Data.LevelState.World?.Id == WorldId && !GlobalSettings.PerformanceTurnOff);
}
