using Vantors.Engine.Cameras;

namespace Vantors.Workbench.Playing.Fighting;

/// <summary>A hand that is as quick over any distance, and as true on any target. It shows whether a level can be won at all.</summary>
internal sealed record MachineReflexes() : Reflexes(ReactionTime: 0.35f, ClickTime: 0.2f)
{
    /// <summary>The aim is off by up to this share of the screen's height.</summary>
    private const float AimError = 0.012f;

    public override float SwingTime(float distance, float width) => 0.15f;

    public override Vector2 Stray(Random random, float width, Vector2 velocity) =>
        (new Vector2(random.NextSingle(), random.NextSingle()) * 2 - Vector2.One) * AimError * Display.Height;
}
