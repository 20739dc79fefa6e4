namespace Vantors.Game.Presentation.Cameras;

/// <summary>The parameters of the camera's and the helicopter's animators in a classic level.</summary>
public static class RigParameters
{
    // Triggers of both
    public const string Start = "Start";
    public const string NextChunk = "NextChunk";

    // Triggers of the camera
    public const string Kill = "Kill";
    public const string ShopIn = "ShopIn";
    public const string ShopOut = "ShopOut";
    public const string CharacterIn = "CharacterIn";
    public const string CharacterIn43 = "CharacterIn43";
    public const string CharacterOut = "CharacterOut";
    public const string HelicopterIn = "HelicopterIn";
    public const string HelicopterIn43 = "HelicopterIn43";
    public const string HelicopterOut = "HelicopterOut";

    /// <summary>From 0 for the normal view to 1 for the zoomed one.</summary>
    public const string Blend = "Blend";

    public const string Cottages = "Cottages";

    public const string Street = "Street";

    public const string Aspect43 = "Aspect43";

    /// <summary>The window's shape, as <see cref="WindowShapeFeed"/> gives it.</summary>
    public const string WindowShape = "WindowShape";

    /// <summary>1 while the screens are laid out in two columns, else 0.</summary>
    public const string WideLayout = "WideLayout";
}
