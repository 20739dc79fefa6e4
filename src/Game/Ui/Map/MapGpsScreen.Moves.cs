using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;

namespace Vantors.Game.Ui.Map;

// The moves that views and scenarios are made of: zooming, and showing and hiding points, roads and bosses.
public sealed partial class MapGpsScreen
{
    private const float PointsToRoadsSeconds = 0.05f;

    /// <summary>The district that was zoomed onto last, which is null before the first zoom.</summary>
    private MapDistrict? _focus;

    /// <summary>From 0, the whole map, to 1, the district in focus.</summary>
    private float _closeness;

    // The map is fitted anew in each frame, so that it follows the window's size and shape.
    protected override void OnLateUpdate()
    {
        if (Districts.Count == 0)
            return;

        var (whole, close) = (FitOf(_map), FitOf(_focus?.BoundingBox ?? _map));
        var scale = whole * MathF.Pow(close / whole, _closeness);
        var approach = close == whole ? _closeness : (scale - whole) / (close - whole);
        _map.Object.LocalScale = new Vector3(scale);
        _map.Object.LocalPosition = new Vector3(-close * approach * (_focus?.RelativePosition ?? Vector2.Zero), 0);
    }

    private float FitOf(Widget shown) => MathF.Min(Viewport.Size.X / shown.Size.X, Viewport.Size.Y / shown.Size.Y);

    private Sequence ZoomToDistrict(MapDistrict district, float time)
    {
        district.BossPoint.ZoomIn(time);
        return NewSequence().AppendCallback(() => _focus = district).Append(Zoom(1, time));
    }

    private Sequence ZoomOut(float time, bool zoomOutBoss)
    {
        foreach (var district in zoomOutBoss ? Districts : [])
            district.BossPoint.ZoomOut();
        return NewSequence().Append(Zoom(0, time));
    }

    private Tween Zoom(float closeness, float time) =>
        Tween.Value(() => _closeness, closeness, time, value => _closeness = value).SetEase(Ease.InOutCubic);

    private Sequence ShowDistrictPoints(MapDistrict district) => NewSequence().AppendCallback(() =>
    {
        foreach (var (point, road) in district.RegularPoints.Zip(district.GetRoads()))
        {
            point.Object.SetActive(true);
            road.Object.SetActive(true);
        }
    });

    /// <summary>One after another, each point together with the road that leads into it.</summary>
    private Sequence ShowDistrictPoints(MapDistrict district, float delay)
    {
        var sequence = NewSequence();
        foreach (var (point, road) in district.RegularPoints.Zip(district.GetRoads()))
            sequence.AppendCallback(() => Reveal(point)).AppendInterval(delay).AppendCallback(() => road.TurnOn(MapTriggers.In));
        return sequence.AppendInterval(delay);
    }

    private Sequence ShowDistrictPointsSimultaneously(MapDistrict district) => NewSequence()
        .AppendCallback(ForEach(district.RegularPoints, Reveal))
        .AppendInterval(PointsToRoadsSeconds)
        .AppendCallback(ForEach(district.GetRoads(), road => road.TurnOn(MapTriggers.In)));

    private Sequence HideDistrictPoints(MapDistrict district, float delay)
    {
        var sequence = NewSequence();
        foreach (var (point, road) in district.RegularPoints.Zip(district.GetRoads()))
        {
            sequence.AppendCallback(() => road.TurnOff(MapTriggers.Out)).AppendInterval(delay)
                .AppendCallback(point.TurnOffWithAnimation).AppendInterval(delay);
        }

        return sequence;
    }

    private Sequence HideDistrictPointsSimultaneously(MapDistrict district) => NewSequence()
        .AppendCallback(ForEach(district.GetRoads(), road => road.TurnOff(MapTriggers.Out)))
        .AppendInterval(PointsToRoadsSeconds)
        .AppendCallback(ForEach(district.RegularPoints, point => point.TurnOffWithAnimation()));

    /// <summary>Fades the bosses of all other districts in or out.</summary>
    private Sequence AnimateBossMarkers(MapDistrict kept, bool isIn, float delay)
    {
        var others = Districts.Where(district => district != kept).Select(district => district.BossPoint);
        return NewSequence().AppendInterval(delay)
            .AppendCallback(ForEach(others, isIn ? boss => boss.PlayInAlpha() : boss => boss.PlayOutAlpha()));
    }

    private static void Reveal(MainMenuMapPoint point)
    {
        point.Object.SetActive(true);
        point.PlayInAnimation();
    }

    private static Action ForEach<T>(IEnumerable<T> pieces, Action<T> step) => () => pieces.ToList().ForEach(step);
}
