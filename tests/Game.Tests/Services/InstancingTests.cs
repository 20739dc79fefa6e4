/*
 * Checks that copies of a mesh are drawn together in instanced calls without any getting lost or
 * drawn twice. StartService sets up the service on a timer that TimerPump drives, and AddCopy
 * makes an object with a controller. DrawNextFrame steps once, gathers the world into _list and
 * returns the number of items, which the tests compare with the number of visible copies.
 */
using Vantors.Engine.Drawing;
using Vantors.Game.Services.Instancing;
using Timer = Vantors.Game.Services.Timer;

namespace Vantors.Game.Tests.Services;

public sealed class InstancingTests : RunTest
{
    private static readonly Mesh Cube = Mesh.Build(kit => kit.Box(Vector3.Zero, Vector3.One, 0xFFFFFF));

    private readonly DrawList _list = new();

    /// <summary>
    /// One call takes at most 1023 copies, so 1024 need two. Without support there are no instanced
    /// calls, yet all five copies are still drawn.
    /// </summary>
    [Theory]
    [InlineData(true, 1023, 1)]
    [InlineData(true, 1024, 2)]
    [InlineData(false, 5, 0)]
    public void Every_copy_is_drawn_once_in_as_few_calls_as_the_device_allows(bool supported, int copies, int calls)
    {
        Graphics.SupportsInstancing = supported;
        StartService();
        for (var i = 0; i < copies; i++)
            AddCopy();

        Assert.Equal(copies, DrawNextFrame());
        Assert.Equal(calls, Graphics.InstancedCalls);
        Assert.Equal(0, SteadyAllocation(() => DrawNextFrame()));
    }

    [Fact]
    public void Copies_with_another_block_or_a_swapped_material_are_drawn_apart_and_follow_their_objects()
    {
        StartService();
        // Three copies end up in three groups: one with a block, one with another material, and
        // one left as it was.
        var (stunned, swapped, _) = (AddCopy(), AddCopy(), AddCopy());
        var block = new MaterialProps { RimSize = 0.5f };
        stunned.SetMaterialProps(Material.Plain, block);
        // The block is given for a material this copy does not wear, so only the stunned copy is
        // expected to be drawn with it.
        swapped.SetMaterialProps(new Material("Glass"), block);
        swapped.GetRenderers()[0].Material = Material.Figure;
        swapped.Object.Position = Vector3.Up;
        Step();

        Assert.Equal(3, DrawNextFrame());
        Assert.Equal(3, Graphics.InstancedCalls);
        Assert.Single(_list.Items.ToArray(), item => item.Props == block);
        Assert.Single(_list.Items.ToArray(), item => item.Material == Material.Figure && item.Place.Translation == Vector3.Up);
    }

    [Fact]
    public void A_controller_that_is_older_than_the_service_never_vanishes()
    {
        AddCopy();
        Assert.Equal(1, DrawNextFrame());

        StartService();
        // Two frames in a row are checked, so that a copy passing from its own drawing to the
        // service is missing from neither.
        Assert.Equal([1, 1], [DrawNextFrame(), DrawNextFrame()]);
        Assert.Equal(1, Graphics.InstancedCalls);
    }

    [Fact]
    public void A_disabled_controller_stays_hidden_but_keeps_a_new_block()
    {
        StartService();
        var (copy, block) = (AddCopy(), new MaterialProps());
        copy.Enabled = false;
        // Set while the controller is off: it must not make the copy visible, but has to be in use
        // once it is enabled.
        copy.SetMaterialProps(Material.Plain, block);
        Assert.Equal(0, DrawNextFrame());

        copy.Enabled = true;
        Assert.Equal(1, DrawNextFrame());
        Assert.Same(block, _list.Items[0].Props);
    }

    private static void StartService() => new InstanceRenderingService(new SceneObject("level").Add<TimerPump>().Timer).Init();

    private static InstanceRenderController AddCopy()
    {
        var copy = new SceneObject("copy");
        // The mesh is in place before the controller is added, so that the controller has a
        // renderer to find.
        copy.AddChild("body").AddMesh(Cube);
        return copy.Add<InstanceRenderController>();
    }

    private int DrawNextFrame()
    {
        Step();
        _list.CollectWorld(new View(Vector3.Zero, Quaternion.Identity, 48, 1));
        return _list.Items.Length;
    }

    private sealed class TimerPump : Behaviour
    {
        public Timer Timer { get; } = new();

        protected internal override int Order => -1;

        /// <summary>
        /// The service's timer moves only when this object updates, so the service advances with
        /// each Step.
        /// </summary>
        protected override void OnUpdate() => Timer.Update();
    }
}
