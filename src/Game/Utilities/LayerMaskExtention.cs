namespace Vantors.Game.Utilities;

/// <summary>Questions to a mask of layers.</summary>
public static class LayerMaskExtention
{
    /// <summary>Whether a mask of <see cref="LayerMaskCustom"/> holds a layer.</summary>
    public static bool Contains(this int mask, int layer) => (mask & 1 << layer) != 0;
}
