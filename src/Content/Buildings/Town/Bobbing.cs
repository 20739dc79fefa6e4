namespace Vantors.Content.Buildings.Town;

/// <summary>Rocks a boat on the swell.</summary>
internal sealed class Bobbing : Behaviour
{
    private Vector3 _berth;
    private Quaternion _heading;

    protected override void OnStart()
    {
        _berth = Object.LocalPosition;
        _heading = Object.LocalRotation;
    }

    protected override void OnUpdate()
    {
        var swell = Time.Now * 1.4f + _berth.X;
        Object.LocalPosition = _berth + Vector3.Up * MathF.Sin(swell) * 0.06f;
        Object.LocalRotation = _heading * Quaternion.Euler(MathF.Cos(swell) * 2.5f, 0, 0);
    }
}
