/*
 * Stress test that makes random changes to bodies, both between frames and from inside collision
 * callbacks, and demands that the simulation neither throws nor produces positions that are not
 * finite. Meddle picks one move and one body at random. The main loop calls it every frame, and
 * the Meddler on each crate calls it again whenever that crate touches or parts from something.
 */
using Vantors.Engine.Collision;

namespace Vantors.Engine.Tests.Collision;

public sealed class MeddlingTests : CollisionTest
{
    /// <summary>
    /// Release is listed twice to double its chance, which offsets the moves that freeze or remove
    /// bodies. Mass and scale may come out as 0. The conditional calls skip bodies without a
    /// collider or a ragdoll above them, such as the crates for Fall.
    /// </summary>
    private static readonly Action<RigidBody>[] Moves =
    [
        body => body.Release(),
        body => body.Release(),
        body => body.Freeze(),
        body => body.IsPinned = !body.IsPinned,
        body => body.Enabled = !body.Enabled,
        body => body.Mass = Rand.Range(0f, 50f),
        body => body.Velocity = Rand.InsideUnitSphere * 5,
        body => body.AddForce(Rand.InsideUnitSphere * 50, ForceMode.Impulse),
        body => body.AddExplosionForce(500, Vector3.Zero, radius: 8, upwardModifier: 1),
        body => body.Object.SetActive(!body.Object.ActiveSelf),
        body => body.Object.Position = Somewhere,
        body => body.Object.LocalScale = new Vector3(Rand.Range(0, 3)),
        body => body.Object.Layer = Rand.Range(0, 2) * Dummy.Layer,
        body => body.Object.SetParent(null, keepWorldPose: true),
        body => body.Object.Get<Collider>()?.Enabled = Rand.Value < 0.5f,
        body => body.Object.Get<Collider>()?.IsTrigger = Rand.Value < 0.5f,
        body => body.Object.GetInParents<Ragdoll>()?.Fall(),
        body => body.Object.GetInParents<Ragdoll>()?.Freeze(),
        body => body.Object.Destroy(),
        body => body.Object.DestroyNow(),
    ];

    /// <summary>
    /// Bodies are not taken out when destroyed, so later moves and the position check also reach
    /// destroyed ones.
    /// </summary>
    private readonly List<RigidBody> _bodies = [];

    private static Vector3 Somewhere => Vector3.Up * 2 + Rand.InsideUnitSphere * 2;

    [Theory]
    [InlineData(1, 0.02f)]
    [InlineData(2, 0.02f)]
    [InlineData(3, 0.002f)]
    public void Bodies_may_be_changed_in_any_way_between_steps_and_by_their_listeners(int seed, float step)
    {
        // The seed fixes the order of moves, so a failing case can be run again.
        Rand.Seed(seed);
        UseStep(step);
        Physics.SetCollidingLayers((1 << 0, 1 << 0 | 1 << Dummy.Layer));
        Floor();

        for (var frame = 0; frame < 300; frame++)
        {
            // Ten rounds of eleven limbs and four crates make 150 bodies in the end, all started
            // within 2 units of one spot so that they overlap and collide.
            if (frame % 30 == 0)
                AddBodies();
            Meddle();
            Step();
            Assert.All(_bodies, body => Assert.True(float.IsFinite(body.Object.Position.Length())));
        }

        // The list is a copy, so destroying roots cannot disturb the walk over them.
        Scene.Roots.ToList().ForEach(root => root.Destroy());
        Step();
        Assert.Equal(0, Physics.AwakeBodyCount);
    }

    private void AddBodies()
    {
        var figure = Dummy.Build(Somewhere);
        figure.Fall();
        _bodies.AddRange(figure.Bodies);
        for (var i = 0; i < 4; i++)
        {
            _bodies.Add(Crate(Somewhere));
            _bodies[^1].Object.Add(new Meddler(Meddle));
        }
    }

    private void Meddle() => Rand.Pick(Moves)(Rand.Pick(_bodies));

    private sealed class Meddler(Action meddle) : Behaviour, IContactListener, ITriggerListener
    {
        public void OnContactEnter(Contact contact) => meddle();

        public void OnContactExit(Collider other) => meddle();

        public void OnTriggerEnter(Collider other) => meddle();
    }
}
