using Vantors.Engine.Drawing;
using Vantors.Game.Characters;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>
/// Those who stand before the shooter in a replay. They are left out as a whole: the camera's near plane would cut them open.
/// </summary>
internal sealed class Bystanders
{
    private const float Room = 1.2f;

    /// <summary>The shooter himself is not so far before his muzzle.</summary>
    private const float ShooterRoom = 0.6f;

    private readonly List<Behaviour> _hidden = [];

    public void HideBetween(Vector3 eye, Vector3 muzzle)
    {
        var line = muzzle - eye;
        foreach (var character in Scene.FindAll<Killable>())
        {
            var offset = character.Center - eye;
            var depth = Vector3.Dot(offset, line.Normalized);
            if (depth > -Room && depth < line.Length() - ShooterRoom && (offset - line.Normalized * depth).Length() < Room)
                Hide(character);
        }
    }

    public void Show()
    {
        foreach (var part in _hidden.Where(part => part.Object.Exists))
            part.Enabled = true;
        _hidden.Clear();
    }

    private void Hide(Killable character)
    {
        foreach (var part in character.Object.GetAllInChildren<IDrawable>().OfType<Behaviour>().Where(part => part.Enabled))
        {
            part.Enabled = false;
            _hidden.Add(part);
        }
    }
}
