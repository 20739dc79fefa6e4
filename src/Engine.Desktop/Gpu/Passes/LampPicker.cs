using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Batching;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Chooses the lamps that shine on a batch: of those that reach it, the ones that look largest and brightest.</summary>
internal sealed class LampPicker
{
    private const int MostLamps = 6;

    private readonly List<(float Weight, DrawLamp Lamp)> _ranked = [];
    private readonly Vector4[] _picked = new Vector4[MostLamps * 2];

    public void Rank(DrawList list)
    {
        _ranked.Clear();
        foreach (var lamp in list.Lamps)
        {
            if (list.Frustum.Touches(lamp.Bounds))
                _ranked.Add((lamp.Light.Intensity * lamp.Reach / (1 + Vector3.Distance(lamp.Position, list.View.Eye)), lamp));
        }

        _ranked.Sort(static (a, b) => b.Weight.CompareTo(a.Weight));
    }

    /// <summary>Two values for each lamp: its place and reach, and its light.</summary>
    public ReadOnlySpan<Vector4> Pick(in Bounds bounds)
    {
        var count = 0;
        foreach (var (_, lamp) in _ranked)
        {
            var nearest = Vector3.Clamp(lamp.Position, bounds.Min, bounds.Max);
            if (count == _picked.Length || Vector3.Distance(nearest, lamp.Position) >= lamp.Reach)
                continue;

            _picked[count++] = new Vector4(lamp.Position, lamp.Reach);
            _picked[count++] = new Vector4(SettingBuffer.Linear(lamp.Light), 0);
        }

        return _picked.AsSpan(0, count);
    }
}
