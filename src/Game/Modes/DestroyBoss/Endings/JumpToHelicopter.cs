using Vantors.Game.Modes.Cover.Endings;
using Vantors.Game.Presentation.Timelines;

namespace Vantors.Game.Modes.DestroyBoss.Endings;

/// <summary>The hostages have outrun the giant, and leap aboard in more of a hurry than in a cover level.</summary>
public sealed class JumpToHelicopter : TimelineLogicBase
{
    private const float JumpTime = 0.7f;
    private const float Gravity = -15;

    public override void Begin() => new Boarding(this, JumpTime, Gravity).Begin(Finish);
}
