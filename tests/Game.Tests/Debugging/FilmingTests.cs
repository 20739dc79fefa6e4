/*
 * Follows the camera browser through a cover level: opening it slows time and turns autoshoot on,
 * and leaving it must put back the right state. The test steps between cameras, picks one from the
 * list, and then leaves the browser in several ways. One level serves the whole test, so each
 * stage starts from the state the stage before it left.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Debugging.Filming;
using Vantors.Game.Debugging.Overlay;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Debugging;

public sealed class FilmingTests : DebugToolsTest
{
    [Fact]
    public void The_browser_switches_cameras_in_slow_motion_and_leaves_a_chosen_one_live()
    {
        BootTo(4);
        Open("F1/Motion");
        Work("Motion Cameras");
        Work("Cover Level", "cover_plain_01");
        Close();
        StartFight();
        var (director, browser) = (Data.SceneLinks.Cover!.CameraDirector, OpenBrowser());
        Assert.Equal((0.1f, true), (MathF.Round(Time.Scale, 3), GlobalSettings.Autoshoot));

        ScrollAndPress(browser.PreviousCameraButton);
        StepFor(1);
        var dolly = director.Active!.Dolly!;
        // The dolly has moved for a second by now; its position is kept to show that picking it
        // from the list sends it back towards its start.
        var reached = dolly.PathPosition;
        ScrollAndPress(browser.NextCameraButton);
        Assert.NotSame(dolly, director.Active.Dolly);
        ScrollAndPress(browser.ListContent.Find("dolly")!.Require<Button>());
        // At most half the earlier distance is allowed, which leaves room for the frames that run
        // during the press.
        Assert.InRange(dolly.PathPosition, 0, reached / 2);

        ScrollAndPress(browser.CloseButton);
        // Closing on a camera picked from the list keeps that camera and autoshoot, while time
        // returns to full speed.
        Assert.Equal(("dolly", 1, true), (director.Active.Object.Name, Time.Scale, GlobalSettings.Autoshoot));

        browser = OpenBrowser();
        ScrollAndPress(browser.NextCameraButton);
        ScrollAndPress(browser.CloseButton);
        // After stepping on to the next camera, the same closing turns autoshoot off.
        Assert.False(GlobalSettings.Autoshoot);

        // The menu is used once with the browser still open and once after it was closed; both
        // ways must end at normal speed without autoshoot.
        foreach (var isClosedOnCamera in new[] { false, true })
        {
            browser = OpenBrowser();
            if (isClosedOnCamera)
            {
                ScrollAndPress(browser.NextCameraButton);
                ScrollAndPress(browser.CloseButton);
            }

            Open("F1/Motion");
            Work("Decor on/off");
            Close();
            StartFight();
            Assert.Equal((false, 1), (GlobalSettings.Autoshoot, Time.Scale));
        }
    }

    /// <summary>
    /// Fetches the browser from the scene after each opening, so callers should replace the
    /// reference they held before.
    /// </summary>
    private MotionCamerasUI OpenBrowser()
    {
        ScrollAndPress(Scene.FindFirst<DebugFunctionality>()!.MotionCamerasButton);
        Step(3);
        return Scene.FindFirst<MotionCamerasUI>()!;
    }
}
