/*
 * Waits, frame by frame, for the moment to teach one shot at TargetObject, then hands over to the
 * base class, which freezes the game, shows the message and judges the shots. OnStart must find
 * the surrounding chunk first, since its progress decides when the lesson is due. If the target is
 * already dead, destroyed or shot at before the message, the lesson completes without ever being
 * shown.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Shooting;
using Vantors.Game.Ui;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>Teaches shooting an enemy or an explosive, once the camera has come far enough through the chunk.</summary>
public sealed class Tutorial : ShootTutorial
{
    private PatternController? _pattern;

    public required float StartProgress { get; set; }

    public required SceneObject TargetObject { get; set; }

    /// <summary>
    /// Progress is null while the chunk is not being played, and null compares as false, so even a
    /// StartProgress of 0 waits.
    /// </summary>
    private bool IsDue => ProgressIn(_pattern) >= StartProgress;

    public string GetTutorialMessage() => (Type, RemoteConfigWrapper.AimAutoshoot) switch
    {
        (TutorialType.KillEnemy, var aims) => LocalisedString.GetLocalisedString(aims ? "tutorial_enemy_aim" : "tutorial_enemy"),
        (TutorialType.Explosion, var aims) => LocalisedString.GetLocalisedString(aims ? "tutorial_explosion_aim" : "tutorial_explosion"),
        _ => "",
    };

    public bool WillShootTarget(Hit hit) => hit.Object?.IsAtOrBelow(TargetObject) == true;

    protected override void OnStart()
    {
        base.OnStart();
        _pattern = Object.GetInParents<PatternController>();
        EventBus.AddListener<PlayerFiredEvent>(OnPlayerFiredBeforeTutorial, Alive);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Teaching sets TutorialStarted before its first await, so IsWaiting is false by the next
        // frame and no second message is opened.
        if (!IsWaiting || !IsDue || Replay.IsShown || !IsMessageFree)
            return;

        if (Type == TutorialType.KillEnemy)
            TeachKill(TargetObject.Get<KillableRagdoll>());
        else if (Type == TutorialType.Explosion)
            TeachExplosion(TargetObject.Get<Explosive>());
    }

    /// <summary>
    /// A living enemy out of plain view changes nothing here; a later update tries again.
    /// </summary>
    private void TeachKill(KillableRagdoll? enemy)
    {
        if (enemy is null or { IsKilled: true })
            CompleteTutorial(restoreTime: false, WaitsForWin);
        else if (enemy.IsAlive && IsInPlainView(enemy))
            Teach(enemy, GetTutorialMessage()).Forget(this);
    }

    private void TeachExplosion(Explosive? explosive)
    {
        if (explosive is null or { IsDestroyed: true })
            CompleteTutorial(restoreTime: false, WaitsForWin);
        else
            TeachBlast(explosive).Forget(this);
    }

    /// <summary>
    /// Unlike an enemy's lesson, this one stays up without checking the line of fire, for as long
    /// as the explosive is intact.
    /// </summary>
    private Task TeachBlast(Explosive explosive) =>
        TeachShot(explosive.GetCenter(), GetTutorialMessage(), WillShootTarget, () => !explosive.IsDestroyed, closeOnClick: true);

    /// <summary>A player who shoots the target unasked needs no lesson.</summary>
    private void OnPlayerFiredBeforeTutorial(PlayerFiredEvent shot)
    {
        // Once the lesson has started, IsWaiting is false and the closing message completes it
        // instead.
        if (IsWaiting && WillShootTarget(shot.Info))
            CompleteTutorial(restoreTime: false, WaitsForWin);
    }
}
