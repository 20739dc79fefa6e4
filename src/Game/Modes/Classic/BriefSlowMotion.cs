using Vantors.Engine.Tweens;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Classic;

/// <summary>A moment of slow motion that marks a feat. It sets in quickly and lets go gently.</summary>
internal static class BriefSlowMotion
{
    private const float Scale = 0.15f;
    private const float GentleSmoothing = 0.05f;

    public static void TimeLapseOnLastKilledEnemyOnPattern() =>
        Start(TimeController.Priority.LastEnemyOnChunkKilled, smoothing: 0.3f, gentleAfter: 1 / 60f, seconds: 0.225f, Clock.Scaled);

    public static void OnExplosion()
    {
        Start(TimeController.Priority.BombExplosion, smoothing: 1, gentleAfter: 1, seconds: 1.15f, Clock.Unscaled);
        LevelServices.TimeController.ForceUpdate();
    }

    private static void Start(TimeController.Priority priority, float smoothing, float gentleAfter, float seconds, Clock clock)
    {
        var time = LevelServices.TimeController;
        var token = time.AddRequest(Scale, priority, smoothing);
        Tween.DelayedCall(gentleAfter, () => time.TryUpdateRequest(token, Scale, GentleSmoothing), Clock.Unscaled);
        Tween.DelayedCall(seconds, () => time.RemoveRequest(token), clock);
    }
}
