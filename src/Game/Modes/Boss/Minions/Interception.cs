namespace Vantors.Game.Modes.Boss.Minions;

/// <summary>Where and when a minion that sets off now will meet the helicopter.</summary>
/// <param name="Heading">Straight at the helicopter, and half as long as the way there.</param>
public readonly record struct Interception(Vector3 Heading, Vector3 End, float FlyTime)
{
    /// <summary>The forecast follows the camera's rail, so the helicopter's present distance from the rail is carried along.</summary>
    /// <param name="lead">The flight time of an earlier attempt, or 0.</param>
    public static Interception Of(Func<float, Vector3> helicopterOverTime, Vector3 helicopter, Vector3 minion, float speed, float lead = 0)
    {
        var onRail = helicopterOverTime(lead);
        var flyTime = Vector3.Distance(onRail, minion) / speed;
        return new((onRail - minion) / 2, helicopterOverTime(flyTime) - (onRail - helicopter), flyTime);
    }

    /// <summary>The direction of a minion that arrives from what the player looks at, and so stays in view.</summary>
    public Vector3 ArrivalFrom(Vector3 watched) => (End - watched).Normalized * Heading.Length();
}
