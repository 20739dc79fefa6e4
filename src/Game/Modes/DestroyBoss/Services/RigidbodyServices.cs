/*
 * Two services that poll their registered bodies once a frame. The first calls its watcher as long
 * as the body is slow, and the second switches a body off once and then forgets it. Both keep
 * their clients in Slots, whose places do not shift, so a client may unregister in the middle of
 * the loop.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Tells each watcher, in every frame, that its body has come to rest.</summary>
public sealed class RigidbodySleepService : IDestroyBossService
{
    /// <summary>A squared speed.</summary>
    private const float SleepThreshold = 0.01f;

    /// <summary>
    /// Slots asks for a state, but the owner is all that is needed, so the bool carries nothing.
    /// </summary>
    private readonly Slots<RigidbodySleep, bool> _datas = new();

    public void Register(RigidbodySleep owner) => _datas.Add(owner, default);

    public void Unregister(RigidbodySleep owner) => _datas.Remove(owner);

    public void Update()
    {
        for (var i = 0; i < _datas.Count; i++)
        {
            // Compared squared, so the limit is a speed of 0.1: at 0.09 the square is 0.0081, and
            // the body rests.
            if (_datas[i].Owner is { } owner && owner.Target.Velocity.LengthSquared() < SleepThreshold)
                owner.ToSleep();
        }
    }
}

/// <summary>Switches off the bodies that have fallen out of the level.</summary>
public sealed class RigidbodyDeactivateService : IDestroyBossService
{
    private readonly Slots<RigidBody, bool> _datas = new();

    public void Register(RigidBody body) => _datas.Add(body, default);

    public void Unregister(RigidBody body) => _datas.Remove(body);

    public void Update()
    {
        var threshold = Data.Configs.DestroyBossModeConfig.RigidbodyDeactivateHeight;
        for (var i = 0; i < _datas.Count; i++)
        {
            // Passes over empty slots and bodies at or above the height. Exists is asked before
            // the position is read.
            if (_datas[i].Owner is not { } body || (body.Exists && body.Object.Position.Y >= threshold))
                continue;

            // The slot is freed first, so a body is dealt with only once.
            _datas[i] = default;
            body.Object.SetActive(false);
        }
    }
}
