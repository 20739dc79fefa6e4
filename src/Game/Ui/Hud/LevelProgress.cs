using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Hud;

/// <summary>Builds and drives a row of points, one for each floor of the level.</summary>
public sealed class LevelProgress(SceneObject progressParent, Template progressPointTemplate)
{
    private readonly List<ProgressPoint> _progressPoints = [];

    public int ProgressPoints => _progressPoints.Count;

    public int Progress { get; private set; }

    public void Setup(int count)
    {
        progressParent.RemoveChildren();
        _progressPoints.Clear();
        for (var i = 0; i < count; i++)
            _progressPoints.Add(progressPointTemplate.Instantiate(progressParent).Require<ProgressPoint>());
    }

    public void SetProgress(int count)
    {
        Progress = count;
        foreach (var (index, point) in _progressPoints.Index())
            point.SetState(index < count);
    }

    public void SetProgressNoAnimations(int count)
    {
        Progress = count;
        foreach (var (index, point) in _progressPoints.Index())
            point.SetStateNoAnimation(index < count);
    }
}
