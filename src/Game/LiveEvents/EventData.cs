namespace Vantors.Game.LiveEvents;

/// <summary>One live event. Its name picks its waves, and its type its looks and worlds.</summary>
public sealed record EventData(string Id, string EventType, string Name, int DurationInSeconds);
