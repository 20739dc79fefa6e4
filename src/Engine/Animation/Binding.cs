namespace Vantors.Engine.Animation;

/// <summary>Writes the values of one channel to the object that it names.</summary>
internal sealed class Binding(Property property, SceneObject target)
{
    private readonly IFadeable? _fadeable = property == Property.Alpha ? FindFadeable(target) : null;
    private Shifting? _shifting;

    /// <summary>One that writes to a behaviour never does: the behaviour may have come or gone.</summary>
    public bool StillServes(Property wanted, SceneObject found) => wanted == property && found == target && property != Property.Alpha;

    public void Write(Vector4 value)
    {
        switch (property)
        {
            case Property.Position when target.LocalPosition != value.AsVector3():
                target.LocalPosition = value.AsVector3();
                break;
            case Property.Rotation when target.LocalRotation != value.AsQuaternion():
                target.LocalRotation = value.AsQuaternion();
                break;
            case Property.Scale when target.LocalScale != value.AsVector3():
                target.LocalScale = value.AsVector3();
                break;
            case Property.Offset:
                Shift(value.AsVector3());
                break;
            case Property.Alpha:
                _fadeable?.Alpha = Mathx.Clamp01(value.X);
                break;
        }
    }

    /// <summary>Takes back an offset, so that the next binding finds the object in its own place.</summary>
    public void Release()
    {
        if (_shifting is not null)
            Shift(Vector3.Zero);
    }

    private void Shift(Vector3 offset)
    {
        _shifting ??= new Shifting();
        if (target.LocalPosition != _shifting.Shifted)
            _shifting.Place = target.LocalPosition;
        _shifting.Shifted = _shifting.Place + offset;
        target.LocalPosition = _shifting.Place + offset;
    }

    /// <summary>The last one counts, so that a group added to a panel fades what is on the panel too.</summary>
    private static IFadeable? FindFadeable(SceneObject target)
    {
        for (var i = target.Behaviours.Count - 1; i >= 0; i--)
        {
            if (target.Behaviours[i] is IFadeable fadeable)
                return fadeable;
        }

        return null;
    }

    /// <summary>Kept apart because few bindings shift, and every figure has dozens.</summary>
    private sealed class Shifting
    {
        public Vector3 Place { get; set; }

        public Vector3? Shifted { get; set; }
    }
}
