using Vantors.Engine.Drawing;

namespace Vantors.Content.Scenes.Lobby;

/// <summary>Turns the world's sun to the side of the island that the helicopter is on, so that no path lies in the town's shadow.</summary>
internal sealed class LobbySun(Func<float> yawOfPath) : Behaviour
{
    private Sky? _turned;
    private Vector3 _toSun;
    private float _yaw;

    protected override void OnLateUpdate()
    {
        var isNewSky = !ReferenceEquals(Atmosphere.Sky, _turned);
        if (!isNewSky && _yaw == yawOfPath())
            return;

        _toSun = isNewSky ? Atmosphere.Sky.ToSun : _toSun;
        _yaw = yawOfPath();
        _turned = Atmosphere.Sky with { ToSun = Quaternion.Yaw(_yaw) * _toSun };
        Atmosphere.Sky = _turned;
    }
}
