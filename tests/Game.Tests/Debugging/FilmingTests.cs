using Vantors.Engine.Collision;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Debugging;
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

        Press(browser.PreviousCameraButton);
        StepFor(1);
        var dolly = director.Active!.Dolly!;
        var reached = dolly.PathPosition;
        Press(browser.NextCameraButton);
        Assert.NotSame(dolly, director.Active.Dolly);
        Press(browser.ListContent.Find("dolly")!.Require<Button>());
        Assert.InRange(dolly.PathPosition, 0, reached / 2);

        Press(browser.CloseButton);
        Assert.Equal(("dolly", 1, true), (director.Active.Object.Name, Time.Scale, GlobalSettings.Autoshoot));

        browser = OpenBrowser();
        Press(browser.NextCameraButton);
        Press(browser.CloseButton);
        Assert.False(GlobalSettings.Autoshoot);

        OpenBrowser();
        Open("F1/Motion");
        Work("Decor on/off");
        Close();
        StartFight();
        Assert.Equal((false, 1), (GlobalSettings.Autoshoot, Time.Scale));
    }

    [Fact]
    public void The_test_scripts_measure_and_switch()
    {
        var (mover, lamp, pile) = (new SceneObject("Mover"), new SceneObject("Lamp").AddChild("Bulb"), new SceneObject("Pile"));
        var speed = mover.Add<TestSpeed>();
        mover.Add(new EnableDisable(lamp));
        lamp.Add(new DisableDetachTest(speed));
        new SceneObject("Ground").Add(new BoxCollider { Size = new(9, 1, 9) });
        pile.AddChild("Box", Vector3.Up * 2).Add(new BoxCollider { Size = Vector3.One }).Object.Add(new RigidBody { IsKinematic = true });
        pile.Add<TestPattern>();

        Controls.Queue.Click(Vector2.One);
        for (var frame = 0; frame < 90; frame++)
        {
            mover.Position += Vector3.Forward * 3 * FrameLength;
            Step();
        }

        Assert.Equal((3, false, null), (MathF.Round(speed.Speed, 2), lamp.ActiveSelf, lamp.Parent));
        StepUntil(() => Logged.Exists(line => line.Message.StartsWith("Simulation time: ")));
        Assert.InRange(pile.Children[0].Position.Y, 0.9f, 1.1f);
    }

    private MotionCamerasUI OpenBrowser()
    {
        Press(Scene.FindFirst<DebugFunctionality>()!.MotionCamerasButton);
        Step(3);
        return Scene.FindFirst<MotionCamerasUI>()!;
    }
}
