namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Shows some scenery only between two marks on the rail.</summary>
public sealed class BossModeVisibilityController : Behaviour
{
    private LapWatch _lap = null!;

    public float TrackShowPosition { get; set; }

    public float TrackHidePosition { get; set; }

    protected override void OnStart()
    {
        _lap = new LapWatch(Object.GetInParents<BossPatternController>()!.LevelCameraPathTrack);
        Show(false);
    }

    protected override void OnLateUpdate()
    {
        _lap.Update();
        if (_lap.HasPassed(TrackShowPosition))
            Show(true);
        if (_lap.HasPassed(TrackHidePosition))
            Show(false);
    }

    /// <summary>Each child is a container, so what was shot away inside it stays away.</summary>
    private void Show(bool isShown)
    {
        foreach (var container in Object.Children)
            container.SetActive(isShown);
    }
}
