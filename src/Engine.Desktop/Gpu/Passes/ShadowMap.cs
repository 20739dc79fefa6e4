namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>The depth of the scene as the sun sees it, within a square around a point.</summary>
internal sealed class ShadowMap(Device device)
{
    /// <summary>How far the map reaches toward the sun and away from it, in radii.</summary>
    private const float Reach = 3.5f;

    private Surface _surface = Surface.DepthOnly(device, 1);

    public Texture Texture => _surface.Depth!;

    public Matrix4x4 WorldToClip { get; private set; }

    /// <summary>The width of a texel in the world.</summary>
    public float Texel { get; private set; }

    public Vector3 LongestShadow { get; private set; }

    public bool IsSoft { get; private set; }

    public bool IsInUse { get; private set; }

    /// <summary>Lets the next picture do without shadows.</summary>
    public void Skip() => IsInUse = false;

    /// <summary>Aims the map, clears it and directs drawing into it.</summary>
    public void Begin(Vector3 toSun, Vector3 center, float radius, int size, bool isSoft)
    {
        if (_surface.Width != size)
        {
            _surface.Dispose();
            _surface = Surface.DepthOnly(device, size);
        }

        Texel = 2 * radius / size;
        IsSoft = isSoft;
        IsInUse = true;
        LongestShadow = -toSun.Normalized * radius * Reach;
        var look = Matrix4x4.CreateFromQuaternion(Quaternion.Look(-toSun).Inverted);

        // Snapped to whole texels, so that edges do not crawl while the map follows the camera.
        var snapped = Vector3.Round(Vector3.Transform(center, look) / Texel) * Texel;
        WorldToClip = look * Matrix4x4.CreateTranslation(-snapped) * Matrix4x4.CreateScale(new Vector3(1, 1, 1 / Reach) / radius);
        _surface.Clear(Color.White);
    }
}
