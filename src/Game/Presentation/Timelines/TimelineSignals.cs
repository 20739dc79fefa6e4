using Vantors.Engine.Timelines;

namespace Vantors.Game.Presentation.Timelines;

/// <summary>The typed signals, for those who write a cut-scene and those who wait for one.</summary>
public static class TimelineSignals
{
    public static Timeline Signal(this Timeline timeline, float time, SignalHandler.Type type) => timeline.Signal(time, type.ToString());

    extension(TimelinePlayer player)
    {
        public SignalHandler Signals => player.Object.Require<SignalHandler>();

        /// <summary>Starts the cut-scene at a place in the world.</summary>
        public void PlayAt(Vector3 position, Vector3 forward)
        {
            player.Object.SetPose(position, Quaternion.Look(forward));
            player.Object.SetActive(true);
        }

        /// <summary>Calls back at the next signal of a type, or of any type for null.</summary>
        public void Once(SignalHandler.Type? awaited, Action react)
        {
            player.Signals.SignalReceived += OnSignal;

            void OnSignal(SignalHandler handler, SignalHandler.Type type)
            {
                if (type != (awaited ?? type))
                    return;

                handler.SignalReceived -= OnSignal;
                react();
            }
        }
    }
}
