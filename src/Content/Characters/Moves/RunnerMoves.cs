using Vantors.Engine.Animation;
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Moves;

/// <summary>A chaser's way to run, as the parameter "Skin" counts them. The last three are for broad looks.</summary>
public enum RunStyle
{
    Sprint,
    Grab,
    Rage,
    Charge,
    Stomp,
    Waddle,
}

/// <summary>How chasers run, stagger, gloat, draw their guns and give up.</summary>
public static class RunnerMoves
{
    private static readonly Gait[] Styles = [Gaits.Sprint, Gaits.Grab, Gaits.Rage, Gaits.Charge, Gaits.Stomp, Gaits.Waddle];

    private static readonly Stance Surrender = new Stance
    {
        ChestAngles = new(6, 0, 0),
        HeadAngles = new(14, 0, 0),
        HandR = new(0.44f, 0.82f, 0.1f),
        HandL = new(-0.44f, 0.82f, 0.1f),
        IsScared = true,
    }.Kneeling();

    public static AnimatorController Regular => field ??= Make("Runner", breadth: 1, RunStyle.Sprint, RunStyle.Grab, RunStyle.Rage);

    public static AnimatorController Broad =>
        field ??= Make("Broad runner", Anatomy.Broad, RunStyle.Charge, RunStyle.Stomp, RunStyle.Waddle);

    private static AnimatorController Make(string name, float breadth, params RunStyle[] styles)
    {
        Clip Record(float seconds, Func<float, Stance> stanceAt) => Clip.Sampled(seconds, t => stanceAt(t).ToPose(breadth));

        var controller = new AnimatorController(name).Parameter("RunSpeed", 1).Parameter(Pace.Stride, 1);
        var runs = styles.Select(style => controller.Base.State($"{style}", Run(Styles[(int)style], breadth)).Paced()).ToList();
        foreach (var style in styles.Skip(1))
            runs[0].To($"{style}").If("Skin", (int)style);

        // One who is carried on past the finish keeps running, and gloats only once he stands.
        controller.Base.AnyTo("Cheer", 0.2f).On("Finish").If(Pace.IsStill);
        controller.Base.State("Cheer", Record(1.3f, Gloating).Loop()).Staggered();
        controller.Base.Triggered("DrawGun", Holds.PistolUp.ToPose(breadth), 0.25f).Then("Aim", 0.3f, Ease.OutBack);
        controller.Base.State("Aim", Record(1.6f, t => (Holds.PistolAim with { GunR = new(16, 0, 0) }).Breathing(t, 0.6f)).Loop());
        controller.Base.Triggered("Kneeling", Record(2, t => Surrender.Breathing(t).Watching(t, 14)).Loop(), 0.35f).Staggered();

        var blows = controller.AddLayer();
        blows.State("Unhurt");
        blows.Triggered("Hit", Clip.Sampled(0.5f, Staggering, 30)).Then("Unhurt");
        return controller;
    }

    /// <summary>The pace follows the ground by itself, so "RunSpeed" is left to tell a stun: at a half or less he reels along.</summary>
    private static Blend Run(Gait gait, float breadth)
    {
        var dazed = gait.Dazed.ToMotion(breadth);
        return new Blend("RunSpeed", dazed, dazed, gait.ToMotion(breadth));
    }

    /// <summary>Hops from foot to foot, and punches the air with one fist after the other.</summary>
    private static Stance Gloating(float phase)
    {
        var (side, hop) = (MathF.Tanh(3 * Wave(phase)), MathF.Abs(Wave(phase, 2)));
        Vector3 Fist(float x) => Vector3.Lerp(new(0.4f * x, 0.3f, 0.26f), new(0.44f * x, 0.82f + 0.14f * hop, 0.14f), (1 + side * x) / 2);
        Vector3 Foot(float x) => new(0.22f * x, Anatomy.AnkleHeight + hop * (0.1f - 0.07f * side * x), 0);
        return new Stance
        {
            Hips = new(0.04f * side, 0.72f + 0.15f * hop, 0),
            ChestAngles = new(8 - 14 * hop, -10 * side, 8 * side),
            HeadAngles = new(-14 * hop, 0, 5 * side),
            HandR = Fist(1),
            HandL = Fist(-1),
            FootR = Foot(1),
            FootL = Foot(-1),
            KneeSpread = 0.5f,
        };
    }

    /// <summary>Added to whatever he does: the chest flies back, and head and arms follow.</summary>
    private static Pose Staggering(float phase)
    {
        var (blow, whip) = (Jolt(phase, 0.14f), Jolt(phase, 0.28f));
        return Pose.Node(Vector3.Back * 0.12f * blow, Vector3.Left * 8 * blow, Bone.Hips.Path)
            .Rotation(Quaternion.Euler(-30 * blow, 16 * Wave(phase) * (1 - phase), 0), Bone.Chest.Path)
            .Rotation(Quaternion.Euler(-22 * whip, 0, 0), Bone.Head.Path)
            .Rotation(Quaternion.Euler(0, 0, 45 * whip), Bone.UpperArmR.Path)
            .Rotation(Quaternion.Euler(0, 0, -45 * whip), Bone.UpperArmL.Path);
    }
}
