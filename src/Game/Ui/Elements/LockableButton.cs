using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Elements;

/// <summary>A button that shows a lock in place of its icon and text while it cannot be used.</summary>
public sealed class LockableButton : Behaviour
{
    public required SceneObject Lock { get; init; }

    public required SceneObject Text { get; init; }

    public required SceneObject Icon { get; init; }

    public Button Button => field ??= Object.Require<Button>();

    public void SetLocked(bool locked)
    {
        Button.Interactable = !locked;
        Lock.SetActive(locked);
        Icon.SetActive(!locked);
        Text.SetActive(!locked);
    }
}
