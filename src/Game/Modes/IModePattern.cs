using Vantors.Engine.Cameras;
using Vantors.Game.Analytics;

namespace Vantors.Game.Modes;

/// <summary>The root of a chunk that is a whole level and brings its own cameras.</summary>
public interface IModePattern : ILoggablePattern
{
    SceneObject Object { get; }

    /// <summary>The camera set that the level's start puts up.</summary>
    Template CameraTemplate { get; }

    /// <summary>Rides the level's rail, and carries the helicopter.</summary>
    VirtualCamera LevelCamera { get; }

    /// <summary>Brings the chunk's props into play, once all of them have started.</summary>
    void Init();

    void StartLevel();
}
