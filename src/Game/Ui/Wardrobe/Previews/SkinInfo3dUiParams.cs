namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>How a preview stands on its stage, and what is still to be done to it there.</summary>
public sealed class SkinInfo3dUiParams(
    Vector3 position, Quaternion rotation, Vector3 scale, Func<SceneObject, Task>? initAction, Func<SceneObject, Task>? maskingAction)
{
    /// <summary>With <paramref name="isMask"/> the preview takes the materials that are meant for scrolling lists.</summary>
    public async Task SetParams(SceneObject target, bool isMask)
    {
        target.LocalPosition = position;
        target.LocalRotation = rotation;
        target.LocalScale = scale;
        if (initAction is not null)
            await initAction(target);

        // The screen may have been closed while the preview's parts were loading.
        if (isMask && maskingAction is not null && target.Exists)
            await maskingAction(target);
    }
}
