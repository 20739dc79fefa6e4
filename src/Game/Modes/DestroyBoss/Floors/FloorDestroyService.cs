/*
 * Keeps the floors that are still whole and, in each update, cracks and forgets those within the
 * giant's reach.
 */
namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>Cracks each floor that the giant comes near.</summary>
public sealed class FloorDestroyService : FloorService
{
    private readonly List<FloorDestroy> _activeFloors = [];

    public void RegisterFloor(FloorDestroy floor) => _activeFloors.Add(floor);

    public override void Update()
    {
        var distance = Config.FloorActivationDistance;
        for (var i = 0; i < _activeFloors.Count; i++)
        {
            if (!IsBossWithin(distance, _activeFloors[i].BasePoint))
                continue;

            _activeFloors[i].DestroyByBoss();
            // Stepping back after the removal keeps the floor that slides into this slot from
            // being skipped.
            _activeFloors.RemoveAt(i--);
        }
    }
}
