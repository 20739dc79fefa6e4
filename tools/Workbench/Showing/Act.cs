using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Services;
using Vantors.Game.Skins;

namespace Vantors.Workbench.Showing;

/// <summary>What a figure is made to do while it is looked at.</summary>
/// <param name="shotYaw">From where it is shot, counted as the camera's yaw is.</param>
internal sealed class Act(float? speed = null, string? trigger = null, float? shotYaw = null)
{
    private bool _hasStopped;

    public GameMode? Mode => speed is null ? null : GameMode.Cover;

    /// <summary>The stage's floor is only a picture, and comes last.</summary>
    public static void LayGround() => new SceneObject("Ground") { Layer = Layers.Hard, Tag = Tags.Floor }
        .Add(new BoxCollider { Center = Vector3.Down, Size = new(200, 2, 200) });

    public void Move(SceneObject? exhibit, float seconds)
    {
        if (speed is not null && !_hasStopped)
            exhibit?.Position += Vector3.Forward * speed.Value * seconds;
    }

    public void Begin(SceneObject exhibit)
    {
        // Only a blow is taken on the run.
        _hasStopped = shotYaw is not null || trigger is not (null or "Hit");
        if (trigger is not null)
            Cue(exhibit.GetInChildren<SkinContainer>()?.MeshRenderer.SkinRoot.Require<Animator>(), trigger);
        if (shotYaw is { } yaw && exhibit.GetInChildren<Killable>() is { } victim)
            Shoot(victim, Quaternion.Euler(12, yaw, 0) * Vector3.Forward);
    }

    /// <summary>A word in brackets names a state to jump to.</summary>
    private static void Cue(Animator? animator, string trigger)
    {
        if (trigger is ['[', .. var state, ']'])
            animator?.Play(state);
        else
            animator?.SetTrigger(trigger);
    }

    private static void Shoot(Killable victim, Vector3 direction)
    {
        LevelServices.Init(isGameplay: false);
        Physics.AutoSimulate = true;
        victim.Shoot(new Impact
        {
            Target = victim.Skin.Body.FullCollider,
            Position = victim.Center - direction * 0.3f,
            Direction = direction,
            Damage = victim.MaxHealth,
            BulletImpulse = 55,
            UpImpulse = 80,
            ForwardImpulse = 60,
        });
    }
}
