using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui.Elements;

/// <summary>Makes a button play the rewarded video of one ad place, and shows whether one is available.</summary>
public sealed class SimpleRewardedButtonHandler : Behaviour
{
    private string? _adPlace;
    private float _updateTimer;
    private bool _isCanShowReward;

    /// <summary>Raised once for each played video, with whether it earned its reward.</summary>
    public event Action<bool>? VideoWatched;

    public required Button Button { get; init; }
    public Animator? Animator { get; init; }
    public SceneObject? WatchAdObject { get; init; }
    public SceneObject? WatchAdLoadingObject { get; init; }

    /// <summary>Seconds of real time between two readings of the availability.</summary>
    public float UpdateFrequency { get; init; } = 1;

    public bool ShouldPump { get; private set; } = true;

    /// <summary>The <see cref="FlyText"/> that answers a click while there is no video.</summary>
    public Template? AdsNotAvailableText { get; init; }

    public void Init(string adPlace)
    {
        _adPlace = adPlace;
        Button.Clicked -= OnButtonClick;
        Button.Clicked += OnButtonClick;
        UpdateState();
    }

    public void UpdateState() => _isCanShowReward = _adPlace is not null && Orvane.isRewardedAvailable(_adPlace);

    public void SetShouldPump(bool pump)
    {
        ShouldPump = pump;
        Animator?.SetBool(ButtonParameters.IsPump, pump);
    }

    public void PlayInAnimation() => Animator?.PlayButtonIn();

    /// <summary>Fades the button out until <see cref="PlayInAnimation"/>.</summary>
    public void Disable() => Animator?.SetTrigger(ButtonParameters.Disabled);

    protected override void OnStart() => SetShouldPump(ShouldPump);

    protected override void OnLateUpdate()
    {
        _updateTimer -= Time.UnscaledDelta;
        if (_updateTimer <= 0)
        {
            UpdateState();
            _updateTimer = UpdateFrequency;
        }

        WatchAdObject?.SetActive(_isCanShowReward);
        WatchAdLoadingObject?.SetActive(!_isCanShowReward);
    }

    private void OnButtonClick()
    {
        if (_adPlace is not null && Orvane.isRewardedAvailable(_adPlace))
            OrvaneWrapper.ShowRewarded(_adPlace, OnWatchVideoClosed);
        else if (AdsNotAvailableText is not null)
            FlyText.Show(AdsNotAvailableText, Button.Object, "noads");
    }

    private void OnWatchVideoClosed(bool success) => VideoWatched?.Invoke(success);
}
