using Vantors.Content.Characters.Moves;
using Vantors.Game;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;

namespace Vantors.Content.Characters.Templates;

/// <summary>The skins of the hostages and of the player's gunner.</summary>
public static class FriendlySkins
{
    public static void Register(AssetCatalog catalog)
    {
        void AddHostage(string name, Action<SkinFrame> dress) => catalog.AddTemplate(
            $"Characters/Skins/{name}.prefab", root => dress(new SkinFrame(root, Layers.Hostage, HostageMoves.Captive)));

        AddHostage("DefaultHostage", skin => NamedHostage(skin, new ConfigurableSkinSourceDefaultHostage()));
        AddHostage("NamedHostage", skin => NamedHostage(skin, new ConfigurableSkinSourceCustomHostage()));
        AddHostage("WardrobeHostage", skin => skin.Assemble(Wardrobe(skin, new PlayerSkinSourceHostage()), HostageAnimator(skin)));
    }

    /// <summary>Builds the gunner's skin on an object. The frame that it answers knows the hands, the head and the animator.</summary>
    public static SkinFrame BuildGunner(SceneObject root)
    {
        var skin = new SkinFrame(root, Layers.Player, GunnerMoves.Controller);
        skin.Assemble(
            Wardrobe(skin, new PlayerSkinSourcePlayer()),
            new PlayerSkinAnimator { Animator = skin.Animator },
            new PlayerSkinEffects());
        return skin;
    }

    private static void NamedHostage(SkinFrame skin, ConfigurableSkinSourceBase source)
    {
        var meshes = new ConfigurableSkinMeshRenderer
        {
            SkinRoot = skin.Skeleton.Root,
            SkinParent = skin.Root,
            Source = skin.Root.Add(source),
        };
        skin.Assemble(meshes, HostageAnimator(skin), new ConfigurableSkinEffects { Source = source }, skin.BodyFrom(source));
    }

    private static PlayerSkinMeshRenderer Wardrobe(SkinFrame skin, PlayerSkinSourceBase source) =>
        new() { SkinRoot = skin.Skeleton.Root, SkinParent = skin.Root, SkinSource = skin.Root.Add(source) };

    private static GameModeSkinAnimator HostageAnimator(SkinFrame skin) =>
        new() { Animator = skin.Animator, DefaultController = HostageMoves.Captive, CoverController = HostageMoves.Running };
}
