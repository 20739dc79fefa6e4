/*
 * Carries out a giant's debris attack, driven by the cues that arrive in Trigger. Activation makes
 * an empty slot for each matching hand; a pick fills a slot, halts the rail and moves the animator
 * on to the throw; a throw sends that slot's pieces towards the cabin camera. OnLateUpdate ends
 * the attack after the continue cue, or once the hands have thrown and their pieces are gone. The
 * slots outlive the attack, so that thrown pieces can still be reached.
 */
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Services;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>The giant is about to throw, and time should slow down.</summary>
public sealed record BossModeAbility_AttackEvent(BossAbility_Attack Sender) : GameEvent;

/// <summary>The giant tears up debris and throws it at the helicopter, step by step as its clip says. Meanwhile the rail stands.</summary>
public sealed class BossAbility_Attack : BossAbility_BaseAnimator
{
    private readonly List<BossHandSlot> _bossHandSlots = [];
    /// <summary>
    /// Rises by the whole pick and falls with each piece's OnDie, so pieces still in the hand count
    /// too.
    /// </summary>
    private int _flyDebrisCount;
    private int _throwsLeft;
    /// <summary>
    /// True from a pick until the attack ends. OnLateUpdate cannot end the attack without it.
    /// </summary>
    private bool _isHolding;
    private bool _canHelicopterMove;

    public required AttackType AttackType { get; init; }

    /// <summary>Of the ring on which the further pieces stand around the hand.</summary>
    public float PickDebrisRadius { get; init; }

    /// <summary>Shifts that ring along the hand's right axis.</summary>
    public float SpawnOffset { get; init; }

    public float FlyCurveUp { get; init; }

    /// <summary>Pieces in one pick, without the upper bound.</summary>
    public required Range<int> DebrisCountRange { get; init; }

    public required Range<float> ScatterSpeedRange { get; init; }

    /// <summary>By how many metres a piece may miss, sideways and in height.</summary>
    public Range<Vector2> ScatterRange { get; init; }

    public AnimationCurve TimescaleCurve { get; init; } = AnimationCurve.Linear((0, 1), (1, 1));

    /// <summary>The first pieces of a pick, which lie in the hand itself.</summary>
    public IReadOnlyList<Template> DebrisPersistantTemplates { get; init; } = [];

    /// <summary>What the further pieces are drawn from.</summary>
    public IReadOnlyList<Template> DebrisProbabilityTemplates { get; init; } = [];

    public override int AbilityId => (int)AttackType;

    public override void Trigger(int value)
    {
        switch ((AttackTriggerType)value)
        {
            case AttackTriggerType.PickDebris:
                PickDebris();
                break;
            case AttackTriggerType.SlowTime:
                EventBus.Dispatch(new BossModeAbility_AttackEvent(this));
                break;
            case AttackTriggerType.ThrowDebris:
                ThrowDebris();
                break;
            case AttackTriggerType.ContinueMovement:
                ContinueHelicopterMovement();
                break;
        }
    }

    /// <summary>
    /// Only sets a flag: the attack ends in the next OnLateUpdate that finds a pick made.
    /// </summary>
    public void ContinueHelicopterMovement() => _canHelicopterMove = true;

    protected override void OnCreate()
    {
        // Bound to the life of this object and not to the active attack, so debris still in flight
        // after the attack is reached as well.
        EventBus.AddListener<BossDownEvent>(_ => DestroyThrownDebris(), Alive);
        EventBus.AddListener<BossLevelTimeOutEvent>(_ => DestroyThrownDebris(), Alive);
        EventBus.AddListener<BossDamageTimeOutEvent>(_ => DestroyThrownDebris(), Alive);
    }

    protected override void OnActivated(BossAbilityController owner)
    {
        base.OnActivated(owner);
        var links = ((BossSkinBody)owner.Boss.Skin.Body).AttackAbilityLinks.Where(link => link.Type == AttackType);
        // Slots of the last attack are kept until here, not dropped when it ends.
        _bossHandSlots.Clear();
        _bossHandSlots.AddRange(links.Select(link => new BossHandSlot(link.Link)));
        _canHelicopterMove = false;
        _flyDebrisCount = 0;
        _throwsLeft = _bossHandSlots.Count;
    }

