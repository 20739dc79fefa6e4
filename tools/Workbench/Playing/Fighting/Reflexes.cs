namespace Vantors.Workbench.Playing.Fighting;

/// <summary>Whose hand the scripted player has. No person matches the machine.</summary>
public enum Skill
{
    Machine,
    Novice,
    Average,
    Expert,
}

/// <summary>How quickly and how truly a player aims. Times are real seconds, and distances are pixels.</summary>
/// <param name="ClickTime">How long the hand stays on a target for one shot.</param>
internal abstract record Reflexes(float ReactionTime, float ClickTime)
{
    /// <summary>The levels are balanced on these figures: tune the levels, never the figures.</summary>
    public static Reflexes Of(Skill skill) => skill switch
    {
        Skill.Novice => new HumanReflexes(ReactionTime: 0.5f, BitsPerSecond: 3, Tremor: 0.010f, Lag: 0.08f),
        Skill.Average => new HumanReflexes(ReactionTime: 0.35f, BitsPerSecond: 4, Tremor: 0.007f, Lag: 0.06f),
        Skill.Expert => new HumanReflexes(ReactionTime: 0.25f, BitsPerSecond: 5, Tremor: 0.005f, Lag: 0.04f),
        _ => new MachineReflexes(),
    };

    /// <summary>How long the hand takes to another target.</summary>
    public abstract float SwingTime(float distance, float width);

    /// <summary>How far beside the middle of a target the hand lands this time.</summary>
    public abstract Vector2 Stray(Random random, float width, Vector2 velocity);
}
