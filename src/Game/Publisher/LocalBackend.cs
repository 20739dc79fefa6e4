/*
 * Holds the state behind the static Orvane class, which fetches it through Run.State. Config,
 * Texts and Ads have defaults, so they can be used before Start replaces the config. Track writes
 * to the analytics file, which Dispose closes.
 */
using Vantors.Engine.Storage;
using Vantors.Game.Config;

namespace Vantors.Game.Publisher;

/// <summary>Takes a purchase that the store has completed or restored.</summary>
public delegate void PurchaseHandler(string productId, string transactionId, bool restore);

/// <summary>The publisher services of one run, made of shipped files and the data folder.</summary>
internal sealed class LocalBackend : IDisposable
{
    private const string PremiumKey = "Publisher.Premium";

    private readonly AnalyticsFile _analytics = new(Run.Options.DataFolder);

    public OrvaneConfig Config { get; private set; } = new();

    public bool IsStarted { get; private set; }

    /// <summary>
    /// Loaded on the first read and then kept, so later reads get the same object.
    /// </summary>
    public OrvaneGameConfig Settings => field ??= GameSettings.Load();

    public TextTables Texts { get; } = new();

    public IAdNetwork Ads { get; set; } = new LocalAds();

    public PurchaseHandler? Purchased { get; set; }

    public Action<AnalyticsRecord>? Tracked { get; set; }

    public bool HasWebPages { get; set; }

    public bool IsPremium => SavedValues.GetInt(PremiumKey) == 1;

    public void EnablePremium()
    {
        SavedValues.SetInt(PremiumKey, 1);
        SavedValues.Flush();
    }

    public void Start(OrvaneConfig config)
    {
        Config = config;
        // Replaces a language that was set earlier through Orvane.changeLanguage.
        Texts.Language = config.overrideSystemLanguage;
        IsStarted = true;
        // Comes last, so that the callback already sees the new config and IsStarted as true.
        config.remoteConfigUpdated?.Invoke();
    }

    public void Track(AnalyticsRecord record)
    {
        _analytics.Append(record);
        Tracked?.Invoke(record);
    }

    public void Dispose() => _analytics.Dispose();
}
