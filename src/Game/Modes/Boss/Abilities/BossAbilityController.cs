/*
 * Runs a giant's abilities one at a time, as the camera moves along the rail. Late in each frame
 * it asks the LapWatch which marks have been passed, ends the current ability and activates the
 * one of that mark. Abilities reach the giant, its animator and the rail through this controller,
 * and cues come back to them through TriggerAbility.
 */
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Skins.Giants;

namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>Hangs below a giant, and sets off its abilities as the camera passes their marks on the rail.</summary>
public sealed class BossAbilityController : Behaviour, IAbilityCues
{
    private LapWatch _lap = null!;

    public IReadOnlyList<AbilityTrigger> Abilities { get; set; } = [];

    /// <summary>Of the trigger that fired last.</summary>
    public int AbilityIndex { get; private set; }

    public BossAbility_Base? CurrAbility { get; private set; }

    public BossEnemy Boss => Pattern.Boss;

    public CameraPathTrack Track => Pattern.LevelCameraPathTrack;

    public BossSkinAnimator SkinAnimator => Boss.GetSkinAnimator()!;

    private BossPatternController Pattern => field ??= Object.GetInParents<BossPatternController>()!;

    /// <summary>After the last trigger comes the first again.</summary>
    public float GetAbilityPositionOnTrack(int index) => Abilities[index < Abilities.Count ? index : 0].Distance % Track.Path.Length;

    public Vector3 GetAbilityWorldPosition(int index) => Track.Path.PositionAt(GetAbilityPositionOnTrack(index), PathUnits.Distance);

    /// <summary>
    /// An ability that ended by itself stays in CurrAbility, so later cues still reach it until the
    /// next trigger or CancelAbility.
    /// </summary>
    public void TriggerAbility(int value) => CurrAbility?.Trigger(value);

    public void CancelAbility()
    {
        CurrAbility?.Deactivate();
        CurrAbility = null;
    }

    public void Stop()
    {
        Enabled = false;
        CancelAbility();
    }

    protected override void OnStart()
    {
        _lap = new LapWatch(Track);
        Boss.Damaged += OnDamaged;
        Boss.Killed += () => SkinAnimator.StopHit();
    }

    protected override void OnLateUpdate()
    {
        _lap.Update();
        for (var i = 0; i < Abilities.Count; i++)
        {
            if (!_lap.HasPassed(Abilities[i].Distance))
                continue;

            // If two marks are passed in one frame, both abilities are activated in list order and
            // the first is cancelled at once.
            CancelAbility();
            // Has to be set before Activate, because BossAbility_Rotate plans its turn from this
            // index and the one after it.
            AbilityIndex = i;
            CurrAbility = Abilities[i].Ability;
            CurrAbility.Activate(this);
        }
    }

    private void OnDamaged(DamageCause cause, int damage)
    {
        if (cause == DamageCause.Explosion && Boss.IsAlive)
            SkinAnimator.StartHit();
    }

    /// <summary>An ability, and the metres along the rail at which it begins.</summary>
    public readonly record struct AbilityTrigger(float Distance, BossAbility_Base Ability);
}
