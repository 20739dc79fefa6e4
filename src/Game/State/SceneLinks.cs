using Vantors.Engine.Cameras;
using Vantors.Game.Presentation;

namespace Vantors.Game.State;

/// <summary>The main objects of the current scene. Those that every scene has throw unless <see cref="IsLinked"/>.</summary>
public sealed class SceneLinks
{
    private const float FarClip = 1000;
    private const float LowEffectsFarClip = 75;

    private SceneLinksAdapter? _adapter;
    private RoutineRunner? _routineHolder;
    private SceneObject? _mainCameraHolder;

    /// <summary>True from <see cref="Init"/> to the end of the scene.</summary>
    public bool IsLinked => _adapter is not null;

    public Camera MainCamera => Linked(_adapter).MainCamera;

    public SceneObject MainCameraTransform => MainCamera.Object;

    public SceneObject MainCameraHolder => Linked(_mainCameraHolder);

    public SceneObject GameRoot => Linked(_adapter).GameRoot;

    /// <summary>Owns the waits of those who are no behaviour themselves.</summary>
    public RoutineRunner RoutineHolder => Linked(_routineHolder);

    // PENDING(state): Canvas, HelicopterAnimator, MainCameraAnimator
    // PENDING(shooting): WeaponHolder and InitWeaponHolder, cleared in DeInit

    public void Init(GameMode gameMode)
    {
        _adapter = Scene.FindFirst<SceneLinksAdapter>();
        if (_adapter is null)
        {
            Log.Error("SceneLinksAdapter not found on scene");
            return;
        }

        _routineHolder = new SceneObject("Routines").Add<RoutineRunner>();
        if (_adapter.IsGameplayScene)
            LinkCamera(isClassic: gameMode is GameMode.AroundTower or GameMode.BetweenBuildings or GameMode.Cottages);
    }

    public void DeInit()
    {
        _adapter = null;
        _routineHolder = null;
        _mainCameraHolder = null;
    }

    private static T Linked<T>(T? link) where T : class => link ?? throw new InvalidOperationException("No scene has set this link.");

    private void LinkCamera(bool isClassic)
    {
        MainCamera.FarClip = !isClassic && GlobalSettings.PerformanceLowEffects ? LowEffectsFarClip : FarClip;
        _mainCameraHolder = isClassic ? MainCameraTransform.Parent?.Parent : MainCameraTransform.Parent;
    }
}
