using Vantors.Engine.Drawing;

namespace Vantors.Game.Services.Instancing;

/// <summary>
/// Hands the meshes at and below its object to the level's <see cref="InstanceRenderingService"/>. Without that service, or on a
/// device without instancing, their own renderers draw. While the controller is disabled, nobody does.
/// </summary>
public sealed class InstanceRenderController : Behaviour
{
    private readonly List<MeshRenderer> _renderers = [];
    private InstanceRenderData[] _renderDataList = [];
    private InstanceRenderingService? _registeredWith;

    public bool IsStatic { get; init; }

    public bool IsSupportInstancing { get; private set; }

    public IReadOnlyList<MeshRenderer> GetRenderers() => _renderers;

    /// <summary>Gives a block of values to the meshes that have the material.</summary>
    public void SetMaterialProps(Material material, MaterialProps? materialProps)
    {
        foreach (var renderer in _renderers.Where(renderer => renderer.Material == material))
            renderer.Props = materialProps;
        RefreshRecords();
    }

    /// <summary>Gives a block of values to all meshes.</summary>
    public void SetMaterialProps(MaterialProps? materialProps)
    {
        foreach (var renderer in _renderers)
            renderer.Props = materialProps;
        RefreshRecords();
    }

    protected override void OnCreate()
    {
        IsSupportInstancing = Graphics.SupportsInstancing;
        _renderers.AddRange(Object.GetAllInChildren<MeshRenderer>(includeInactive: true).Where(renderer => renderer.Mesh is not null));
        _renderDataList = [.. _renderers.Select(RecordOf)];
    }

    protected override void OnEnable()
    {
        // The service may have drawn this frame already, so the renderers cover for it until the next update.
        SwitchRenderers(true);
        RegisterWithCurrent();
    }

    protected override void OnUpdate()
    {
        SwitchRenderers(_registeredWith is null || _registeredWith != InstanceRenderingService.Current);
        RegisterWithCurrent();
        RefreshRecords();
    }

    protected override void OnDisable()
    {
        SwitchRenderers(false);
        RegisterWith(null);
    }

    private static InstanceRenderData RecordOf(MeshRenderer renderer) =>
        new(renderer.Object, renderer.Mesh!, renderer.Material, renderer.Props);

    private void SwitchRenderers(bool on)
    {
        foreach (var renderer in _renderers)
        {
            if (renderer.Enabled != on)
                renderer.Enabled = on;
        }
    }

    private void RegisterWithCurrent() => RegisterWith(IsSupportInstancing ? InstanceRenderingService.Current : null);

    private void RegisterWith(InstanceRenderingService? service)
    {
        if (service == _registeredWith)
            return;

        foreach (var record in _renderDataList)
        {
            _registeredWith?.Remove(record, IsStatic);
            service?.Add(record, IsStatic);
        }

        _registeredWith = service;
    }

    private void RefreshRecords()
    {
        for (var i = 0; i < _renderDataList.Length; i++)
        {
            var record = RecordOf(_renderers[i]);
            if (record == _renderDataList[i])
            {
                _registeredWith?.Update(record, IsStatic);
                continue;
            }

            _registeredWith?.Remove(_renderDataList[i], IsStatic);
            _registeredWith?.Add(record, IsStatic);
            _renderDataList[i] = record;
        }
    }
}
