using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>What a chase shows in its first frame, and after its end.</summary>
public sealed class ChasePictureTests() : CoverLevelTest("""
    {
      "kind": "cover",
      "route": [60],
      "along": [
        { "pave": "Asphalt", "width": 10 }, ["HostageSpot", 5, 0, -2.5], ["HostageSpot", 9, 0, -2.5], ["Checkpoint", 26],
        ["RollingMelons", 40], ["FallingChimney", 50],
      ],
      "waves": [[30, "behind", 1]],
    }
    """)
{
    private static IEnumerable<float> Gaps => Chunk.SecondaryHostages
        .Select(follower => MathF.Round(Chunk.Agent.Object.Position.X - follower.Object.Position.X, 1));

    [Fact]
    public void All_who_run_are_there_from_the_first_frame_and_behind_each_other_also_at_a_checkpoint()
    {
        Play();
        Assert.True(Chunk.Agent.Hostage.IsAlive);

        StepUntil(() => Var.CurrentCoverCheckpoint == 1);
        Assert.Collection(Gaps, first => Assert.InRange(first, 1.4f, 1.7f), second => Assert.InRange(second, 2.5f, 2.8f));

        Chunk.Agent.Hostage.SetFullDamage(DamageCause.Trap);
        StepToScreen(UIScreens.GameOverScreen);
        Press(Shown<LoseScreen>().RestartButton);
        StepUntil(() => Data.LevelState.GameStarted);
        Assert.Equal([1.6f, 2.7f], Gaps);
        Assert.All(Chunk.ReachLogic.Agents, runner => Assert.True(runner.Hostage.IsAlive));
        Assert.Equal((3, Chunk.Agent), (Chunk.ReachLogic.Agents.Count, Chunk.ReachLogic.Agents[0]));
    }

    [Fact]
    public void No_trap_calls_for_a_shot_once_the_chase_is_lost()
    {
        Play();
        StepUntil(() => Chase.CanShoot);
        var gates = Chunk.Object.GetAllInChildren<CharacterCollisionEvent>();
        var (early, late) = (gates[0], gates[1]);
        early.OnCharacterCollision!();
        StepFor(0.5f);
        Assert.InRange(BullseyeOf(early), 0.8f, 1.2f);

        Chunk.Agent.Hostage.SetFullDamage(DamageCause.Trap);
        late.OnCharacterCollision!();
        Step();
        Assert.Equal(0, BullseyeOf(late));
        StepFor(1);
        Assert.Equal(0, BullseyeOf(early));

        static float BullseyeOf(CharacterCollisionEvent gate) =>
            gate.Object.Parent!.Descendants().Single(part => part.Name == "Bullseye").LocalScale.X;
    }
}
