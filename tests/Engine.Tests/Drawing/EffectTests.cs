using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;

namespace Vantors.Engine.Tests.Drawing;

public sealed class EffectTests : RunTest
{
    private readonly DrawList _list = new();
    private readonly SceneObject _object;

    public EffectTests() => _object = new SceneObject("Effect");

    [Theory]
    [InlineData(ParticleSpace.Loose, 0, 15, -2.5, 0)]
    [InlineData(ParticleSpace.Upright, 0, 5, -2.5, 10)]
    [InlineData(ParticleSpace.Attached, 0, 115, -2.5, 0)]
    [InlineData(ParticleSpace.Loose, 2, 11.32, -1.84, 0)]
    public void A_particle_flies_from_where_its_object_stood_at_the_end_of_its_first_frame(
        ParticleSpace space, float drag, float x, float y, float z)
    {
        _object.Add(new ParticleSystem(new Emitter { Burst = 1, Speed = 10, Gravity = 10, Drag = drag, Space = space }));
        _object.SetPose(new Vector3(5, 0, 0), Quaternion.Yaw(90));
        _object.LocalScale = new Vector3(2);
        Step();
        _object.Position += new Vector3(100, 0, 0);
        Step(29);
        Near.Equal(new Vector3(x, y, z), Draw()[0].Center, within: 0.02f);
    }

    [Fact]
    public void Layers_keep_their_times_and_the_end_is_told_once()
    {
        var stops = 0;
        var late = new Emitter { Rate = 10, Delay = 0.5f, Duration = 1, Life = 2 };
        var system = _object.Add(new ParticleSystem(new Emitter { Burst = 3, Life = 0.4f }, late));
        system.Stopped += () => stops++;
        system.Play();
        Assert.Equal(3, Draw().Count);

        StepFor(0.45f);
        Assert.Equal(0, Draw().Count);
        StepFor(1.5f);
        Assert.Equal((10, 0), (Draw().Count, stops));
        StepFor(system.Duration);
        Assert.Equal((0, 1), (Draw().Count, stops));
    }

    [Fact]
    public void A_stopped_effect_lives_out_its_time_and_a_deactivated_one_starts_afresh()
    {
        var system = _object.Add(new ParticleSystem(new Emitter { Rate = 20 }));
        StepFor(3);
        system.Stop();
        StepFor(0.5f);
        Assert.InRange(Draw().Count, 9, 11);

        _object.SetActive(false);
        _object.SetActive(true);
        system.Emit(2);
        Assert.Equal(2, Draw().Count);
    }

    [Fact]
    public void Effects_neither_allocate_nor_draw_from_the_games_chance()
    {
        var expected = Rand.Value;
        Rand.Seed(1);
        _object.Add(new ParticleSystem(new Emitter { Rate = 90, Life = (0.2f, 0.5f), Stray = (0, 180), Speed = (1, 3) }));
        _object.Add<TrailRenderer>();
        Assert.Equal(0, SteadyAllocation(() =>
        {
            for (var i = 0; i < 300; i++)
            {
                Fly(frames: 1);
                Draw();
            }
        }));
        Assert.Equal(expected, Rand.Value);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.05)]
    public void A_trail_is_as_long_as_its_lifetime_at_any_time_scale(float timeScale)
    {
        var trail = _object.Add(new TrailRenderer { Lifetime = 0.21f });
        Time.Scale = timeScale;
        Fly(frames: 400);
        Assert.Equal(2.1f, DrawnLength(), tolerance: 0.01);

        trail.Emitting = false;
        _object.Position = Vector3.Zero;
        trail.Emitting = true;
        Fly(frames: 1);
        Assert.Equal(10 * Time.Delta, DrawnLength(), tolerance: 0.001);
    }

    private void Fly(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _object.Position += Vector3.Right * 10 * FrameLength * Time.Scale;
            Step();
        }
    }

    private float DrawnLength() => Enumerable.Range(0, Draw().Count).Sum(i => 2 * _list.Sprites[i].Right.Length());

    private SpriteList Draw()
    {
        _list.CollectWorld(new View(new Vector3(0, 0, -30), Quaternion.Identity, 50, 1));
        return _list.Sprites;
    }
}
