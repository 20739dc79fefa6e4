/*
 * Opens the map at the saved level and keeps the two zoom functions that the map hands back, which
 * one button then calls in turn.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Map;

/// <summary>The whole map, with a button that zooms onto the player's district and out again.</summary>
public sealed class MapHomeScreen : PopupScreen
{
    private Func<bool> _zoomInAction = null!;
    private Func<bool> _zoomOutAction = null!;
    /// <summary>
    /// False at first because the map opens whole, so the first click zooms in.
    /// </summary>
    private bool _nextZoomOut;

    public required MapGpsScreen Map { get; init; }
    public required Button ZoomButton { get; init; }
    public required Button CloseButton { get; init; }
    public required Animator Animator { get; init; }

    public override UIScreens GetScreenType() => UIScreens.MapHomeScreen;

    public override Task Show()
    {
        var shown = base.Show();
        RegisterScreenAnimator(Animator);
        (_zoomInAction, _zoomOutAction) = Map.InitForHomeScreen(StagePlace.OnMapAt(Var.CurrentLevel));
        ZoomButton.Clicked += OnZoomButtonClicked;
        CloseButton.Clicked += Close;
        return shown;
    }

    public override void Close()
    {
        if (TrySettle())
            base.Close();
    }

    private void OnZoomButtonClicked()
    {
        // The direction flips only if the zoom started. A click while another zoom plays gets
        // false, and the next click tries the same direction again.
        if (_nextZoomOut ? _zoomOutAction() : _zoomInAction())
            _nextZoomOut = !_nextZoomOut;
    }
}
