namespace Vantors.Tests.Shared;

/// <summary>Assertions on vectors and rotations that allow for rounding.</summary>
public static class Near
{
    public static void Equal(Vector3 expected, Vector3 actual, float within = 1e-3f) =>
        Assert.True(Vector3.Distance(expected, actual) <= within, $"Expected {expected}, found {actual}.");

    public static void Equal(Quaternion expected, Quaternion actual, float withinDegrees = 0.1f) =>
        Assert.True(expected.AngleTo(actual) <= withinDegrees, $"Expected {expected.EulerAngles}, found {actual.EulerAngles}.");
}
