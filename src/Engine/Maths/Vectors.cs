namespace Vantors.Engine.Maths;

/// <summary>The world's axes (x right, y up, z forward) and vector operations that never make NaN from a zero vector.</summary>
public static class Vectors
{
    private const float Tiny = 1e-10f;

    extension(Vector3 vector)
    {
        public static Vector3 Right => Vector3.UnitX;
        public static Vector3 Left => -Vector3.UnitX;
        public static Vector3 Up => Vector3.UnitY;
        public static Vector3 Down => -Vector3.UnitY;
        public static Vector3 Forward => Vector3.UnitZ;
        public static Vector3 Back => -Vector3.UnitZ;

        /// <summary>The same direction with length 1; zero stays zero.</summary>
        public Vector3 Normalized => vector.LengthSquared() > Tiny ? Vector3.Normalize(vector) : Vector3.Zero;

        /// <summary>The vector laid flat on the ground.</summary>
        public Vector3 Flat => vector with { Y = 0 };

        public Vector2 XY => new(vector.X, vector.Y);

        /// <summary>The point on the ground plan.</summary>
        public Vector2 XZ => new(vector.X, vector.Z);

        /// <summary>The unsigned angle to another direction in degrees; 0 when either is zero.</summary>
        public float AngleTo(Vector3 other) => Mathx.Atan2(Vector3.Cross(vector, other).Length(), Vector3.Dot(vector, other));

        /// <summary>The angle to another direction in degrees, negative when the turn runs against the axis.</summary>
        public float SignedAngleTo(Vector3 other, Vector3 axis) =>
            Vector3.Dot(axis, Vector3.Cross(vector, other)) < 0 ? -vector.AngleTo(other) : vector.AngleTo(other);

        public Vector3 MoveTowards(Vector3 target, float maxStep) =>
            Vector3.Distance(vector, target) <= maxStep ? target : vector + (target - vector).Normalized * maxStep;

        /// <summary>Turns toward another direction by at most the given degrees, keeping its length.</summary>
        public Vector3 TurnTowards(Vector3 target, float maxDegrees) =>
            Quaternion.AngleAxis(MathF.Min(maxDegrees, vector.AngleTo(target)), vector.TurnAxisTo(target)) * vector;

        public Vector3 ProjectOnPlane(Vector3 normal) => vector - normal.Normalized * Vector3.Dot(vector, normal.Normalized);

        public Vector3 ClampLength(float maxLength) => vector.Length() > maxLength ? vector.Normalized * maxLength : vector;

        /// <summary>Some unit vector at a right angle to this one.</summary>
        public Vector3 Perpendicular() =>
            Vector3.Cross(vector, MathF.Abs(vector.Normalized.Y) < 0.99f ? Vector3.Up : Vector3.Right).Normalized;

        internal Vector3 TurnAxisTo(Vector3 target)
        {
            var axis = Vector3.Cross(vector.Normalized, target.Normalized).Normalized;
            return axis == Vector3.Zero ? vector.Perpendicular() : axis;
        }
    }

    extension(Vector2 vector)
    {
        /// <summary>The same direction with length 1; zero stays zero.</summary>
        public Vector2 Normalized => vector.LengthSquared() > Tiny ? Vector2.Normalize(vector) : Vector2.Zero;

        /// <summary>The vector after a quarter turn from the first axis toward the second.</summary>
        public Vector2 Leftward => new(-vector.Y, vector.X);

        /// <summary>Positive when the other points to the left of this one, negative to the right.</summary>
        public float Cross(Vector2 other) => vector.X * other.Y - vector.Y * other.X;

        public Vector2 ClampLength(float maxLength) => vector.Length() > maxLength ? vector.Normalized * maxLength : vector;

        /// <summary>A point of the ground plan, raised into the world.</summary>
        public Vector3 AtHeight(float y) => new(vector.X, y, vector.Y);
    }
}
