using Vantors.Game.Services;

namespace Vantors.Game.Tests.Services;

public sealed class EventBusTests : RunTest
{
    private readonly List<string> _heard = [];

    private static GlobalEventDispatcher Bus => GlobalEventDispatcher.Instance;

    [Fact]
    public void Changes_during_a_dispatch_count_from_the_next_one()
    {
        void First(ChunkReadyEvent _)
        {
            _heard.Add("first");
            Bus.RemoveListener<ChunkReadyEvent>(First);
            Bus.RemoveListener<ChunkReadyEvent>(Hear);
            Bus.AddListener<ChunkReadyEvent>(_ => _heard.Add("added"));
        }

        Bus.AddListener<ChunkReadyEvent>(First);
        Bus.AddListener<ChunkReadyEvent>(Hear);
        Bus.Dispatch(new ChunkReadyEvent());
        Bus.Dispatch(new ChunkReadyEvent());

        Assert.Equal(["first", "heard", "added"], _heard);
    }

    [Fact]
    public void Each_registration_counts_and_only_for_the_type_that_the_dispatch_names()
    {
        Bus.AddListener<ChunkReadyEvent>(Hear);
        Bus.AddListener<ChunkReadyEvent>(Hear);
        Bus.RemoveListener<ChunkReadyEvent>(Hear);

        Bus.Dispatch<GameEvent>(new ChunkReadyEvent());
        Bus.Dispatch(new ChunkReadyEvent());
        Bus.Clear();
        Bus.Dispatch(new ChunkReadyEvent());

        Assert.Equal(["heard"], _heard);
    }

    private void Hear(ChunkReadyEvent _) => _heard.Add("heard");
}
