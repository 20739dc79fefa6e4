/*
 * Groups registered objects by mesh, material and block of values, and draws each group in
 * instanced batches. Init hooks Render to the timer and DeInit unhooks it. Add, Remove and Update
 * look a record up by its key in one of two sets, so a caller must pass the same flag and an equal
 * key each time to reach it. A pose is read only by Add and Update, so a moved object is drawn at
 * its old place until Update is called.
 */
using Vantors.Engine.Drawing;

namespace Vantors.Game.Services.Instancing;

/// <summary>Draws all registered copies of a mesh together, once a frame from the level's timer.</summary>
public sealed class InstanceRenderingService(Timer timer)
{
    /// <summary>
    /// A group of 2,000 copies takes two draws, of 1,023 and 977.
    /// </summary>
    public const int MaxBatchSize = 1023;

    private readonly Dictionary<(Mesh, Material, MaterialProps?), InstanceRenderingItem> _staticRenderItems = [];
    private readonly Dictionary<(Mesh, Material, MaterialProps?), InstanceRenderingItem> _dinamicRenderItems = [];

    /// <summary>The service of the level services that stand now.</summary>
    internal static InstanceRenderingService? Current => Run.State<Slot>().Service;

    public void Init()
    {
        Run.State<Slot>().Service = this;
        timer.AddUpdateListener(Render);
    }

    public void DeInit()
    {
        timer.RemoveUpdateListener(Render);
        // Another service's Init may have taken the slot meanwhile, and its entry must stay.
        if (Current == this)
            Run.State<Slot>().Service = null;
    }

    public void Add(in InstanceRenderData data, bool isStatic)
    {
        if (FindItem(data, isStatic) is not { } item)
            SetOf(isStatic)[data.Key] = item = new InstanceRenderingItem(data.Mesh, data.Material, data.MaterialProps);
        // Adding an id again replaces its matrix, so the object is not drawn twice.
        item.Items[data.Id] = data.Transform.LocalToWorld;
    }

    /// <summary>
    /// A group that loses its last copy stays in its set and draws nothing until an Add with an
    /// equal key fills it again.
    /// </summary>
    public void Remove(in InstanceRenderData data, bool isStatic) => FindItem(data, isStatic)?.Items.Remove(data.Id);

    /// <summary>Takes the present pose of a record that is registered.</summary>
    public void Update(in InstanceRenderData data, bool isStatic)
    {
        // Without the id check, the assignment would register a record that was never added or is
        // already removed.
        if (FindItem(data, isStatic) is { } item && item.Items.ContainsKey(data.Id))
            item.Items[data.Id] = data.Transform.LocalToWorld;
    }

    public void Render()
    {
        foreach (var item in _staticRenderItems.Values)
            item.Render();
        foreach (var item in _dinamicRenderItems.Values)
            item.Render();
    }

    private Dictionary<(Mesh, Material, MaterialProps?), InstanceRenderingItem> SetOf(bool isStatic) =>
        isStatic ? _staticRenderItems : _dinamicRenderItems;

    private InstanceRenderingItem? FindItem(in InstanceRenderData data, bool isStatic) => SetOf(isStatic).GetValueOrDefault(data.Key);

    private sealed class Slot
    {
        public InstanceRenderingService? Service { get; set; }
    }
}
