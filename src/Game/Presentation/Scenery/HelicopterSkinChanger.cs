/*
 * Empties the parent and loads the chosen helicopter's model below it, once at the start and again
 * at each skin change event.
 */
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>The player has chosen another helicopter, and its id is saved.</summary>
public sealed record HelicopterSkinChangedEvent : GameEvent;

/// <summary>Keeps the model of the player's helicopter below <see cref="ModelParent"/>.</summary>
public sealed class HelicopterSkinChanger : Behaviour
{
    private int _newestRequest;

    public required SceneObject ModelParent { get; init; }

    public async Task UpdateHelicopterSkin()
    {
        // Numbers each call so that a slow load can tell it is outdated: if request 2 starts while
        // 1 still loads, 1 destroys its own model, and only the newest stays.
        var request = ++_newestRequest;
        ModelParent.RemoveChildren();
        var model = await GlobalSettings.GetFlownHelicopterSkinInfo().InstantiateAsync(ModelParent);
        if (request == _newestRequest)
            model.LocalPosition = Vector3.Zero;
        else
            model.Destroy();
    }

    protected override void OnStart()
    {
        EventBus.AddListener<HelicopterSkinChangedEvent>(OnSkinChanged, Alive);
        UpdateHelicopterSkin().Forget(this);
    }

    private void OnSkinChanged(HelicopterSkinChangedEvent _) => UpdateHelicopterSkin().Forget(this);
}
