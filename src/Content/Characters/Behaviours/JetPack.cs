using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Skins.Meshes;
using static Vantors.Content.Characters.Tailoring.Dyes;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>Straps two tanks to a flying enemy's back once it is in play. They burn for as long as it lives.</summary>
internal sealed class JetPack(Killable wearer) : Behaviour, IDrawable
{
    private static readonly Vector3 Nozzle = new(0.27f, -0.3f, -0.3f);

    /// <summary>The flames splay outward, or the wearer's legs would hide them from the front.</summary>
    private static readonly Vector3 Exhaust = new(0.45f, -0.95f, 0);

    private static readonly Mesh Tanks = Mesh.Build(kit =>
    {
        kit.Box(new(0, 0.1f, -0.25f), new(0.42f, 0.4f, 0.16f), Dark);
        kit.Mirrored(() =>
        {
            kit.Rod(Nozzle with { Y = -0.16f }, Nozzle with { Y = 0.34f }, 0.13f, Paint.Gloss(Silver));
            kit.Ball(Nozzle with { Y = 0.34f }, 0.26f, Paint.Gloss(Red));
            kit.Rod(Nozzle, Nozzle with { Y = -0.16f }, 0.12f, Dark, endRadius: 0.07f);
        });
    });

    private SceneObject? _pack;

    public void Draw(DrawList list)
    {
        if (_pack is null || !wearer.IsAlive)
            return;

        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            for (var puff = 0; puff < 4; puff++)
            {
                var age = Mathx.Repeat(Time.Now * 5 + puff / 4f, 1);
                var centre = _pack.TransformPoint((Nozzle + Exhaust * age) * new Vector3(side, 1, 1));
                var heat = new Color(1.2f - 0.6f * age, 0, 0);
                list.Sprites.AddBillboard(SpriteShape.Fire, centre, new Vector2(0.22f * (1.2f - age)), heat, seed: puff);
            }
        }
    }

    protected override void OnUpdate()
    {
        // An insect has no back to strap them to.
        if (_pack is not null || !wearer.IsAlive || wearer.Skin.MeshRenderer is not DissolvableSkinMeshRenderer meshes)
            return;

        _pack = wearer.Skin.Body.BodyTransform.AddChild("Back", Vector3.Up * 0.1f);
        var tanks = meshes.SkinParent.AddChild("JetPack").Add(new SkinnedMeshRenderer { Mesh = Tanks, Bones = [_pack] });
        meshes.Adopt(tanks);
    }
}
