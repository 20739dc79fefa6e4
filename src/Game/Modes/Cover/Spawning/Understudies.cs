using Vantors.Game.Characters;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>
/// Chasers who are dressed while the level loads, and never come on. With them in the scene, their meshes and moves are made behind
/// the loading overlay instead of when a wave spawns.
/// </summary>
internal sealed class Understudies : Behaviour
{
    /// <summary>Enough to meet every look of a kind that picks one by chance.</summary>
    private const int Copies = 8;

    private static readonly Vector3 Wings = Vector3.Down * 200;

    private readonly HashSet<Template> _kinds = [];

    public void Dress(Template? kind)
    {
        if (kind is null || !_kinds.Add(kind))
            return;

        for (var i = 0; i < Copies; i++)
            PutAway(kind.Instantiate(Wings, Quaternion.Identity).Require<Killable>()).Forget(this);
    }

    private async Task PutAway(Killable understudy)
    {
        await Wait.Until(() => understudy.IsInitialized, Alive);
        understudy.Object.SetActive(false);
    }
}
