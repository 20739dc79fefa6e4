/*
 * Builds and keeps up to date the small 3D scene of the win screen: a round floor, the gunner in
 * his current outfit and, if the level saved hostages, one hostage beside him. OnStart frames the
 * view once. OnUpdate sways it every frame and has PlaceFigures rebuild the whole group when the
 * worn skin ids differ from those last shown. The static AddDisc and the public AddGunner need no
 * Podium instance, so other scenes can use them to stand the same gunner on the same floor.
 */
using Vantors.Content.Characters;
using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Moves;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Engine.Screens;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Config.Customization;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Choice;
using Vantors.Game.State;
using Vantors.Game.Ui.Results.Chests;
using Vantors.Game.Ui.Results.Plates;

namespace Vantors.Content.Screens.Results;

/// <summary>The cheering gunner as he is dressed and armed right now, with the hostage if one was saved.</summary>
internal sealed class Podium : Behaviour
{
    private const float Radius = 0.95f;
    private const float SwayDegrees = 9;

    /// <summary>
    /// The profile points are radius and height. The top face ends at height 0, so figures placed
    /// at y = 0 stand exactly on it, and the body reaches down to -0.2.
    /// </summary>
    private static readonly Mesh Disc = Mesh.Build(kit =>
    {
        kit.Lathe(Paint.Gloss(Palette.Plain), 36, new(0, -0.2f), new(Radius - 0.04f, -0.2f), new(Radius, -0.16f), new(Radius, -0.07f));
        kit.Lathe(Palette.Cream, 36, new(Radius, -0.07f), new(Radius + 0.01f, -0.04f), new(Radius - 0.04f, 0), new(0, 0));
    });

    private SceneObject? _figures;
    /// <summary>
    /// The skin ids at the last PlaceFigures. Tuples compare by value, so a change in any one of
    /// the four ids makes this differ from Worn.
    /// </summary>
    private (int Head, int Body, int Legs, int Gun) _shown;

    public required ModelView View { get; init; }
    public required MoneyPlate Plate { get; init; }

    /// <summary>What one of them holds is worn already, but shown only once it has opened.</summary>
    public required IReadOnlyList<ChestOffer> Chests { get; init; }

    public static (int, int, int, int) Worn =>
        (Var.CharacterHeadSkinInfoId, Var.CharacterBodySkinInfoId, Var.CharacterLegsSkinInfoId, Var.WeaponSkinInfoId);

    /// <summary>Lays the round floor that figures in screens stand on.</summary>
    public static void AddDisc(SceneObject stage, float radius = Radius) =>
        stage.AddChild("Disc").AddMesh(Disc, Material.Figure).Object.LocalScale = new Vector3(radius / Radius, 1, radius / Radius);

    /// <summary>Stands the gunner at a place, in the outfit and with the gun that the player chose.</summary>
    public static void AddGunner(SceneObject place)
    {
        // The private overload puts the guns in the hands. This one then chooses the pose that
        // suits one gun or two.
        var gun = GlobalSettings.GetCurrentWeaponSkinInfo();
        var poses = new PlayerSkinAnimator { Animator = AddGunner(place, GunnerMoves.Controller) };
        if (gun.DoubleHanded)
            poses.UpdateGunPose(gun, isShow: true);
        else
            poses.InitGunPose();
    }

    protected override void OnStart()
    {
        View.Focus = Bounds.Around(new Vector3(0, 1.04f, 0), new Vector3(Radius * 1.2f, 1.45f, 0.3f));
        View.Pitch = 12;
    }

    protected override void OnUpdate()
    {
        // Swings between 163 and 181 degrees, on unscaled time, so a paused or slowed game does
        // not stop it.
        View.Yaw = 172 + SwayDegrees * Mathx.Sin(Time.UnscaledNow * 40);
        // The first placing never waits. Later ones are put off while a chest is opening, and as
        // _shown keeps its old value meanwhile, the change is caught in the first frame after the
        // opening ends.
        if (_figures is null || (_shown != Worn && !Chests.Any(chests => chests.IsOpening)))
            PlaceFigures();
    }

    private static Animator AddGunner(SceneObject place, AnimatorController moves)
    {
        var skeleton = new Skeleton(place);
        skeleton.Wear(LookOf(GlobalSettings.GetCurrentHeadSkinInfo()).Head);
        skeleton.Wear(LookOf(GlobalSettings.GetCurrentBodySkinInfo()).Body);
        skeleton.Wear(LookOf(GlobalSettings.GetCurrentLegsSkinInfo()).Legs);
        var gun = GlobalSettings.GetCurrentWeaponSkinInfo();
        // A skin without a prefab leaves the hands empty. A double-handed one gets a second copy
        // in the left hand.
        gun.Prefab?.Instantiate(skeleton.WeaponR);
        if (gun.DoubleHanded)
            gun.Prefab?.Instantiate(skeleton.WeaponL);

        var animator = skeleton.Animate(moves);
        animator.Clock = Clock.Unscaled;
        return animator;
    }

    private static void AddHostage(SceneObject place)
    {
        var skeleton = new Skeleton(place);
        foreach (var mesh in ClothesOfTheRescued())
            skeleton.Wear(mesh);
        var animator = skeleton.Animate(HostageMoves.Captive);
        animator.Clock = Clock.Unscaled;
        animator.Play("Cheer");
    }

    /// <summary>The floors that a level has left far behind are hidden, and their hostages with them.</summary>
    private static IEnumerable<Mesh> ClothesOfTheRescued() => Scene.Roots
        .SelectMany(root => root.GetAllInChildren<Hostage>(includeInactive: true))
        .FirstOrDefault(hostage => HostageSkins.SecondaryNumber(hostage.Object) is null)?.Object
        .GetAllInChildren<SkinnedMeshRenderer>().Select(part => part.Mesh).OfType<Mesh>().ToList() is [_, ..] worn
            ? worn
            : [HostageLooks.Girl.Whole];

    /// <summary>
    /// A skin whose material name matches no outfit falls back to the work clothes, so Wear always
    /// has a look to take its part from.
    /// </summary>
    private static Look LookOf(CharacterCustomizationConfig.SkinInfo part) =>
        FigureParts.Outfits.FirstOrDefault(look => look.Name == part.GetMaterialName()) ?? WorkOutfits.Gunner;

    private void PlaceFigures()
    {
        // Everything hangs under one object, so destroying it removes floor, gunner and hostage
        // together.
        _figures?.Destroy();
        _figures = View.Stage.AddChild("Figures");
        // With a hostage the floor grows by a tenth and the gunner moves aside to x = 0.56. Alone
        // he stands in the centre.
        var hasHostage = Plate.Result.HostagesCount > 0;
        AddDisc(_figures, hasHostage ? Radius * 1.1f : Radius);
        AddGunner(_figures.AddChild("Gunner", hasHostage ? new Vector3(0.56f, 0, -0.12f) : default), GunnerMoves.Victor);
        if (hasHostage)
            AddHostage(_figures.AddChild("Hostage", new Vector3(-0.52f, 0, 0.12f)));
        // Must follow the adding of the figures, because the layer reaches only children that
        // exist by now.
        _figures.SetLayerRecursively(ModelView.Layer);
        _shown = Worn;
    }
}
