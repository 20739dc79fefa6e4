namespace Vantors.Game.Services;

/// <summary>What a mode changes about the way its characters move, for as long as its game runs.</summary>
public interface IMotionService
{
    void Init();

    void DeInit();
}
