using Vantors.Engine.Cameras;
using Vantors.Engine.Desktop.Gpu;
using Vantors.Workbench.Showing;

namespace Vantors.Workbench.Playing.Pictures;

/// <summary>Small captioned pictures, row by row in one file. Each is drawn at its small size, which is what makes it cheap.</summary>
internal sealed class ContactSheet(FramePainter painter, string path, int shrink)
{
    private const int MostWidth = 1920;

    private readonly List<Picture> _tiles = [];

    public int Count => _tiles.Count;

    public void Add(string caption)
    {
        var label = Caption.Add(caption, enlarged: shrink);
        _tiles.Add(painter.TakePicture(Display.Width / shrink, Display.Height / shrink));
        label.SetActive(false);
        label.Destroy();
    }

    public void Save()
    {
        if (_tiles is not [var first, ..])
            return;

        var columns = Math.Clamp(MostWidth / first.Width, 1, Count);
        var sheet = new Picture(first.Width * columns, first.Height * ((Count + columns - 1) / columns));
        foreach (var (index, tile) in _tiles.Index())
            sheet.Paste(tile, index % columns * first.Width, index / columns * first.Height);
        sheet.Save(path);
    }
}
