namespace Vantors.Engine.Objects;

// Lookups take a class or an interface, and never find what has been told to go.
public sealed partial class SceneObject
{
    /// <summary>Every behaviour on this object, in the order in which they were added.</summary>
    public IReadOnlyList<Behaviour> Behaviours => _behaviours;

    public T? Get<T>() where T : class
    {
        foreach (var behaviour in _behaviours)
        {
            if (behaviour is T match && behaviour.Exists)
                return match;
        }

        return null;
    }

    public T Require<T>() where T : class => Get<T>() ?? throw new InvalidOperationException($"\"{Path}\" has no {typeof(T).Name}.");

    public T GetOrAdd<T>() where T : Behaviour, new() => Get<T>() ?? Add<T>();

    /// <summary>Looks on this object, then on its ancestors, nearest first.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>Looks on this object, active or not, then depth first below it.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;

        foreach (var child in _children)
        {
            if ((includeInactive || child.ActiveSelf) && child.GetInChildren<T>(includeInactive) is { } below)
                return below;
        }

        return null;
    }

    /// <summary>Everything on this object, active or not, then depth first below it.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectInChildren(found, includeInactive);
        return found;
    }

    /// <summary>Like <see cref="GetAllInChildren{T}"/>, but adds to a list that the caller keeps.</summary>
    public void CollectInChildren<T>(List<T> found, bool includeInactive = false) where T : class
    {
        foreach (var behaviour in _behaviours)
        {
            if (behaviour is T match && behaviour.Exists)
                found.Add(match);
        }

        foreach (var child in _children)
        {
            if (includeInactive || child.ActiveSelf)
                child.CollectInChildren(found, includeInactive);
        }
    }

    /// <summary>The object at a path of names below this one, such as "Content/icon".</summary>
    public SceneObject? Find(string path)
    {
        var found = this;
        foreach (var name in path.AsSpan().Split('/'))
            found = found?.ChildNamed(path.AsSpan(name));
        return found;
    }

    /// <summary>Every object below this one, active or not, depth first.</summary>
    public IEnumerable<SceneObject> Descendants() =>
        _children.Where(child => child.Exists).SelectMany(child => child.Descendants().Prepend(child));

    private SceneObject? ChildNamed(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
        {
            if (child.Exists && name.SequenceEqual(child.Name))
                return child;
        }

        return null;
    }
}
