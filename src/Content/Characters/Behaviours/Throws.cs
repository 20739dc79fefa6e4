using Vantors.Engine.Collision;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>Moves the limbs of a falling figure as one body.</summary>
internal static class Throws
{
    extension(IReadOnlyList<RigidBody> limbs)
    {
        public Vector3 MeanVelocity => limbs.Mean(limb => limb.Velocity);

        /// <summary>Adds a velocity, and a somersault that takes the head toward a side, in radians a second.</summary>
        public void Throw(Vector3 velocity, Vector3 side, float spin)
        {
            var (middle, turn) = (limbs.Mean(limb => limb.Object.Position), Vector3.Cross(Vector3.Up, side).Normalized * spin);
            foreach (var limb in limbs)
            {
                limb.Velocity += velocity + Vector3.Cross(turn, limb.Object.Position - middle);
                limb.AngularVelocity += turn;
            }
        }

        private Vector3 Mean(Func<RigidBody, Vector3> of) =>
            limbs.Aggregate(Vector3.Zero, (sum, limb) => sum + of(limb) * limb.Mass) / MathF.Max(limbs.Sum(limb => limb.Mass), 0.001f);
    }
}
