namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Stretches its object, which is 2 long along z, between two others.</summary>
public sealed class CableScaler : Behaviour
{
    public required SceneObject StartTransform { get; init; }

    public required SceneObject EndTransform { get; init; }

    protected override void OnStart()
    {
        var span = EndTransform.Position - StartTransform.Position;
        Object.SetPose(Object.Position + span / 2, Quaternion.Look(span));
        Object.LocalScale = new Vector3(1, 1, span.Length() / 2);
    }
}
