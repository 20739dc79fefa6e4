using Vantors.Engine.Sound;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Finds the sounds that start several times for one cause, and those of a level that outlast it.</summary>
internal sealed class SoundWatch : IWatch
{
    /// <summary>In real seconds. Two rewards can land one soon after the other, but not in one frame.</summary>
    private const float Moment = 0.25f;
    private const float Instant = 0.01f;

    /// <summary>Unlike shots, hits and blasts, which a crowd brings about at once.</summary>
    private static readonly string[] Single =
    [
        Sounds.BossDeath, Sounds.DestroyDeath, Sounds.DestroyRoar, Sounds.GameOver, Sounds.GameWin, Sounds.GiantDeath, Sounds.GiantRoar,
        Sounds.MoneyChanged, Sounds.OpenChest, Sounds.OutfitUnlock, Sounds.PlayerDamage, Sounds.ShieldActivation, Sounds.ToyMonsterDeath,
    ];

    private readonly Dictionary<AudioSource, AudioClip?> _playing = [];
    private readonly Dictionary<string, float> _starts = [];
    private AudioManager? _player;

    public HashSet<string> Faults { get; } = [];

    public void Frame(Run run, Action step)
    {
        step();
        _player ??= Scene.FindFirst<AudioManager>();
        foreach (var source in _player?.Object.GetAllInChildren<AudioSource>() ?? [])
        {
            var clip = source.IsPlaying ? source.Clip : null;
            if (clip is not null && clip != _playing.GetValueOrDefault(source))
                Hear(clip);
            if (clip is not null && SceneChange.IsUnderWay && source.Group == AudioManager.Config.WorldGroup)
                Faults.Add($"Level {Var.CurrentLevel}: {clip.Key} is heard behind a change of scene.");
            _playing[source] = clip;
        }
    }

    private void Hear(AudioClip clip)
    {
        if (Array.Find(Single, name => clip.Key.Contains($"/{name}-")) is not { } sound)
            return;

        var gap = Time.UnscaledNow - _starts.GetValueOrDefault(sound, float.NegativeInfinity);
        if (gap < (sound == Sounds.MoneyChanged ? Instant : Moment))
            Faults.Add($"Level {Var.CurrentLevel}: {sound} starts again after {gap:F2} s.");
        _starts[sound] = Time.UnscaledNow;
    }
}
