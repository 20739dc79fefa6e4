using Silk.NET.OpenGL;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Batching;
using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Draws the meshes of a list: into the shadow map, solid, as outlines, and see-through.</summary>
internal sealed class MeshPasses(Device device, ShadowMap shadows)
{
    private readonly MeshStore _store = new(device);
    private readonly MeshShaders _shaders = new(device);
    private readonly BoneBuffer _bones = new(device.Gl);
    private readonly BatchList _batches = new();
    private readonly LampPicker _lamps = new();

    public void DrawShadows(DrawList list)
    {
        _batches.FillWithCasters(list, new Frustum(shadows.WorldToClip), shadows.LongestShadow);
        foreach (var batch in _batches.Batches)
        {
            Use(batch, MeshFeatures.Depth);
            _store.Draw(batch, MeshPart.Shadow, MeshPart.Shadow);
        }
    }

    /// <param name="outlineWidth">In world units at depth 1.</param>
    public void DrawSolids(DrawList list, float outlineWidth)
    {
        _lamps.Rank(list);
        _batches.Fill(list, DrawPass.Solid);
        foreach (var batch in _batches.Batches)
        {
            UseLit(batch, MeshFeatures.None);
            _store.Draw(batch, MeshPart.Body, MeshPart.Details);
        }

        device.Gl.CullFace(TriangleFace.Front);
        _batches.Fill(list, DrawPass.Outline);
        foreach (var batch in _batches.Batches)
        {
            Use(batch, MeshFeatures.Outline).Set("outlineWidth", outlineWidth);
            _store.Draw(batch, MeshPart.Body, MeshPart.Body);
        }

        device.Gl.CullFace(TriangleFace.Back);
    }

    public void DrawSeeThrough(DrawList list)
    {
        _batches.Fill(list, DrawPass.SeeThrough);
        foreach (var batch in _batches.Batches)
        {
            UseLit(batch, MeshFeatures.Translucent);
            _store.Draw(batch, batch.First.IsSeeThrough ? MeshPart.Body : MeshPart.Glass, MeshPart.Glass);
        }
    }

    /// <summary>Draws the solids as lamps and hits will change them, since a driver finishes a shader only at its first use.</summary>
    public void RehearseEffects(DrawList list)
    {
        _batches.Fill(list, DrawPass.Solid);
        foreach (var batch in _batches.Batches)
        {
            UseLit(batch, batch.First.Material.IsFigure ? MeshFeatures.Effects : MeshFeatures.Lamps);
            _store.Draw(batch, MeshPart.Body, MeshPart.Details);
        }
    }

    public void EndFrame() => _store.EndFrame();

    public void ForgetMeshes() => _store.Clear();

    private static MeshFeatures If(bool condition, MeshFeatures features) => condition ? features : MeshFeatures.None;

    private static void SetPalette(Shader shader, Material material)
    {
        Span<Vector4> colors = stackalloc Vector4[Material.PaletteSize];
        for (var i = 0; i < Math.Min(material.Palette.Count, colors.Length); i++)
            colors[i] = material.Palette[i].ToVector();
        shader.Set("palette", colors);
    }

    private static void SetBurn(Shader shader, MaterialProps props, in Matrix4x4 place)
    {
        var burnt = props.Dissolve > 0 ? props.Dissolve * props.DissolveReach * place.Y.Length() : -1;
        shader.Set("burnColor", props.DissolveColor.ToVector());
        shader.Set("burnt", new Vector4(Vector3.Transform(props.DissolvePoint, place), burnt));
    }

    private Shader Use(Batch batch, MeshFeatures features)
    {
        var shader = _shaders.Get(features | If(batch.First.Bones is not null, MeshFeatures.Skinned));
        shader.Use();
        if (batch.First.Bones is not null)
            _bones.Upload(batch.BoneRows, shader);
        return shader;
    }

    private void UseLit(Batch batch, MeshFeatures features)
    {
        ref readonly var item = ref batch.First;
        var lamps = _lamps.Pick(batch.Bounds);
        var isShadowed = item.HasShadows && shadows.IsInUse;
        var shader = Use(batch, features
            | If(item.Material.IsFigure, MeshFeatures.Figure)
            | If(item.Props is { HasEffects: true }, MeshFeatures.Effects)
            | If(isShadowed, MeshFeatures.Shadows)
            | If(shadows.IsSoft, MeshFeatures.Soft)
            | If(item.Mesh.HasPatterns, MeshFeatures.Patterns)
            | If(item.Mesh.HasShine, MeshFeatures.Shine)
            | If(!lamps.IsEmpty, MeshFeatures.Lamps));

        SetPalette(shader, item.Material);
        shader.Set("shadowMap", shadows.Texture, unit: 3);
        shader.Set("shadowStrength", isShadowed ? 1f : 0);
        shader.Set("lampCount", lamps.Length / 2);
        if (!lamps.IsEmpty)
            shader.Set("lamps", lamps);
        if (item.Props is { HasEffects: true } props)
            SetBurn(shader, props, item.Place);
    }
}
