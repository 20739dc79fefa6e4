using Vantors.Engine.Drawing;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Debugging;

/// <summary>Put it into a level to see where the game takes the touch to be. The mark of a drag stays until the next touch.</summary>
public sealed class DebugTouchVisualiser : Behaviour, IDrawable
{
    private const float Depth = 1;
    private const float Radius = 0.03f;

    private TouchController? _controller;

    public float TouchSphereScale { get; init; } = 1;

    /// <summary>The screen point that is marked, if one is.</summary>
    public Vector2? Mark { get; private set; }

    public void Draw(DrawList list)
    {
        if (Mark is not { } point)
            return;

        var place = Data.SceneLinks.MainCamera.ScreenToWorld(point, Depth);
        list.Sprites.AddBillboard(SpriteShape.Glow, place, Radius * TouchSphereScale, Color.White, 0);
    }

    protected override void OnStart()
    {
        if (Data.LevelState.LevelStarted)
            Listen();
        else
            EventBus.AddListener<LevelStartedEvent>(_ => Listen(), Alive);
    }

    protected override void OnDestroy()
    {
        _controller?.OnTouch -= Show;
        _controller?.OnTouchEnd -= Hide;
    }

    private void Listen()
    {
        _controller = LevelServices.TouchController;
        _controller.OnTouch += Show;
        _controller.OnTouchEnd += Hide;
    }

    private void Show(Vector2 point) => Mark = point;

    private void Hide(Vector2 _) => Mark = null;
}
