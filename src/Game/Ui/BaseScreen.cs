using Vantors.Engine.Animation;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui;

/// <summary>What every screen does: it adds its headers, answers the back key, plays its close animations and reports its end.</summary>
public abstract class BaseScreen : Behaviour, IBackKeyListener
{
    public const string TRIGGER_CLOSE_SCREEN = "Disappear";

    private readonly List<DisappearAnimationData> _screenAnimators = [];
    private readonly Dictionary<UIComponents, SceneObject> _instantiatedComponents = [];
    private int _finishedAnimators;
    private bool _controlOverOrvaneBanner;
    private Backdrop? _backdrop;

    /// <summary>Raised once, when the screen has finished closing. A screen that ends with its scene does not raise it.</summary>
    public event Action<BaseScreen>? onClose;

    public event Action<BaseScreen>? Activated;

    public event Action<BaseScreen>? Deactivated;

    public bool CloseOnBack { get; set; }

    /// <summary>True from the start of the close animation on.</summary>
    public bool IsPlayingClose { get; private set; }

    public virtual BackKeyRank? BackRank => BackKeyRank.Screen;

    /// <summary>True once the screen has had its last answer; see <see cref="TrySettle"/>.</summary>
    protected bool IsSettled { get; private set; }

    public static Label? GetTextByPath(SceneObject root, string path) => root.Find(path)?.Get<Label>();

    public abstract UIScreens GetScreenType();

    /// <summary>Prepares the new screen. The base is complete when it returns, so its headers can be used at once.</summary>
    public virtual Task Show()
    {
        foreach (var (component, parent) in GetUsedComponentsDictionary())
            AddUIComponent(component, parent);

        if (ShouldHideOrvaneBanner())
        {
            _controlOverOrvaneBanner = true;
            OrvaneWrapper.HideBanner();
        }

        return Task.CompletedTask;
    }

    /// <summary>Called as soon as the manager has recorded the screen as shown.</summary>
    public virtual void AfterShown() { }

    public virtual void Activate()
    {
        Object.SetActive(true);
        _backdrop?.Return();

        // An animator that was hidden has forgotten its trigger, and would never finish.
        if (IsPlayingClose)
            _screenAnimators.ForEach(animation => animation.Animator.SetTrigger(animation.Trigger));

        Activated?.Invoke(this);
    }

    public virtual void Deactivate()
    {
        _backdrop = Object.GetInChildren<Backdrop>();
        _backdrop?.StayBehind(Object);
        Object.SetActive(false);
        Deactivated?.Invoke(this);
    }

    /// <summary>Starts to close. The screen stays shown and responsive until its close animators have finished.</summary>
    public virtual void Close()
    {
        Log.Info($"BaseScreen Close {this}");
        if (_screenAnimators.Count == 0)
        {
            OnCloseAnimationFinished();
            return;
        }

        Log.Info("BaseScreen CloseWithAnimation");
        IsPlayingClose = true;
        foreach (var animation in _screenAnimators)
            PlayCloseAnimation(animation).Forget(this);
    }

    public void RegisterScreenAnimator(Animator animator, string trigger = TRIGGER_CLOSE_SCREEN) =>
        _screenAnimators.Add(new DisappearAnimationData(animator, trigger));

    public void AddUIComponent(UIComponents component, SceneObject parent)
    {
        var template = ScreenManager.Instance.GetComponent(component)
            ?? throw new InvalidOperationException($"The header {component} of {this} is not mapped.");
        _instantiatedComponents[component] = template.Instantiate(parent);
    }

    public SceneObject? GetUIComponent(UIComponents componentType) => _instantiatedComponents.GetValueOrDefault(componentType);

    void IBackKeyListener.OnBackKey() => OnBack();

    /// <summary>True only the first time. From then on the screen takes no pointer, however long it stays up.</summary>
    protected bool TrySettle()
    {
        if (IsSettled)
            return false;

        FlyText.Dismiss(Object);
        Object.GetOrAdd<AlphaGroup>().TakesPointer = false;
        return IsSettled = true;
    }

    protected virtual bool ShouldHideOrvaneBanner() => false;

    /// <summary>The headers that this screen shows, each with the object to create it under.</summary>
    protected virtual Dictionary<UIComponents, SceneObject> GetUsedComponentsDictionary() => [];

    protected virtual void OnBack()
    {
        if (CloseOnBack)
            Close();
    }

    protected virtual void OnCloseAnimationFinished()
    {
        Log.Info("BaseScreen OnCloseAnimationFinished");
        if (ShouldHideOrvaneBanner() && _controlOverOrvaneBanner && Orvane.IsRateAppPopupShown() && GlobalSettings.ShowBanners)
            OrvaneWrapper.ShowBanner();

        Log.Info("BaseScreen after banner");
        try
        {
            RaiseClosed();
        }
        finally
        {
            Object.Destroy();
        }
    }

    private async Task PlayCloseAnimation(DisappearAnimationData animation)
    {
        Log.Info("StartSingleCloseAnimation");
        animation.Animator.SetTrigger(animation.Trigger);
        await Wait.Until(() => animation.Animator.IsInState(ScreenParts.Finished), Alive);

        Log.Info($"BaseScreen {this} close animation finished {_finishedAnimators} {_screenAnimators.Count}");
        if (++_finishedAnimators == _screenAnimators.Count)
            OnCloseAnimationFinished();
    }

    private void RaiseClosed()
    {
        var listeners = onClose;
        onClose = null;
        Log.Info($"Invoke closed event {this} {listeners is not null}");
        if (listeners is null)
            return;

        var calls = listeners.GetInvocationList();
        Log.Info($"Invocation list length: {calls.Length}");
        foreach (var call in calls)
            Log.Info($"{call.Target}---->{call.Method.Name}");
        listeners(this);
    }

    private sealed record DisappearAnimationData(Animator Animator, string Trigger);
}
