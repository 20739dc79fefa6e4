/*
 * Turns a chain of calls into an animator clip. To and the methods built on it append stances to a
 * list of timed keys, and the cue methods note events at the time reached so far, so the order of
 * calls is the order in time. AddTo comes last: it samples the keys through Trailed and At, turns
 * each result into a pose for the physique, and hangs the cues on the new state.
 */
using Vantors.Engine.Animation;
using Vantors.Game.Skins.Giants;

namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>A row of stances with the cues between them. Head and hands trail behind the trunk, which gives a move its weight.</summary>
internal sealed class Choreography(Physique physique, GiantStance first)
{
    private const float PosesPerSecond = 24;
    private const float HeadLag = 0.08f;
    private const float HandLag = 0.05f;
    private const float QuiversPerSecond = 6;

    private readonly List<(float Time, GiantStance Stance, Ease Ease)> _keys = [(0, first, Ease.Linear)];
    private readonly List<(float Time, string Name, float Argument)> _cues = [];
    private bool _loops;

    private float Length => _keys[^1].Time;

    private GiantStance Last => _keys[^1].Stance;

    /// <summary>A foot that comes down on the way is heard and raises dust.</summary>
    public Choreography To(GiantStance stance, float seconds, Ease ease = Ease.InOutSine)
    {
        var before = Last;
        // The ease belongs to the way that leads to this stance. The key is added before the
        // quakes below, so that they fall on the moment of touching down and not on the start of
        // the step.
        _keys.Add((Length + seconds, stance, ease));
        if (stance.FootR != before.FootR && stance.FootR.Y == 0)
            Quake(Tremor.RightFoot);
        if (stance.FootL != before.FootL && stance.FootL.Y == 0)
            Quake(Tremor.LeftFoot);
        return this;
    }

    public Choreography Hold(float seconds) => To(Last, seconds);

    /// <summary>
    /// Takes 0.22 s and leaves the eyes wide open, even if the lids were half shut before.
    /// </summary>
    public Choreography Blink() => To(Last with { Lids = 1 }, 0.09f).To(Last with { Lids = 0 }, 0.13f);

    /// <summary>Sends an event of the animator as the last stance is reached.</summary>
    public Choreography Cue(string name, float argument = 0) => CueAt(Length, name, argument);

    /// <summary>Sends it when the hands have got there too.</summary>
    public Choreography CueHands(string name, float argument) => CueAt(Length + HandLag + 1 / 60f, name, argument);

    public Choreography Say(BossSkinEffectSoundType sound) => Cue(nameof(BossSkinSounds.PlayBossSound), (int)sound);

    public Choreography Show(Mood mood) => Cue(nameof(Mood), (int)mood);

    public Choreography Quake(Tremor tremor) =>
        tremor is Tremor.LeftHand or Tremor.RightHand ? CueHands(nameof(Tremor), (int)tremor) : Cue(nameof(Tremor), (int)tremor);

    /// <summary>Goes back to the first stance, and round again.</summary>
    public Choreography Loop(float seconds, Ease ease = Ease.InOutSine)
    {
        // Call this after the last stance, since a later one would keep the round from closing on
        // the first.
        _loops = true;
        return To(first, seconds, ease);
    }

    public AnimatorState AddTo(AnimatorLayer layer, string name)
    {
        // The extra 0.08 s lets the head arrive at the last stance, and leaves room for a hand
        // cue, which comes about 0.067 s late. A loop needs none, as At wraps the time.
        var seconds = _loops ? Length : Length + HeadLag;
        var clip = Clip.Sampled(seconds, progress => Trailed(progress * seconds).ToPose(physique), PosesPerSecond);
        var state = layer.State(name, _loops ? clip.Loop() : clip);
        foreach (var (time, cue, argument) in _cues)
            state.Event(time, cue, argument);
        return state;
    }

    private Choreography CueAt(float time, string name, float argument)
    {
        _cues.Add((time, name, argument));
        return this;
    }

    private GiantStance Trailed(float time)
    {
        var (trunk, arms) = (At(time), At(time - HandLag));
        // The sine takes degrees, so this makes six swings a second. A Quiver of 2 yaws the head
        // by up to 2 degrees and rolls the chest by up to 0.5.
        var quiver = trunk.Quiver * Mathx.Sin(360 * QuiversPerSecond * time);
        return trunk with
        {
            Chest = trunk.Chest + new Vector3(0, 0, quiver / 4),
            Head = At(time - HeadLag).Head + new Vector3(0, quiver, quiver / 2),
            HandR = arms.HandR,
            HandL = arms.HandL,
        };
    }

    private GiantStance At(float time)
    {
        time = _loops ? Mathx.Repeat(time, Length) : time;
        // Finds the first key strictly later than the time, so the two keys used below never share
        // a time. Index 0 means a lagging part before the start, and -1 a time at or past the end.
        var next = _keys.FindIndex(key => key.Time > time);
        if (next <= 0)
            return next == 0 ? first : Last;

        var (from, to) = (_keys[next - 1], _keys[next]);
        return from.Stance.Toward(to.Stance, to.Ease.At(Mathx.InverseLerp(from.Time, to.Time, time)));
    }
}
