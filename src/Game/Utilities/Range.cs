namespace Vantors.Game.Utilities;

/// <summary>An authored range of numbers or vectors.</summary>
public readonly record struct Range<T>(T From, T To) where T : struct;
