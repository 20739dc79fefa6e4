namespace Vantors.Game.Config.Customization;

/// <summary>Something that the player can own and equip; saved values know it by its id.</summary>
public interface ISkinInfo
{
    int Id { get; }

    string Name { get; }

    /// <summary>Releases the assets that were loaded for this skin.</summary>
    void Clear();
}

internal static class SkinTables
{
    public static T? FindById<T>(this IReadOnlyList<T> skins, int id) where T : class, ISkinInfo
    {
        for (var i = 0; i < skins.Count; i++)
        {
            if (skins[i].Id == id)
                return skins[i];
        }

        return null;
    }
}
