using Vantors.Engine.Screens;
using Vantors.Game.LiveEvents;

namespace Vantors.Game.Ui.Events;

/// <summary>Writes a span of time on a label as hours, minutes and seconds, and only when it has changed.</summary>
public sealed class ClockFace(Label label)
{
    private int? _shown;

    /// <summary>Zero when no event runs.</summary>
    public static int EventSecondsLeft =>
        EventUtils.IsRunningEvent() ? Math.Max(0, EventManager.Instance.GetRunningEventSecondsLeft()) : 0;

    public Label Label => label;

    public void Show(int seconds)
    {
        if (seconds != _shown)
        {
            _shown = seconds;
            label.Text = $"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}";
        }
    }
}
