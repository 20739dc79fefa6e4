using Vantors.Engine.Animation;
using Vantors.Engine.Screens;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Tells a camera's animator which layout the screens have, so that its view changes over with their panels.</summary>
public sealed class LayoutFeed : Behaviour
{
    public required Animator Animator { get; init; }

    protected override void OnUpdate() => Animator.SetFloat(RigParameters.WideLayout, Canvas.IsWide ? 1 : 0);
}
