namespace Vantors.Engine.Animation;

/// <summary>Mixes the two motions between which a parameter lies. The motions are spread evenly over 0..1.</summary>
public sealed class Blend(string parameter, params Motion[] motions) : Motion
{
    internal override IEnumerable<Pose> Poses => motions.SelectMany(motion => motion.Poses);

    internal override ISampler Bake(AnimatorController controller, Pose? rest) =>
        new Sampler(controller.Channels, controller.Declare(parameter), Array.ConvertAll(motions, motion => motion.Bake(controller, rest)));

    private sealed class Sampler(Channel[] channels, int parameter, ISampler[] members) : ISampler
    {
        /// <summary>A member with less of a share than this is not worth sampling.</summary>
        private const float Negligible = 1e-3f;

        public (float Length, bool Loops) Timing(float[] parameters) => members[(int)MathF.Round(Place(parameters))].Timing(parameters);

        public void Sample(float time, float[] parameters, Span<Vector4> pose)
        {
            var place = Place(parameters);
            var lower = (int)(place + Negligible);
            members[lower].Sample(time, parameters, pose);
            if (place - lower < Negligible)
                return;

            Span<Vector4> upper = stackalloc Vector4[pose.Length];
            members[lower + 1].Sample(time, parameters, upper);
            channels.Mix(pose, upper, place - lower);
        }

        private float Place(float[] parameters) => Mathx.Clamp01(parameters[parameter]) * (members.Length - 1);
    }
}
