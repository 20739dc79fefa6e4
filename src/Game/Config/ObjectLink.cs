namespace Vantors.Game.Config;

/// <summary>Names an asset by its path, so that a configuration loads without its content. Links of one kind are equal by path.</summary>
public abstract class ObjectLink<T>(string path) : IAssetLink, IEquatable<ObjectLink<T>> where T : class
{
    private bool _isHeld;

    /// <summary>A path is either the key itself or a project path that leads into the content folder.</summary>
    public string Key { get; } = AssetPath.ConvertToResourcesPath(path) is { Length: > 0 } key ? key : path;

    Type IAssetLink.AssetType => typeof(T);

    public static bool operator ==(ObjectLink<T>? left, ObjectLink<T>? right) => Equals(left, right);

    public static bool operator !=(ObjectLink<T>? left, ObjectLink<T>? right) => !Equals(left, right);

    /// <summary>Loads on the spot; null for an empty link or a missing asset.</summary>
    public T? Load() => Key.Length == 0 ? null : Asset.Load<T>(Key);

    /// <summary>Fails for an empty link or a missing asset.</summary>
    public Task<T> LoadAsync() => LoadAsync(Run.Alive);

    /// <summary>A load that ends with its owner.</summary>
    public Task<T> LoadAsync(CancellationToken owner)
    {
        _isHeld = true;
        return Asset.LoadAsync<T>(Key, owner);
    }

    /// <summary>Releases what <see cref="LoadAsync()"/> loaded.</summary>
    public void Unload()
    {
        if (_isHeld)
            Asset.Release(Key);

        _isHeld = false;
    }

    public string GetPath() => path;

    /// <summary>The asset's name without folders and ending.</summary>
    public string GetName() => AssetKey.NameOf(path);

    public bool HasName() => path.Length > 0;

    public bool Equals(ObjectLink<T>? other) => path == other?.GetPath();

    public override bool Equals(object? obj) => obj is ObjectLink<T> other && Equals(other);

    public override int GetHashCode() => path.GetHashCode();

    public override string ToString() => path;
}
