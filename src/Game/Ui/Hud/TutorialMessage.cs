using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LevelFlow;
using Vantors.Game.Shooting;

namespace Vantors.Game.Ui.Hud;

/// <summary>
/// A tutorial's text, in a box that hangs from a point of the world. It stays until it can have been read, and from then on until a
/// shot ends it.
/// </summary>
public sealed class TutorialMessage : BaseScreen
{
    /// <summary>Real seconds in which no shot ends it: a hand that keeps clicking would never have seen it.</summary>
    private const float ReadingTime = 1.5f;

    private float _unreadTime = ReadingTime;

    /// <summary>The press that was down when it opened has not been let go since.</summary>
    private bool _isOldPress;

    public enum Align
    {
        Left = 1,
        Center = 2,
        Right = 3,
    }

    /// <summary>The hand that shows where to click. A dragged cursor has a hint of its own.</summary>
    public required SceneObject AimTutorial { get; init; }

    public required SceneObject TutorialPositionAnchor { get; init; }

    /// <summary>The text of each alignment, whose parent is its box.</summary>
    public required IReadOnlyDictionary<Align, Label> Texts { get; init; }

    /// <summary>Any shot ends it, whatever that is aimed at.</summary>
    public bool ClosesOnClick { get; private set; }

    /// <summary>How much larger the world will be seen once the view has narrowed on the point.</summary>
    public float Magnification { get; private set; }

    /// <summary>The point of the world that it hangs from.</summary>
    public Vector3? Point { get; private set; }

    public override UIScreens GetScreenType() => UIScreens.TutorialMessage;

    public void Init(Vector3 position, string message, bool closeOnClick, Align align = Align.Center, float magnification = 1)
    {
        ClosesOnClick = closeOnClick;
        Magnification = magnification;
        AimTutorial.SetActive(!RemoteConfigWrapper.AimAutoshoot);
        SetPosition(position);
        foreach (var (own, text) in Texts)
        {
            text.Text = message;
            text.Object.Parent!.SetActive(own == align);
        }
    }

    public void SetPosition(Vector3 position)
    {
        Point = position;
        TutorialPositionAnchor.PlaceOver(position);
    }

    /// <summary>Answers whether the shot that is being announced ends the message, and holds it back if not.</summary>
    public bool TakeShot(bool isOnTarget)
    {
        // A dragged cursor fires for as long as the finger is down, so where it is dragged tells what the player means.
        var isMeant = _isOldPress ? isOnTarget && RemoteConfigWrapper.AimAutoshoot : isOnTarget || ClosesOnClick;
        if (isMeant && _unreadTime <= 0)
            return true;

        EventBus.Dispatch(new SuppressNextShot());
        return false;
    }

    // Beneath the other screens, so that it darkens neither the crosshair nor the way to the pause.
    protected override void OnCreate()
    {
        Object.SiblingIndex = 0;
        _isOldPress = Controls.Held;
    }

    protected override void OnUpdate()
    {
        _isOldPress &= Controls.Held;
        if (!PauseLogic.IsGamePaused)
            _unreadTime -= Time.UnscaledDelta;
    }

    protected override void OnLateUpdate()
    {
        if (Point is { } position)
            SetPosition(position);
    }
}
