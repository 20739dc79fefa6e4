/*
 * Tests small interface and camera components, each added alone to a bare scene object and driven
 * by queued clicks, window sizes and stepped frames. The constructor puts a 200 by 200 target in
 * the middle of a canvas, which is why clicks go to half the display size.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Tests.Ui;

public sealed class ElementTests : GameTest
{
    private readonly SceneObject _target;

    public ElementTests() => _target = new SceneObject("Canvas").Add<Canvas>().Object.AddArea("Target", Placement.Center(200, 200));

    /// <summary>
    /// Three clicks are reported as a triple at once, since nothing longer can follow, and a fourth
    /// starts a new series. One or two stay undecided until the pause is over.
    /// </summary>
    [Theory]
    [InlineData(1, "first", "first single")]
    [InlineData(2, "first", "first double")]
    [InlineData(3, "first triple", "first triple")]
    [InlineData(4, "first triple first", "first triple first single")]
    public void Quick_clicks_are_told_apart_in_a_pause(int clicks, string atOnce, string inTheEnd)
    {
        var heard = new List<string>();
        var controller = _target.Add<ClickController>();
        controller.onAtLeastOneClick += () => heard.Add("first");
        controller.onSingleClick += () => heard.Add("single");
        controller.onDoubleClick += () => heard.Add("double");
        controller.onTripleClick += () => heard.Add("triple");
        Time.Scale = 0;

        for (var i = 0; i < clicks; i++)
        {
            Controls.Queue.Click(Display.Size / 2);
            // The gap of 0.2 seconds is short enough to continue a series. The further 0.1 below
            // brings the silence to 0.3, by when it must be decided.
            StepFor(0.2f);
        }

        Assert.Equal(atOnce, string.Join(' ', heard));
        StepFor(0.1f);
        Assert.Equal(inTheEnd, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(true, 0.9f)]
    [InlineData(false, 1)]
    public void Only_an_enabled_button_shrinks_while_pressed(bool enabled, float pressedScale)
    {
        _target.Add(new Button { Enabled = enabled });
        _target.Add<ButtonScale>();
        // The queued click is pressed in the first frame and released in the second, hence the two
        // steps with a check after each.
        Controls.Queue.Click(Display.Size / 2);

        Step();
        Assert.Equal(pressedScale, _target.LocalScale.X);
        Step();
        Assert.Equal(1, _target.LocalScale.X);
    }

    [Fact]
    public void The_field_of_view_is_horizontal_in_a_tall_window()
    {
        var config = Asset.Require<CameraConfig>(CameraConfig.Key);
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Object.Add<CameraScaler>();
        Step();
        Assert.Equal(config.CameraScaleLandscapeTablet, camera.FieldOfView);

        Display.Resize(720, 1280);
        Step();
        // The point lies on the right edge at half height, so its ray leaves the forward direction
        // by half the horizontal field of view. In the wide window above, the setting is compared
        // with FieldOfView directly.
        var rightEdge = camera.ScreenRay(new Vector2(720, 640)).Direction;
        Assert.Equal(config.CameraScaleDefault / 2, rightEdge.AngleTo(Vector3.Forward), 0.01f);
    }

    [Fact]
    public void A_bottom_bar_is_lifted_above_the_banner()
    {
        Display.Dpi = 480;
        _target.Place(Placement.BottomStrip(100)).Add(new AdjustToSafeArea { Align = SafeAreaAlign.Bottom, CanHaveOrvaneBanner = true });
        Step();

        // The lower edge of the strip would be at 0 without the component, so 300 is the whole
        // lift in pixels.
        Assert.Equal(300, _target.Require<Widget>().ScreenArea.Min.Y, 0.01f);
    }

    [Theory]
    [InlineData(4, 1)]
    [InlineData(0.5f, 4)]
    public void Constant_world_scale_undoes_its_parents_up_to_the_last_one(float parentScale, float expected)
    {
        // The scale of 7 lies above LastParent and must leave no trace in the child's scale.
        var parent = new SceneObject("Ignored") { LocalScale = new Vector3(7) }.AddChild("Parent");
        parent.LocalScale = new Vector3(parentScale);
        var child = parent.AddChild("Child");
        child.Add(new ConstantWorldScale { Transform = child, LastParent = parent });
        Step();

        Near.Equal(new Vector3(expected), child.LocalScale);
    }
}
