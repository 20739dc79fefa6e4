namespace Vantors.Engine.Collision.Solver;

/// <summary>Hands impulses to bodies so that joints hold and small things do not spin out of control.</summary>
internal static class Pushes
{
    /// <summary>What a limb takes of a push, in metres a second; the rest moves its whole figure.</summary>
    private const float LimbShare = 10;

    private const float LimbShareOfBlast = 12;
    private const float FastestSpin = 20;
    private const float FastestSpeed = 80;

    public static void Apply(SolverBody body, Vector3 impulse, Vector3 point)
    {
        var own = body.IsLimb ? impulse.ClampLength(LimbShare * body.Source.Mass) : impulse;
        Kick(body, own, point);
        if (own != impulse)
            Spread(body, cameBy: null, (impulse - own) / Spread(body, cameBy: null, Vector3.Zero));
    }

    /// <summary>A blast reaches every limb by itself, so what one cannot take is not passed on.</summary>
    public static void ApplyBlast(SolverBody body, Vector3 impulse, Vector3 point) =>
        Kick(body, body.IsLimb ? impulse.ClampLength(LimbShareOfBlast * body.Source.Mass) : impulse, point);

    private static void Kick(SolverBody body, Vector3 impulse, Vector3 point)
    {
        if (impulse == Vector3.Zero || !float.IsFinite(Vector3.Dot(impulse, point)))
            return;

        body.Body.ApplyImpulse(impulse, point);
        body.SetMotion(body.Velocity.ClampLength(FastestSpeed), body.AngularVelocity.ClampLength(FastestSpin));
    }

    /// <summary>Adds a velocity to every limb of a figure, whose joints form a tree, and returns their mass.</summary>
    private static float Spread(SolverBody body, CharacterJoint? cameBy, Vector3 velocity)
    {
        body.SetMotion(body.Velocity + velocity, body.AngularVelocity);
        var mass = body.Source.Mass;
        foreach (var joint in body.Source.Joints)
        {
            if (joint != cameBy && (joint.Body == body.Source ? joint.ConnectedBody : joint.Body).Simulated is { } next)
                mass += Spread(next, joint, velocity);
        }

        return mass;
    }
}
