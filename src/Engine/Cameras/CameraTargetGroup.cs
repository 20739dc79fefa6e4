namespace Vantors.Engine.Cameras;

/// <summary>
/// Keeps its object in the middle of several others, for a camera to look at. A member draws the middle toward it by its weight, so
/// one that fades in from 0 moves the picture without a jump.
/// </summary>
public sealed class CameraTargetGroup : Behaviour
{
    private readonly OrderedDictionary<SceneObject, (float Weight, float Radius)> _members = [];

    protected internal override int Order => CameraDirector.LateOrder - 2;

    /// <summary>A member's weight; 0 for a stranger, for whom setting it does nothing.</summary>
    public float this[SceneObject member]
    {
        get => _members.GetValueOrDefault(member).Weight;
        set
        {
            if (_members.TryGetValue(member, out var known))
                _members[member] = known with { Weight = value };
        }
    }

    public void Add(SceneObject member, float weight, float radius) => _members[member] = (weight, radius);

    public void Remove(SceneObject member) => _members.Remove(member);

    protected override void OnLateUpdate()
    {
        var (sum, total, heaviest) = (Vector3.Zero, 0f, 0f);
        foreach (var (member, (weight, _)) in _members)
        {
            if (member.Exists)
            {
                sum += member.Position * weight;
                total += weight;
                heaviest = MathF.Max(heaviest, weight);
            }
        }

        if (total > 0)
            Object.Position = MiddleOfBounds(sum / total, heaviest);
    }

    /// <summary>A lighter member counts as smaller, and as nearer to the centre of weight.</summary>
    private Vector3 MiddleOfBounds(Vector3 centre, float heaviest)
    {
        var (least, most) = (centre, centre);
        foreach (var (member, (weight, radius)) in _members)
        {
            var share = member.Exists ? weight / heaviest : 0;
            var (place, reach) = (Vector3.Lerp(centre, member.Position, share), new Vector3(radius * share));
            least = Vector3.Min(least, place - reach);
            most = Vector3.Max(most, place + reach);
        }

        return (least + most) / 2;
    }
}
