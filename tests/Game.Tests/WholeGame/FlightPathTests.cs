using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.LevelFlow.Chunks;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

public sealed class FlightPathTests
{
    [Theory]
    [InlineData(11)]
    [InlineData(16)]
    [InlineData(19)]
    [InlineData(23)]
    [InlineData(27)]
    public void The_helicopter_flies_over_the_cottages_and_not_through_them(int level)
    {
        var settings = new PlaySettings { From = level, FramesPerSecond = 20 };
        using var rig = new Rig(settings);
        var lookout = new Lookout();
        rig.Add(lookout);

        Assert.Equal(Outcome.Won, new ScriptedPlayer(rig, settings).Play().Last().Result);
        Assert.True(lookout.Grazed.Count == 0, string.Join(", ", lookout.Grazed));
    }

    private sealed class Lookout : IOnlooker
    {
        private const float Clearance = 1;

        public HashSet<string> Grazed { get; } = [];

        public void Frame(Run run, Action step)
        {
            step();
            if (!Data.LevelState.GameStarted || !Data.SceneLinks.IsLinked)
                return;

            var gunner = Data.SceneLinks.Player.Object.Position;
            Grazed.UnionWith(
                from chunk in Scene.FindAll<PatternController>()
                from part in chunk.Object.GetAllInChildren<MeshRenderer>()
                where part.Bounds.Grown(Clearance).Contains(gunner) && part.Object.GetInParents<Killable>() is null
                select part.Object.Name);
        }
    }
}
