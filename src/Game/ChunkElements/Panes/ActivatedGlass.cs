using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Panes;

/// <summary>A pane that is faint and unbreakable while its chunk rests, and fades in a moment after the chunk comes into play.</summary>
public class ActivatedGlass : Behaviour, IActivatedElement
{
    private float? _targetOpacity;
    private float? _pendingEnable;
    private bool _isImmediate;

    public required Renderer Renderer { get; init; }

    public required GlassDestroyer Destroyer { get; init; }

    public required float EnabledOpacity { get; set; }

    public float DisabledOpacity { get; set; }

    /// <summary>Opacity a second.</summary>
    public required float FillSpeed { get; init; }

    /// <summary>In real seconds.</summary>
    public float DelayBeforeOpacity { get; init; } = 2;

    /// <summary>Drops the delay, for the glass of a level's first chunk.</summary>
    public void ImmediatelyEnable() => _isImmediate = true;

    public void Init()
    {
        if (!GlobalSettings.GlassEnabled)
            EnabledOpacity = 0;
        SetupDisabledOpacity();
        Disable();
    }

    public virtual void Enable() => _pendingEnable ??= Time.UnscaledNow + (_isImmediate ? 0 : DelayBeforeOpacity);

    public void Disable() => FadeTo(DisabledOpacity, isBreakable: false);

    protected virtual void SetupDisabledOpacity()
    {
        if (GlobalSettings.GlassEnabledAlways)
            DisabledOpacity = EnabledOpacity;
    }

    protected override void OnUpdate()
    {
        if (_pendingEnable is { } due && Time.UnscaledNow >= due)
            FadeTo(EnabledOpacity, isBreakable: true);
        if (_targetOpacity is not { } target)
            return;

        if (Renderer.Opacity == target)
            _targetOpacity = null;
        else
            Renderer.Opacity = Mathx.MoveTowards(Renderer.Opacity, target, FillSpeed * Time.Delta);
    }

    private void FadeTo(float opacity, bool isBreakable)
    {
        _targetOpacity = opacity;
        _pendingEnable = null;
        Destroyer.SetActive(isBreakable);
    }
}
