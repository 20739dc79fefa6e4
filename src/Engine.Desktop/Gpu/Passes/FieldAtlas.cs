using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>One texture for all letters and icons. Each is baked when it is first asked for.</summary>
internal sealed class FieldAtlas(Device device) : IFieldAtlas
{
    private const int Width = 4096;
    private const int Height = 2048;

    /// <summary>Above this height the atlas starts afresh before the next picture, which then finds room for all that it needs.</summary>
    private const int NearlyFull = Height * 3 / 4;

    private readonly Dictionary<DistanceField, Vector4> _cells = [];
    private int _x;
    private int _y;
    private int _rowHeight;

    public Texture Texture { get; } = Texture.Grey(device, Width, Height, pixels: default);

    public void MakeRoom()
    {
        if (_y < NearlyFull)
            return;

        _cells.Clear();
        _x = 0;
        _y = 0;
        _rowHeight = 0;
    }

    public Vector4 Locate(DistanceField field) => _cells.TryGetValue(field, out var cell) ? cell : _cells[field] = Add(field);

    private Vector4 Add(DistanceField field)
    {
        if (_x + field.Width > Width)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }

        var area = new PixelRect(_x, _y, field.Width, field.Height);
        var texels = new byte[field.Width * field.Height];
        field.Bake(texels);
        Texture.WriteGrey(area, texels);
        _x += field.Width;
        _rowHeight = Math.Max(_rowHeight, field.Height);
        return new Vector4(area.X, area.Y, area.X + area.Width, area.Y + area.Height) / new Vector4(Width, Height, Width, Height);
    }
}
