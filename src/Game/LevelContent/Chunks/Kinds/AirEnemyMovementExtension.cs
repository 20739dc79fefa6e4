using Vantors.Game.Characters.Enemies;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 9: the flight of a flying enemy.</summary>
public sealed class AirEnemyMovementExtension : ListExtension<AirEnemyMovementData>
{
    protected override void Apply(AirEnemyMovementData record, IReadOnlyList<SceneObject> transforms)
    {
        var flight = transforms[record.Id].GetOrAdd<AirEnemyMovement>();
        flight.EndPoint = record.EndPoint;
        flight.MovementCurve = record.MovementCurve.ToAnimationCurve();
        flight.Loop = record.Loop;
        flight.StartOnAttention = record.StartOnAttention;
    }
}

/// <summary>The end point is in the enemy's own space; the curve gives the fraction of the way there over seconds.</summary>
public sealed record AirEnemyMovementData(ushort Id, Vector3 EndPoint, AnimationCurveData MovementCurve, bool Loop, bool StartOnAttention)
    : IChunkRecord<AirEnemyMovementData>
{
    private const float EndPointMultiplier = 100;

    public static AirEnemyMovementData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadScaled(EndPointMultiplier), AnimationCurveData.LoadData(reader), reader.ReadBool(), reader.ReadBool());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.WriteScaled(EndPoint, EndPointMultiplier, Id);
        MovementCurve.SaveData(writer);
        writer.Write(Loop);
        writer.Write(StartOnAttention);
    }
}
