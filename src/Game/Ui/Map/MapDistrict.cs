using Vantors.Engine.Animation;
using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Map;

/// <summary>One stage on the map: a point for each level, joined by roads. They are made when they are first asked for.</summary>
public sealed class MapDistrict : Behaviour
{
    private MainMenuMapPoint[]? _mapPoints;
    private Animator[]? _roads;

    /// <summary>What a zoom onto the district shows.</summary>
    public required Widget BoundingBox { get; init; }

    public required Template PointTemplate { get; init; }
    public required Template RoadTemplate { get; init; }
    public required SceneObject PointParent { get; init; }
    public required SceneObject RoadParent { get; init; }

    /// <summary>For each regular point x, y and its turn in degrees.</summary>
    public required IReadOnlyList<Vector3> PointsPositions { get; init; }

    /// <summary>The same for the road that leaves each regular point.</summary>
    public required IReadOnlyList<Vector3> RoadsPositions { get; init; }

    public required SceneObject CompletedState { get; init; }
    public required MainMenuMapPoint BossPoint { get; init; }

    /// <summary>The middle of the bounding box on the map. It changes with the window's shape.</summary>
    public Vector2 RelativePosition
    {
        get
        {
            var position = Vector2.Zero;
            for (var step = BoundingBox.Object; step != Object.Parent; step = step.Parent!)
                position += step.LocalPosition.XY;
            return position;
        }
    }

    public IEnumerable<MainMenuMapPoint> RegularPoints => GetMapPoints().SkipLast(1);

    /// <summary>The regular points, and then the boss's.</summary>
    public IReadOnlyList<MainMenuMapPoint> GetMapPoints() => _mapPoints ??= GeneratePoints();

    public IReadOnlyList<Animator> GetRoads() => _roads ??= GenerateRoads();

    public void Complete() => CompletedState.SetActive(true);

    public void Reset()
    {
        CompletedState.SetActive(false);
        BossPoint.SetupGray();
        BossPoint.HideEffect();
    }

    public void ShowWinParticles() => BossPoint.ShowEffect();

    protected override void OnCreate()
    {
        BossPoint.Object.SetActive(true);
        BossPoint.Init(LevelType.Boss, passed: false, isCurrent: false, isMainScreen: false);
        Reset();
    }

    private static IEnumerable<T> Generate<T>(Template template, SceneObject parent, IEnumerable<Vector3> places) where T : Behaviour
    {
        foreach (var place in places)
        {
            var piece = template.Instantiate(parent);
            piece.LocalPosition = place with { Z = 0 };
            piece.LocalEulerAngles = new Vector3(0, 0, place.Z);
            piece.SetActive(false);
            yield return piece.Require<T>();
        }
    }

    private MainMenuMapPoint[] GeneratePoints() => [.. Generate<MainMenuMapPoint>(PointTemplate, PointParent, PointsPositions), BossPoint];

    private Animator[] GenerateRoads() => [.. Generate<Animator>(RoadTemplate, RoadParent, RoadsPositions)];
}
