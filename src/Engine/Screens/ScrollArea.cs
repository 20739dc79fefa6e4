namespace Vantors.Engine.Screens;

/// <summary>A window onto higher content, which hangs from its top edge and is moved by wheel, drag or code.</summary>
public sealed class ScrollArea : Widget
{
    /// <summary>The share of its speed that gliding content loses per second, as an exponent.</summary>
    private const float Friction = 6;

    private const float UnitsPerNotch = 170;

    private float _speed;
    private bool _isHeld;

    public ScrollArea()
    {
        Clips = true;
        BlocksPointer = true;
    }

    /// <summary>The child that moves. A <see cref="GridLayout"/> on it keeps its height right.</summary>
    public Widget Content => field ??= Object.AddWidget("Content", new Widget(), Placement.TopStrip(0));

    /// <summary>How far the content is moved up, from 0 to <see cref="MaxOffset"/>.</summary>
    public float Offset
    {
        get => Content.AnchoredPosition.Y;
        set => Content.AnchoredPosition = new Vector2(0, Math.Clamp(value, 0, MaxOffset));
    }

    public float MaxOffset => MathF.Max(0, Content.Size.Y - Size.Y);

    /// <summary>Brings something in the content as near to the middle as the ends allow.</summary>
    public void ScrollTo(SceneObject item)
    {
        Arrange();
        var height = 0f;
        for (var step = item; step is not null && step != Object; step = step.Parent)
            height += step.LocalPosition.Y;
        Offset -= height;
        _speed = 0;
    }

    internal void Turn(float notches) => _speed -= notches * UnitsPerNotch * Friction;

    internal void Drag(float units)
    {
        Offset += units;
        _speed = Mathx.Lerp(_speed, units / MathF.Max(Time.UnscaledDelta, 1e-3f), Time.ShareInFrame(0.5f));
        _isHeld = true;
    }

    protected override void OnLateUpdate()
    {
        if (_isHeld)
        {
            _isHeld = false;
            return;
        }

        var kept = MathF.Exp(-Friction * Time.UnscaledDelta);
        var wanted = Offset + _speed * (1 - kept) / Friction;
        Offset = wanted;
        _speed = wanted < 0 || wanted > MaxOffset || MathF.Abs(_speed) < 1 ? 0 : _speed * kept;
    }
}
