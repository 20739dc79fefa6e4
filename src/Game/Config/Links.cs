using Vantors.Engine.Drawing;

namespace Vantors.Game.Config;

/// <summary>A link to an object template.</summary>
public sealed class SceneObjectLink(string path = "") : ObjectLink<Template>(path)
{
    /// <summary>Makes an instance in the parent's local space.</summary>
    public Task<SceneObject> InstantiateAsync(SceneObject? parent) => Asset.InstantiateAsync(Key, parent);
}

/// <summary>A link to a file, such as a chunk.</summary>
public sealed class TextAssetLink(string path = "") : ObjectLink<TextAsset>(path);

/// <summary>A link to a material.</summary>
public sealed class MaterialLink(string path = "") : ObjectLink<Material>(path);

/// <summary>A link to the sky of a world.</summary>
public sealed class SkyLink(string path = "") : ObjectLink<Sky>(path);
