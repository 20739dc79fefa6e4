namespace Vantors.Engine.Drawing.Effects;

/// <summary>Draws a band along the way that its object has come, which narrows and fades with age.</summary>
public sealed class TrailRenderer : Behaviour, IDrawable
{
    private const int MostPoints = 64;

    private readonly List<(Vector3 Position, float Time)> _points = new(MostPoints);

    /// <summary>For how many seconds of game time a place stays part of the trail.</summary>
    public float Lifetime { get; set; } = 0.2f;

    public float Width { get; set; } = 0.1f;

    public Color Color { get; set; } = Color.White;

    /// <summary>From 0 to 1, how white its core glows.</summary>
    public float Heat { get; set; }

    /// <summary>Without it the trail stays where it is and fades. Switched on, it begins at the object's present place.</summary>
    public bool Emitting
    {
        get;
        set
        {
            if (value && !field)
                Clear();
            field = value;
        }
    } = true;

    /// <summary>After everything that may move its object.</summary>
    protected internal override int Order => int.MaxValue;

    /// <summary>Begins anew at the object's present place; call it after a jump.</summary>
    public void Clear()
    {
        _points.Clear();
        if (IsRunning)
            _points.Add((Object.Position, Time.Now));
    }

    public void Draw(DrawList list)
    {
        Span<RibbonPoint> ribbon = stackalloc RibbonPoint[_points.Count];
        for (var i = 0; i < ribbon.Length; i++)
        {
            var (position, time) = _points[i];

            // The tail creeps from the oldest point towards the next, and does not jump.
            if (i == 0 && ribbon.Length > 1)
                position = Vector3.Lerp(position, _points[1].Position, Mathx.InverseLerp(time, _points[1].Time, Time.Now - Lifetime));

            var freshness = Mathx.InverseLerp(Time.Now - Lifetime, Time.Now, time);
            ribbon[i] = new RibbonPoint(position, Width / 2 * MathF.Sqrt(freshness), Color.WithAlpha(Color.A * freshness));
        }

        list.Sprites.AddRibbon(ribbon, Heat);
    }

    protected override void OnLateUpdate()
    {
        while (_points.Count >= MostPoints || (_points.Count > 1 && _points[1].Time < Time.Now - Lifetime))
            _points.RemoveAt(0);

        if (!Emitting || (_points is [.., var last] && last.Position == Object.Position))
            return;

        // In slow motion the newest point moves on with the object, or a trail would need hundreds.
        if (_points is [.., var before, var newest] && newest.Time - before.Time < 2 * Lifetime / MostPoints)
            _points.RemoveAt(_points.Count - 1);
        _points.Add((Object.Position, Time.Now));
    }

    protected override void OnDisable() => _points.Clear();
}
