/*
 * Holds the stances and moves that giants have in common, and the helpers on which other moves are
 * built. A stance is a varied copy of another, with AtEase at the root, and a move strings stances
 * together, each To giving the seconds it takes to get there. Sounds, cues and quakes fall at the
 * point in the chain where they are written, so their order is their timing. The dances loop back
 * to their first stance, while Dying hands its chain to Toppling and ends on the ground.
 */
using Sound = Vantors.Game.Skins.Giants.BossSkinEffectSoundType;

namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>What every giant can do, fitted to one physique: roar, dance and die. The other files add what only one kind does.</summary>
internal sealed partial class Repertoire(Physique physique)
{
    /// <summary>The cue for each of the blasts that break out of a dying giant.</summary>
    public const string Blast = "Blast";

    /// <summary>
    /// Made once, whereas the stances derived from it are built anew at each reading. A change here
    /// reaches every one that doesn't set the same value itself.
    /// </summary>
    private GiantStance AtEase { get; } = new()
    {
        Chest = new(physique.Stoop, 0, 0),
        Hands = new(0.38f, -0.8f, 0.25f),
        Jaw = 0.08f,
        Swing = 1,
    };

    /// <summary>Curled up round the breath that it draws.</summary>
    private GiantStance Coiled => AtEase with
    {
        Shift = new(0, -0.12f, -0.04f),
        Hips = new(10, 0, 0),
        Chest = new(30, 0, 0),
        Head = new(24, 0, 0),
        Hands = new(-0.05f, -0.25f, 0.55f),
        Jaw = 0,
        Brows = -1,
        Lids = 0.7f,
        Swing = 0,
    };

    /// <summary>
    /// Its chest angle replaces the stoop, so giants of any physique lean back alike.
    /// </summary>
    private GiantStance Bellowing => AtEase with
    {
        Shift = new(0, -0.03f, 0.05f),
        Chest = new(-12, 0, 0),
        Head = new(-14, 0, 0),
        Hands = new(0.72f, 0.42f, 0.1f),
        Jaw = 1,
        Brows = -1,
        Quiver = 4,
        Swing = 0,
    };

    /// <summary>Beats its chest with one fist after the other, and throws both up.</summary>
    public Choreography Drumming()
    {
        // The right fist lies across the chest, at a negative x, while the left is held out;
        // mirroring swaps them.
        var beat = Bellowing with { Chest = new(-8, -10, 3), HandR = new(-0.3f, -0.12f, 0.52f), HandL = new(0.55f, 0, 0.5f), Quiver = 0 };
        var cheer = Bellowing with { Head = new(-26, 0, 0), Hands = new(0.45f, 0.85f, 0.1f) };
        // This is the first of six blows, with the values that the loop would give for i = 0.
        var dance = From(beat with { Shift = new(0.04f, -0.08f, 0), Jaw = 0.4f }).Say(Sound.Step);
        for (var i = 1; i < 6; i++)
        {
            // Each blow stands taller and opens the jaw wider: from i = 1 to 5 the shift goes from
            // -0.07 to -0.03 and the jaw from 0.5 to 0.9.
            var blow = beat with { Shift = new(0.04f, -0.08f + 0.01f * i, 0), Jaw = 0.4f + 0.1f * i };
            dance.To(i % 2 == 0 ? blow : blow.Mirrored(), 0.26f, Ease.InQuad).Say(Sound.Step);
        }

        // A round takes 3.5 seconds: 1.3 of blows, 0.35 to coil, 0.4 to cheer, 1 of holding and
        // 0.45 back to the first blow.
        return dance.To(Coiled, 0.35f).Say(Sound.BossVictory).To(cheer, 0.4f, Ease.OutBack).Hold(1).Loop(0.45f);
    }

