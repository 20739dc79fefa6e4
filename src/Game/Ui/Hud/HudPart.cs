using Vantors.Engine.Screens;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Hud;

/// <summary>Makes a screen invisible, and lets the pointer through it, while the HUD is switched off.</summary>
public sealed class HudPart : Behaviour
{
    protected override void OnLateUpdate() => Object.GetOrAdd<AlphaGroup>().Alpha = GlobalSettings.HudEnabled ? 1 : 0;
}
