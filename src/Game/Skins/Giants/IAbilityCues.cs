namespace Vantors.Game.Skins.Giants;

/// <summary>Hears what the clips of a boss's skin say about the running ability. The skin finds it below its wearer.</summary>
public interface IAbilityCues
{
    void TriggerAbility(int value);

    void CancelAbility();
}
