using Vantors.Engine.Cameras;
using Vantors.Game.Config;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Services;

/// <summary>Sets the engine's clocks for a level. The time-scale arbiter, made afterwards, takes these as its defaults.</summary>
public static class LevelInitializer
{
    private const float PhysicsStep = 0.02f;
    private const float LowEffectsCoverStep = 0.0333333f;

    public static void Init(GameMode mode)
    {
        Time.Scale = 1;
        Time.FixedStep = mode == GameMode.Cover ? CoverStep() : PhysicsStep;
        Display.TargetFrameRate = GlobalSettings.PerformanceTargetFps;
        Display.StaysAwake = true;
    }

    /// <summary>Asks for push notifications when the level has come for it, once in a run.</summary>
    public static void SendRequestNotification()
    {
        var isDue = Data.LevelState.LevelNumber == RemoteConfigWrapper.PushNotificationPopupLevelIndex + 1;
        if (isDue && !Data.Session.IsRequestNotificationSend)
            OrvaneWrapper.SendRequestNotification();
    }

    private static float CoverStep()
    {
        if (GlobalSettings.Debug.FixedDeltaTimeChanged)
            return GlobalSettings.Debug.FixedDeltaTime;

        return GlobalSettings.PerformanceLowEffects ? LowEffectsCoverStep : PhysicsStep;
    }
}
