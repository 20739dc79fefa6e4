using Vantors.Engine.Cameras;
using Vantors.Engine.Input;

namespace Vantors.Engine.Screens;

/// <summary>A button that a click at <paramref name="Point"/>, in pixels from the bottom-left corner, would reach right now.</summary>
public readonly record struct PressableButton(Button Button, Vector2 Point);

/// <summary>Brings the pointer to the widgets. It takes no input away from the game, which asks here if it cares.</summary>
public static class ScreenPointer
{
    /// <summary>How far a press must travel, in canvas units, to become a drag of the scroll area around it.</summary>
    private const float DragThreshold = 18;

    private const float FaintestTouchable = 0.02f;

    /// <summary>Shares of a button's size from its middle, tried in turn in case it is partly covered.</summary>
    private static readonly Vector2[] Probes = [new(0, 0), new(0, -0.3f), new(0, 0.3f), new(-0.3f, 0), new(0.3f, 0)];

    /// <summary>The topmost object under the pointer that takes or blocks it.</summary>
    public static SceneObject? Hovered => Current.Hovered;

    /// <summary>The object on which the present press began.</summary>
    public static SceneObject? Pressed => Current.Pressed;

    private static Gesture Current => Run.State<Gesture>();

    /// <summary>The topmost object at a screen point that takes or blocks the pointer.</summary>
    public static SceneObject? HitAt(Vector2 point)
    {
        var canvases = Canvas.Running;
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            if (HitBelow(canvases[i].Object, point) is { } hit)
                return hit;
        }

        return null;
    }

    /// <summary>The buttons that are interactable, in the window, and neither covered nor clipped away.</summary>
    public static List<PressableButton> PressableButtons() =>
    [
        .. from canvas in Canvas.Running
           from button in canvas.Object.GetAllInChildren<Button>()
           let point = PointOn(button)
           where point is not null
           select new PressableButton(button, point.Value),
    ];

    /// <summary>Where to click a button, or null if it cannot be pressed right now.</summary>
    public static Vector2? PointOn(Button button)
    {
        if (button is not { IsRunning: true, Interactable: true } || button.Object.Get<Widget>() is not { } widget)
            return null;

        var area = widget.ScreenArea.Within(new Area(Vector2.Zero, Display.Size));
        foreach (var probe in Probes)
        {
            var point = area.Center + area.Size * probe;
            if (!area.IsEmpty && HitAt(point) == button.Object)
                return point;
        }

        return null;
    }

    internal static void Update()
    {
        var gesture = Current;
        gesture.Hovered = HitAt(Controls.Pointer);
        if (Controls.Wheel != 0)
            gesture.Hovered?.GetInParents<ScrollArea>()?.Turn(Controls.Wheel);

        if (Controls.Pressed)
            Begin(gesture);
        else if (Controls.Held)
            Drag(gesture);
        else if (Controls.Released)
            End(gesture, isClick: gesture.Hovered == gesture.Pressed && !Controls.Queue.WasCanceled);
    }

    private static void Begin(Gesture gesture)
    {
        gesture.Pressed = gesture.Hovered;
        gesture.Height = Controls.Pointer.Y;
        gesture.Scroll = gesture.Pressed?.GetInParents<ScrollArea>();
        Tell(gesture.Pressed, static trigger => trigger.NotifyDown());
    }

    private static void Drag(Gesture gesture)
    {
        if (gesture.Scroll is not { IsRunning: true, MaxOffset: > 0 } scroll)
            return;

        var units = (Controls.Pointer.Y - gesture.Height) / Canvas.PixelsPerUnit;
        if (gesture.Pressed is not null && MathF.Abs(units) < DragThreshold)
            return;

        End(gesture, isClick: false);
        gesture.Height = Controls.Pointer.Y;
        scroll.Drag(units / MathF.Max(scroll.Object.WorldScale.Y, 0.1f));
    }

    private static void End(Gesture gesture, bool isClick)
    {
        var target = gesture.Pressed;
        gesture.Pressed = null;
        Tell(target, static trigger => trigger.NotifyUp());
        if (isClick)
            Tell(target, static trigger => trigger.Click());
    }

    private static void Tell(SceneObject? target, Action<PointerTrigger> news)
    {
        for (var i = 0; target is not null && i < target.Behaviours.Count; i++)
        {
            if (target.Behaviours[i] is not PointerTrigger { IsRunning: true, Exists: true } trigger)
                continue;

            try
            {
                news(trigger);
            }
            catch (Exception exception)
            {
                trigger.Report("A listener", exception);
            }
        }
    }

    private static SceneObject? HitBelow(SceneObject target, Vector2 point)
    {
        if (!target.ActiveSelf || !target.Exists || target.Get<IModelStage>() is not null)
            return null;
        if (target.Get<AlphaGroup>() is { TakesPointer: false } or { Alpha: < FaintestTouchable })
            return null;

        var widget = target.Get<Widget>();
        if (widget is { Clips: true } && !widget.ContainsScreenPoint(point))
            return null;

        for (var i = target.Children.Count - 1; i >= 0; i--)
        {
            if (HitBelow(target.Children[i], point) is { } hit)
                return hit;
        }

        var takesPointer = widget is not null && (widget.BlocksPointer || target.Get<PointerTrigger>() is not null);
        return takesPointer && widget!.ContainsScreenPoint(point) ? target : null;
    }

    private sealed class Gesture
    {
        public SceneObject? Hovered { get; set; }

        public SceneObject? Pressed { get; set; }

        public ScrollArea? Scroll { get; set; }

        public float Height { get; set; }
    }
}
