namespace Vantors.Game.Presentation.Audio;

/// <summary>What the helicopter is doing, as far as its loudness goes.</summary>
public enum HelicopterSoundVolume
{
    Menu = 1,
    Game = 2,
    Transition = 3,
    WinLose = 4,
}

/// <summary>Keeps the rotor turning all through the run: its loudness follows the situation and its pitch the time scale.</summary>
public sealed class HelicopterSoundController : Behaviour
{
    public const string HelicopterVolumeTag = "HelicopterVolume";
    public const string HelicopterPitchTag = "HelicopterPitch";

    private readonly AudioConfig _config = Asset.Require<AudioConfig>(AudioConfig.Key);

    private HelicopterSoundController() { }

    /// <summary>Starts the rotor, unless it runs already. The <see cref="AudioManager"/> must exist for it to be heard.</summary>
    public static void Create() => Run.State<Slot>().Instance ??=
        new SceneObject(nameof(HelicopterSoundController)) { SurvivesSceneChange = true }.Add(new HelicopterSoundController());

    public static void SetHelicopterSound(HelicopterSoundVolume volume)
    {
        if (Run.State<Slot>().Instance is { _config: var config } && LevelOf(volume, config) is { } level)
            config.MasterMixer.FadeFloat(HelicopterVolumeTag, level, config.HelicopterSoundChangeTime);
    }

    protected override void OnCreate()
    {
        // The mixer starts at full volume, which would open the game with a burst of rotor.
        _config.MasterMixer.SetFloat(HelicopterVolumeTag, _config.HelicopterSoundMenu);
        AudioManager.Play(Sounds.HelicopterLoop);
    }

    protected override void OnUpdate() =>
        _config.MasterMixer.SetFloat(HelicopterPitchTag, _config.TimescaleToHelicopterPitch.Evaluate(Time.Scale));

    protected override void OnAppPause(bool paused)
    {
        Log.Info($"HelicopterSoundController OnApplicationPause {paused}");

        // The sound player frees every source when the application pauses.
        if (!paused)
            AudioManager.Play(Sounds.HelicopterLoop);
    }

    private static float? LevelOf(HelicopterSoundVolume volume, AudioConfig config) => volume switch
    {
        HelicopterSoundVolume.Menu => config.HelicopterSoundMenu,
        HelicopterSoundVolume.Game => config.HelicopterSoundGame,
        HelicopterSoundVolume.Transition => config.HelicopterSoundFly,
        HelicopterSoundVolume.WinLose => config.MuteValue,
        _ => null,
    };

    private sealed class Slot
    {
        public HelicopterSoundController? Instance { get; set; }
    }
}
