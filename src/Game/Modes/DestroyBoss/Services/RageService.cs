/*
 * Holds the countdown in CurrentRage, which RegisterBoss sets to the boss's limit. Update takes
 * one off for each rage point within the configured radius, the boss's Damaged event puts one
 * back, and at zero the boss is told to start its rage. ForceRage jumps straight to zero.
 */
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Counts down to the giant's rage: each rage point that it passes takes one off, and each stun puts one back.</summary>
public sealed class RageService : IDestroyBossService
{
    private readonly List<Vector3> _points = [];
    private DestroyBossEnemy? _boss;

    public int CurrentRage { get; private set; }

    public void RegisterBoss(DestroyBossEnemy boss)
    {
        _boss = boss;
        boss.Damaged += OnBossDamaged;
        SetRage(boss.RageLimit);
    }

    public void UnregisterBoss()
    {
        _boss?.Damaged -= OnBossDamaged;
        _boss = null;
    }

    public void AddRagePoint(Vector3 position) => _points.Add(position);

    public void ForceRage()
    {
        // At zero the rage has been set off already, or no boss has come yet.
        if (CurrentRage <= 0)
            return;

        Log.Info($"Force Rage! Current Rage = {CurrentRage}");
        CurrentRage = 0;
        _boss?.StartRage();
    }

    public void Update()
    {
        // Stops at zero, so points that are still near stay in the list for a later countdown.
        for (var i = 0; i < _points.Count && CurrentRage > 0 && _boss is not null; i++)
        {
            if ((_points[i] - _boss.Object.Position).Flat.Length() >= Data.Configs.DestroyBossModeConfig.BossRageRadius)
                continue;

            // Each point counts once, and the step back keeps its successor from being skipped.
            _points.RemoveAt(i--);
            SetRage(CurrentRage - 1);
            if (CurrentRage == 0)
                _boss.StartRage();
        }
    }

    /// <summary>
    /// From 0 this leads to 1, so the very next point sets off the rage again.
    /// </summary>
    private void OnBossDamaged() => SetRage(CurrentRage + 1);

    private void SetRage(int rage)
    {
        CurrentRage = rage;
        Log.Info($"Current Rage = {rage}");
    }
}
