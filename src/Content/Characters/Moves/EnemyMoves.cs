/*
 * Turns two tables of stances into the enemies' animator controllers. Waits supply the clips for
 * idling and for being stunned, Aims those for aiming and for shooting. The clips keep the order
 * of their table, so one blend parameter picks matching poses in both states. A shot passes on to
 * AfterShoot and a stun back to Idle. Each breadth has its own controller, built when first read
 * and then kept.
 */
using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Moves;

/// <summary>How enemies wait, aim, shoot and reel. Three blend parameters choose among the poses.</summary>
public static class EnemyMoves
{
    /// <summary>
    /// Has to stand above Waits, because static fields are set from top to bottom and Waits reads
    /// this one twice.
    /// </summary>
    private static readonly Stance HandsOnKnees = new()
    {
        ChestAngles = new(10, 0, 0),
        HandR = new(0.27f, 0.17f, 0.36f),
        GunR = new(8, -18, 0),
        HandL = new(-0.22f, 0.12f, 0.34f),
    };

    /// <summary>In the order of the game's idle states.</summary>
    private static readonly Stance[] Waits =
    [
        Holds.PistolLow,
        Holds.PistolUp,
        Holds.RifleAcross.Kneeling(),
        HandsOnKnees.Sitting(),
        Holds.RifleLow,
        Holds.HeavyLow,
        (HandsOnKnees with { HandR = new(0.2f, 0.26f, 0.46f), HandL = new(-0.2f, 0.22f, 0.46f) }).Squatting(),
        Holds.Threatening,
        Holds.Pondering,
        Holds.PairLow,
        Holds.RifleShouldered,
        Holds.RifleAcross,
    ];

    /// <summary>In the order of the game's aim states.</summary>
    private static readonly Stance[] Aims =
    [
        Holds.PistolAim,
        Holds.OverheadAim,
        Holds.OverheadAim.Kneeling(),
        Holds.RifleAim,
        Holds.HeavyAim,
        Holds.PistolAim.Sitting(),
        Holds.PairAim,
        Holds.RifleAim.Kneeling(),
        Holds.HipAim,
    ];

    public static AnimatorController Regular => field ??= Make("Enemy", breadth: 1);

    /// <summary>With the wide shoulders that armored and heroic looks need.</summary>
    public static AnimatorController Broad => field ??= Make("Broad enemy", Anatomy.Broad);

    /// <summary>
    /// The breadth is baked into the poses as they are sampled, which is why each breadth needs a
    /// controller of its own.
    /// </summary>
    private static AnimatorController Make(string name, float breadth)
    {
        Motion[] Each(Stance[] stances, Func<Stance, Clip> move) => [.. stances.Select(move)];
        Clip Record(float seconds, float rate, Func<float, Stance> stanceAt) =>
            Clip.Sampled(seconds, t => stanceAt(t).ToPose(breadth), rate);

        var waits = Each(Waits, stance => Record(5, 6, t => stance.Breathing(t).Watching(t, 30)).Loop());
        var aims = Each(Aims, stance => Record(2.4f, 7, t => stance.Breathing(t, 0.45f)).Loop());
        // The hold follows the 0.4 s recoil, so a shot takes 0.65 s in all.
        var shots = Each(Aims, stance => Record(0.4f, 20, t => stance.Recoiling(t, 1.1f)).Hold(0.25f));
        var stuns = Each(Waits, stance => Record(0.6f, 20, stance.Reeling));

        var controller = new AnimatorController(name);
        controller.Base.Triggered("Idle", new Blend("IdleBlend", waits), 0.3f).Staggered();
        controller.Base.Triggered("Aim", new Blend("AimShootBlend", aims), 0.3f, Ease.OutBack);
        // Shares its parameter with Aim, so the recoil belongs to the stance that was aiming.
        controller.Base.Triggered("Shoot", new Blend("AimShootBlend", shots), 0.04f).Then("AfterShoot", 0.4f);
        controller.Base.Triggered("Stun", new Blend("IdleBlend", stuns), 0.08f).Then("Idle", 0.2f);
        // Has no trigger and is entered from Shoot; its own parameter picks the wait.
        controller.Base.State("AfterShoot", new Blend("AfterShootBlend", waits)).Staggered();
        return controller.Blinking().WithFootwork();
    }
}
