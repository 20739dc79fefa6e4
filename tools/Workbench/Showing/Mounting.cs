/*
 * Prepares a freshly made exhibit according to what it is: a skin part gets bones, a skin
 * container is dressed and a widget without a canvas is given one. The cases exclude each other
 * and are tried in that order. Afterwards the characters inside are activated, whichever case
 * applied.
 */
using Vantors.Content.Characters;
using Vantors.Engine.Screens;
using Vantors.Game.Characters;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Workbench.Showing;

/// <summary>Does for an exhibit what its user in the game would do before it can be seen.</summary>
internal static class Mounting
{
    public static async Task MountAsync(SceneObject exhibit)
    {
        if (exhibit.Get<CharacterSkinLink>() is { } part)
            PutOnSkeleton(part);
        else if (exhibit.Get<SkinContainer>() is { } skin)
            await Dress(skin);
        else if (IsLooseWidget(exhibit))
            exhibit.SetParent(new SceneObject("Canvas").Add<Canvas>().Object, keepWorldPose: false);

        // Comes last, so that characters are activated with their skin already initialised; they
        // are activated together and all awaited.
        await Task.WhenAll(exhibit.GetAllInChildren<Killable>().Select(character => character.Activate()));
    }

    /// <summary>
    /// A widget that brings a canvas of either kind is left where it is.
    /// </summary>
    private static bool IsLooseWidget(SceneObject exhibit) => exhibit.GetInChildren<Widget>() is not null
        && exhibit.GetInChildren<Canvas>() is null
        && exhibit.GetInChildren<WorldCanvas>() is null;

    /// <summary>A skin that many records share wears what the first of them names.</summary>
    private static Task Dress(SkinContainer skin)
    {
        // Instances are recognised by name, the template's name plus the suffix. A record without
        // a prefab gives the bare suffix and so matches no ordinary instance.
        bool IsOf(Template? template) => skin.Object.Name == template?.Name + Template.InstanceSuffix;
        var record = Data.Configs.EnemySkinConfig.Skins.Concat(Data.Configs.HostageSkinConfig.Skins)
            .FirstOrDefault(record => IsOf(record.DefaultPrefab) || IsOf(record.CoverPrefab));
        var heroic = Data.Configs.HeroicSkinConfig.Skins.FirstOrDefault(record => IsOf(record.CoverPrefab));
        // The names are written before Init, which is to find them there. Where no record matches,
        // an empty string clears what an earlier exhibit left.
        Data.Preferences.HeroicCustomSkinAdditionalInfo = heroic?.Name ?? "";
        Data.Preferences.EnemyCustomSkinAdditionalInfo = record?.AdditionalInfo ?? "";
        Data.Preferences.HostageCustomSkinAdditionalInfo = record?.AdditionalInfo ?? "";
        return skin.Init();
    }

    private static void PutOnSkeleton(CharacterSkinLink part)
    {
        // Filled with the bones of a newly built skeleton by name, which is how the part finds
        // those it hangs on.
        Dictionary<string, SceneObject> bones = [];
        SceneObject.Build("Skeleton", parent: null, root => _ = new Skeleton(root)).FillChildrenNames(bones);
        part.SetBones(bones);
    }
}
