using Vantors.Engine.Animation;

namespace Vantors.Game.Ui.Elements;

/// <summary>
/// What a screen puts before the world. It stays when a popup hides its screen, or the world would flash up between the two, and the
/// screen is found again as it was left.
/// </summary>
public sealed class Backdrop : Behaviour
{
    private List<Animator> _animators = [];
    private SceneObject? _home;
    private int _place;

    /// <summary>Called right before its screen is hidden.</summary>
    public void StayBehind(SceneObject screen)
    {
        _home = Object.Parent;
        _place = Object.SiblingIndex;
        Object.SetParent(screen.Parent, keepWorldPose: false);
        Object.SiblingIndex = screen.SiblingIndex;
        _animators = screen.GetAllInChildren<Animator>();
        _animators.ForEach(animator => animator.KeepsState = true);
    }

    /// <summary>Called as soon as its screen is back.</summary>
    public void Return()
    {
        Object.SetParent(_home, keepWorldPose: false);
        Object.SiblingIndex = _place;
        _animators.ForEach(animator => animator.KeepsState = false);
    }

    // A hidden screen may be closed, too.
    protected override void OnUpdate()
    {
        if (_home is { Exists: false })
            Object.Destroy();
    }
}
