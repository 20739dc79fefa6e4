using Vantors.Game.Services.Pooling;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>The smoke or the sparks that show how damaged a prop is. Each stage's effect ends the one before.</summary>
internal sealed class StageEffect
{
    private SceneObject? _shown;
    private Vector3 _place;
    private int _stage;

    public async Task Show(PoolItemType effect, SceneObject place)
    {
        End();
        var stage = _stage;
        var spawned = await place.SpawnEffect(effect);
        if (stage == _stage)
        {
            _shown = spawned;
            _place = spawned?.Position ?? default;
        }
        else
        {
            spawned?.SetActive(false);
        }
    }

    public void End()
    {
        _stage++;

        // An effect that has run out may be showing for another prop by now.
        if (_shown is { Exists: true } && _shown.Position == _place)
            _shown.SetActive(false);
        _shown = null;
    }
}
