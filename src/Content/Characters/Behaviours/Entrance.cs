using Vantors.Engine.Drawing;
using Vantors.Game.Characters;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>Lets a character spring from the floor as it comes into play. Those who come together do so one after the other.</summary>
internal sealed class Entrance(Killable character) : Behaviour
{
    private const float Interval = 0.06f;

    protected override void OnLateUpdate()
    {
        if (!character.IsAlive)
            return;

        Swell.GrowIn(Object, Run.State<Queue>().NextDelay());
        Destroy();
    }

    private sealed class Queue
    {
        private float _nextTurn;

        public float NextDelay()
        {
            var delay = Math.Clamp(_nextTurn - Time.UnscaledNow, 0, 5 * Interval);
            _nextTurn = Time.UnscaledNow + delay + Interval;
            return delay;
        }
    }
}
