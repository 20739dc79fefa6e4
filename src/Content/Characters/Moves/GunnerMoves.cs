using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Moves;

/// <summary>How the gunner shows, aims and fires each kind of gun. Standing or seated, his origin is on the cabin's floor.</summary>
public static class GunnerMoves
{
    /// <summary>He aims past the pilot, so his legs hang out this many degrees to the right of his gun.</summary>
    private const float DoorYaw = 46;

    private static readonly (string Trigger, Stance Stance)[] Shows =
    [
        ("Stay", Holds.PistolUp),
        ("Show1", Holds.PistolShown),
        ("Show2", Holds.RifleAcross),
        ("Show3", Holds.PairUp),
        ("Stay_minigun", Holds.HeavyLow),
    ];

    private static readonly (string Aim, string Shoot, Stance Stance, float Kick, float Seconds)[] Aims =
    [
        ("Aim1", "Shoot1", Holds.CuppedAim, 1, 0.3f),
        ("Aim2", "Shoot2", Holds.RifleAim, 0.6f, 0.25f),
        ("Aim3", "Shoot3", Holds.PairAim, 0.9f, 0.3f),
        ("Aim4", "Shoot4", Holds.ShoulderAim, 1.5f, 0.55f),
        ("Aim_minigun", "Shoot_minigun", Holds.HeavyAim with { HandR = new(0.25f, 0.2f, 0.2f) }, 0.35f, 0.14f),
    ];

    /// <summary>Stands to show his gun, and sits down in the door to aim.</summary>
    public static AnimatorController Controller => field ??= MakeGunner();

    /// <summary>Stands at ease with empty hands, to show an outfit.</summary>
    public static AnimatorController Mannequin => field ??= MakeMannequin();

    private static AnimatorController MakeGunner()
    {
        var controller = new AnimatorController("Gunner");
        foreach (var (trigger, stance) in Shows)
        {
            var waiting = Clip.Sampled(5, t => stance.Breathing(t).Watching(t, 12).ToPose(), 6).Loop();
            controller.Base.Triggered(trigger, waiting, 0.3f);
        }

        foreach (var (aim, shoot, stance, kick, seconds) in Aims)
        {
            var aiming = Clip.Sampled(3, t => stance.Breathing(t, 0.35f).InDoor(DoorYaw, t).ToPose(), 7).Loop();
            var firing = Clip.Sampled(seconds, t => stance.Recoiling(t, kick).InDoor(DoorYaw, 0).ToPose(), 30);
            controller.Base.Triggered(aim, aiming, 0.4f);
            controller.Base.Triggered(shoot, firing, 0.04f).Then(aim, 0.15f);
        }

        return controller.Blinking();
    }

    private static AnimatorController MakeMannequin()
    {
        var stance = new Stance { HandR = new(0.42f, -0.02f, 0.07f), HandL = new(-0.42f, -0.02f, 0.07f) };
        var controller = new AnimatorController("Mannequin");
        controller.Base.Triggered("UI", Clip.Sampled(5, t => stance.Breathing(t, 0.6f).ToPose(), 6).Loop()).Staggered();
        return controller.Blinking();
    }
}
