/*
 * Gives the tower and cottage modes their senses: the base class casts the sphere from the
 * gunner's shield, and marked enemies found by it become shot requests.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Fires at the head of each enemy in reach that shows its exclamation mark.</summary>
public sealed class PlayerVanillaBehavior : BaseCheckBehavior
{
    protected override int LayerMask => LayerMaskCustom.Enemy;

    protected override float Radius => 10;

    protected override float MaxDistance => 10;

    protected override void ProcessContacts(ReadOnlySpan<Hit> contacts)
    {
        foreach (var contact in contacts)
        {
            // A missing enemy, missing marks or an inactive mark all fail the comparison with
            // true, so only an active mark draws fire.
            if (contact.Object?.FindComponent<Enemy>()?.Marks?.IsActive == true && contact.Object.FindComponent<BaseSkinBody>() is { } body)
                new ShootCommand(body.HeadTransform.Position, Data.SceneLinks.MainCameraTransform.Position).Execute();
        }
    }
}
