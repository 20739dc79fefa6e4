using Vantors.Engine.Collision;

namespace Vantors.Game.Modes.Cover.Hostages;

/// <summary>A volume that switches parts of the scene whenever a running hostage enters it.</summary>
public sealed class AgentTriggerActivator : Behaviour, ITriggerListener
{
    public List<Behaviour> ComponentsToDisable { get; init; } = [];

    public List<Behaviour> ComponentsToEnable { get; init; } = [];

    public List<SceneObject> ObjectsToDisable { get; init; } = [];

    public List<SceneObject> ObjectsToEnable { get; init; } = [];

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.RunningAgent)
            return;

        ComponentsToDisable.ForEach(part => part.Enabled = false);
        ComponentsToEnable.ForEach(part => part.Enabled = true);
        ObjectsToDisable.ForEach(target => target.SetActive(false));
        ObjectsToEnable.ForEach(target => target.SetActive(true));
    }
}
