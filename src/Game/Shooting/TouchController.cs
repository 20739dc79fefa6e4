using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Game.Utilities;

namespace Vantors.Game.Shooting;

/// <summary>Follows one finger, or the left mouse button, and tells what it does. Points are pixels from the bottom-left corner.</summary>
public sealed class TouchController(bool followsFingers)
{
    /// <summary>A touch is a click while it stays within this share of the screen's shorter side.</summary>
    private const float ClickReach = 0.01f;

    private Vector2 _touchBeginPosition;
    private Vector2 _oldMousePosition;
    private int? _currentFingerId;
    private bool _isClick;
    private bool _isEnabled = true;

    public TouchController() : this(PlatformUtils.IsMobile()) { }

    public event Action<Vector2>? OnTouchBegin;

    /// <summary>The touch moved to the right by this many pixels.</summary>
    public event Action<float>? OnSwiped;

    /// <summary>The touch was released while it still counted as a click.</summary>
    public event Action<Vector2>? OnTouchEnd;

    /// <summary>Raised in every frame in which the touch is down, also in its first.</summary>
    public event Action<Vector2>? OnTouch;

    /// <summary>The touch was released, click or not.</summary>
    public event Action<Vector2>? OnTouchHoldEnd;

    public void Enable(bool isEnabled) => _isEnabled = isEnabled;

    public void Update()
    {
        if (!followsFingers)
            FollowMouse();
        else if (_currentFingerId is { } finger)
            FollowFinger(finger);
        else
            AwaitFinger();
    }

    public void DeInit()
    {
        OnTouchBegin = null;
        OnSwiped = null;
        OnTouchEnd = null;
        OnTouch = null;
        OnTouchHoldEnd = null;
    }

    private void FollowMouse()
    {
        var position = Controls.Pointer;
        if (Controls.Pressed)
            Begin(position);
        else if (Controls.Held)
            Move(position, position - _oldMousePosition);
        else if (Controls.Released)
            End(position);
        _oldMousePosition = position;
    }

    private void AwaitFinger()
    {
        foreach (var touch in Controls.Touches)
        {
            if (touch.Phase != TouchPhase.Began)
                continue;

            _currentFingerId = touch.Id;
            Begin(touch.Position);
        }
    }

    private void FollowFinger(int finger)
    {
        foreach (var touch in Controls.Touches)
        {
            if (touch.Id != finger)
                continue;

            if (touch.IsOver)
            {
                _currentFingerId = null;
                End(touch.Position);
                return;
            }

            if (touch.Phase == TouchPhase.Moved)
                Move(touch.Position, touch.Delta);
            else
                Raise(OnTouch, touch.Position);
        }
    }

    private void Begin(Vector2 position)
    {
        if (_isEnabled)
        {
            _touchBeginPosition = position;
            _isClick = true;
        }
        Raise(OnTouchBegin, position);
        Raise(OnTouch, position);
    }

    private void Move(Vector2 position, Vector2 delta)
    {
        _isClick &= Vector2.Distance(position, _touchBeginPosition) <= ClickReach * Math.Min(Display.Width, Display.Height);
        Raise(OnSwiped, delta.X);
        Raise(OnTouch, position);
    }

    private void End(Vector2 position)
    {
        if (_isClick)
            Raise(OnTouchEnd, position);
        Raise(OnTouchHoldEnd, position);
    }

    private void Raise<T>(Action<T>? listeners, T value)
    {
        if (_isEnabled)
            listeners?.Invoke(value);
    }
}
