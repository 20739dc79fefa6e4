using Vantors.Engine.Animation;
using static Vantors.Content.Characters.Moves.Postures;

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

    /// <summary>Celebrates a win with his gun in the air.</summary>
    public static AnimatorController Victor => field ??= MakeVictor();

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

    private static AnimatorController MakeVictor()
    {
        var controller = new AnimatorController("Victor");
        controller.Base.State("Triumph", Clip.Sampled(2.2f, t => Triumphing(t).ToPose(), 30).Loop());
        return controller.Blinking();
    }

    /// <summary>Pumps his fist to a bounce in the knees, and ends each round with a leap and both arms up.</summary>
    private static Stance Triumphing(float phase)
    {
        var (beat, sway) = (Wave(phase, 4), Wave(phase, 2));
        var air = MathF.Max(0, Mathx.Sin(180 * Mathx.InverseLerp(0.74f, 0.95f, phase)));
        var crouch = MathF.Max(0, -beat) * (1 - air) * (phase > 0.6f ? 1.6f : 1);
        var pump = Mathx.Lerp(0.5f + 0.5f * Wave(phase, 4, lag: 0.08f), 1.15f, air);
        return new Stance
        {
            Hips = new(0.04f * sway, 0.82f - 0.09f * crouch + 0.26f * air, 0),
            HipsAngles = new(0, 8 * sway, 0),
            ChestAngles = new(8 * crouch - 9 * air, -6 * sway, 5 * sway),
            HeadAngles = new(-5 - 9 * air, 0, -5 * sway),
            HandR = new(0.52f, 0.62f + 0.14f * pump + 0.14f * air, 0.14f),
            GunR = new(-76, 30, 0),
            HandL = new(-0.46f - 0.06f * pump, 0.32f + 0.52f * pump, 0.22f),
            GunL = new(-76, -30, 0),
            FootR = new(0.22f, Anatomy.AnkleHeight + 0.36f * air, -0.1f * air),
            FootL = new(-0.22f, Anatomy.AnkleHeight + 0.3f * air, 0),
            ToesR = 40 * air,
            ToesL = 30 * air,
        };
    }

    private static AnimatorController MakeMannequin()
    {
        var stance = new Stance { HandR = new(0.42f, -0.02f, 0.07f), HandL = new(-0.42f, -0.02f, 0.07f) };
        var controller = new AnimatorController("Mannequin");
        controller.Base.Triggered("UI", Clip.Sampled(5, t => stance.Breathing(t, 0.6f).ToPose(), 6).Loop()).Staggered();
        return controller.Blinking();
    }
}
