namespace Vantors.Engine.Navigation;

/// <summary>A box that cuts a hole into the walkable surface for as long as it is enabled.</summary>
public sealed class NavObstacle : Behaviour, INavIgnored
{
    /// <summary>How far, in metres, a corner may move before the hole is cut anew.</summary>
    private const float Play = 0.25f;

    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>Where the hole is.</summary>
    internal NavBlock Block { get; private set; }

    private static NavWorld World => Run.State<NavWorld>();

    private NavBlock Present => NavBlock.On(Object, Center, Size, isFloor: false);

    protected override void OnEnable()
    {
        World.Obstacles.Add(this);
        Carve();
    }

    protected override void OnUpdate()
    {
        var (now, before) = (Present.Bounds, Block.Bounds);
        if (Vector3.Distance(now.Min, before.Min) < Play && Vector3.Distance(now.Max, before.Max) < Play)
            return;

        World.Recarve(before);
        Carve();
    }

    protected override void OnDisable()
    {
        World.Obstacles.Remove(this);
        World.Recarve(Block.Bounds);
    }

    private void Carve()
    {
        Block = Present;
        World.Recarve(Block.Bounds);
    }
}
