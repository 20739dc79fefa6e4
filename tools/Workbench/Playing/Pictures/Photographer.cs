/*
 * Steps the game, then photographs the resulting frame if a screen has settled or the interval has
 * run out. Both triggers share one save, which restarts the interval, so a screen's picture
 * postpones the next periodic one.
 */
using Vantors.Engine.Desktop.Gpu;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Workbench.Playing.Pictures;

/// <summary>Saves a picture every few seconds of a level, and one of each screen once it has settled.</summary>
internal sealed class Photographer(FramePainter painter, string folder, float interval) : IOnlooker
{
    private const float SettlingTime = 0.7f;

    /// <summary>
    /// When each screen falls due: one first seen at 10.0 s is due from 10.7 s. Infinity marks it
    /// as taken, and the key stays so that TryAdd cannot arm it again.
    /// </summary>
    private readonly Dictionary<BaseScreen, float> _dueScreens = [];
    private float _nextPictureAt;
    private int _pictures;

    public void Frame(Run run, Action step)
    {
        step();
        if (!GameBoot.IsLevelShown)
            return;

        foreach (var screen in Scene.FindAll<BaseScreen>())
            _dueScreens.TryAdd(screen, Time.UnscaledNow + SettlingTime);

        var settled = _dueScreens.Keys.Where(screen => screen.IsRunning && Time.UnscaledNow >= _dueScreens[screen]).ToList();
        settled.ForEach(screen => _dueScreens[screen] = float.PositiveInfinity);
        // Screens that settle in the same frame share one picture, named after the last of them.
        if (settled.Count > 0 || Time.UnscaledNow >= _nextPictureAt)
            Save(settled.Count > 0 ? $"{settled[^1].GetScreenType()}" : Data.LevelState.GameStarted ? "play" : "between");
    }

    private void Save(string subject)
    {
        _nextPictureAt = Time.UnscaledNow + interval;
        painter.TakePicture().Save(Path.Combine(folder, $"{++_pictures:0000}-level{Data.LevelState.LevelNumber}-{subject}.png"));
    }
}
