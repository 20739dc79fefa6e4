/*
 * Checks what colliders tell their listeners: triggers enter, stay and exit, contacts touch and
 * part, and listeners may destroy things or throw while they are being told. Each test attaches an
 * Ear, which writes down what it hears in order and can run an action on touch, then moves or
 * drops boxes and compares the list.
 */
using Vantors.Engine.Collision;

namespace Vantors.Engine.Tests.Collision;

public sealed class ListenerTests : CollisionTest
{
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_trigger_reports_enter_stay_and_exit(bool ownIsTrigger, bool otherIsTrigger)
    {
        var (own, other) = (Box(Vector3.Zero), Box(Vector3.Right * 5));
        own.IsTrigger = ownIsTrigger;
        other.IsTrigger = otherIsTrigger;
        var ear = own.Object.Add<Ear>();
        Step(3);

        // Unit boxes 0.9 apart overlap by 0.1. The exit then has to come from destroying the other
        // box, as it never moves away.
        other.Object.Position = Vector3.Right * 0.9f;
        Step(6);
        other.Object.Destroy();
        Step(3);

        Assert.Equal(["enter", "stay", "exit"], ear.Heard);
    }

    [Theory]
    [InlineData(0.02f)]
    [InlineData(0.002f)]
    public void A_contact_reports_its_whole_impulse_once_and_ends_only_when_the_bodies_part(float step)
    {
        UseStep(step);
        var floor = Floor().Object.Add<Ear>();
        var crate = Crate(Vector3.Up * 1.3f);
        var ear = crate.Object.Add<Ear>();

        Play(3);
        Assert.True(crate.IsSleeping);
        Assert.Equal(["touch"], ear.Heard);
        // The crate drops 0.8 m and lands at about 4 m/s, so with mass 10 the whole impulse is
        // near 40. The range fails a report that holds only part of it.
        Assert.InRange(ear.Impulse.Y, 30, 60);
        Assert.Equal(-ear.Impulse, floor.Impulse);
        Assert.Equal(0, ear.Point.Y, 0.1f);

        crate.Velocity = Vector3.Up * 5;
        Play(0.2f);
        Assert.Equal(["touch", "part"], floor.Heard);
    }

    [Fact]
    public void A_listener_may_destroy_what_it_hears_of_or_fail()
    {
        Floor().Object.Add(new Ear { OnTouch = other => other.Object.DestroyNow() });
        Crate(Vector3.Up).Object.Add<Ear>();
        // This box has no body, so it stays at height 9 and the crate above lands on it. The
        // exception must end up as one logged error and stop neither the step nor the other
        // listeners.
        Box(Vector3.Up * 9).Object.Add(new Ear { OnTouch = _ => throw new InvalidOperationException() });
        var survivor = Crate(Vector3.Up * 10.2f);

        StepFor(2);

        Assert.Single(TakeErrors());
        Assert.Equal([survivor], Scene.FindAll<RigidBody>());
    }

    [Fact]
    public void A_trigger_hears_no_exit_of_what_was_taken_away_before_it_heard_it_enter()
    {
        // The two triggers are 1.6 apart and do not touch each other, but both overlap the box in
        // the middle. The first destroys it on entry, so the second must hear neither an enter nor
        // an exit.
        var (first, second) = (Box(Vector3.Left * 0.8f), Box(Vector3.Right * 0.8f));
        first.IsTrigger = second.IsTrigger = true;
        first.Object.Add(new Ear { OnTouch = other => other.Object.Destroy() });
        var late = second.Object.Add<Ear>();
        Box(Vector3.Zero);

        Step(6);

        Assert.Empty(late.Heard);
    }

    private sealed class Ear : Behaviour, ITriggerListener, IContactListener
    {
        public List<string> Heard { get; } = [];

        public Action<Collider>? OnTouch { get; init; }

        public Vector3 Impulse { get; private set; }

        public Vector3 Point { get; private set; }

        public void OnTriggerEnter(Collider other)
        {
            Heard.Add("enter");
            OnTouch?.Invoke(other);
        }

        public void OnTriggerStay(Collider other)
        {
            // Repeated stays are written down once, which keeps the list the same however many
            // steps run. It relies on an earlier enter: on an empty list the index would throw.
            if (Heard[^1] != "stay")
                Heard.Add("stay");
        }

        public void OnTriggerExit(Collider other) => Heard.Add("exit");

        public void OnContactEnter(Contact contact)
        {
            Heard.Add("touch");
            // Impulse and point are stored before the action runs, as that may destroy the other
            // object or throw. Each new touch overwrites them.
            Impulse = contact.Impulse;
            Point = contact.Points[0];
            OnTouch?.Invoke(contact.Other);
        }

        public void OnContactExit(Collider other) => Heard.Add("part");
    }
}
