using Vantors.Engine.Animation;
using Vantors.Game.Skins.Giants;

namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>Which clip a chasing giant plays at which trigger. Each trigger is named like its state.</summary>
internal static class ChaserMoves
{
    private const string Run = "Run";
    private const string Blow = "SweepUp";
    private const float Fade = 0.2f;

    /// <summary>"Speed" is taken but not needed: the legs follow the ground by themselves.</summary>
    public static AnimatorController Of(Giant giant)
    {
        var (controller, moves) = (new AnimatorController(giant.Name).Parameter("Speed"), new Repertoire(giant.Physique));
        var layer = controller.Base;
        AnimatorState Once(string name, Choreography clip) => clip.AddTo(layer, name).Then(Run, Fade);

        var run = moves.Chasing().AddTo(layer, Run).With<FaceRelaxer>();

        // It goes straight from the toss into its dance, as the lose screen leaves it only two seconds.
        var blow = moves.Scooping().AddTo(layer, Blow);
        blow.To("Dance", Fade).On("Dance").AtEnd();

        // Of two triggers that come together, the earlier of this list wins.
        AnimatorState[] chasing =
        [
            Once("ShieldStun", moves.Stung()).With<BlowDropper>(),
            Once("Stun", moves.Stunned()).With<BlowDropper>(),
            Once("Roar", moves.RoarOnTheRun()).With<BlowDropper>(),
            moves.Raging().AddTo(layer, "Rage").With<BlowDropper>(),
            blow.Then(Run, 0.6f),
            moves.WindingUp().AddTo(layer, "SweepUpPrepare"),
            Once("Sweep", moves.Sweeping(isLeft: false)),
            Once("SweepLeft", moves.Sweeping(isLeft: true)),
            run,
        ];
        foreach (var state in chasing)
            AddWays(state, chasing);

        giant.Dance(moves).AddTo(layer, "Dance");
        moves.Dying().AddTo(layer, "Death");
        layer.AnyTo("Death", Fade).On("Death");
        controller.AddLayer(weight: 0).State("Mouth", new Pose().Rotation(Quaternion.Euler(18, 0, 0), GiantBone.Jaw.Path));
        controller.AddLayer(weight: 0).State("Eyes", new Pose().Scale(new Vector3(1, 0.12f, 1), GiantBone.Eyes.Path));
        Wince.AddTo(controller.AddLayer());
        return controller;
    }

    /// <summary>A blow is followed through before the dance that it has earned.</summary>
    private static void AddWays(AnimatorState state, AnimatorState[] chasing)
    {
        if (state.Name != Blow)
        {
            state.To("Dance", 2 * Fade).On("Dance");
            state.To("Dance", 2 * Fade).On("Win");
        }

        foreach (var name in chasing.Select(goal => goal.Name))
            state.To(name, name switch { Blow => 0.05f, "SweepUpPrepare" => 0.5f, _ => Fade }).On(name);
    }

    /// <summary>A wind-up that is broken off still asks for its blow, which must not come after what broke it off.</summary>
    private sealed class BlowDropper : AnimatorStateBehaviour
    {
        public override void OnEnter(Animator animator) => animator.ResetTrigger(Blow);
    }

    /// <summary>The run may be left in the middle of a blink.</summary>
    private sealed class FaceRelaxer : AnimatorStateBehaviour
    {
        public override void OnExit(Animator animator)
        {
            var face = animator.Object.Parent!.GetInChildren<DestroyBossSkinAnimator>()!;
            face.BlendshapeEyes(0);
            face.BlendshapeMouth(0);
        }
    }
}
