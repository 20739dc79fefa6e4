using Vantors.Engine.Animation;
using Vantors.Game.Characters;
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>Shows that even a bullet is felt: the giant screws up its eyes and jerks its head, whatever else it does.</summary>
internal sealed class Wince(Animator animator) : Behaviour
{
    private const float Seconds = 0.7f;
    private const string Calm = "Calm";

    /// <summary>Under steady fire it plays to its end each time, to one side and then to the other.</summary>
    public static void AddTo(AnimatorLayer layer)
    {
        layer.State(Calm).To("Right").On(nameof(Wince));
        layer.State("Right", Clip.Sampled(Seconds, phase => At(phase, side: 1), 30)).Then("Between");
        layer.State("Between").To("Left").On(nameof(Wince));
        layer.State("Left", Clip.Sampled(Seconds, phase => At(phase, side: -1), 30)).Then(Calm);
    }

    protected override void OnStart() => Object.GetInParents<Killable>()?.Damaged += (_, _) => animator.SetTrigger(nameof(Wince));

    private static Pose At(float phase, float side)
    {
        var jerk = Jolt(MathF.Min(1, 1.5f * phase), 0.18f);
        return new Pose().Rotation(Quaternion.Euler(new Vector3(-3, 2 * side, 0) * jerk), GiantBone.Chest.Path)
            .Rotation(Quaternion.Euler(new Vector3(-5, 7 * side, -4 * side) * jerk), GiantBone.Head.Path)
            .Position(Vector3.Down * 0.015f * jerk, GiantBone.Brows.Path)
            .Scale(new Vector3(1, 1 - 0.6f * jerk, 1), GiantBone.Eyes.Path);
    }
}
