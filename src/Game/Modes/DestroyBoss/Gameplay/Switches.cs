using Vantors.Engine.Collision;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>Reports each time that it is enabled.</summary>
public sealed class EnabledAction : Behaviour
{
    public event Action? SwitchedOn;

    protected override void OnEnable() => SwitchedOn?.Invoke();
}

/// <summary>Switches its object off as the level starts, once everything on it has been set up.</summary>
public sealed class ObjectDisabler : Behaviour
{
    protected override void OnStart() => Object.SetActive(false);
}

/// <summary>Things that a trap switches on at one moment, and things that it switches off at one.</summary>
public abstract class SwitchGroup<T> : Behaviour
{
    public T[] ToEnable { get; init; } = [];

    public T[] ToDisable { get; init; } = [];

    public void Enable() => Array.ForEach(ToEnable, member => Switch(member, isOn: true));

    public void Disable() => Array.ForEach(ToDisable, member => Switch(member, isOn: false));

    protected abstract void Switch(T member, bool isOn);
}

/// <summary>Serves colliders and renderers too, which are behaviours like any other.</summary>
public sealed class ComponentGroup : SwitchGroup<Behaviour>
{
    protected override void Switch(Behaviour member, bool isOn) => member.Enabled = isOn;
}

/// <summary>Shows and hides whole objects.</summary>
public sealed class SceneObjectGroup : SwitchGroup<SceneObject>
{
    protected override void Switch(SceneObject member, bool isOn) => member.SetActive(isOn);
}

/// <summary>A body that is switched off is frozen where it is.</summary>
public sealed class RigidbodyGroup : SwitchGroup<RigidBody>
{
    protected override void Switch(RigidBody member, bool isOn)
    {
        member.IsKinematic = !isOn;
        member.UseGravity = isOn;
    }
}
