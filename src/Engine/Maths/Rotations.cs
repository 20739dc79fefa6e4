namespace Vantors.Engine.Maths;

/// <summary>Rotations in degrees. Euler angles apply about z, then x, then y; positive yaw turns +z toward +x.</summary>
public static class Rotations
{
    extension(Quaternion rotation)
    {
        /// <summary>Turns a vector.</summary>
        public static Vector3 operator *(Quaternion turn, Vector3 vector) => Vector3.Transform(vector, turn);

        public static Quaternion Euler(float x, float y, float z) =>
            Quaternion.CreateFromYawPitchRoll(y * Mathx.DegreesToRadians, x * Mathx.DegreesToRadians, z * Mathx.DegreesToRadians);

        public static Quaternion Euler(Vector3 degrees) => Quaternion.Euler(degrees.X, degrees.Y, degrees.Z);

        public static Quaternion Yaw(float degrees) => Quaternion.AngleAxis(degrees, Vector3.Up);

        /// <summary>A turn about an axis of any length; no turn for a zero axis.</summary>
        public static Quaternion AngleAxis(float degrees, Vector3 axis) => axis.Normalized == Vector3.Zero
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(axis.Normalized, degrees * Mathx.DegreesToRadians);

        /// <summary>The shortest turn that takes one direction to another.</summary>
        public static Quaternion FromTo(Vector3 from, Vector3 to) => Quaternion.AngleAxis(from.AngleTo(to), from.TurnAxisTo(to));

        public static Quaternion Look(Vector3 forward) => Quaternion.Look(forward, Vector3.Up);

        /// <summary>Points +z along <paramref name="forward"/> with +y as near to <paramref name="up"/> as can be.</summary>
        public static Quaternion Look(Vector3 forward, Vector3 up)
        {
            var z = forward.Normalized;
            var x = Vector3.Cross(up, z).Normalized;
            if (x == Vector3.Zero)
                return Quaternion.FromTo(Vector3.Forward, z);

            var y = Vector3.Cross(z, x);
            return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
        }

        public Quaternion Inverted => Quaternion.Conjugate(rotation);

        /// <summary>The Euler angles of this rotation, each within 0..360.</summary>
        public Vector3 EulerAngles
        {
            get
            {
                var forward = rotation * Vector3.Forward;
                var right = rotation * Vector3.Right;
                var level = forward.Flat.Length();
                var pitch = Mathx.Atan2(-forward.Y, level);
                var (yaw, roll) = level > 1e-4f
                    ? (Mathx.Atan2(forward.X, forward.Z), Mathx.Atan2(right.Y, (rotation * Vector3.Up).Y))
                    : (Mathx.Atan2(-right.Z, right.X), 0);
                return new Vector3(Mathx.Repeat(pitch, 360) % 360, Mathx.Repeat(yaw, 360) % 360, Mathx.Repeat(roll, 360) % 360);
            }
        }

        /// <summary>The angle between two rotations in degrees.</summary>
        public float AngleTo(Quaternion other)
        {
            var between = rotation.Inverted * other;
            return 2 * Mathx.Atan2(new Vector3(between.X, between.Y, between.Z).Length(), MathF.Abs(between.W));
        }

        public Quaternion TurnTowards(Quaternion target, float maxDegrees)
        {
            var angle = rotation.AngleTo(target);
            return angle <= maxDegrees ? target : Quaternion.Slerp(rotation, target, maxDegrees / angle);
        }
    }
}
