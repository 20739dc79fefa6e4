using Vantors.Game.Characters.Enemies;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>
/// Lets a guard walk to where it is placed, from behind its back, and arrive before it takes notice. With more legs than one it
/// paces up and down there until then.
/// </summary>
internal sealed class Rounds(Enemy guard, EnemyMovement movement, int mostLegs) : Behaviour
{
    /// <summary>A stroll: whoever aims at the guard still hits him when the bullet arrives.</summary>
    private const float Metres = 1.2f;

    private const float Seconds = 1.4f;

    /// <summary>How far the fastest camera comes through a chunk during a leg. Behind a slower one the guard rests at its turns.</summary>
    private const float LegProgress = 0.17f;

    /// <summary>Degrees a second. The steps themselves turn a guard at once.</summary>
    private const float TurnSpeed = 450;

    private float? _yaw;
    private float _heading;

    protected override void OnUpdate()
    {
        // A chunk is moved to its place only after its objects have started.
        if (_yaw is null && guard.IsAlive)
            SetOut();
    }

    protected override void OnAnimate()
    {
        if (_yaw is not { } yaw || !movement.CanMove || !guard.IsAlive)
            return;

        var given = Object.Rotation.EulerAngles.Y;
        if (MathF.Abs(Mathx.DeltaAngle(given, yaw)) > 1)
            _heading = given;
        _yaw = yaw + Mathx.MoveTowards(0, Mathx.DeltaAngle(yaw, _heading), TurnSpeed * Time.Delta);
        Object.Rotation = Quaternion.Yaw(_yaw.Value);
    }

    private void SetOut()
    {
        _heading = Object.Rotation.EulerAngles.Y;
        _yaw = _heading;
        var (home, turn) = (Object.Position, _heading / 360);
        var away = home - Object.Forward * Metres;
        var legs = Math.Clamp((int)(guard.AttentionPercent / LegProgress), 1, mostLegs);
        movement.MovementSteps = [.. Enumerable.Range(1, legs).Reverse().Select(left => new EnemyMovement.MovementStep(
            MathF.Max(0, guard.AttentionPercent - left * LegProgress),
            left % 2 == 1 ? home : away,
            Seconds,
            left % 2 == 1 ? -turn : 0.5f - turn))];
        Object.Position = legs % 2 == 1 ? away : home;
    }
}
