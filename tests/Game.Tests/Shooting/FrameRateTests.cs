using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Enemies.States;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Projectiles;

namespace Vantors.Game.Tests.Shooting;

public sealed class FrameRateTests : RangeTest
{
    private const int Burns = 5;
    private const int Strikes = 40;

    [Theory]
    [InlineData(30)]
    [InlineData(100)]
    [InlineData(144)]
    [InlineData(240)]
    public void Slow_motion_a_beam_and_an_enemys_turn_take_as_long_as_at_60_frames_a_second(int rate)
    {
        var (usual, frame) = (1 / 60f, 1f / rate);
        var tolerance = 1.01f * MathF.Max(usual, frame);

        Func<float, float>[] measurements = [SlowDown, Burn, Strike, Swing, Turn];
        Assert.All(measurements, measure => Assert.Equal(measure(usual), measure(frame), tolerance));
    }

    private float SlowDown(float frame)
    {
        var time = LevelServices.TimeController;
        var token = time.AddRequest(0.2f, TimeController.Priority.Default, smoothing: 0.05f);
        var seconds = SecondsUntil(() => Time.Scale < 0.201f, frame, time.Update);
        time.RemoveRequest(token);
        return seconds;
    }

    /// <summary>From when a beam first hurts somebody until it has done so some more times.</summary>
    private float Burn(float frame)
    {
        var (victim, beam) = (InPlay("EnemyHeroic"), LightBeam());
        var health = victim.CurrentHealth;
        SecondsUntil(() => victim.CurrentHealth < health, frame);
        var seconds = SecondsUntil(() => victim.CurrentHealth < health - Burns, frame);
        beam.Object.Destroy();
        victim.Object.Destroy();
        return seconds;
    }

    /// <summary>Until a beam has struck a thing some times.</summary>
    private float Strike(float frame)
    {
        var (thing, beam) = (AddBox(Vector3.Up, Vector3.One, Layers.HardCustomInteraction).Add<HitCount>(), LightBeam());
        var seconds = SecondsUntil(() => thing.Hits >= Strikes, frame);
        beam.Object.Destroy();
        thing.Object.Destroy();
        return seconds;
    }

    private float Swing(float frame)
    {
        var beam = LightBeam();
        var seconds = SecondsUntil(IsRound, frame, () => beam.SetDirection(Vector3.Right));
        beam.Object.Destroy();
        return seconds;

        bool IsRound() => (beam.LineRenderer.To - beam.LineRenderer.From).AngleTo(Vector3.Right) < 2;
    }

    private float Turn(float frame)
    {
        var enemy = InPlay("EnemyArmored").Object.Require<Enemy>();
        enemy.ChangeState(new AggressiveBehavior(enemy, shootPercent: 1));
        StepFor(0.5f);
        var facingPlayer = enemy.Object.Forward;

        enemy.Object.Rotation = Quaternion.Yaw(90) * enemy.Object.Rotation;
        var seconds = SecondsUntil(() => enemy.Object.Forward.AngleTo(facingPlayer) < 2, frame);
        enemy.Object.Destroy();
        return seconds;
    }

    private BulletControllerLaser LightBeam() => (BulletControllerLaser)Launch(PoolItemType.PlayerLaser4Bullet, speed: 600);

    private float SecondsUntil(Func<bool> isOver, float frame, Action? inEachFrame = null)
    {
        var start = Time.RealNow;
        while (!isOver())
        {
            Assert.True(Time.RealNow < start + 5);
            CurrentRun.Step(frame);
            inEachFrame?.Invoke();
        }

        return Time.RealNow - start;
    }
}
