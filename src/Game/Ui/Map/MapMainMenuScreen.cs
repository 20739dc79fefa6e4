using Vantors.Game.State;

namespace Vantors.Game.Ui.Map;

/// <summary>Shows the player's district for a moment, and closes by itself.</summary>
public sealed class MapMainMenuScreen : BaseScreen
{
    public required MapGpsScreen MapGps { get; init; }

    public override UIScreens GetScreenType() => UIScreens.MapGpsScreen;

    public override Task Show()
    {
        var shown = base.Show();
        InitMap();
        return shown;
    }

    /// <summary>A popup closes this screen instead of hiding it.</summary>
    public override void Deactivate() => OnMapFinished();

    private void InitMap()
    {
        MapGps.InitForMainMenu(StagePlace.OnMapAt(Var.CurrentLevel));
        MapGps.Finished += OnMapFinished;
    }

    private void OnMapFinished()
    {
        MapGps.Finished -= OnMapFinished;
        MapGps.Object.SetActive(false);
        Close();
    }
}
