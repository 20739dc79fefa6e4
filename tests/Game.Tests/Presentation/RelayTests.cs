/*
 * Checks components that act after a set time, by stepping the game to just before and just after
 * the moment that matters. One test follows an animator through delay, clip event and empty state;
 * the other follows two objects with a limited lifetime.
 */
using Vantors.Engine.Animation;
using Vantors.Game.Presentation.Relays;

namespace Vantors.Game.Tests.Presentation;

public sealed class RelayTests : GameTest
{
    [Fact]
    public void An_animator_waits_out_its_delay_and_then_reports_its_events_and_its_rest()
    {
        var controller = new AnimatorController("Late").Parameter(DelayAnimationBehaviour.StartDelay, 0.5f).Parameter("isEmptyState");
        controller.Base.State("Waiting").With<DelayAnimationBehaviour>().To("Playing").On("Start");
        controller.Base.State("Playing", new Clip(new Pose()).Hold(0.3f)).Event(0.1f, "OnAnimationEvent", 7).Then("Empty");
        controller.Base.State("Empty").With<EmptyAnimationBehaviour>();
        var animator = new SceneObject("Thing").Add(new Animator { Controller = controller });
        var heard = new List<int>();
        animator.Object.Add<AnimationEventHandler>().AnimationEvent += heard.Add;

        // The delay is 0.5 s, so at 0.45 s the animator still waits. The event then falls near 0.6
        // s and the clip ends near 0.8 s, both before the next check at 1.05 s.
        StepFor(0.45f);
        Assert.True(animator.IsInState("Waiting") && !animator.GetBool("isEmptyState"));
        StepFor(0.6f);
        Assert.Equal([7], heard);
        Assert.True(animator.GetBool("isEmptyState"));
    }

    [Fact]
    public void An_object_with_a_lifetime_goes_when_it_runs_out_or_is_switched_off()
    {
        var (kept, hidden) = (new SceneObject("Kept"), new SceneObject("Hidden"));
        kept.Add(new Lifetime { LifeTime = 0.5f });
        hidden.Add(new Lifetime { LifeTime = 0.5f });

        // Switching off must remove the object with most of its 0.5 s unspent, while the other one
        // lasts past 0.4 s and is gone by 0.6 s.
        hidden.SetActive(false);
        StepFor(0.4f);
        Assert.Equal((true, false), (kept.Exists, hidden.Exists));
        StepFor(0.2f);
        Assert.False(kept.Exists);
    }
}
