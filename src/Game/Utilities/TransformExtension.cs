using Vantors.Engine.Drawing;

namespace Vantors.Game.Utilities;

/// <summary>Operations on an object together with what hangs below or above it.</summary>
public static class TransformExtension
{
    public static void RemoveChildren(this SceneObject parent)
    {
        foreach (var child in parent.Children.ToArray())
            child.Destroy();
    }

    public static void RemoveChildrenImmediate(this SceneObject parent)
    {
        foreach (var child in parent.Children.ToArray())
            child.DestroyNow();
    }

    /// <summary>Adds the object and everything below it by name, breadth first; the first of a name wins.</summary>
    public static void FillChildrenNames(this SceneObject root, Dictionary<string, SceneObject> byName)
    {
        byName.EnsureCapacity(SkinnedMeshRenderer.MostBones);
        for (var depth = 0; AddAtDepth(root, depth, byName);)
            depth++;
    }

    /// <summary>The path by which saved health finds its character again: only the object's own name keeps its "(Clone)".</summary>
    public static string GetFullPath(this SceneObject target) =>
        target.Parent is { } parent ? $"{parent.Path.Replace(Template.InstanceSuffix, "")}/{target.Name}" : target.Name;

    /// <summary>Looks on the object, then on its ancestors, then below it.</summary>
    public static T? FindComponent<T>(this SceneObject target) where T : class => target.GetInParents<T>() ?? target.GetInChildren<T>();

    /// <summary>False when nothing lies that deep. Unlike a queue it makes no garbage, and every chaser comes through here.</summary>
    private static bool AddAtDepth(SceneObject branch, int depth, Dictionary<string, SceneObject> byName)
    {
        if (depth == 0)
        {
            byName.TryAdd(branch.Name, branch);
            return true;
        }

        var hasAny = false;
        for (var i = 0; i < branch.Children.Count; i++)
            hasAny |= branch.Children[i].Exists && AddAtDepth(branch.Children[i], depth - 1, byName);
        return hasAny;
    }
}
