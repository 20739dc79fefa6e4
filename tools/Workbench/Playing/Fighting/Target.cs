using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;

namespace Vantors.Workbench.Playing.Fighting;

/// <summary>Something that is worth a shot in this frame.</summary>
/// <param name="Width">In metres, where it is narrowest as the player sees it.</param>
/// <param name="Urgency">The higher goes first; among equals, the one that is quickest to reach.</param>
internal readonly record struct Target(SceneObject Object, Vector3 Point, float Width, int Urgency)
{
    /// <summary>Where to aim when the point itself is hidden.</summary>
    public Vector3? SecondPoint { get; init; }

    /// <summary>It takes more than one shot.</summary>
    public bool IsTough { get; init; }

    public static Target Of(IEnemy enemy, int urgency)
    {
        var body = enemy.Skin.Body;
        return new(enemy.Object, enemy.Center, WidthOf(body.FullCollider), urgency)
        {
            SecondPoint = body.HeadCollider.Bounds.Center,
            IsTough = enemy.CurrentHealth > 1,
        };
    }

    public static Target Of(Explosive explosive, int urgency) =>
        new(explosive.Object, explosive.GetCenter(), WidthOf(explosive.Object.Get<Collider>()), urgency);

    public static Target Of(Collider collider, int urgency) => new(collider.Object, collider.Bounds.Center, WidthOf(collider), urgency);

    /// <summary>The middle one of the three sides, since a pane or a sign is not shot at from its edge.</summary>
    private static float WidthOf(Collider? collider)
    {
        var size = collider?.Bounds.Size ?? Vector3.One;
        return Math.Clamp(size.Y, MathF.Min(size.X, size.Z), MathF.Max(size.X, size.Z));
    }
}
