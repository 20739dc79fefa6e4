/*
 * Breaks a glass pane into shards and drives their fade for a second. Shots and blasts arrive
 * through the base class and pass only while the pane is active and whole; a hard contact goes
 * straight to BreakBy, without asking whether the pane is active. Either way the base class swaps
 * the sheet for its pieces and calls Scatter, which starts the timer that OnUpdate runs down.
 */
using Vantors.Engine.Collision;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Panes;

/// <summary>A pane of glass. It also breaks when a heavy body is thrown against it.</summary>
public sealed class GlassDestroyer : PaneDestroyer, IContactListener
{
    private const float BreakAnimationLength = 1;

    private List<GlassPiece> _pieces = [];
    private bool _isActive;
    private float _breakAnimationTime;

    public float ImpulseThreshold { get; init; } = 50;

    public Template? BreakParticles { get; init; }

    protected override bool CanBreak => _isActive && !IsBroken;

    public Vector3 GetCenter() => HitCollider.Bounds.Center;

    /// <summary>Says whether shots and blasts break the pane.</summary>
    public void SetActive(bool isActive) => _isActive = isActive;

    public void ShowBreakParticles(Vector3 point) => BreakParticles?.Instantiate(point, Quaternion.Identity);

    public void OnContactEnter(Contact contact)
    {
        if (!IsBroken && contact.Impulse.Length() > ImpulseThreshold && contact.Other.Object.Layer != Layers.Soft)
            BreakBy(contact.Impulse.Length(), contact.Points[0], contact.Impulse.Normalized);
    }

    protected override void OnCreate()
    {
        _pieces = PiecesRoot.GetAllInChildren<GlassPiece>();
        if (!GlobalSettings.PerformanceHalfPieces)
            return;

        // Half the count, rounded down, is kept: of 5 pieces the even indexes are 0, 2 and 4, and
        // Take(2) leaves 0 and 2.
        var kept = _pieces.Where((_, index) => index % 2 == 0).Take(_pieces.Count / 2).ToList();
        foreach (var spare in _pieces.Except(kept))
            spare.Object.SetActive(false);
        _pieces = kept;
    }

    protected override void OnUpdate()
    {
        // Once the second is over, the shards stay at the opacity they have reached.
        if (_breakAnimationTime <= 0)
            return;

        _breakAnimationTime -= Time.Delta;
        foreach (var piece in _pieces)
            piece.UpdateBreak(Time.Delta);
    }

    protected override void Scatter(float impulse, Vector3 center, float radius, ForceMode mode)
    {
        _breakAnimationTime = BreakAnimationLength;
        foreach (var piece in _pieces)
            piece.Explode(impulse, center, radius, mode);
    }
}
