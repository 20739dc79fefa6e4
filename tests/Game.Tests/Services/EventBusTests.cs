/*
 * Checks the rules by which the event bus calls its listeners. Each test registers handlers that
 * write to _heard, dispatches, and compares the list with the expected order.
 */
using Vantors.Game.Services;

namespace Vantors.Game.Tests.Services;

public sealed class EventBusTests : RunTest
{
    private readonly List<string> _heard = [];

    [Fact]
    public void Changes_during_a_dispatch_count_from_the_next_one()
    {
        // Removes itself and Hear, and adds a third listener, during the first dispatch. That
        // round still reaches Hear and skips the newcomer; the second reaches the newcomer alone.
        void First(ChunkReadyEvent _)
        {
            _heard.Add("first");
            EventBus.RemoveListener<ChunkReadyEvent>(First);
            EventBus.RemoveListener<ChunkReadyEvent>(Hear);
            EventBus.AddListener<ChunkReadyEvent>(_ => _heard.Add("added"));
        }

        EventBus.AddListener<ChunkReadyEvent>(First);
        EventBus.AddListener<ChunkReadyEvent>(Hear);
        EventBus.Dispatch(new ChunkReadyEvent());
        EventBus.Dispatch(new ChunkReadyEvent());

        Assert.Equal(["first", "heard", "added"], _heard);
    }

    [Fact]
    public void Each_registration_counts_and_only_for_the_type_that_the_dispatch_names()
    {
        EventBus.AddListener<ChunkReadyEvent>(Hear);
        EventBus.AddListener<ChunkReadyEvent>(Hear);
        // Two registrations less one leave one, so Hear is called once.
        EventBus.RemoveListener<ChunkReadyEvent>(Hear);

        // The type argument selects the listeners, not the type of the object, so this reaches
        // nobody.
        EventBus.Dispatch<GameEvent>(new ChunkReadyEvent());
        EventBus.Dispatch(new ChunkReadyEvent());
        EventBus.Clear();
        EventBus.Dispatch(new ChunkReadyEvent());

        Assert.Equal(["heard"], _heard);
    }

    private void Hear(ChunkReadyEvent _) => _heard.Add("heard");
}
