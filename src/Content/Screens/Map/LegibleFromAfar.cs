namespace Vantors.Content.Screens.Map;

/// <summary>Grows as the map shrinks, until an island's name would touch its neighbour's.</summary>
internal sealed class LegibleFromAfar : Behaviour
{
    private const float LeastScaleOnScreen = 0.5f;
    private const float MostGrowth = 1.52f;

    protected override void OnLateUpdate() =>
        Object.LocalScale = new Vector3(Math.Clamp(LeastScaleOnScreen / Object.Parent!.WorldScale.X, 1, MostGrowth));
}