    /// <summary>The throwing clip plays on: "AbilityID" keeps its value until another ability sets one.</summary>
    protected override void OnDeactivated(BossAbilityController owner)
    {
        // Lifts the halt that PickDebris sent with the same sender. It is also sent when the
        // attack is cut short before a pick.
        EventBus.Dispatch(new PathTrackRemoveAccelerationEvent(Sender: this));
        _isHolding = false;
    }

    protected override void OnLateUpdate()
    {
        if (_isHolding && (_canHelicopterMove || (_throwsLeft <= 0 && _flyDebrisCount <= 0)))
            Deactivate();
    }

    private void PickDebris()
    {
        // Each pick cue fills the next empty hand. It is ignored once the attack has ended or no
        // hand is empty.
        if (Owner is null || _bossHandSlots.Find(slot => slot.IsSlotEmpty) is not { } hand)
            return;

        var (angle, count) = (Rand.Range(0, 360), DebrisCountRange.Draw());
        for (var index = 0; index < count; index++)
        {
            // Five pieces get offsets of 0, 90, 180, 270 and 360 degrees. If the first lies in the
            // hand, the other four are spread evenly. A single piece gets 0, which avoids dividing
            // by zero.
            var piece = MakePiece(hand.SpawnPoint, index, angle + (count > 1 ? 360f * index / (count - 1) : 0));
            piece.Object.SetParent(hand.SpawnPoint, keepWorldPose: true);
            piece.OnDie += _ => _flyDebrisCount--;
            hand.Debris.Add(piece);
        }

        EventBus.Dispatch(new PathTrackAddAccelerationEvent(Value: 0, Sender: this));
        // The number after the pick's is the throw's: 4 becomes 5 for OneHand.
        Owner.SkinAnimator.SetAbility(AbilityId + 1);
        _flyDebrisCount += count;
        _isHolding = true;
    }

    private BossDebris MakePiece(SceneObject hand, int index, float ringAngle)
    {
        if (index < DebrisPersistantTemplates.Count)
            return DebrisPersistantTemplates[index].Instantiate(hand.Position, hand.Rotation).Require<BossDebris>();

        // Turns the hand's up axis about its right axis, so the ring stands square to the right
        // axis.
        var place = hand.Position + hand.Right * SpawnOffset + Quaternion.AngleAxis(ringAngle, hand.Right) * hand.Up * PickDebrisRadius;
        var turn = Quaternion.AngleAxis(Rand.Range(0f, 360), Rand.OnUnitSphere);
        return Rand.Pick(DebrisProbabilityTemplates).Instantiate(place, turn).Require<BossDebris>();
    }

    private void ThrowDebris()
    {
        // Owner is not checked, so a throw cue still works after the continue cue has ended the
        // attack.
        if (_bossHandSlots.TrueForAll(slot => slot.IsSlotEmpty) || _bossHandSlots.Find(slot => !slot.IsBusy) is not { } hand)
            return;

        hand.IsBusy = true;
        var away = hand.SpawnPoint.Position - Data.SceneLinks.BossMode!.SceneCameras!.CabinCamera.Object.Position;
        // One time for the whole throw, from the mean speed: 30 metres at 10 to 20 metres a second
        // gives 2 seconds.
        var flyTime = away.Length() / ((ScatterSpeedRange.From + ScatterSpeedRange.To) / 2);
        var (up, side) = (Vector3.Cross(away, Vector3.Left).Normalized, Vector3.Cross(away, Vector3.Up).Normalized);
        var targetGroup = BossPatternController.Current.Boss.CameraTargetGroup;
        foreach (var piece in hand.Debris.Where(piece => piece.Exists))
        {
            var (speed, scatter) = (ScatterSpeedRange.Draw(), ScatterRange.Draw());
            piece.Object.SetParent(null, keepWorldPose: true);
            // The vector to the camera keeps its length while the scatter is added, so a scatter
            // of 2 aims 2 metres beside the camera. Normalising afterwards keeps the scatter from
            // changing the speed.
            piece.Init(speed * (scatter.Y * up - away + scatter.X * side).Normalized, flyTime, FlyCurveUp, targetGroup);
        }

        _throwsLeft--;
    }

    private void DestroyThrownDebris()
    {
        // Only hands that have thrown are taken; pieces still held are left alone.
        foreach (var piece in _bossHandSlots.Where(slot => slot.IsBusy).SelectMany(slot => slot.Debris))
            piece.ShieldCollision();
    }
}
