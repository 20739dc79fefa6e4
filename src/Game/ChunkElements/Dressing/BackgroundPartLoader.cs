using Vantors.Game.State;
using static Vantors.Game.Presentation.Scenery.BackgroundSwitcher;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>A piece of backdrop inside a chunk, which is exchanged for that of the level's world.</summary>
public sealed class BackgroundPartLoader : Behaviour
{
    public SceneObject? CurrentVisualObject { get; set; }

    /// <summary>It shows the backdrop of the level's start.</summary>
    public bool IsStartPart { get; init; }

    protected override void OnCreate() => EventBus.AddListener<UpdateWorldBackgroundEvent>(Refresh, Alive);

    private void Refresh(UpdateWorldBackgroundEvent _) => Load().Forget(this);

    private async Task Load()
    {
        CurrentVisualObject?.Destroy();
        if (Data.LevelState.World is not { } world)
            return;

        var loaded = await (IsStartPart ? world.InstantiateBackgroundStartAsync(Object) : world.InstantiateBackgroundAsync(Object));

        // Another load may have finished meanwhile.
        CurrentVisualObject?.Destroy();
        CurrentVisualObject = loaded;
    }
}
