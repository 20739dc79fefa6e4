using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds.Events.Ways;

/// <summary>What a live event's land puts in the place of a street.</summary>
/// <param name="Road">For the town's darker paving. The event's chasers must stand out on it, and on the path.</param>
/// <param name="Path">For the lighter paving.</param>
/// <param name="Edging">In a length of 4 along x, and low enough to shoot over.</param>
/// <param name="Litter">Lies flat on 4 square.</param>
/// <param name="Homes">Each is 8 square behind its origin, and about 6 high.</param>
internal sealed record RealmWay(Paint Road, Paint Path, Mesh Edging, Mesh Litter, Mesh[] Homes)
{
    /// <summary>Above the paving and its marks.</summary>
    public const float Film = 0.05f;
}
