using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>Remembers the chunks drawn in this run, so that none comes again before the rest of its list has been played.</summary>
public sealed class ChunkBasket
{
    private readonly List<TextAssetLink> _drawn = [];

    /// <summary>The index of a chunk of the list. Even when the list starts over, no chunk comes twice running.</summary>
    public int GetRandomIntWithBasket(List<TextAssetLink> list)
    {
        if (list.Count == 0)
            throw new InvalidDataException("A level cannot be built: one of its chunk lists is empty.");

        if (list.TrueForAll(_drawn.Contains))
        {
            var latest = _drawn.Last(list.Contains);
            _drawn.RemoveAll(list.Contains);
            if (list.Exists(link => link != latest))
                _drawn.Add(latest);
        }

        var chosen = Rand.Pick(list.FindAll(link => !_drawn.Contains(link)));
        _drawn.Add(chosen);
        return list.IndexOf(chosen);
    }
}
