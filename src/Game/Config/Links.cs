namespace Vantors.Game.Config;

/// <summary>A link to an object template.</summary>
public sealed class SceneObjectLink(string path = "") : ObjectLink<Template>(path)
{
    /// <summary>Makes an instance in the parent's local space.</summary>
    public Task<SceneObject> InstantiateAsync(SceneObject? parent) => Asset.InstantiateAsync(Key, parent);
}

/// <summary>A link to a file, such as a chunk.</summary>
public sealed class TextAssetLink(string path = "") : ObjectLink<TextAsset>(path);
