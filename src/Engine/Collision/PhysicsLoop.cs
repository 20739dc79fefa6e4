using Vantors.Engine.Collision.Queries;
using Vantors.Engine.Collision.Solver;

namespace Vantors.Engine.Collision;

/// <summary>The share of a frame that belongs to physics.</summary>
internal sealed class PhysicsLoop
{
    public bool IsOn { get; set; } = true;

    public void Step(float seconds)
    {
        if (!IsOn)
            return;

        Run.State<Simulation>().Step(seconds);
        Run.State<TriggerWatch>().Report();
        Run.State<Simulation>().Contacts.Report();
    }

    /// <summary>Shows the bodies part of the way through their last step, since frames and steps do not keep time.</summary>
    public void Smooth(float share) => Run.State<Simulation>().ShowPoses(IsOn ? share : 1);
}
