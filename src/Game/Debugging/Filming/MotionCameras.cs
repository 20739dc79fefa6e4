using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Filming;

/// <summary>The extra cameras of a cover chunk, from which a chase can be filmed. Only the chosen one runs.</summary>
public sealed class MotionCameras : Behaviour
{
    private CameraBlend _defaultBlend;
    private bool _isFiring;

    /// <summary>Loaded when they are first asked for, so that they cost a player nothing.</summary>
    public IReadOnlyList<VirtualCamera> Cameras => field ??= Load();

    /// <summary>0 is the level's own camera; the motion cameras count from 1.</summary>
    public int ActiveCameraIndex { get; private set; }

    private static CameraDirector Director => Data.SceneLinks.Cover!.CameraDirector;

    public static string KeyOf(string chunkName) => $"CoverMotionCameras/{chunkName}_cameras.prefab";

    public void NextCamera() => SetCameraIndex((ActiveCameraIndex + 1) % (Cameras.Count + 1));

    public void PreviousCamera() => SetCameraIndex((ActiveCameraIndex + Cameras.Count) % (Cameras.Count + 1));

    public void SetCameraIndex(int index)
    {
        Cameras.ElementAtOrDefault(ActiveCameraIndex - 1)?.Object.SetActive(false);
        ActiveCameraIndex = index;
        Cameras.ElementAtOrDefault(index - 1)?.Object.SetActive(true);
    }

    public void EnableMotionCamerasLogic()
    {
        _defaultBlend = Director.DefaultBlend;
        Director.DefaultBlend = CameraBlend.Cut;
        SetFiring(true);
    }

    /// <summary>A motion camera that is left chosen stays live, and the gun goes on firing by itself.</summary>
    public void DisableMotionCamerasLogic()
    {
        Director.DefaultBlend = _defaultBlend;
        if (ActiveCameraIndex == 0)
            SetFiring(false);
    }

    // Otherwise the gun would fire by itself in all later levels.
    protected override void OnDestroy()
    {
        if (_isFiring)
            SetFiring(false);
    }

    private void SetFiring(bool isFiring)
    {
        _isFiring = isFiring;
        GlobalSettings.Autoshoot = isFiring;
    }

    private List<VirtualCamera> Load()
    {
        var chunk = Object.GetInParents<CoverPatternController>()!;
        var key = KeyOf(chunk.GetName());
        Log.Info("Find cameras prefab: " + key);
        if (!Asset.Exists(key))
        {
            Log.Info($"Motion cameras for level {chunk.GetName()} not found    ");
            return [];
        }

        var cameras = Asset.Require<Template>(key).Instantiate(Object).GetAllInChildren<VirtualCamera>();
        Log.Info("Motion cameras instantiated");
        foreach (var camera in cameras)
        {
            camera.Priority = CameraPriority.Motion;
            camera.Object.Get<HostageMotionCamera>()?.Bind(chunk.Agent.Object);
            camera.Object.SetActive(false);
        }

        return cameras;
    }
}
