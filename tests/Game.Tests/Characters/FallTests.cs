using Vantors.Content.Characters;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Tests.Characters;

public sealed class FallTests : CharacterTest
{
    private const int Victims = 96;

    /// <summary>From the neck to the ankles, which are 1.3 apart in a straight body.</summary>
    private const float FoldedLength = 0.8f;

    [Theory]
    [InlineData("laser_1")]
    [InlineData("pistol_1")]
    [InlineData("shotgun_1")]
    [InlineData("special_shield")]
    public void Under_a_tenth_of_those_who_are_shot_fold_up_or_stay_sitting(string weapon)
    {
        var gun = Asset.Require<Template>($"Weapons/{weapon}.prefab").Instantiate().Require<WeaponData>().Stats;
        var victims = Enumerable.Range(0, Victims).Select(Stand).ToList();
        StepFor(0.6f);
        victims.ForEach(victim => victim.Shoot(ShotAt(victim, gun)));

        StepFor(0.25f);
        HashSet<Enemy> folded = [];
        for (var frame = 0; frame < 45; frame++)
        {
            Step();
            folded.UnionWith(victims.Where(IsFolded));
        }

        var sitting = victims.Count(victim => Find(victim, Bone.Chest).Up.Y > 0.7f && Find(victim, Bone.Hips).Position.Y < 0.5f);
        Assert.True(Math.Max(folded.Count, sitting) < Victims / 10, $"Of {Victims}, {folded.Count} fold and {sitting} sit.");
    }

    [Fact]
    public void A_blast_throws_its_victim_clear_of_the_fireball_within_a_third_of_a_second()
    {
        var victim = InPlay("Enemy");
        victim.Explode(DamageCause.Explosion, impulse: 60, Vector3.Right, damage: 5, upImpulse: 20);
        StepFor(0.33f);

        Assert.InRange(victim.Skin.Body.BodyTransform.Position.X, 2.5f, 4);
    }

    [Fact]
    public void A_figure_grows_into_view_and_shrinks_away_while_its_colliders_keep_their_size()
    {
        var (enemy, list) = (InPlay("Enemy"), new DrawList());
        float ShownHeight()
        {
            list.Collect(enemy.Object, new View(Vector3.Back * 10, Quaternion.Identity, 60, 1));
            return list.Items.ToArray().Select(item => item.Bounds.Size.Y).DefaultIfEmpty().Max();
        }

        Step(3);
        Assert.InRange(ShownHeight(), 0, 1.2f);
        Assert.InRange(enemy.Skin.Body.FullCollider.Bounds.Size.Y, 1.3f, 1.5f);
        StepFor(0.5f);
        Assert.InRange(ShownHeight(), 1.8f, 2.2f);

        Swell.ShrinkAway(enemy.Object, enemy.Center);
        StepFor(0.27f);
        Assert.InRange(ShownHeight(), 0.01f, 1.2f);
        StepFor(0.1f);
        Assert.False(enemy.Object.ActiveInScene);
    }

    private static SceneObject Find(Killable figure, Bone bone) => figure.Object.Descendants().First(each => each.Name == $"{bone}");

    private static bool IsFolded(Killable figure) => FoldedLength >
        Vector3.Distance(Find(figure, Bone.Head).Position, (Find(figure, Bone.FootL).Position + Find(figure, Bone.FootR).Position) / 2);

    private static Impact ShotAt(Killable victim, WeaponStats gun)
    {
        var (isHead, direction) = (Rand.Value < 0.2f, Quaternion.Euler(Rand.Range(0f, 18), Rand.Range(-25f, 25), 0) * Vector3.Forward);
        var aim = isHead ? victim.Skin.Body.HeadCollider.Bounds.Center : victim.Center + Vector3.Up * Rand.Range(-0.4f, 0.2f);
        return Hit(victim, victim.MaxHealth, isHead) with
        {
            Position = aim - direction * 0.25f + Vector3.Right * Rand.Range(-0.15f, 0.15f),
            Direction = direction,
            BulletImpulse = gun.BulletImpulse,
            UpImpulse = gun.UpBodyImpulse,
            ForwardImpulse = gun.ForwardBodyImpulse,
        };
    }

    /// <summary>In every pose and facing every way; those of every other row have a wall behind them, as on a tower.</summary>
    private Enemy Stand(int number)
    {
        var poses = Enum.GetValues<EnemyIdleState>();
        var (row, column) = Math.DivRem(number, poses.Length);
        var place = new SceneObject("Place") { Layer = Layers.Hard, Position = new(100 + column * 12, 0, row * 30) };
        place.Add(new BoxCollider { Center = new(0, -0.5f, 10), Size = new(12, 1, 30) });
        if (row % 2 == 1)
            place.Add(new BoxCollider { Center = new(0, 2, 2.5f), Size = new(12, 4, 1) });

        var enemy = (Enemy)Place("Enemy");
        enemy.IdleState = poses[column];
        enemy.Object.SetPose(place.Position, Quaternion.Yaw(180 + Rand.Range(-100f, 100)));
        Finish(enemy.Activate());
        return enemy;
    }
}
