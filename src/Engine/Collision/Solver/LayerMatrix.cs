/*
 * Holds a bit mask of colliding layers for each of 32 layers, which Set replaces as a whole.
 */
namespace Vantors.Engine.Collision.Solver;

/// <summary>Which layers push each other.</summary>
internal sealed class LayerMatrix
{
    private readonly int[] _masks = [.. Enumerable.Repeat(Physics.AllLayers, 32)];

    public int MaskOf(int layer) => _masks[layer];

    public bool Collide(int layer, int otherLayer) => (_masks[layer] >> otherLayer & 1) != 0;

    public void Set(ReadOnlySpan<(int Mask, int OtherMask)> pairs)
    {
        Array.Clear(_masks);
        foreach (var (mask, otherMask) in pairs)
        {
            // Written both ways to stay symmetric: (0b01, 0b10) gives layer 0 the mask 0b10 and
            // layer 1 0b01.
            for (var layer = 0; layer < _masks.Length; layer++)
                _masks[layer] |= (mask >> layer & 1) * otherMask | (otherMask >> layer & 1) * mask;
        }
    }
}
