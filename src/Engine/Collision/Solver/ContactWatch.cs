/*
 * Collects contact impulses per pair of shapes through Note, then turns them into enter, stay and
 * exit calls in Report. A touch lives in both the dictionary and the list until End takes it out
 * of the first, after which Report drops it from the second and the object is reused. Report
 * clears the fresh mark, so a touch that is not noted again ends, unless both its shapes are at
 * rest.
 */
using System.Runtime.CompilerServices;
using Jitter2.Dynamics;

namespace Vantors.Engine.Collision.Solver;

/// <summary>Adds up the solver's contacts over a step, and afterwards tells each <see cref="IContactListener"/> in a fixed order.</summary>
internal sealed class ContactWatch
{
    /// <summary>
    /// The key is ordered: (a, b) and (b, a) would count as two touches.
    /// </summary>
    private readonly Dictionary<(SolverShape, SolverShape), Touch> _byPair = [];
    private readonly List<Touch> _touches = [];
    private readonly Stack<Touch> _spare = [];

    /// <summary>Notes what a contact did in the last substep.</summary>
    public void Note(Arbiter arbiter, SolverShape first, SolverShape second)
    {
        ref var data = ref arbiter.Handle.Data;
        if ((data.UsageMask & ContactData.MaskContactAll) == 0)
            return;

        if (!_byPair.TryGetValue((first, second), out var touch))
        {
            // A spare touch still carries its former pair, so what is not set on each Note is
            // reset here.
            touch = _spare.TryPop(out var spare) ? spare : new Touch();
            touch.First = first;
            touch.Second = second;
            touch.IsReported = false;
            touch.Impulse = Vector3.Zero;
            _touches.Add(_byPair[(first, second)] = touch);
        }

        touch.IsFresh = true;
        // Points start over with each Note, so the last substep's remain, while the impulse adds
        // up over the step.
        touch.PointCount = 0;
        ReadOnlySpan<ContactData.Contact> contacts = [data.Contact0, data.Contact1, data.Contact2, data.Contact3];
        for (var i = 0; i < contacts.Length; i++)
        {
            // Used points are packed: with mask bits 0101, contacts 0 and 2 land in Points[0] and
            // Points[1].
            if ((data.UsageMask >> i & 1) == 0)
                continue;

            var contact = contacts[i];
            touch.Impulse += (Vector3)(contact.Normal * contact.Impulse);
            touch.Points[touch.PointCount++] = arbiter.Body1.Position + contact.RelativePosition1;
        }
    }

    public void Report()
    {
        _touches.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        var kept = 0;
        for (var i = 0; i < _touches.Count; i++)
        {
            var touch = _touches[i];
            if (touch.IsFresh)
                ReportTouch(touch);
            else if (!touch.IsAsleep)
                End(touch);

            touch.IsFresh = false;
            if (_byPair.ContainsKey((touch.First, touch.Second)))
                _touches[kept++] = touch;
        }

        _touches.RemoveRange(kept, _touches.Count - kept);
    }

    private static void ReportTouch(Touch touch)
    {
        // The solver also lists shapes that are about to touch.
        if (!touch.IsReported && touch.Impulse == Vector3.Zero)
            return;

        Action<IContactListener, Contact> tell = touch.IsReported
            ? static (listener, contact) => listener.OnContactStay(contact)
            : static (listener, contact) => listener.OnContactEnter(contact);
        var points = touch.Points[..touch.PointCount];
        // The sum is the push on the second shape, so the first hears its opposite: for (0, 5, 0)
        // it gets (0, -5, 0).
        Listeners.Tell(touch.First.Collider, new Contact(touch.Second.Collider, -touch.Impulse, points), tell);
        Listeners.Tell(touch.Second.Collider, new Contact(touch.First.Collider, touch.Impulse, points), tell);
        touch.IsReported = true;
        touch.Impulse = Vector3.Zero;
    }

    private void End(Touch touch)
    {
        _byPair.Remove((touch.First, touch.Second));
        _spare.Push(touch);
        // A touch that never entered, for want of an impulse, ends silently.
        if (!touch.IsReported)
            return;

        Action<IContactListener, Collider> tell = static (listener, other) => listener.OnContactExit(other);
        Listeners.Tell(touch.First.Collider, touch.Second.Collider, tell);
        Listeners.Tell(touch.Second.Collider, touch.First.Collider, tell);
    }

    private sealed class Touch
    {
        public InlineArray4<Vector3> Points;

        public SolverShape First { get; set; } = null!;

        public SolverShape Second { get; set; } = null!;

        public int PointCount { get; set; }

        /// <summary>The push on the second shape.</summary>
        public Vector3 Impulse { get; set; }

        public bool IsFresh { get; set; }

        public bool IsReported { get; set; }

        public (int, int) Order => (First.Collider.Id, Second.Collider.Id);

        /// <summary>
        /// Keeps a resting pair listed without calls, so sleep causes neither an exit nor a second
        /// enter. A shape its collider no longer uses does not rest, which lets the touch end; one
        /// without an owner does.
        /// </summary>
        public bool IsAsleep => Rests(First) && Rests(Second);

        // A body that was just woken has not been through the solver yet.
        private static bool Rests(SolverShape shape) => shape.Collider.Shape == shape && shape.Owner?.Body.IsActive != true;
    }
}
