namespace Vantors.Game.Modes.SlowMotion;

/// <summary>One reason for time to run slow. The time manager asks for the lowest scale among them.</summary>
public interface ITimescaleResolver
{
    bool IsCompleted { get; }

    /// <summary>The time scale that it wants now.</summary>
    float Resolve();

    void Update() { }

    /// <summary>The scale that the camera's zoom follows; 1 narrows nothing.</summary>
    float GetTimescaleForCamera() => 1;

    /// <summary>Gives up its listeners.</summary>
    void Stop() { }
}
