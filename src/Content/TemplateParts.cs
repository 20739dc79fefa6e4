namespace Vantors.Content;

/// <summary>Steps that any template may take. Each gives back what it was given, so that they chain.</summary>
internal static class TemplateParts
{
    public static SceneObject OnLayer(this SceneObject target, int layer)
    {
        target.Layer = layer;
        return target;
    }

    /// <summary>Switches an object off until the game calls for it.</summary>
    public static SceneObject Hidden(this SceneObject target)
    {
        target.SetActive(false);
        return target;
    }

    /// <summary>Switches a behaviour's whole object off.</summary>
    public static T Hidden<T>(this T part) where T : Behaviour
    {
        part.Object.Hidden();
        return part;
    }
}
