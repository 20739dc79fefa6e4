/*
 * Creates price wrappers and holds each one in a shared list until it raises Finished. The handler
 * then unsubscribes and removes that wrapper, so Waiting shows just the labels whose prices are
 * still open.
 */
using Vantors.Engine.Screens;

namespace Vantors.Game.Economy.Purchases;

/// <summary>Keeps the price labels that are waiting for the store.</summary>
public static class PriceTextHelper
{
    public static IReadOnlyList<PriceTextWrapper> Waiting => PriceTextWrappers;

    private static List<PriceTextWrapper> PriceTextWrappers => Run.State<List<PriceTextWrapper>>();

    public static PriceTextWrapper CreatePriceTextWrapper(Label text, string purchaseId)
    {
        var wrapper = new PriceTextWrapper(text, purchaseId);
        wrapper.Finished += OnPriceTextWrapperFinishedUpdating;
        PriceTextWrappers.Add(wrapper);
        return wrapper;
    }

    private static void OnPriceTextWrapperFinishedUpdating(PriceTextWrapper wrapper)
    {
        wrapper.Finished -= OnPriceTextWrapperFinishedUpdating;
        PriceTextWrappers.Remove(wrapper);
    }
}
