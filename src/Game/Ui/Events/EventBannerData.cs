using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;

namespace Vantors.Game.Ui.Events;

/// <summary>One face of the event's banner. Its clock only counts down, until the face is set up again.</summary>
public sealed class EventBannerData : Behaviour
{
    private int _secondsLeftPrev = int.MaxValue;

    public required Image IconType { get; init; }

    public required ClockFace TimerText { get; init; }

    public required EventIcons Icons { get; init; }

    public void Initilize(string eventType)
    {
        _secondsLeftPrev = int.MaxValue;
        Icons.Initialize();
        IconType.SetArtwork(EventUtils.GetEventTypeConfig().GetSpriteBanner(eventType));
        UpdateTimer();
    }

    protected override void OnUpdate() => UpdateTimer();

    private void UpdateTimer()
    {
        var seconds = EventUtils.IsRunningEvent()
            ? ClockFace.EventSecondsLeft
            : Math.Max(0, EventManager.Instance.GetSecondsUntilNextEvent());
        TimerText.Show(seconds > _secondsLeftPrev ? 0 : seconds);
        _secondsLeftPrev = Math.Min(seconds, _secondsLeftPrev);
    }
}

/// <summary>Shows what the events pay in.</summary>
public sealed record EventIcons(SceneObject MoneyIcon, SceneObject GearsIcon)
{
    public void Initialize()
    {
        MoneyIcon.SetActive(RemoteConfigWrapper.EventMoneyInsteadOfGearsRewards);
        GearsIcon.SetActive(!RemoteConfigWrapper.EventMoneyInsteadOfGearsRewards);
    }
}
