using Vantors.Content.Arenas;
using Vantors.Content.Audio;
using Vantors.Content.Buildings;
using Vantors.Content.Characters;
using Vantors.Content.Characters.Templates;
using Vantors.Content.ChunkSources.Classic;
using Vantors.Content.Effects;
using Vantors.Content.Gadgets;
using Vantors.Content.Helicopters;
using Vantors.Content.Minions;
using Vantors.Content.Props;
using Vantors.Content.Scenes;
using Vantors.Content.Scenes.Lobby;
using Vantors.Content.Scenes.Rigs;
using Vantors.Content.Scenes.Rigs.Boss;
using Vantors.Content.Screens;
using Vantors.Content.Screens.Debugging;
using Vantors.Content.Screens.Events;
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Map;
using Vantors.Content.Screens.Menus;
using Vantors.Content.Screens.Offers;
using Vantors.Content.Screens.Results;
using Vantors.Content.Screens.Wardrobe;
using Vantors.Content.Weapons;
using Vantors.Content.Worlds;

namespace Vantors.Content;

/// <summary>The table of contents: everything that the game can ask for by key.</summary>
public static class GameContent
{
    /// <summary>The folder beside the program that holds the data files and what the build made of the sources.</summary>
    public static string Root { get; } = Path.Combine(AppContext.BaseDirectory, "Content");

    public static AssetCatalog CreateCatalog()
    {
        var catalog = new AssetCatalog(Root);
        RegisterScenes(catalog);
        RegisterThings(catalog);
        RegisterFigures(catalog);
        RegisterScreens(catalog);
        return catalog;
    }

    private static void RegisterScenes(AssetCatalog catalog)
    {
        GameplayScene.Register(catalog);
        ModeScenes.Register(catalog);
        CityScene.Register(catalog);
        CoverCameras.Register(catalog);
        GiantChaseCameras.Register(catalog);
        BossCameras.Register(catalog);
        FilmCameras.Register(catalog);
        Replays.Register(catalog);
        WorldLooks.Register(catalog);
        MasterMixer.Register(catalog);
    }

    private static void RegisterThings(AssetCatalog catalog)
    {
        ChunkRoots.Register(catalog);
        BuildingTemplates.Register(catalog);
        PropTemplates.Register(catalog);
        EnergySpheres.Register(catalog);
        GadgetTemplates.Register(catalog);
        ArenaParts.Register(catalog);
        EffectTemplates.Register(catalog);
        WeaponTemplates.Register(catalog);
        HelicopterModels.Register(catalog);
    }

    private static void RegisterFigures(AssetCatalog catalog)
    {
        CharacterTemplates.Register(catalog);
        FigureParts.Register(catalog);
        Mannequins.Register(catalog);
        MinionTemplates.Register(catalog);
        DebrisTemplates.Register(catalog);
        DebrisAttacks.Register(catalog);
    }

    private static void RegisterScreens(AssetCatalog catalog)
    {
        CommonScreens.Register(catalog);
        HudScreens.Register(catalog);
        MenuScreens.Register(catalog);
        MapScreens.Register(catalog);
        ResultScreens.Register(catalog);
        WardrobeScreens.Register(catalog);
        OfferScreens.Register(catalog);
        LobbyScreens.Register(catalog);
        EventPopups.Register(catalog);
        BossEventScreens.Register(catalog);
        EventPictures.Register(catalog);
        DebugScreens.Register(catalog);
    }
}