    /// <summary>Marches on the spot, with its arms going up and down like pistons.</summary>
    public Choreography Pumping()
    {
        var down = AtEase with { Shift = new(0, -0.13f, 0), Hands = new(0.55f, 0.1f, 0.3f), Swing = 0 };
        // Only the right foot is lifted; the left keeps its place from down.
        var up = down with
        {
            Shift = new(-0.1f, 0, 0),
            Chest = new(-6, 18, 6),
            Head = new(-12, -14, 0),
            HandR = new(0.5f, -0.45f, 0.2f),
            HandL = new(0.3f, 0.93f, 0.1f),
            FootR = new(0, 0.28f, 0),
            Jaw = 0.9f,
        };
        var dance = From(down).Say(Sound.BossVictory);
        // Steps right, left, right, and comes down after each.
        for (var i = 0; i < 3; i++)
            dance.To(i % 2 == 0 ? up : up.Mirrored(), 0.28f, Ease.OutBack).Hold(0.16f).To(down, 0.22f, Ease.InQuad);
        // The fourth step stands outside the loop because Loop itself makes its way down, with the
        // same 0.22 seconds and easing. Four steps also let the next round start on the other
        // side.
        return dance.To(up.Mirrored(), 0.28f, Ease.OutBack).Hold(0.16f).Loop(0.22f, Ease.InQuad);
    }

    /// <summary>Rocks from leg to leg, waving and laughing.</summary>
    public Choreography Jig()
    {
        var down = AtEase with { Shift = new(0, -0.14f, 0), Chest = new(12, 0, 0), Hands = new(0.6f, -0.1f, 0.45f), Brows = 1, Swing = 0 };
        var kick = down with
        {
            Shift = new(-0.13f, 0, 0),
            Hips = new(0, 0, 12),
            Chest = new(-8, -10, 16),
            Head = new(-12, 0, 20),
            HandR = new(0.62f, 0.72f, 0.15f),
            HandL = new(0.9f, 0.1f, 0.2f),
            FootR = new(0.1f, 0.24f, 0.1f),
            Jaw = 0.9f,
            Lids = 0.6f,
        };
        var dance = From(down).Say(Sound.LaughingLong).Say(Sound.BossVictory);
        for (var i = 0; i < 3; i++)
            dance.To(i % 2 == 0 ? kick : kick.Mirrored(), 0.4f, Ease.OutQuad).To(down, 0.3f, Ease.InQuad);
        // As in Pumping, the last way down is the loop's own. Four kicks of 0.7 seconds make a
        // round of 2.8.
        return dance.To(kick.Mirrored(), 0.4f, Ease.OutQuad).Loop(0.3f, Ease.InQuad);
    }

    /// <summary>Thrown back, it staggers, sags, rows with its arms and goes over like a tree. It lands at 3 seconds.</summary>
    public Choreography Dying()
    {
        var struck = Bellowing with
        {
            Shift = new(0, 0, -0.1f),
            Chest = new(-28, 0, 0),
            Head = new(-36, 0, 0),
            Hands = new(0.9f, 0.36f, -0.1f),
            Brows = 1,
            Quiver = 7,
        };
        var reeling = struck with
        {
            Shift = new(0.06f, -0.08f, -0.2f),
            Chest = new(-10, 28, -12),
            Head = new(-14, 30, -16),
            HandR = new(0.8f, -0.3f, -0.3f),
            HandL = new(-0.1f, 0.35f, 0.5f),
            FootR = new(0.04f, 0, -0.32f),
        };
        // Feet sets both, so the left foot now joins the right one, which reeling had put 0.32
        // back.
        var sagging = reeling with
        {
            Shift = new(-0.04f, -0.15f, -0.34f),
            Chest = new(26, -12, 8),
            Head = new(8, -10, 12),
            Hands = new(0.2f, -0.85f, 0.35f),
            Feet = reeling.FootR,
            Jaw = 0.4f,
            Lids = 0.6f,
            Quiver = 0,
        };
        // The hips go back to -0.5 while the feet stay at -0.32, so the weight is behind the heels
        // and it must fall.
        var teetering = sagging with
        {
            Shift = new(0, -0.03f, -0.5f),
            Hips = new(-18, 0, 0),
            Chest = new(-20, 0, 0),
            Head = new(6, 0, 0),
            HandR = new(0.55f, 0.75f, 0.3f),
            HandL = new(0.75f, 0.1f, 0.6f),
            Toes = -25,
            Jaw = 1,
            Lids = 0,
        };
        // These times add up to 2.25 seconds, and the fall adds 0.75, which makes the landing at
        // 3; a change to one must be made up in another. The blasts come at 0, 0.65, 1.1, 1.65 and
        // 2.25.
        var stagger = From(AtEase).Say(Sound.Kill).Cue(Blast).To(struck, 0.3f, Ease.OutCubic).Hold(0.35f).Cue(Blast)
            .To(reeling, 0.45f).Cue(Blast).To(sagging, 0.55f).Cue(Blast).To(teetering, 0.6f).Cue(Blast);
        return Toppling(stagger, teetering);
    }

