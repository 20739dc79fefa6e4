namespace Vantors.Engine.Drawing;

/// <summary>Draws meshes that belong to no object.</summary>
public static class Graphics
{
    /// <summary>Whether the device can draw many copies in one call. Every device that opens the game's window can.</summary>
    public static bool SupportsInstancing
    {
        get => Run.State<Orders>().SupportsInstancing;
        set => Run.State<Orders>().SupportsInstancing = value;
    }

    /// <summary>How often <see cref="DrawInstanced"/> was called in this frame.</summary>
    public static int InstancedCalls => Current.Calls;

    /// <summary>
    /// Lets the next picture take its time to make the meshes, shaders, letters and icons that the scene will need, so that no later
    /// one stalls. Set it while something covers the scene; whoever draws clears it.
    /// </summary>
    public static bool WantsWarmUp
    {
        get => Run.State<Orders>().WantsWarmUp;
        set => Run.State<Orders>().WantsWarmUp = value;
    }

    private static Orders Current => Run.State<Orders>().OfThisFrame();

    /// <summary>Puts copies of a mesh into this frame's picture of the world.</summary>
    public static void DrawInstanced(Mesh mesh, Material material, ReadOnlySpan<Matrix4x4> places, MaterialProps? props = null)
    {
        ArgumentNullException.ThrowIfNull(mesh);
        var orders = Current;
        orders.Calls++;
        foreach (ref readonly var place in places)
            orders.Copies.Add((mesh, material, place, props));
    }

    internal static void AddTo(DrawList list)
    {
        foreach (var (mesh, material, place, props) in Current.Copies)
            list.AddMesh(mesh, material, place, props);
    }

    private sealed class Orders
    {
        private int _frame;

        public bool SupportsInstancing { get; set; } = true;

        public bool WantsWarmUp { get; set; }

        public int Calls { get; set; }

        public List<(Mesh, Material, Matrix4x4, MaterialProps?)> Copies { get; } = [];

        public Orders OfThisFrame()
        {
            if (_frame == Time.FrameCount)
                return this;

            _frame = Time.FrameCount;
            Calls = 0;
            Copies.Clear();
            return this;
        }
    }
}
