using Vantors.Engine.Collision;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>Keeps a body's collider below the neck as the figure kneels or sits, so that its head can still be told from it.</summary>
internal sealed class BodyFit(CapsuleCollider body, SceneObject head) : Behaviour
{
    /// <summary>Breathing and recoil stay within this, and are not worth a new shape.</summary>
    private const float Slack = 0.1f;

    protected override void OnLateUpdate()
    {
        if (!body.Enabled)
            return;

        var neck = Object.InverseTransformPoint(head.Position).Y;
        if (MathF.Abs(neck - body.Height) > Slack)
        {
            body.Center = Vector3.Up * neck / 2;
            body.Height = neck;
        }
    }
}
