namespace Vantors.Content.ChunkSources.Cover;

/// <summary>How a kind of chase is watched, unless its source says otherwise.</summary>
/// <param name="Rail">The template of the level's camera.</param>
/// <param name="Set">The camera set's place in the cover mode's links.</param>
/// <param name="Offset">From the hostage, in route space.</param>
/// <param name="Lead">How far the subject slides from the picture's middle as the run heads left, right, up and down.</param>
/// <param name="Lag">The seconds by which the camera takes a corner after the hostage, to keep the chasers in view.</param>
internal sealed record ChaseView(string Rail, int Set, Vector3 Offset, (float, float, float, float) Lead, float Lag = 0)
{
    /// <summary>Steep enough to see over the hostage's head, and to shoot, a chaser who is two steps behind.</summary>
    public static readonly ChaseView Crowd = new("CoverRail", Set: 0, new(8.4f, 9.4f, -7.8f), (0.02f, 0.23f, 0.12f, 0.29f), Lag: 1.2f);

    /// <summary>From lower down and farther ahead, so that the giant towers over the hostage and both fit the picture.</summary>
    public static readonly ChaseView Giant = new("GiantChaseRail", Set: 1, new(13.5f, 5.6f, -7.5f), (0, -0.07f, 0, 0));
}
