/*
 * Builds the skins of hostages and of the player's gunner on the same kind of person's frame as
 * the enemies. Hostage skins are registered as templates and differ only in the source that
 * dresses them. The gunner's skin is built directly on an object, and its frame is returned to the
 * caller. Neither goes through the arming step, so these costumes carry no weapon.
 */
using Vantors.Content.Characters.Behaviours;
using Vantors.Content.Characters.Moves;
using Vantors.Game;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;

namespace Vantors.Content.Characters.Templates;

/// <summary>The skins of the hostages and of the player's gunner.</summary>
public static class FriendlySkins
{
    public static void Register(AssetCatalog catalog)
    {
        void AddHostage(string name, Func<PersonFrame, Costume> dress) =>
            catalog.AddTemplate($"Characters/Skins/{name}.prefab", root => BuildHostage(root, dress));

        AddHostage("DefaultHostage", skin => skin.ByRecord(new ConfigurableSkinSourceDefaultHostage()));
        AddHostage("NamedHostage", skin => skin.ByRecord(new ConfigurableSkinSourceCustomHostage()));
        AddHostage("WardrobeHostage", skin => skin.FromWardrobe(new PlayerSkinSourceHostage()));
    }

    /// <summary>Builds the gunner's skin on an object. The frame that it answers knows the hands, the head and the animator.</summary>
    public static PersonFrame BuildGunner(SceneObject root)
    {
        var skin = new PersonFrame(root, Layers.Player, GunnerMoves.Controller);
        // The wardrobe costume has no effects of its own, so the player's are put on a copy before
        // assembly.
        var costume = skin.FromWardrobe(new PlayerSkinSourcePlayer()) with { Effects = new PlayerSkinEffects() };
        skin.Assemble(costume, new PlayerSkinAnimator { Animator = skin.Animator });
        return skin;
    }

    private static void BuildHostage(SceneObject root, Func<PersonFrame, Costume> dress)
    {
        var skin = new PersonFrame(root, Layers.Hostage, HostageMoves.Captive);
        // Lets a hostage who falls while running keep his speed. It needs the frame's ragdoll, so
        // the frame comes first.
        root.Add(new Momentum(skin.Ragdoll));
        skin.Assemble(dress(skin), new GameModeSkinAnimator
        {
            Animator = skin.Animator,
            DefaultController = HostageMoves.Captive,
            CoverController = HostageMoves.Running,
        });
    }
}
