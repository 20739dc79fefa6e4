/*
 * Fills a given body with the helicopter's model and, beside it, a seat with the armed gunner, and
 * returns the player for the scene to link.
 */
using Vantors.Content.Characters.Templates;
using Vantors.Content.Helicopters;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Skins;

namespace Vantors.Content.Scenes;

/// <summary>The player's helicopter with the gunner in its door, the same in every mode.</summary>
internal static class Gunship
{
    public static Player Fill(SceneObject body)
    {
        body.Add(new HelicopterSkinChanger { ModelParent = body.AddChild("Model") });
        body.Add<LowProfile>();
        var gunner = body.AddChild("Seat", Views.Seat, Vector3.Up * Views.SeatYaw).AddChild("Player");
        var skin = FriendlySkins.BuildGunner(gunner);
        // Takes the hands by index, so the gunner's skin must have at least two.
        gunner.Add(new WeaponHolder { WeaponParent = skin.Hands[0], SecondWeaponParent = skin.Hands[1], ShooterAnimator = skin.Animator });
        // BuildGunner must have run by now, since nothing else here gives the gunner the
        // SkinContainer that is required.
        return gunner.Add(new Player
        {
            SkinContainer = gunner.Require<SkinContainer>(),
            ShieldPrefab = Asset.Load<Template>(ShieldBooster.TemplateKey),
            KillTimescaleCurve = AnimationCurve.Smooth((0, 0.2f), (0.15f, 0.45f), (0.6f, 0.75f), (1, 1)),
            KillTime = 1.1f,
            FallVelocity = new(3.2f, 2.2f, 2),
            FallSpin = new(-6, 0, -7),
        });
    }
}
