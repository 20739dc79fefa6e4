using Vantors.Content.Characters.Templates;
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
        var gunner = body.AddChild("Seat", Views.Seat, Vector3.Up * Views.SeatYaw).AddChild("Player");
        var skin = FriendlySkins.BuildGunner(gunner);
        gunner.Add(new WeaponHolder { WeaponParent = skin.Hands[0], SecondWeaponParent = skin.Hands[1], ShooterAnimator = skin.Animator });
        return gunner.Add(new Player
        {
            SkinContainer = gunner.Require<SkinContainer>(),
            ShieldPrefab = Asset.Load<Template>(ShieldBooster.TemplateKey),
            KillTimescaleCurve = AnimationCurve.Smooth((0, 0.2f), (0.3f, 0.35f), (1, 0.9f)),
            KillTime = 0.8f,
            FallVelocity = new(2.4f, 2.2f, 1.6f),
            FallSpin = new(-6, 0, -7),
        });
    }
}
