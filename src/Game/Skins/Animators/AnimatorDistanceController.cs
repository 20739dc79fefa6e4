using Vantors.Game.Characters;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Animators;

/// <summary>Stops the animator of a crowd's member while it is far from the camera. The members take turns at checking.</summary>
public sealed class AnimatorDistanceController : Behaviour
{
    private const int CohortCount = 10;
    private const float Reach = 40;

    private BaseSkinAnimator? _animator;
    private Killable? _character;
    private int _enemyCohort;

    public void Init(BaseSkinAnimator animator, Killable character)
    {
        _animator = animator;
        _character = character;
        _enemyCohort = Run.State<Cohorts>().Given++ % CohortCount;
    }

    protected override void OnUpdate()
    {
        if (_character?.IsAlive == true && Time.FrameCount % CohortCount == _enemyCohort)
            _animator?.Enable(Vector3.Distance(Object.Position, Data.SceneLinks.MainCameraTransform.Position) <= Reach);
    }

    private sealed class Cohorts
    {
        public int Given { get; set; }
    }
}
