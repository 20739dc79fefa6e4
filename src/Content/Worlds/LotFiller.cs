using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;

namespace Vantors.Content.Worlds;

/// <summary>Fills a lot on which no chunk stands, because the level is short or has left that chunk behind.</summary>
internal sealed class LotFiller : Behaviour, IDrawable
{
    private const float GrowSeconds = 0.5f;

    private static readonly Vector3 ProbeExtents = new(3, 1, 3);

    private float _lastTakenAt = float.NegativeInfinity;

    public required Mesh Mesh { get; init; }

    public void Draw(DrawList list)
    {
        if (Physics.CheckBox(Object.Position + Vector3.Up * 1.5f, ProbeExtents, Quaternion.Identity, LayerMaskCustom.Hard))
            _lastTakenAt = Time.Now;

        if (Ease.OutBack.At((Time.Now - _lastTakenAt) / GrowSeconds) is > 0 and var size)
            list.AddMesh(Mesh, Material.Plain, Matrix4x4.CreateScale(size) * Object.LocalToWorld);
    }
}
