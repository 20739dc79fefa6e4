/*
 * Builds the settings and the pause around one shared card. AddCard makes the popup, the switches
 * and the links, and returns the card along with the parts that the screen component needs, so
 * each builder only picks a title and a height and adds what is its own. Heights follow from the
 * number of switch lines, which depends on whether the device has a motor for haptics.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Publisher;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Menus;

namespace Vantors.Content.Screens.Menus;

/// <summary>The settings, and the pause, which is the same card with two more buttons.</summary>
internal static class SettingsPopups
{
    private const float LinksHeight = 110;
    private const float LinesTop = 96;
    private const float LineHeight = 132;

    /// <summary>
    /// The lines end at 96 + 132 * 4 = 624 with a motor and at 492 without. Both cards and the
    /// pause buttons are measured from here, so a new line must be counted here.
    /// </summary>
    private static float LinesBottom => LinesTop + LineHeight * (Haptics.HasMotor ? 4 : 3);

    public static void BuildSettings(SceneObject root) =>
        root.Add(new SettingsScreen { Parts = AddCard(root, "settings_title", LinesBottom + 96).Parts });

    public static void BuildPause(SceneObject root)
    {
        // The pause asks for 170 more than the settings, to make room for its buttons, which are
        // 140 high.
        var (card, parts) = AddCard(root, "pause_title", LinesBottom + 266);
        var top = LinesBottom + 16;
        var home = card.AddIconButton("Home", Icons.Home, Palette.Best, Placement.TopLeft(140, 140, 32, top));
        var resume = card.AddButton("Resume", Icons.Play, "RESUME", Palette.Reward, Placement.TopRight(412, 140, 32, top));
        // The pause screen is created within this line, and its Close becomes what the resume
        // button does.
        resume.Localised("pause_resume").Clicked += root.Add(new PauseScreen { Parts = parts, HomeButton = home }).Close;
    }

    private static (SceneObject Card, SettingsParts Parts) AddCard(SceneObject root, string titleKey, float height)
    {
        // The card grows by LinksHeight if either condition holds. A null answer about GDPR counts
        // as no.
        var hasLinks = Orvane.HasWebPages || Orvane.isGdprApplicable() == true;
        var popup = root.AddPopup("", hasLinks ? height + LinksHeight : height);
        var card = popup.Card;
        popup.Title.Localised(titleKey);

        var links = card.AddRow("Links", 20, Placement.BottomStrip(88, 92, 32));
        var version = card.AddText("Version", "", Lettering.Flat(32, Palette.Slate), Placement.BottomStrip(40, 32, 32));
        var haptic = AddLine(card, 2, "Haptic", Icons.Vibration);
        // The switch is built even without a motor, so the parts are complete. Hiding its parent
        // hides the whole line, with icon and name.
        haptic.Object.Parent!.SetActive(Haptics.HasMotor);
        return (card, new SettingsParts
        {
            CenterAnimator = popup.Animator,
            CloseButton = popup.Close,
            SoundsSwitchButton = AddLine(card, 0, "Sound", Icons.Sound),
            MusicSwitchButton = AddLine(card, 1, "Music", Icons.Music),
            HapticSwitchButton = haptic,
            BloodSwitchButton = AddLine(card, Haptics.HasMotor ? 3 : 2, "Blood", Icons.Blood),
            SupportButton = links.AddButton("Support", "", Palette.Plain, Placement.Center(270, 88)).Localised("support_button"),
            GdprButton = links.AddButton("Privacy", "", Palette.Plain, Placement.Center(270, 88)).Localised("settings_privacy"),
            VersionTextField = version,
        });
    }

    private static SwitchButton AddLine(SceneObject card, int row, string name, Artwork icon)
    {
        // The row number sets the place, not the order of calls: row 2 starts at 96 + 2 * 132 =
        // 360. Lines are 116 high, which leaves 16 between them.
        var line = card.AddImage($"{name}Line", Panels.Well, Placement.TopStrip(116, LinesTop + row * LineHeight, 32)).Object;
        line.AddImage("Icon", icon, Placement.Left(72, 72, 24));
        line.AddText("Name", name, Lettering.Dark(50), Placement.Inset(116, 10, 220, 10))
            .Aligned(TextAlign.Left)
            .Localised($"settings_{name.ToLowerInvariant()}");
        return line.AddSwitch(name, Placement.Right(180, 76, 22));
    }
}