    /// <summary>
    /// Gives a new choreography each time, which matters because the steps added later change it in
    /// place.
    /// </summary>
    private Choreography From(GiantStance stance) => new(physique, stance);

    /// <summary>
    /// Lasts twice the breath, plus the bellow, plus 0.3 seconds: 1.9 for a breath of 0.4 and a
    /// bellow of 0.8. It ends where it began, in home.
    /// </summary>
    private Choreography Roaring(GiantStance home, float breath, float bellow) =>
        From(home).To(Coiled, breath).Say(Sound.Roar).To(Bellowing, 0.3f, Ease.OutBack)
            .To(Bellowing with { Chest = new(-6, 14, 0), Head = new(-8, 20, -6) }, bellow * 0.4f)
            .To(Bellowing with { Chest = new(-4, -14, 0), Head = new(-4, -20, 6), Jaw = 0.85f }, bellow * 0.6f)
            .To(home, breath);

    /// <summary>
    /// Adds to the fall it is given, which must already have reached teetering.
    /// </summary>
    private Choreography Toppling(Choreography fall, GiantStance teetering)
    {
        // Shift counts from the standing hips, so taking off HipHeight leaves them 0.42 of the
        // chest's depth above the ground. With a leg of 0.4 and a chest 0.6 deep that is 0.252 -
        // 0.872 = -0.62. IsDead passes to the stances copied from this one, so it holds from the
        // landing on.
        var lying = teetering with
        {
            Shift = new(0, 0.42f * physique.Chest.Size.Z - physique.HipHeight, -0.85f),
            Hips = new(-84, 0, 0),
            Chest = new(-88, 0, 0),
            Head = new(-70, 0, 0),
            Hands = new(0.94f, -0.16f, -0.2f),
            Feet = new(0.14f, 0.08f, -0.34f),
            Toes = -70,
            Jaw = 0.7f,
            IsDead = true,
        };
        // The trunk lands first, with arms, feet and head still up.
        var landing = lying with { Head = new(-50, 0, 0), Hands = new(0.45f, 0.85f, 0.2f), Feet = new(0.08f, 0.25f, -0.36f), Jaw = 1 };
        var bounce = lying with
        {
            Shift = lying.Shift + new Vector3(0, 0.12f, -0.04f),
            Hips = new(-104, 0, 0),
            Hands = new(0.9f, 0.3f, -0.25f),
            Feet = new(0.1f, 0.75f, -0.7f),
        };
        // The feet strike 0.85 seconds after the trunk, hop by 0.06 and settle as the head rolls
        // aside. No loop follows, so lying is the end.
        return fall.To(landing, 0.75f, Ease.InCubic).Say(Sound.DieFall).Quake(Tremor.Fall)
            .To(bounce, 0.35f, Ease.OutQuad).To(lying, 0.5f, Ease.InQuad).Quake(Tremor.RightFoot).Quake(Tremor.LeftFoot)
            .To(lying with { Feet = lying.FootR + Vector3.Up * 0.06f }, 0.14f, Ease.OutQuad)
            .To(lying with { Head = new(-70, 0, 18) }, 0.3f, Ease.InQuad);
    }
}
