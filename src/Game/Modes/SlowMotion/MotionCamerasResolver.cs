using static Vantors.Game.Debugging.Filming.MotionCamerasUI;

namespace Vantors.Game.Modes.SlowMotion;

/// <summary>Slows time until the browser of motion cameras is closed.</summary>
public sealed class MotionCamerasResolver : ITimescaleResolver
{
    private const float Timescale = 0.1f;

    public MotionCamerasResolver() => EventBus.AddListener<MotionCamerasUIClosed>(OnClosed, Scene.Alive);

    public bool IsCompleted { get; private set; }

    public float Resolve() => Timescale;

    public void Stop() => EventBus.RemoveListener<MotionCamerasUIClosed>(OnClosed);

    private void OnClosed(MotionCamerasUIClosed _) => IsCompleted = true;
}
