/*
 * Spawns and blows up the lobby's figures step by step, and runs the fireworks. Each step belongs
 * to one scene object in GroupTransforms, whose child points hold the figures. SpawnDummies has to
 * come before Explode for the same step, since a point without a figure is passed over.
 */
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.LiveEvents.Lobby;

/// <summary>One way through the lobby's town: a group of figures at each step, and fireworks at its end.</summary>
public sealed class TerroristDummyPath : Behaviour
{
    private const float ExplosionTemplateScale = 4;
    private const float Impulse = 80;

    /// <summary>From step 1 on.</summary>
    public required IReadOnlyList<SceneObject> GroupTransforms { get; init; }

    public required PoolItemType ExplosionTemplate { get; init; }

    public required ParticleSystem SmallFirework { get; init; }

    public required ParticleSystem LargeFirework { get; init; }

    public void SpawnDummies(int step, string skinName, Template template) =>
        PointsAt(step).ForEach(point => point.Spawn(skinName, template));

    public async Task Explode(int step)
    {
        // Steps count from 1, so step 1 is index 0; a step of 0 or beyond the list throws.
        var group = GroupTransforms[step - 1];
        var blast = await PoolManager.SpawnObject(ExplosionTemplate, group.Position, Quaternion.Identity, group);
        blast?.LocalScale *= ExplosionTemplateScale;
        // Runs even when no blast was spawned. The group's position is the bomb's place for the
        // whole group.
        PointsAt(step).ForEach(point => point.Dummy?.Explode(Impulse, group.Position));
    }

    public void PlaySmallFirework() => SmallFirework.Play();

    public void PlayLargeFirework() => LargeFirework.Play();

    public void StopFireworks()
    {
        SmallFirework.Stop();
        LargeFirework.Stop();
    }

    private List<TerroristDummyPoint> PointsAt(int step) => GroupTransforms[step - 1].GetAllInChildren<TerroristDummyPoint>();
}
