using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Elements;

/// <summary>Shrinks the content of the button on its object while it is pressed.</summary>
public sealed class ButtonScale : Behaviour
{
    private Vector3 _startScale;

    /// <summary>What shrinks; unset, the button itself.</summary>
    public SceneObject? ContentSprite { get; init; }

    public float ScaleTo { get; init; } = 0.9f;

    private SceneObject Content => ContentSprite ?? Object;

    protected override void OnCreate()
    {
        // A trigger of its own, because a button that is switched off hears nothing.
        var trigger = Object.Add<PointerTrigger>();
        trigger.Down += Shrink;
        trigger.Up += () => Content.LocalScale = _startScale;
    }

    protected override void OnStart() => _startScale = Object.LocalScale;

    private void Shrink()
    {
        if (_startScale == Vector3.Zero)
            _startScale = Object.LocalScale;
        if (Object.Require<Button>().Enabled)
            Content.LocalScale = _startScale * ScaleTo;
    }
}
