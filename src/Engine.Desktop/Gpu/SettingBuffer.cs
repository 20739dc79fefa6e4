using Silk.NET.OpenGL;
using Vantors.Engine.Desktop.Gpu.Passes;
using Vantors.Engine.Drawing;
using FogMode = Vantors.Engine.Drawing.FogMode;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>Tells all shaders at once about the view, the light and the air: the block "Setting" of "common.glsl", in its order.</summary>
internal sealed class SettingBuffer(GL gl)
{
    public const uint Binding = 0;

    private readonly uint _buffer = gl.GenBuffer();

    /// <summary>Light adds up in squared colours, which is near enough to a screen's curve and far cheaper to undo.</summary>
    public static Vector3 Linear(Color color) => color.ToVector().AsVector3() * color.ToVector().AsVector3();

    public static Vector3 Linear(Light light) => Linear(light.Color) * light.Intensity;

    public void Upload(in View view, Sky sky, Vector3 toSun, in Fog fog, ShadowMap shadows)
    {
        var (clip, shadow) = (view.WorldToClip, shadows.WorldToClip);
        var fogRate = fog.Mode == FogMode.Linear ? 1 / MathF.Max(fog.End - fog.Start, 0.01f) : fog.Density;
        ReadOnlySpan<Vector4> values =
        [
            clip.X, clip.Y, clip.Z, clip.W,
            shadow.X, shadow.Y, shadow.Z, shadow.W,
            new(view.Eye, shadows.Texel),
            new(toSun.Normalized, sky.Night),
            new(Linear(sky.SunLight), fog.Start),
            new(Linear(sky.SkyLight), fogRate),
            new(Linear(sky.GroundLight), fog.Mode == FogMode.Linear ? 1 : 0),
            new(Linear(sky.Zenith), fog.Mode == FogMode.ExponentialSquared ? 1 : 0),
            new(Linear(sky.Middle), 0),
            new(Linear(sky.Horizon), 0),
            new(Linear(fog.Color), fog.Color.A),
        ];
        gl.BindBuffer(BufferTargetARB.UniformBuffer, _buffer);
        gl.BufferData(BufferTargetARB.UniformBuffer, values, BufferUsageARB.StreamDraw);
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, Binding, _buffer);
    }
}
