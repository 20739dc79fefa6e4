using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Checks that the shipped towers are fair, light enough to draw, and what the level list says they are.</summary>
public sealed class TowerTests : ShippedContentTest
{
    private const int MostTriangles = 14_000;
    private const float ChestHeight = 1.2f;
    private const float ShoulderRoom = 0.45f;

    /// <summary>For how many hundredths of a lap a corner post can stand before an enemy.</summary>
    private const int WidthOfPost = 3;

    /// <summary>Degrees from the middle of a tall window's picture to its sides.</summary>
    private const float SideOfTallPicture = 24;

    /// <summary>Where the camera is at the start of a lap.</summary>
    private static readonly Vector3 Eye = new(0, 2.6f, 16.6f);

    public TowerTests() => LoadConfiguration();

    private static IReadOnlyList<BossLevelData> Levels => new BossEventConfig().Levels;

    [Fact]
    public void An_enemy_is_in_plain_view_for_a_tenth_of_a_lap_before_it_shoots()
    {
        ForEveryFloor(floor =>
            from enemy in floor.GetAllInChildren<Enemy>()
            from phase in enemy.Phases
            let moments = Enumerable.Range(0, 11).Select(step => phase.StartShootPercent - step / 100f)
            where phase.StartShootPercent - phase.AttentionPercent < 0.1f
                || moments.Count(progress => IsHidden(enemy, progress, floor)) > WidthOfPost
            select $"{enemy.Object.Name} at {enemy.Object.Position} is hidden or gives too little warning");
    }

    [Fact]
    public void A_floor_keeps_to_its_share_of_triangles()
    {
        ForEveryFloor(floor =>
        {
            var triangles = floor.GetAllInChildren<MeshRenderer>()
                .Where(renderer => renderer.Object.GetInParents<Killable>() is null)
                .Sum(renderer => renderer.Mesh?.TriangleCount ?? 0);
            return triangles > MostTriangles ? [$"{triangles} triangles"] : [];
        });
    }

    [Fact]
    public void A_tower_level_holds_what_its_type_promises_and_only_its_last_floor_meets_the_ground()
    {
        foreach (var (index, level) in Levels.Index().Where(level => IsTower(level.Item.Chunks[0])))
        {
            var floors = level.Chunks.Select(Build).ToList();
            var cast = floors.SelectMany(floor => floor.GetAllInChildren<Killable>()).ToList();
            var isAsPromised = BossEventConfig.ParseType(level.Type) switch
            {
                LevelType.Hostage => cast.Exists(character => character is Hostage),
                LevelType.Hard => cast.Exists(character => character.HealthType == HealthType.Armored),
                LevelType.Boss => cast.Exists(character => character.HealthType == HealthType.Heroic),
                _ => cast.TrueForAll(character => character is Enemy { HealthType: not HealthType.Heroic }),
            };
            if (!isAsPromised)
                Faults.Add($"level {index + 1} is no {level.Type} level");
            if (floors.FindIndex(floor =>
                floor.GetAllInChildren<MeshRenderer>().Exists(part => part.Bounds.Min.Y < -2)) != floors.Count - 1)
            {
                Faults.Add($"level {index + 1} has its plinth in the wrong place");
            }

            floors.ForEach(floor => floor.DestroyNow());
        }

        AssertNoFaults();
    }

    /// <summary>Where an enemy shoots, who may first come down or out of a door.</summary>
    private static Vector3 StandOf(Enemy enemy) => enemy.Object.Get<AirEnemyMovement>() is { Loop: false } way
        ? enemy.Object.TransformPoint(way.EndPoint)
        : enemy.Object.Position;

    private static bool IsTower(string chunk) => chunk.StartsWith("tower_", StringComparison.Ordinal);

    private static bool IsHidden(Enemy enemy, float progress, SceneObject floor)
    {
        var eye = Quaternion.Yaw(-360 * progress) * Eye;
        var chest = StandOf(enemy) + Vector3.Up * ChestHeight;
        if (MathF.Abs((chest - eye).Flat.SignedAngleTo(-eye.Flat, Vector3.Up)) > SideOfTallPicture)
            return true;

        var (line, distance) = (new Ray(eye, chest - eye), Vector3.Distance(eye, chest));
        return Physics.Raycast(line, out _, distance, LayerMaskCustom.HardAll) || floor.GetAllInChildren<Hostage>().Exists(hostage =>
        {
            var toHostage = hostage.Object.Position + Vector3.Up * ChestHeight - eye;
            return toHostage.Length() < distance && Vector3.Cross(toHostage, (chest - eye).Normalized).Length() < ShoulderRoom;
        });
    }

    private void ForEveryFloor(Func<SceneObject, IEnumerable<string>> findFaults)
    {
        foreach (var chunk in Levels.SelectMany(level => level.Chunks).Where(IsTower).Distinct())
        {
            var floor = Build(chunk);
            Faults.AddRange(findFaults(floor).Select(fault => $"{chunk}: {fault}"));
            floor.DestroyNow();
        }

        AssertNoFaults();
    }
}
