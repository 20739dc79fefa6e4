namespace Vantors.Engine.Collision;

/// <summary>One limb of a <see cref="Ragdoll"/>. It hangs on the limb of the nearest bone above its own.</summary>
/// <param name="MakeCollider">Makes the limb's shape at the first fall; null for a bone that has its collider already.</param>
/// <param name="Limits">Unused for the topmost limb.</param>
public sealed record RagdollLimb(SceneObject Bone, float Mass, Func<Collider>? MakeCollider, JointLimits Limits = default)
{
    /// <summary>Gives the bone its collider at once, for a figure whose limbs touch things while it lives.</summary>
    public RagdollLimb Shaped()
    {
        if (MakeCollider is not null)
            Bone.Add(MakeCollider());
        return this with { MakeCollider = null };
    }
}

/// <summary>
/// Lets a skeleton fall. Its colliders, bodies and joints are made at the first fall, so a figure that stands costs nothing.
/// The pose in which the bones stand when the limbs are set is the rest pose, from which the limits count.
/// </summary>
public sealed class Ragdoll : Behaviour
{
    private readonly List<RigidBody> _bodies = [];
    private readonly List<Collider> _colliders = [];
    private readonly (int Parent, Quaternion Turn)[] _links = [];

    /// <summary>The bodies have just been set free, and nothing has pushed them yet.</summary>
    public event Action? Fell;

    public required IReadOnlyList<RagdollLimb> Limbs
    {
        get;
        init
        {
            field = value;
            _links = [.. value.Select(limb => LinkOf(limb.Bone, value))];
        }
    }

    /// <summary>The limbs' bodies in the limbs' order; empty until the first fall.</summary>
    public IReadOnlyList<RigidBody> Bodies => _bodies;

    /// <summary>The colliders that were made for the fall.</summary>
    public IReadOnlyList<Collider> Colliders => _colliders;

    public bool IsFalling { get; private set; }

    /// <summary>Hands the bones to the simulation in their present pose. The bodies can be pushed at once.</summary>
    public void Fall()
    {
        if (IsFalling)
            return;

        if (_bodies.Count == 0)
            Assemble();

        IsFalling = true;
        _colliders.ForEach(static collider => collider.Enabled = true);
        _bodies.ForEach(static body => body.Release());
        Fell?.Invoke();
    }

    /// <summary>Takes the bones back as they lie. The limbs' colliders are switched off unless they are to stay.</summary>
    public void Freeze(bool keepColliders = false)
    {
        IsFalling = false;
        _bodies.ForEach(static body => body.Freeze());
        foreach (var collider in _colliders)
            collider.Enabled = keepColliders;
    }

    public void SetVelocity(Vector3 velocity)
    {
        foreach (var body in _bodies)
            body.Velocity = velocity;
    }

    private static (int Parent, Quaternion Turn) LinkOf(SceneObject bone, IReadOnlyList<RagdollLimb> limbs)
    {
        for (var above = bone.Parent; above is not null; above = above.Parent)
        {
            for (var i = 0; i < limbs.Count; i++)
            {
                if (limbs[i].Bone == above)
                    return (i, above.Rotation.Inverted * bone.Rotation);
            }
        }

        return (-1, Quaternion.Identity);
    }

    private void Assemble()
    {
        _bodies.Capacity = Limbs.Count;
        _colliders.Capacity = Limbs.Count;
        foreach (var limb in Limbs)
        {
            var body = limb.Bone.GetOrAdd<RigidBody>();
            body.Mass = limb.Mass;
            _bodies.Add(body);
            if (limb.MakeCollider is { } make)
                _colliders.Add(limb.Bone.Add(make()));
        }

        for (var i = 0; i < Limbs.Count; i++)
        {
            if (_links[i] is ( >= 0 and var parent, var rest))
                Limbs[i].Bone.Add(new CharacterJoint { ConnectedBody = _bodies[parent], Limits = Limbs[i].Limits, RestRotation = rest });
        }
    }
}
