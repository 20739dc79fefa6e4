/*
 * Turns the explosives found by the base class's sphere cast around the hostage into shot
 * requests, aimed from the level camera at each one's centre.
 */
using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Cover;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Runs with the hostage, and fires at each explosive that it comes by.</summary>
public sealed class DestroyBossHostageBehaviour : BaseCheckBehavior
{
    protected override int LayerMask => LayerMaskCustom.Explosive;

    protected override float Radius => 4;

    protected override float MaxDistance => 2.5f;

    protected override void ProcessContacts(ReadOnlySpan<Hit> contacts)
    {
        foreach (var contact in contacts)
        {
            // Objects on the explosive layer that yield no Explosive are passed over.
            if (contact.Object?.Get<Explosive>() is { } explosive)
                new ShootCommand(explosive.GetCenter(), CoverPatternController.Current.LevelCamera.Object.Position).Execute();
        }
    }
}
