/*
 * Checks when behaviours are created, enabled, started, updated, disabled and destroyed, and what
 * becomes of the objects that carry them. Probes write each callback into the shared list _calls,
 * so calls of several probes appear in the order in which they happened. A test changes the scene,
 * lets frames pass with Step and compares the text from TakeCalls, which also empties the list for
 * the next comparison.
 */
namespace Vantors.Engine.Tests.Objects;

public sealed class LifeCycleTests : RunTest
{
    private readonly List<string> _calls = [];

    [Fact]
    public void A_destroyed_object_that_is_still_held_does_not_keep_its_neighbours_in_memory()
    {
        var held = new SceneObject("street").AddChild("lamp");
        var house = AddHouse();

        // This destroys the street with both children, while held still refers to the lamp.
        held.Parent!.DestroyNow();
        GC.Collect();

        Assert.False(house.IsAlive);
        // Keeps the lamp reachable until after the collection. Otherwise the house might be freed
        // merely because nothing was held any more.
        GC.KeepAlive(held);

        // Being a method of its own, it leaves no reference to the house in the test's local
        // variables, which could keep it alive through the collection.
        WeakReference AddHouse() => new(held.Parent!.AddChild("house"));
    }

    [Fact]
    public void A_template_is_created_whole_then_started_and_updated_by_order_number()
    {
        new Template("pair", root =>
        {
            // The orders 5 and -5 run against the order of adding. Creating and enabling follow
            // the tree, so late comes first there, while start, update and late update follow the
            // number. "built" precedes them all, because nothing is created until the whole
            // template stands.
            root.Add(new Probe("late", _calls, order: 5));
            root.AddChild("child").Add(new Probe("early", _calls, order: -5));
            _calls.Add("built");
        }).Instantiate();
        Step();

        Assert.Equal(
            "built, late create, late enable, early create, early enable, early start, late start, early update, late update, "
            + "early late-update, late late-update",
            TakeCalls());
    }

    [Fact]
    public void An_inactive_object_is_created_at_its_first_activation_and_starts_only_once()
    {
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        // The probe joins an object under an inactive parent, so even a step brings no callback.
        // The second activation gives enable and update, but neither create nor start.
        parent.AddChild("child").Add(new Probe("a", _calls));
        Step();
        Assert.Empty(_calls);

        parent.SetActive(true);
        Step();
        parent.SetActive(false);
        Step();
        parent.SetActive(true);
        Step();
        Assert.Equal("a create, a enable, a start, a update, a late-update, a disable, a enable, a update, a late-update", TakeCalls());
    }

    [Fact]
    public void A_destroyed_object_is_dead_at_once_and_gone_at_the_end_of_the_frame()
    {
        var parent = new SceneObject("parent");
        var probe = parent.AddChild("child").Add(new Probe("a", _calls));
        Step();
        _calls.Clear();

        probe.Object.Destroy();
        // Exists and the searches answer at once, but the callbacks and the removal from Children
        // wait for the step. No update comes in between.
        Assert.False(probe.Exists);
        Assert.Null(parent.GetInChildren<Probe>());
        Assert.Null(parent.Find("child"));
        Assert.Empty(_calls);

        Step();
        Assert.Equal("a disable, a destroy", TakeCalls());
        Assert.Empty(parent.Children);
    }

    [Fact]
    public void What_has_been_told_to_go_is_not_enabled_again()
    {
        var pooled = new SceneObject("pooled").Add(new Probe("a", _calls)).Object;
        pooled.SetActive(false);
        _calls.Clear();

        pooled.Destroy();
        // The activation comes after Destroy and must be without effect. No disable is heard
        // either, since the object was already inactive.
        pooled.SetActive(true);
        Step();

        Assert.Equal("a destroy", TakeCalls());
    }

    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_is_created_and_survivors_stay()
    {
        Catalog.AddTemplate("Next", root => root.Add(new Probe("new", _calls)));
        new SceneObject("old").Add(new Probe("old", _calls));
        var survivor = new SceneObject("survivor") { SurvivesSceneChange = true };
        // Drops the old probe's create and enable, so the text starts with the change of scene.
        _calls.Clear();

        async Task Load()
        {
            await Scene.LoadAsync("Next");
            _calls.Add("loaded");
        }

        Finish(Load());

        // StartsWith leaves open how many updates follow while Finish waits for the task. "loaded"
        // stands between enable and start, so code after the await runs before the new behaviours
        // start.
        Assert.StartsWith("old disable, old destroy, new create, new enable, loaded, new start", TakeCalls());
        Assert.True(survivor.Exists);
    }

    [Fact]
    public void A_failing_behaviour_is_logged_once_with_its_path_and_stops_nothing_else()
    {
        new SceneObject("tower").AddChild("guard").Add<Failing>();
        new SceneObject("other").Add(new Probe("a", _calls));
        // Three frames give the failing behaviour several chances to throw, yet a single error may
        // be logged, and the other probe must get its update in all three.
        Step(3);

        Assert.Contains("tower/guard", Assert.Single(TakeErrors()));
        Assert.Equal(3, _calls.Count(call => call == "a update"));
    }

    [Fact]
    public void Changing_the_parent_keeps_either_the_world_pose_or_the_local_one()
    {
        var parent = new SceneObject("parent") { Position = new(1, 2, 3), EulerAngles = new(0, 90, 0), LocalScale = new(2) };
        var stays = new SceneObject("stays") { Position = Vector3.Forward };
        var follows = new SceneObject("follows") { Position = Vector3.Forward };

        stays.SetParent(parent, keepWorldPose: true);
        follows.SetParent(parent, keepWorldPose: false);

        Near.Equal(Vector3.Forward, stays.Position);
        Near.Equal(Vector3.One, stays.WorldScale);
        // The local offset (0, 0, 1) is doubled by the scale, turned by 90 degrees to (2, 0, 0)
        // and added to (1, 2, 3), which gives (3, 2, 3).
        Near.Equal(new Vector3(3, 2, 3), follows.Position);
        Near.Equal(Vector3.Right, follows.Forward);
    }

    private string TakeCalls()
    {
        var calls = string.Join(", ", _calls);
        _calls.Clear();
        return calls;
    }

    private sealed class Failing : Behaviour
    {
        protected override void OnUpdate() => throw new InvalidOperationException();
    }

    /// <summary>
    /// The list belongs to the test and is shared by its probes; name tells their entries apart.
    /// </summary>
    private sealed class Probe(string name, List<string> calls, int order = 0) : Behaviour
    {
        protected internal override int Order => order;

        protected override void OnCreate() => calls.Add($"{name} create");

        protected override void OnEnable() => calls.Add($"{name} enable");

        protected override void OnStart() => calls.Add($"{name} start");

        protected override void OnUpdate() => calls.Add($"{name} update");

        protected override void OnLateUpdate() => calls.Add($"{name} late-update");

        protected override void OnDisable() => calls.Add($"{name} disable");

        protected override void OnDestroy() => calls.Add($"{name} destroy");
    }
}
