/*
 * Hangs the mood effects on a giant's head and hands and plays them when a clip names a mood or
 * comes to a roar. The effects are made once, up front, and the listeners keep them.
 */
using Vantors.Content.Characters.Giants.Moves;
using Vantors.Content.Effects;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Skins.Giants;
using Vantors.Game.Utilities;

namespace Vantors.Content.Characters.Giants;

/// <summary>The effects by which a chasing giant shows its <see cref="Mood"/>, and the waves of its roar.</summary>
internal static class GiantMoods
{
    public static void AddMoods(this GiantFrame skin, Physique physique)
    {
        var skull = physique.Skull;
        // The skull's full height above its centre, so the halo floats half that height over the
        // top.
        var halo = GiantFrame.AddEffect(skin.Head, "Halo", skull.Center + Vector3.Up * skull.Size.Y, GiantEffects.Halo);
        // Tips the halo until it lies almost flat.
        halo.Object.LocalEulerAngles = Vector3.Right * 82;
        halo.Object.Add(new Rotator { Speed = 260 });
        var effects = new Dictionary<Mood, ParticleSystem[]>
        {
            [Mood.Fuming] = [GiantFrame.AddEffect(skin.Head, "Steam", skull.Center, GiantEffects.Fuming(skull.Size.X / 2))],
            [Mood.AboutToStrike] = [.. skin.Hands.Select(hand => GiantFrame.AddEffect(hand, "Heat", default, GiantEffects.HotFist))],
            [Mood.Dizzy] = [halo],
        };
        // The lookup throws for a mood without an entry, so each Mood that a clip sends needs one
        // above.
        skin.Animator.Listen(nameof(Mood), mood => Array.ForEach(effects[(Mood)mood], effect => effect.Play()));
        skin.On(BossSkinEffectSoundType.Roar, GiantFrame.AddEffect(skin.Head, "Roar", skull.Center, GiantEffects.Roar).Play);
    }
}
