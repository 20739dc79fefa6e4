using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Tells the animator on its object the window's shape, from 0 for the tallest to 1 for the widest.</summary>
public sealed class WindowShapeFeed : Behaviour
{
    public const float TallestAspect = 0.4f;
    public const float WidestAspect = 3.6f;

    private Animator _animator = null!;

    protected override void OnCreate() => _animator = Object.Require<Animator>();

    protected override void OnUpdate() =>
        _animator.SetFloat(RigParameters.WindowShape, Mathx.InverseLerp(TallestAspect, WidestAspect, Display.Aspect));
}
