namespace Vantors.Engine.Tweens;

/// <summary>Keeps the offsets of shakes and punches apart from the positions under them, which others may write at any time.</summary>
internal sealed class Displacements
{
    private readonly Dictionary<SceneObject, Displaced> _objects = [];

    /// <summary>Sets what one tween adds to an object's local position.</summary>
    public void Set(Tween source, SceneObject target, Vector3 offset)
    {
        if (!_objects.TryGetValue(target, out var displaced))
        {
            if (offset == Vector3.Zero)
                return;
            _objects[target] = displaced = new Displaced(target);
        }

        displaced.Offsets[source] = offset;
        displaced.Apply();
    }

    /// <summary>Puts the offsets back on positions that have been written over, and forgets the objects that have come to rest.</summary>
    public void Reapply()
    {
        foreach (var (target, displaced) in _objects)
        {
            if (!target.Exists || displaced.Apply() == Vector3.Zero)
                _objects.Remove(target);
        }
    }

    private sealed class Displaced(SceneObject target)
    {
        private Vector3 _underneath;
        private Vector3? _written;

        public Dictionary<Tween, Vector3> Offsets { get; } = [];

        public Vector3 Apply()
        {
            if (target.LocalPosition != _written)
                _underneath = target.LocalPosition;

            var sum = Vector3.Zero;
            foreach (var (source, offset) in Offsets)
                sum += source.IsActive ? offset : Vector3.Zero;
            target.LocalPosition = _underneath + sum;
            _written = target.LocalPosition;
            return sum;
        }
    }
}
