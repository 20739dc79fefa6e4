namespace Vantors.Engine.Cameras;

/// <summary>One moment's picture: the camera's pose and lens, and the point that the picture is about, if any.</summary>
internal readonly record struct Shot(Vector3 Position, Quaternion Rotation, float FieldOfView, float NearClip, Vector3? Focus)
{
    public static Shot Of(VirtualCamera camera, float fieldOfView) =>
        new(camera.Object.Position, camera.Object.Rotation, camera.VerticalFieldOfView(fieldOfView), camera.NearClip, camera.Focus);

    /// <summary>Between two shots with a focus, that point glides across the picture instead of swinging out of it.</summary>
    public Shot BlendTo(Shot next, float share)
    {
        var position = Vector3.Lerp(Position, next.Position, share);
        var (fieldOfView, nearClip) = (float.Lerp(FieldOfView, next.FieldOfView, share), float.Lerp(NearClip, next.NearClip, share));
        if (Focus is not { } from || next.Focus is not { } to)
            return new Shot(position, Quaternion.Slerp(Rotation, next.Rotation, share), fieldOfView, nearClip, Focus: null);

        var focus = Vector3.Lerp(from, to, share);
        var aside = Quaternion.Slerp(TurnFrom(from), next.TurnFrom(to), share);
        return new Shot(position, Quaternion.Look(focus - position) * aside, fieldOfView, nearClip, focus);
    }

    private Quaternion TurnFrom(Vector3 focus) => Quaternion.Look(focus - Position).Inverted * Rotation;
}
