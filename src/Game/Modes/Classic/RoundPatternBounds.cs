namespace Vantors.Game.Modes.Classic;

/// <summary>Says from which side the camera begins its lap around a tower floor or a cottage.</summary>
public sealed class RoundPatternBounds : Behaviour
{
    /// <summary>How much further round the camera enters when the chunk is not the level's first.</summary>
    public float SecondChunkAdditionalDegree { get; init; }

    /// <summary>In turns from the chunk's forward direction.</summary>
    public float StartDirection { get; init; }

    public Vector3 PatternStartDirection => Quaternion.Yaw(StartDirection * -360) * Object.Forward;

    public Vector3 NonFirstPatterStart => Quaternion.Yaw(-SecondChunkAdditionalDegree) * PatternStartDirection;

    /// <summary>The yaw of the camera's pivot at the start of the lap, within -180..180.</summary>
    public float StartYaw => Vector3.Back.SignedAngleTo(PatternStartDirection, Vector3.Up);
}
