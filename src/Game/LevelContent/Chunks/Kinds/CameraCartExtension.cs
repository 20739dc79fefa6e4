using Vantors.Engine.Cameras.Rails;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 13: a camera's dolly cart.</summary>
public sealed class CameraCartExtension : ListExtension<CameraCartData>
{
    protected override void Apply(CameraCartData record, IReadOnlyList<SceneObject> transforms)
    {
        var cart = transforms.Carried<PathCart>(record.Id);
        cart.Path = transforms.Carried<CameraPath>(record.PathObject);
        cart.Speed = record.Speed;
    }
}

/// <summary>A dolly cart, the object of the path that it runs on, and its speed.</summary>
public readonly record struct CameraCartData(ushort Id, ushort PathObject, float Speed) : IChunkRecord<CameraCartData>
{
    public static CameraCartData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadId(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(PathObject);
        writer.Write(Speed);
    }
}
