using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Publisher;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>A test that goes through shipped data, and lists all the faults that it finds rather than the first.</summary>
public abstract class ShippedContentTest : GameTest
{
    protected List<string> Faults { get; } = [];

    /// <summary>Puts up a chunk around the origin.</summary>
    protected SceneObject Build(string chunk)
    {
        var holder = new SceneObject(chunk);
        Finish(ChunkEditor.InstantiateChunk(Asset.Require<TextAsset>(ChunkFile.KeyOf(chunk)), holder));
        return holder;
    }

    protected void Expect(bool holds, string fault)
    {
        if (!holds)
            Faults.Add(fault);
    }

    protected void ExpectText(string key, string place) => Expect(Orvane.getLocalizedString(key) != key, $"{place}: no text \"{key}\"");

    protected void AssertNoFaults() => Assert.True(Faults.Count == 0, string.Join(Environment.NewLine, Faults));
}
