using Vantors.Content;

namespace Vantors.Game.Tests;

/// <summary>A test with a fresh run that has the game's shipped content.</summary>
public abstract class GameTest() : RunTest(GameContent.CreateCatalog());
