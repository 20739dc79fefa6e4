namespace Vantors.Engine.Screens;

/// <summary>Builds trees of widgets.</summary>
public static class Widgets
{
    extension(SceneObject target)
    {
        /// <summary>Makes this object a plain widget, as the root of a screen's template needs.</summary>
        public SceneObject Place(Placement placement, Placement? tall = null)
        {
            target.GetOrAdd<Widget>().Place(placement, tall);
            return target;
        }

        /// <summary>Adds a child that has a rectangle but no look.</summary>
        public SceneObject AddArea(string name, Placement placement, Placement? tall = null) =>
            target.AddChild(name).Place(placement, tall);

        /// <summary>Adds a child that carries the given widget.</summary>
        public T AddWidget<T>(string name, T widget, Placement placement, Placement? tall = null) where T : Widget
        {
            widget.Place(placement, tall);
            target.AddChild(name).Add(widget).Arrange();
            return widget;
        }
    }
}
