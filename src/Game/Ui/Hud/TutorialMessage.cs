using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config;

namespace Vantors.Game.Ui.Hud;

/// <summary>A tutorial's text, in a box that hangs from a point of the world.</summary>
public sealed class TutorialMessage : BaseScreen
{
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

    /// <summary>It waits for no shot.</summary>
    public bool ClosesOnClick { get; private set; }

    /// <summary>The point of the world that it hangs from.</summary>
    public Vector3? Point { get; private set; }

    public override UIScreens GetScreenType() => UIScreens.TutorialMessage;

    public void Init(Vector3 position, string message, bool closeOnClick, Align align = Align.Center)
    {
        ClosesOnClick = closeOnClick;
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

    // Beneath the other screens, so that it darkens neither the crosshair nor the way to the pause.
    protected override void OnCreate() => Object.SiblingIndex = 0;

    protected override void OnUpdate()
    {
        if (ClosesOnClick && Controls.Released)
            Close();
    }

    protected override void OnLateUpdate()
    {
        if (Point is { } position)
            SetPosition(position);
    }
}
