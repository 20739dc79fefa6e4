using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Presentation.Hints;

/// <summary>What a banner shows: words in a style, or a face.</summary>
public readonly record struct HintLook(string Text, TextStyle Style, Artwork? Face = null);

/// <summary>One banner of praise on the canvas. It plays the animation of its kind and tells when that is over.</summary>
public sealed class GameHint : Behaviour
{
    public const string ShowTrigger = "Show";
    public const string Show2Trigger = "Show2";
    public const string ShowHostageTrigger = "ShowHostage";
    public const string ShowCoverTrigger = "ShowCover";
    public const string FinishedState = "GameHint_hided";

    private int? _shownFrame;
    private float? _lifetime;
    private Vector3? _worldPosition;

    public event Action<GameHint>? OnHintDestroyed;

    public event Action<GameHint>? HintAnimationFinished;

    public enum HintType
    {
        HeadShot,
        Rampage,
        DoubleKill,
        TripleKill,
        KillingSpree,
        Checkpoint,
        HostageTutorial,
        SingleKill,
        CoverSuperkill,
        CoverExterminator,
        CoverDeathAngel,
        CoverBuildingKill,
        CoverLoaderKill,
        CoverTrapKill,
        CoverBridgeKill,
    }

    public required Animator Animator { get; init; }

    public required Label Text { get; init; }

    public required Image Face { get; init; }

    public HintType CurrentType { get; private set; }

    public void Show(HintType type, HintLook look)
    {
        CurrentType = type;
        _shownFrame = Time.FrameCount;
        (Text.Text, Text.Style, Face.Artwork) = look;
        Animator.Clock = type >= HintType.CoverSuperkill ? Clock.Scaled : Clock.Unscaled;
        Animator.SetTrigger(type switch
        {
            HintType.Rampage or HintType.Checkpoint => Show2Trigger,
            HintType.HostageTutorial => ShowHostageTrigger,
            HintType.CoverSuperkill or HintType.CoverExterminator or HintType.CoverDeathAngel => ShowCoverTrigger,
            _ => ShowTrigger,
        });

        // One blast can earn several kinds in a frame, and the motion of the first must not wait for its turn.
        Animator.Advance(0);
    }

    /// <summary>Shows it over a point of the world, and destroys it after some game time.</summary>
    public void Show(HintType type, HintLook look, float lifetime, bool preserveWorldPosition, Vector3 worldPosition)
    {
        Show(type, look);
        UpdatePosition(worldPosition);
        _lifetime = lifetime;
        _worldPosition = preserveWorldPosition ? worldPosition : null;
    }

    /// <summary>Puts it over a point of the world, as near as it can be while it is whole in the window.</summary>
    public void UpdatePosition(Vector3 worldPosition)
    {
        Object.PlaceOver(worldPosition);
        var room = Vector2.Max(Vector2.Zero, Canvas.Extent - Object.Require<Widget>().Size) / 2;
        Object.Position = new Vector3(Vector2.Clamp(Object.Position.XY, -room, room), 0);
    }

    public void DestroyHint()
    {
        OnHintDestroyed?.Invoke(this);
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        if (Time.FrameCount > _shownFrame + 1 && Animator.IsInState(FinishedState))
        {
            _shownFrame = null;
            HintAnimationFinished?.Invoke(this);
        }

        if (_worldPosition is { } position)
            UpdatePosition(position);

        _lifetime -= Time.Delta;
        if (_lifetime <= 0)
            DestroyHint();
    }
}
