namespace Vantors.Game.Startup;

/// <summary>One of the loads that the boot's progress bar counts.</summary>
public interface IAssetAsyncLoader
{
    Task LoadAsync();
}

/// <summary>Loads a configuration asset and hands it to whoever keeps it.</summary>
public sealed class AssetAsyncLoader<T>(string assetPath, Func<T, Task> assignAction) : IAssetAsyncLoader where T : class
{
    public async Task LoadAsync()
    {
        var start = Time.RealNow;
        await assignAction(await Asset.LoadAsync<T>(assetPath));
        Log.Info($"{assetPath} - {Time.RealNow - start}");
    }
}
