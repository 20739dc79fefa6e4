using Vantors.Engine.Collision;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Presentation;
using Vantors.Game.State;

namespace Vantors.Game.LiveEvents.Energy;

/// <summary>Puts a sphere beside a chunk of the main list while a live event runs.</summary>
public static class EnergySphereGenerator
{
    public const string SphereKey = "Energy_Sphere";

    private const int PlacesInRow = 5;
    private const float PlaceHeight = 1.5f;
    private const float SightReach = 10;

    private static readonly Vector3[] Sides = [Vector3.Right, -Vector3.Right, Vector3.Forward, -Vector3.Forward];

    /// <summary>Whether the level is to begin with the chunk that teaches the spheres.</summary>
    public static bool IsTutorialDue => IsCollecting && !Var.IsTutorialComplete(TutorialType.EnergySphere);

    public static bool IsSphereDue => IsCollecting && !IsTutorialDue && EnergyAgent.GetRealEnergyCount() < RemoteConfigWrapper.EnergyLimit;

    private static bool IsCollecting => !Var.IsEventPlayActive && EventUtils.IsRunningEvent();

    /// <summary>Gives the chunk a sphere as its child, if it has a free place that can be seen from outside.</summary>
    public static void TryGenerate(SceneObject chunk)
    {
        var steps = Enumerable.Range(1, PlacesInRow);
        var free = steps.SelectMany(across => steps.Select(back => chunk.Position + chunk.Right * across - chunk.Forward * back))
            .Select(foot => foot + Vector3.Up * PlaceHeight)
            .Where(CheckPosition)
            .ToList();
        if (free.Count > 0)
            SpawnSphere(Rand.Pick(free), chunk);
    }

    private static void SpawnSphere(Vector3 position, SceneObject chunk) =>
        Asset.Require<Template>(SphereKey).Instantiate(position, chunk.Rotation, chunk).Require<EnergySphere>().Init(chunk.Position);

    private static bool CheckPosition(Vector3 point) =>
        !Physics.CheckSphere(point, EnergySphere.Radius, LayerMaskCustom.HardAll, Triggers.Ignore)
        && Sides.Any(side => !CheckDirection(point, side));

    /// <summary>Whether scenery blocks the view that way.</summary>
    private static bool CheckDirection(Vector3 point, Vector3 direction) =>
        Physics.Raycast(new Ray(point, direction), out _, SightReach, LayerMaskCustom.HardAll, Triggers.Ignore);
}
