using Vantors.Game.Characters.Hostages;
using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Choice;

/// <summary>The names by which the sources of a hostage's skin find its look.</summary>
public static class HostageSkins
{
    /// <summary>The number, from 1, of the secondary hostage that wears this skin; null for any other hostage.</summary>
    public static int? SecondaryNumber(SceneObject skin) => skin.GetInParents<HostageHealthTypeSecondary>()?.SpawnerId;

    /// <summary>What the skin choice has left for this hostage.</summary>
    public static string AdditionalInfo(SceneObject skin) => SecondaryNumber(skin) is null
        ? Data.Preferences.HostageCustomSkinAdditionalInfo
        : Data.Preferences.SecondaryHostageCustomSkinAdditionalInfo;

    public static string DefaultName(SceneObject skin) =>
        Data.LevelState.Mode.IsChase ? NameInChase(SecondaryNumber(skin)) : RemoteConfigWrapper.DefaultHostageSkin;

    /// <summary>From some level on, the chased hostages move on through lists of looks every few levels.</summary>
    public static string NameInChase(int? secondaryNumber)
    {
        var levelsSinceStart = Var.CurrentLevel - RemoteConfigWrapper.CoverHostageSkinChangeStart;
        if (levelsSinceStart < 0)
            return RemoteConfigWrapper.DefaultHostageSkinCover;

        var (period, order) = (RemoteConfigWrapper.CoverHostageSkinChangePeriod, RemoteConfigWrapper.CoverHostageSkinOrder);
        var index = period > 0 ? levelsSinceStart / period % order.Count : 0;
        if (secondaryNumber is not { } number)
            return order[index];

        var groups = RemoteConfigWrapper.CoverMultipleHostageSkinOrder;
        var group = groups[index % groups.Count];
        return group[(number - 1) % group.Count];
    }
}
