using Vantors.Engine.Animation;

namespace Vantors.Game.Ui.Hud;

/// <summary>One point of a <see cref="LevelProgress"/> row.</summary>
public sealed class ProgressPoint : Behaviour
{
    public const string On = "on";
    public const string Off = "off";
    public const string In = "to_in";

    public required Animator Animator { get; init; }

    public bool IsOn { get; private set; }

    public void SetState(bool on) => Switch(on, on ? In : Off);

    public void SetStateNoAnimation(bool on) => Switch(on, on ? On : Off);

    protected override void OnEnable() => Play(IsOn ? On : Off);

    private void Switch(bool on, string trigger)
    {
        if (on == IsOn)
            return;

        IsOn = on;
        Play(trigger);
    }

    private void Play(string trigger)
    {
        Animator.ResetTrigger(In);
        Animator.ResetTrigger(Off);
        Animator.ResetTrigger(On);
        Animator.SetTrigger(trigger);
    }
}
