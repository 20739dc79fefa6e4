using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes;

/// <summary>The paths of the kill cameras. Each curve runs over the replay, from 0 to 1.</summary>
internal static class Replays
{
    public static void Register(AssetCatalog catalog)
    {
        // Close behind the bullet and clear of the helicopter's nose, then falling back and aside to see the victim whole: about two
        // seconds in all.
        catalog.AddTemplate(KillEnemyCameraAnimator.TemplateKey, root => root.Add(new KillEnemyCameraAnimator
        {
            ForwardCurve = AnimationCurve.Smooth((0, -1.5f), (0.09f, -1.7f), (0.2f, -3.5f), (0.36f, -4.4f), (1, -5)),
            RightCurve = AnimationCurve.Smooth((0, 0.9f), (0.05f, 0.95f), (0.12f, 0.55f), (1, 0.7f)),
            UpCurve = AnimationCurve.Smooth((0, 0.15f), (0.1f, 0.4f), (0.24f, 0.9f), (1, 1.15f)),
            StandCurve = AnimationCurve.Smooth((0.08f, 0), (0.18f, 0.25f), (0.4f, 0.85f), (1, 1)),
            NearClipCurve = AnimationCurve.EaseInOut((0.06f, 0.3f), (0.2f, 1.5f), (0.36f, 2.2f)),
            TimescaleCurve = AnimationCurve.EaseInOut((0, 0.1f), (0.08f, 0.16f), (0.18f, 0.2f), (0.36f, 0.55f), (1, 0.85f)),
            TargetCurve = AnimationCurve.EaseInOut((0.6f, 0), (0.9f, 1)),
            TimeAfterKill = 0.68f,
        }));

        // Off with the bullet, the crowd in view, then far back and up, to see all of it fly.
        catalog.AddTemplate(KillEnemyCameraAnimator.CoverTemplateKey, root => root.Add(new KillEnemyCameraAnimator
        {
            ForwardCurve = AnimationCurve.Smooth((0, -0.45f), (0.06f, -2), (0.12f, -2.8f), (0.3f, -6), (1, -7)),
            RightCurve = AnimationCurve.Smooth((0, 1), (0.06f, 0.55f), (0.2f, 0.8f), (1, 1.6f)),
            UpCurve = AnimationCurve.EaseInOut((0, 0.3f), (0.3f, 0.6f), (1, 1.2f)),
            StandCurve = AnimationCurve.Smooth((0, 0), (0.12f, 0.1f), (0.4f, 0.8f), (1, 1)),
            NearClipCurve = AnimationCurve.EaseInOut((0.1f, 0.3f), (0.34f, 2)),
            TimescaleCurve = AnimationCurve.EaseInOut((0, 0.14f), (0.2f, 0.2f), (0.4f, 0.4f), (1, 0.75f)),
            TargetCurve = AnimationCurve.EaseInOut((0.3f, 0), (0.6f, 1)),
            TimeAfterKill = 0.8f,
        }));

        // Up to the shooter, who must be larger than anybody else, and home along the line of the shot, which is clear. Then aside, to see
        // it arrive. Against a shield, down and home again.
        catalog.AddTemplate(KillCameraAnimator.TemplateKey, root => root.Add(new KillCameraAnimator
        {
            ForwardCurve = AnimationCurve.EaseInOut((0, 0), (0.09f, 0.82f), (0.17f, 0.84f), (0.4f, 0.08f), (0.92f, 0)),
            LeftCurve = AnimationCurve.EaseInOut((0, 0), (0.09f, 0.6f), (0.3f, 0.6f), (0.6f, 3.6f), (0.9f, 4)),
            CutawayCurve = AnimationCurve.EaseInOut((0.04f, 0), (0.08f, 0.75f), (0.26f, 0.75f), (0.29f, 0)),
            DuckCurveShield = AnimationCurve.Smooth((0, 0), (0.3f, 1.9f), (0.55f, 1.7f), (0.95f, 0)),
            LookAtCurve = AnimationCurve.EaseInOut((0, 1), (0.08f, 0)),
            LookAtCurveShield = AnimationCurve.Smooth((0, 1), (0.1f, 0.4f), (0.28f, 0.55f), (0.6f, 0.7f), (0.92f, 1)),
            TimescaleCurve = AnimationCurve.EaseInOut((0, 0.14f), (0.08f, 0.08f), (0.16f, 0.08f), (0.3f, 0.42f), (0.9f, 0.22f)),
            TimescaleCurveShield = AnimationCurve.EaseInOut((0, 0.4f), (0.3f, 0.45f), (0.6f, 0.34f), (0.85f, 0.24f), (1, 0.4f)),
        }));
    }
}
