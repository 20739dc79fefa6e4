/*
 * Passes one piece of news to the running behaviours of a type, first on the collider's own
 * object, then on its body's object when that is another one.
 */
namespace Vantors.Engine.Collision;

/// <summary>Finds and calls the behaviours that speak for a collider: those on its object and on its body's object.</summary>
internal static class Listeners
{
    public static bool Exist<TListener>(Collider collider) where TListener : class =>
        (collider.Object.Get<TListener>() ?? collider.AttachedBody?.Object.Get<TListener>()) is not null;

    public static void Tell<TListener, TNews>(Collider collider, TNews news, Action<TListener, TNews> tell) where TNews : allows ref struct
    {
        // Looked up before any listener runs, since a listener may change what the collider is
        // attached to.
        var owner = collider.AttachedBody?.Object;
        TellObject(collider.Object, news, tell);
        if (owner is not null && owner != collider.Object)
            TellObject(owner, news, tell);
    }

    private static void TellObject<TListener, TNews>(SceneObject target, TNews news, Action<TListener, TNews> tell)
        where TNews : allows ref struct
    {
        // The count is read anew each turn, because a listener may add or remove behaviours.
        for (var i = 0; i < target.Behaviours.Count; i++)
        {
            var behaviour = target.Behaviours[i];
            if (behaviour is not TListener listener || !behaviour.IsRunning || !behaviour.Exists)
                continue;

            // A listener that throws is reported, and the ones after it still hear the news.
            try
            {
                tell(listener, news);
            }
            catch (Exception exception)
            {
                behaviour.Report(typeof(TListener).Name, exception);
            }
        }
    }
}
