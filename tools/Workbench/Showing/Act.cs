using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Workbench.Showing;

/// <summary>What a figure is made to do while it is looked at.</summary>
/// <param name="ShotYaw">From where it is shot, counted as the camera's yaw is.</param>
internal sealed record Act(float? Speed = null, string? Trigger = null, float? ShotYaw = null)
{
    public GameMode? Mode => Speed is null ? null : GameMode.Cover;

    /// <summary>A trigger is something to stop for, unless it is a blow.</summary>
    private bool HasStopped { get; set; }

    public void Move(SceneObject? exhibit, float seconds)
    {
        if (Speed is { } speed && !HasStopped)
            exhibit?.Position += Vector3.Forward * speed * seconds;
    }

    public void Begin(SceneObject exhibit)
    {
        HasStopped = ShotYaw is not null || Trigger is not (null or "Hit");
        if (Trigger is not null)
            exhibit.GetInChildren<Animator>()?.SetTrigger(Trigger);
        if (ShotYaw is { } yaw && exhibit.GetInChildren<Killable>() is { } victim)
            Shoot(victim, Quaternion.Euler(12, yaw, 0) * Vector3.Forward);
    }

    private static void Shoot(Killable victim, Vector3 direction)
    {
        LevelServices.Init(isGameplay: false);
        Physics.AutoSimulate = true;
        new SceneObject("Ground") { Layer = Layers.Hard }.Add(new BoxCollider { Center = Vector3.Down, Size = new(200, 2, 200) });
        victim.Shoot(new Impact
        {
            Target = victim.Skin.Body.FullCollider,
            Position = victim.Center - direction * 0.3f,
            Direction = direction,
            Damage = victim.MaxHealth,
            BulletImpulse = 55,
            UpImpulse = 45,
            ForwardImpulse = 60,
        });
    }
}
