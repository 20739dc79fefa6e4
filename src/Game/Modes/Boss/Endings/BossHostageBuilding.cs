using Vantors.Game.ChunkElements.Plowing;

namespace Vantors.Game.Modes.Boss.Endings;

/// <summary>The house that a walking giant is making for, with the hostages on its roof.</summary>
public sealed class BossHostageBuilding : Behaviour
{
    /// <summary>The part that the giant smashes. It cannot be ploughed before its cut-scene says so.</summary>
    public required ActivatedByPlowParent ActivatedPlow { get; init; }

    public required List<BossModeHostage> Hostages { get; init; }

    public void ShowBalloons() => Hostages.ForEach(hostage => hostage.ActivateHostage());

    public void StartDanceAnimations() => Hostages.ForEach(hostage => hostage.StartDanceAnimation());

    public void EnablePlowCollider() => ActivatedPlow.EnableCollider(true);

    protected override void OnCreate()
    {
        ActivatedPlow.EnableCollider(false);
        ActivatedPlow.OnActivate += () => Hostages.ForEach(hostage => hostage.EnableRagdoll());
    }
}
