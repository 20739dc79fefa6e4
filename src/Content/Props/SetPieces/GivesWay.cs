using Vantors.Game.State;
using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;

namespace Vantors.Content.Props.SetPieces;

/// <summary>Lets a load go by itself before what carries it would come between the helicopter and the giant's face.</summary>
internal sealed class GivesWay : Behaviour
{
    /// <summary>In degrees round the giant: half its face, and the way that the helicopter makes until the carrier is down.</summary>
    private const float Margin = 24;

    public required Action LetGo { get; init; }

    protected override void OnUpdate()
    {
        if (Data.SceneLinks.Rig?.LevelCamera is not { } camera
            || GetLookAtTargetTransform(ELookAtTargetType.Boss) is not { Position: var giant })
        {
            return;
        }

        var (eye, foot) = ((camera.Position - giant).Flat, (Object.Position - giant).Flat);
        if (Vector3.Dot(eye.Normalized, foot.Normalized) < Mathx.Cos(Margin))
            return;

        Enabled = false;
        LetGo();
    }
}
