namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A prop that only another element wakes.</summary>
public sealed class RigidbodyScriptActivated : RigidbodyActivatedBase
{
    public void DoActivate() => Activate();
}
