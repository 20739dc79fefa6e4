/*
 * Lets behaviours change the scene at random from inside their own callbacks and checks that each
 * still hears its callbacks in a legal order. Populate puts Meddlers on new objects, Hear notes a
 * callback and then calls Meddle, and Meddle may switch, move, build or destroy objects, which can
 * set off further callbacks. The run goes through 400 frames with a scene change every eighth,
 * then restarts and checks the recorded letters.
 */
namespace Vantors.Engine.Tests.Objects;

public sealed class ReentrancyTests : RunTest
{
    private readonly List<Meddler> _meddlers = [];
    /// <summary>
    /// Limits the changes per frame. Building objects runs callbacks that may build again, so
    /// without a limit this could go on without end.
    /// </summary>
    private int _movesLeft;

    [Fact]
    public void Callbacks_keep_their_order_whatever_they_do_to_the_scene()
    {
        Catalog.AddTemplate("Next", Populate);
        for (var frame = 0; frame < 400; frame++)
        {
            _movesLeft = 30;
            if (frame % 8 == 0)
                Scene.LoadAsync("Next").Forget();
            Step();
            // Destroyed meddlers stay in the list and are skipped here.
            Assert.All(_meddlers.Where(meddler => meddler.Exists), meddler =>
                Assert.Equal(meddler.Enabled && meddler.Object.ActiveInScene, meddler.IsRunning));
        }

        // With no moves left the callbacks of the final clean-up are still recorded but change
        // nothing.
        _movesLeft = 0;
        Restart();

        // Create; then rounds of Enable, Start, Update and Disable; then the end (X).
        Assert.All(_meddlers, meddler => Assert.Matches("^(C(ED)*(ESU*D(EU*D)*)?X)?$", meddler.Calls));
        // Makes sure the run was lively enough for some meddler to be updated, switched off, on
        // and updated again.
        Assert.Contains(_meddlers, meddler => meddler.Calls.Contains("UDEU"));
    }

    private void Populate(SceneObject root)
    {
        // The root is listed twice to have two behaviours on the same object; the others sit on a
        // child and a grandchild.
        foreach (var target in (SceneObject[])[root, root, root.AddChild("a"), root.AddChild("b").AddChild("c")])
            _meddlers.Add(target.Add(new Meddler(Meddle)));
    }

    private void Meddle()
    {
        if (Rand.Value < 0.6f || _meddlers.Count == 0 || _movesLeft-- <= 0)
            return;

        var (one, other) = (PickRecent(), PickRecent().Object);
        Rand.Pick<Action>(
        [
            () => one.Enabled = !one.Enabled,
            () => one.Object.SetActive(!one.Object.ActiveSelf),
            () => one.Object.SetActive(true),
            () => one.Object.SetParent(other.IsAtOrBelow(one.Object) ? null : other, keepWorldPose: true),
            () => SceneObject.Build("built", other, Populate),
            () => SceneObject.Build("built", parent: null, Populate),
            () => Rand.Pick<Action>([one.Destroy, one.Object.Destroy, one.Object.DestroyNow])(),
        ])();
    }

    /// <summary>
    /// Choosing among the last 16 keeps the changes near objects built lately, though destroyed
    /// ones may be picked too.
    /// </summary>
    private Meddler PickRecent() => _meddlers[Rand.Range(Math.Max(0, _meddlers.Count - 16), _meddlers.Count)];

    private sealed class Meddler(Action meddle) : Behaviour
    {
        public string Calls { get; private set; } = "";

        protected override void OnCreate() => Hear('C');

        protected override void OnEnable() => Hear('E');

        protected override void OnStart() => Hear('S');

        protected override void OnUpdate() => Hear('U');

        protected override void OnDisable() => Hear('D');

        protected override void OnDestroy() => Hear('X');

        private void Hear(char call)
        {
            // The letter is written before meddling, so callbacks set off by it are noted after
            // the one that caused them.
            Calls += call;
            meddle();
        }
    }
}
