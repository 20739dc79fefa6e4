using Vantors.Game.Ui;

namespace Vantors.Game.LevelFlow.Sequence;

/// <summary>The keys of a <see cref="SequenceContext"/>.</summary>
public static class ContextTags
{
    public const string GameDifficulty = "GameDifficulty";
    public const string PatternsConfig = "PatternsConfig";
    public const string RandomPatternLevel = "RandomPatternLevel";
    public const string LevelGenerator = "LevelGenerator";
    public const string GameController = "GameController";
}

/// <summary>What the steps of a level's start hand to one another. Each key is added once.</summary>
public sealed class SequenceContext(CancellationToken cancellation) : Dictionary<string, object>
{
    /// <summary>Owns every wait of a step.</summary>
    public CancellationToken Cancellation { get; } = cancellation;

    public T Get<T>(string tag) => (T)this[tag];

    public Task<BaseScreen> Show(UIScreens screen) => Show<BaseScreen>(screen);

    public Task<T> Show<T>(UIScreens screen) where T : BaseScreen => ScreenManager.Instance.Show<T>(screen).WaitAsync(Cancellation);

    /// <summary>Waits until a screen has been closed.</summary>
    public async Task Closing(BaseScreen screen)
    {
        var isClosed = false;
        screen.onClose += _ => isClosed = true;
        await Wait.Until(() => isClosed, Cancellation);
    }
}
