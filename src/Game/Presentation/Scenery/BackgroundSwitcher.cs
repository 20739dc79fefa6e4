using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>Puts the background of the level's world below its object. Earlier backgrounds stay.</summary>
public sealed class BackgroundSwitcher : Behaviour
{
    public async Task UpdateBackgrounds()
    {
        if (Data.LevelState.World is { } world && await world.InstantiateBackgroundAsync(Object) is { } background)
            background.LocalPosition = world.BackgroundOffset;
    }

    protected override void OnCreate() => EventBus.AddListener<UpdateWorldBackgroundEvent>(OnAsked, Alive);

    private void OnAsked(UpdateWorldBackgroundEvent _) => UpdateBackgrounds().Forget(this);

    /// <summary>The level's start asks for its background.</summary>
    public sealed record UpdateWorldBackgroundEvent : GameEvent;
}
