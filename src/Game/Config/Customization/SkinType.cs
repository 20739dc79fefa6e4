namespace Vantors.Game.Config.Customization;

/// <summary>Which part of the body an outfit part dresses.</summary>
public enum SkinType
{
    Head = 0,
    Body = 1,
    Legs = 2,
}
