/*
 * Ties a panel's buttons to the MotionCameras component of the current cover chunk. On start it
 * finds or adds that component, switches its filming logic on and builds one list button per
 * camera. Clicks only change the component's active index, and OnUpdate reads that index back to
 * colour the list, so the arrows and the list stay in step. Closing switches the filming logic off
 * again, then destroys the panel.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Services;

namespace Vantors.Game.Debugging.Filming;

/// <summary>The browser of a chase's motion cameras. While it is open the game runs in slow motion and fires by itself.</summary>
public sealed class MotionCamerasUI : Behaviour
{
    private static readonly Color NotSelectedColor = new(0.6f, 0.6f, 0.6f);
    private static readonly Color SelectedColor = Color.Hex(0x9CBC64);

    private readonly List<Button> _cameraButtons = [];
    private MotionCameras _motionCameras = null!;

    public required Button CloseButton { get; init; }
    public required Button PreviousCameraButton { get; init; }
    public required Button NextCameraButton { get; init; }
    public required SceneObject ListContent { get; init; }
    public required Template ListItemPrototype { get; init; }

    protected override void OnStart()
    {
        var chunk = CoverPatternController.Current.Object;
        // A component that is already there is reused, with its loaded cameras and chosen index.
        _motionCameras = chunk.GetInChildren<MotionCameras>() ?? chunk.Add<MotionCameras>();
        _motionCameras.EnableMotionCamerasLogic();
        CloseButton.Clicked += OnClose;
        PreviousCameraButton.Clicked += _motionCameras.PreviousCamera;
        NextCameraButton.Clicked += _motionCameras.NextCamera;
        // The prepended "default" takes index 0, the level's own camera. Two motion cameras thus
        // give three buttons, numbered 0 to 2, as SetCameraIndex counts them.
        foreach (var (index, name) in _motionCameras.Cameras.Select(camera => camera.Object.Name).Prepend("default").Index())
            AddListItem(index, name);
        EventBus.Dispatch(new MotionCamerasUIShown());
    }

    protected override void OnUpdate()
    {
        for (var index = 0; index < _cameraButtons.Count; index++)
        {
            // Read from the component rather than set on click, because the previous and next
            // buttons change the index without passing through this class.
            var isSelected = index == _motionCameras.ActiveCameraIndex;
            _cameraButtons[index].Interactable = !isSelected;
            _cameraButtons[index].Object.Require<Image>().Color = isSelected ? SelectedColor : NotSelectedColor;
        }
    }

    private void AddListItem(int index, string name)
    {
        var button = ListItemPrototype.Instantiate(ListContent).Require<Button>();
        button.Object.Name = button.Object.GetInChildren<Label>()!.Text = name;
        button.Clicked += () => _motionCameras.SetCameraIndex(index);
        _cameraButtons.Add(button);
    }

    private void OnClose()
    {
        _motionCameras.DisableMotionCamerasLogic();
        EventBus.Dispatch(new MotionCamerasUIClosed());
        Object.Destroy();
    }

    public sealed record MotionCamerasUIShown : GameEvent;

    public sealed record MotionCamerasUIClosed : GameEvent;
}
