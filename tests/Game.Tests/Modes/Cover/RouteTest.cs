using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>A test that compiles a cover chunk from a few lines, with the shipped templates.</summary>
public abstract class RouteTest : CoverSceneTest
{
    protected const string Road = """{ "pave": "Asphalt" }""";

    protected RouteTest() => Floor.DestroyNow();

    /// <summary>The route stands on line 1, what is along it on line 2 and the rest on line 3.</summary>
    protected byte[] Compile(string route, string along = Road, string rest = "")
    {
        var source = $"{{ \"kind\": \"cover\", \"route\": [{route}],\n\"along\": [{along}],\n{rest} }}";
        return CompileChunk("street", source);
    }

    protected CoverPatternController Load(byte[] bytes)
    {
        var root = Finish(ChunkEditor.InstantiateChunk(new TextAsset("street", bytes), Data.SceneLinks.GameRoot));
        return Data.SceneLinks.Cover!.PatternController = root.Require<CoverPatternController>();
    }

    protected void BeginGame(CoverPatternController chunk)
    {
        BookingManager.Instance.Init(chunk.Alive);
        Data.LevelState.InitGame();
        StepUntil(() => chunk.Agent.Hostage.IsAlive);
    }

    /// <summary>Loads a chunk, and sets its hostage running.</summary>
    protected CoverPatternController Start(string route, string along)
    {
        var chunk = Load(Compile(route, along));
        BeginGame(chunk);
        chunk.Agent.StartMoving(chunk.Finish.Object);
        chunk.RunningHostages++;
        return chunk;
    }
}
