namespace Vantors.Game.Modes.Cover.Cameras;

/// <summary>Keeps its object level with a player along z.</summary>
public sealed class CameraFollowPlayer : Behaviour
{
    private SceneObject? _player;
    private float _lastPlayerZ;

    public void Init(SceneObject player, Vector3 offset)
    {
        _player = player;
        _lastPlayerZ = player.Position.Z;
        Object.Position = player.Position + offset;
    }

    protected override void OnLateUpdate()
    {
        if (_player is null)
            return;

        Object.Position += Vector3.Forward * (_player.Position.Z - _lastPlayerZ);
        _lastPlayerZ = _player.Position.Z;
    }
}
