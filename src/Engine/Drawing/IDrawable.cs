namespace Vantors.Engine.Drawing;

/// <summary>A behaviour that can be seen. While it runs it is asked for its meshes, sprites and lamps for each picture.</summary>
public interface IDrawable
{
    /// <summary>May be called more than once in a frame, and never in a game without a picture, so it must not advance anything.</summary>
    void Draw(DrawList list);
}
