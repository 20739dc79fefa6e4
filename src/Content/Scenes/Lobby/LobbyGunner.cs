using Vantors.Content.Screens.Results;

namespace Vantors.Content.Scenes.Lobby;

/// <summary>The gunner in the door of the lobby's helicopter. He puts on a wave's prize as soon as it is his.</summary>
internal sealed class LobbyGunner : Behaviour
{
    private SceneObject? _figure;
    private (int Head, int Body, int Legs, int Gun) _shown;

    protected override void OnUpdate()
    {
        if (_figure is not null && _shown == Podium.Worn)
            return;

        _figure?.Destroy();
        _figure = Object.AddChild("Gunner");
        _shown = Podium.Worn;
        Podium.AddGunner(_figure);
    }
}
