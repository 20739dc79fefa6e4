/*
 * Shows the saved switches for haptics, sound, music and blood, and applies and saves each change
 * at once. OnCreate ties each switch to its handler through Bind, which also logs the click, and
 * connects the remaining buttons. OnEnable decides anew whether the consent button shows. The
 * class is open to derived screens, which can hold that button back through GdprActiveOnScreen.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Menus;

/// <summary>The popup with the player's four switches.</summary>
public class SettingsScreen : PopupScreen
{
    private const string BuildNumberKey = "build_number";

    public required SettingsParts Parts { get; init; }

    /// <summary>
    /// A derived screen returns false to keep the consent button hidden even where consent rules
    /// apply.
    /// </summary>
    protected virtual bool GdprActiveOnScreen => true;

    public static void RestorePurchaseCallback(bool result)
    {
        // The waiting screen goes first, whatever the result, so that it does not stay behind the
        // alert.
        ScreenManager.Instance.Hide(UIScreens.PurchaseWaitScreen);
        NativePopupsManager.ShowAlert(
            LocalisedString.GetLocalisedString(result ? "restore_success_title" : "restore_fail_title"),
            LocalisedString.GetLocalisedString(result ? "restore_success_message" : "restore_fail_message"));
    }

    public override UIScreens GetScreenType() => UIScreens.SettingsScreen;

    protected override void OnCreate()
    {
        SetupVersionText();
        Bind(Parts.HapticSwitchButton, "Haptic", Var.HapticEnabled, OnHapticStateChanged);
        Bind(Parts.SoundsSwitchButton, "Sound", Var.SoundEnabled, OnSoundsStateChanged);
        Bind(Parts.MusicSwitchButton, "Music", Var.MusicEnabled, OnMusicStateChanged);
        Bind(Parts.BloodSwitchButton, "Blood", Var.BloodEnabled, OnBloodStateChanged);
        RegisterScreenAnimator(Parts.CenterAnimator);

        Parts.CloseButton.Clicked += Close;
        Parts.GdprButton.Clicked += OnGDPRButtonClick;
        Parts.SupportButton.Clicked += OnSupportButtonClick;
        Parts.SupportButton.Object.SetActive(Orvane.HasWebPages);
    }

    /// <summary>
    /// Both conditions must hold. Comparing with true means that only a definite yes shows the
    /// button.
    /// </summary>
    protected override void OnEnable() => Parts.GdprButton.Object.SetActive(Orvane.isGdprApplicable() == true && GdprActiveOnScreen);

    private static void Bind(SwitchButton button, string name, bool saved, Action<bool> apply)
    {
        // The saved state is set before the handler is attached, so showing it cannot log a click
        // or apply the setting again.
        button.SetState(saved);
        button.StateChanged += on =>
        {
            LogSwitchButtonClick(name, on);
            apply(on);
        };
    }

    /// <summary>
    /// Switching the sound off, for example, is logged as "Sound-OFF".
    /// </summary>
    private static void LogSwitchButtonClick(string name, bool on) =>
        LogAnalytics.LogClick("SettingsScreen", $"{name}-{(on ? "ON" : "OFF")}");

    private static void OnGDPRButtonClick() => Orvane.revokeGdprConsent();

    private static void OnSupportButtonClick() => Orvane.OpenSupportPage("");

    private static void OnHapticStateChanged(bool on)
    {
        if (on)
            Haptics.Success();
        else
            Haptics.Warning();
        Var.HapticEnabled = on;
        Haptics.Enabled = on;
    }

    private static void OnSoundsStateChanged(bool on)
    {
        // The audio manager takes the change at once, and Var keeps the value that OnCreate reads
        // for the switch.
        AudioManager.EnableSounds(on);
        Var.SoundEnabled = on;
    }

    private static void OnMusicStateChanged(bool on)
    {
        AudioManager.EnableMusic(on);
        Var.MusicEnabled = on;
    }

    private static void OnBloodStateChanged(bool on)
    {
        // Two copies are kept in step: GlobalSettings, and Var, from which the switch gets its
        // state when the screen is created.
        GlobalSettings.BloodEnabled = on;
        Var.BloodEnabled = on;
    }

    private void SetupVersionText()
    {
        var version = OrvaneWrapper.GetAppVersionWithABTest();
        // Line breaks are removed so that one at the end of the asset does not split the label.
        // Version "1.2" with build "34" and a line break gives "1.2(34)"; a missing or empty asset
        // leaves "1.2".
        var build = Asset.Load<TextAsset>(BuildNumberKey)?.Text.ReplaceLineEndings("");
        Parts.VersionTextField.Text = string.IsNullOrEmpty(build) ? version : $"{version}({build})";
    }
}

/// <summary>What the templates of the settings and of the pause have in common.</summary>
public sealed class SettingsParts
{
    public required Animator CenterAnimator { get; init; }

    public required Button CloseButton { get; init; }

    public required Button GdprButton { get; init; }

    public required Button SupportButton { get; init; }

    public required SwitchButton HapticSwitchButton { get; init; }

    public required SwitchButton SoundsSwitchButton { get; init; }

    public required SwitchButton MusicSwitchButton { get; init; }

    public required SwitchButton BloodSwitchButton { get; init; }

    public required Label VersionTextField { get; init; }
}
