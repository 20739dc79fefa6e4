using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Services;

namespace Vantors.Game.Tests.Characters;

/// <summary>A test with a floor, a camera and a level's services, on which characters can be put.</summary>
public abstract class CharacterTest : GameTest
{
    protected CharacterTest()
    {
        LoadConfiguration();
        LevelServices.Init(isGameplay: false);
        new SceneObject("Camera") { Position = new(0, 2, -12) }.Add<Camera>();
        Floor = new SceneObject("Floor") { Layer = Layers.Hard };
        Floor.Add(new BoxCollider { Center = Vector3.Down * 0.5f, Size = new(60, 1, 60) });
    }

    protected SceneObject Floor { get; }

    protected static Killable Place(string name) => Asset.Require<Template>($"Characters/{name}").Instantiate().Require<Killable>();

    protected static Impact Hit(Killable target, int damage, bool inTheHead = false) => new()
    {
        Target = inTheHead ? target.Skin.Body.HeadCollider : target.Skin.Body.FullCollider,
        Position = target.Center,
        Direction = Vector3.Forward,
        Damage = damage,
        BulletImpulse = 120,
    };

    protected Killable InPlay(string name)
    {
        var character = Place(name);
        Finish(character.Activate());
        return character;
    }
}
