using Vantors.Engine.Input;
using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Hud;

/// <summary>A tutorial's text, in a box that hangs from a point of the world.</summary>
public sealed class TutorialMessage : BaseScreen
{
    private bool _closeOnClick;

    public enum Align
    {
        Left = 1,
        Center = 2,
        Right = 3,
    }

    /// <summary>The hand that shows where to click.</summary>
    public required SceneObject AimTutorial { get; init; }

    public required SceneObject TutorialPositionAnchor { get; init; }

    /// <summary>The text of each alignment, whose parent is its box.</summary>
    public required IReadOnlyDictionary<Align, Label> Texts { get; init; }

    /// <summary>The point of the world that it hangs from.</summary>
    public Vector3? Point { get; private set; }

    public override UIScreens GetScreenType() => UIScreens.TutorialMessage;

    public void Init(Vector3 position, string message, bool closeOnClick, Align align = Align.Center)
    {
        _closeOnClick = closeOnClick;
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

    public void DisableAimTutorial() => AimTutorial.SetActive(false);

    // Beneath the other screens, so that it darkens neither the crosshair nor the way to the pause.
    protected override void OnCreate() => Object.SiblingIndex = 0;

    protected override void OnUpdate()
    {
        if (_closeOnClick && Controls.Released)
            Close();
    }

    protected override void OnLateUpdate()
    {
        if (Point is { } position)
            SetPosition(position);
    }
}
