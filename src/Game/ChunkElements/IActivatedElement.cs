namespace Vantors.Game.ChunkElements;

/// <summary>A prop that follows its chunk's life, so that the props of chunks out of play cost nothing.</summary>
public interface IActivatedElement
{
    /// <summary>Seconds that a loose thing of a finished chunk gets to come to rest.</summary>
    const float SleepTimeout = 2;

    /// <summary>What is faster than this after that time is taken away instead of frozen.</summary>
    const float RestingSpeed = 0.1f;

    /// <summary>The chunk is being set up.</summary>
    void Init() { }

    /// <summary>The chunk has come into play.</summary>
    void Enable() { }

    /// <summary>The chunk is finished and no longer takes shots.</summary>
    void Disable() { }

    /// <summary>The chunk is finished. True asks for <see cref="UpdateDisable"/> in the frames that follow.</summary>
    bool PrepareForUpdateDisable() => false;

    void UpdateDisable(float deltaTime) { }
}
