using Vantors.Engine.Desktop.Gpu;
using Vantors.Game.State;

namespace Vantors.Workbench.Playing.Pictures;

/// <summary>The pictures that are wanted of each attempt. Moments are real seconds from the start of its fight.</summary>
/// <param name="SheetInterval">The seconds between the pictures of a contact sheet, if one is wanted.</param>
/// <param name="Stride">A strip takes one frame in this many.</param>
internal sealed record PictureOrder(float? SheetInterval, float[] Stills, float[] Strips, int Stride);

/// <summary>Takes the ordered pictures of each attempt, from the start of its fight to the end of its scene, and draws no others.</summary>
internal sealed class FightPhotographer(FramePainter painter, string folder, PictureOrder order) : IOnlooker, IDisposable
{
    private const int StripLength = 12;
    private const int SheetLength = 24;

    private readonly List<(ContactSheet Pictures, int FirstFrame)> _strips = [];
    private ContactSheet? _sheet;
    private CancellationToken? _scene;
    private string _name = "";
    private int _attempts;
    private int _frame;
    private int _sheetPictures;
    private float _startedAt;
    private float _before;

    public void Frame(Run run, Action step)
    {
        step();
        if (_scene is { IsCancellationRequested: true })
            EndAttempt();
        if (_scene is null && Data.LevelState.GameStarted)
            BeginAttempt();
        if (_scene is not null)
            Photograph(Time.UnscaledNow - _startedAt);
    }

    public void Dispose() => EndAttempt();

    private void BeginAttempt()
    {
        _name = Path.Combine(folder, $"{++_attempts:00}-level{Data.LevelState.LevelNumber}");
        _scene = Scene.Alive;
        _startedAt = Time.UnscaledNow;
        _before = -1;
        _sheetPictures = 0;
    }

    private void EndAttempt()
    {
        _sheet?.Save();
        _strips.ForEach(strip => strip.Pictures.Save());
        _strips.Clear();
        _sheet = null;
        _scene = null;
    }

    private void Photograph(float now)
    {
        _frame++;
        foreach (var moment in order.Stills.Where(IsDue))
            painter.TakePicture().Save($"{_name}-at{moment}.png");
        foreach (var moment in order.Strips.Where(IsDue))
            _strips.Add((new ContactSheet(painter, $"{_name}-strip{moment}.png", shrink: 2), _frame));
        foreach (var (strip, firstFrame) in _strips)
        {
            if (strip.Count < StripLength && (_frame - firstFrame) % order.Stride == 0)
                strip.Add($"{now:F2} s");
        }

        if (now >= _sheetPictures * order.SheetInterval)
            AddToSheet($"{now:F1} s");
        _before = now;

        bool IsDue(float moment) => _before < moment && moment <= now;
    }

    private void AddToSheet(string caption)
    {
        if (_sheetPictures % SheetLength == 0)
        {
            _sheet?.Save();
            _sheet = new ContactSheet(painter, $"{_name}-sheet{_sheetPictures / SheetLength + 1}.png", shrink: 3);
        }

        _sheet!.Add(caption);
        _sheetPictures++;
    }
}
