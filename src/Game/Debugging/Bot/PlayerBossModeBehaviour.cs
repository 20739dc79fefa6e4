using Vantors.Engine.Collision;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Fires at all debris and explosives that come near the gunner, and never at the giant.</summary>
public sealed class PlayerBossModeBehaviour : BaseCheckBehavior
{
    protected override int LayerMask => LayerMaskCustom.Explosive | LayerMaskCustom.Debris;

    protected override float Radius => 15;

    protected override float MaxDistance => 15;

    protected override void ProcessContacts(ReadOnlySpan<Hit> contacts)
    {
        foreach (var contact in contacts)
            new ShootCommand(contact.Collider!.Bounds.Center, Data.SceneLinks.MainCameraTransform.Position).Execute();
    }
}
