using Vantors.Engine.Drawing;
using Vantors.Engine.Tweens;
using Vantors.Game.Config.Tuning;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>Fades the flat colour of the renderer on its object in, anew each time it is switched on.</summary>
public sealed class PlaneColorPowerSwitcher : Behaviour
{
    private MaterialProps? _props;
    private Tween? _fade;

    public void ColorUpdate(float value) => _props?.FlatAmount = value;

    protected override void OnCreate()
    {
        if (Object.Get<Renderer>() is { } renderer)
            _props = renderer.Props ??= new MaterialProps();
    }

    protected override void OnEnable()
    {
        if (_props is null)
            return;

        ColorUpdate(0);
        _fade = Tween.Value(0, 1, MotionConfigWrapper.Instance.Config.TerroristColorTimeIn, ColorUpdate);
    }

    protected override void OnDisable() => _fade?.Kill();
}
