namespace Vantors.Content.Characters.Moves;

/// <summary>Puts other legs under a stance, or lets it breathe, kick and reel. A phase runs 0..1 over the movement.</summary>
internal static class Postures
{
    private const float Ground = Anatomy.AnkleHeight;

    /// <summary>A sine that runs through whole rounds in one loop.</summary>
    public static float Wave(float phase, int rounds = 1, float lag = 0) => Mathx.Sin(360 * (phase * rounds - lag));

    /// <summary>Rises to 1 at the peak, and eases back to 0.</summary>
    public static float Jolt(float phase, float peak) =>
        phase < peak ? Ease.OutQuad.At(phase / peak) : 1 - Ease.InOutSine.At((phase - peak) / (1 - peak));

    extension(Stance stance)
    {
        public Stance Kneeling() => stance with
        {
            Hips = new(0, 0.49f, -0.04f),
            HipsAngles = new(0, 12, 0),
            KneeSpread = 0.2f,
            FootL = new(-0.18f, Ground, 0.3f),
            FootR = new(0.12f, 0.19f, -0.36f),
            ToesR = 62,
        };

        public Stance Squatting() => stance with
        {
            Hips = new(0, 0.38f, -0.12f),
            HipsAngles = new(14, 0, 0),
            ChestAngles = new(20, 0, 0),
            KneeSpread = 0.55f,
            FootL = new(-0.2f, Ground, 0.08f),
            FootR = new(0.2f, Ground, 0.05f),
        };

        /// <summary>On a crate or a chair.</summary>
        public Stance Sitting() => stance with
        {
            Hips = new(0, 0.52f, -0.06f),
            HipsAngles = new(-6, 0, 0),
            KneeSpread = 0.35f,
            FootL = new(-0.2f, Ground, 0.38f),
            FootR = new(0.21f, Ground, 0.28f),
        };

        /// <summary>On the floor of the cabin, with the legs out of the door, which lies in the direction of the yaw.</summary>
        public Stance InDoor(float yaw, float phase) => stance with
        {
            Hips = stance.Hips with { Y = stance.Hips.Y - 0.64f },
            HipsAngles = new(-6, yaw, 0),
            KneeSpread = 0.15f,
            FootL = Quaternion.Yaw(yaw) * new Vector3(-0.15f, -0.27f, 0.41f + 0.05f * Wave(phase)),
            ToesL = 14 - 8 * Wave(phase),
            FootR = Quaternion.Yaw(yaw) * new Vector3(0.17f, -0.28f, 0.36f - 0.05f * Wave(phase, lag: 0.15f)),
            ToesR = 22 + 8 * Wave(phase),
        };

        /// <summary>Two breaths and one shift of weight; the hands trail a little behind.</summary>
        public Stance Breathing(float phase, float amount = 1)
        {
            var (breath, trail, shift) = (Wave(phase, 2) * amount, Wave(phase, 2, 0.15f) * amount, Wave(phase) * amount);
            return stance.Nudged(new Vector3(0, 0.012f * trail, 0), 2.5f * trail) with
            {
                Hips = stance.Hips + new Vector3(0.025f * shift, 0.01f * (breath - 1), 0),
                HipsAngles = stance.HipsAngles + new Vector3(0, 0, 2.5f * shift),
                ChestAngles = stance.ChestAngles + new Vector3(-2 * breath, 0, -1.5f * shift),
                HeadAngles = stance.HeadAngles + new Vector3(-1.5f * trail, 0, 2 * shift),
            };
        }

        /// <summary>Looks to one side, lingers, and looks to the other.</summary>
        public Stance Watching(float phase, float degrees)
        {
            var turn = Vector3.Up * degrees * MathF.Tanh(3 * Wave(phase, lag: 0.1f) * MathF.Abs(Wave(phase, lag: 0.1f)));
            return stance with { HeadAngles = stance.HeadAngles + turn, ChestAngles = stance.ChestAngles + turn / 5 };
        }

        public Stance Recoiling(float phase, float kick)
        {
            var (gun, body) = (Jolt(phase, 0.12f) * kick, Jolt(phase, 0.25f) * kick);
            return stance.Nudged(new Vector3(0, 0.04f, -0.11f) * gun, 13 * gun) with
            {
                Hips = stance.Hips + Vector3.Back * 0.03f * body,
                ChestAngles = stance.ChestAngles + new Vector3(-8, 4, 0) * body,
                HeadAngles = stance.HeadAngles + Vector3.Left * 6 * body,
            };
        }

        /// <summary>Thrown back by a blow, arms flying, and wobbling upright again.</summary>
        public Stance Reeling(float phase)
        {
            var (blow, wobble) = (Jolt(phase, 0.2f), Wave(phase, 2) * (1 - phase));
            return stance.Nudged(new Vector3(0, 0.24f, -0.08f) * blow, 35 * blow) with
            {
                Hips = stance.Hips + new Vector3(0.03f * wobble, -0.05f * blow, -0.13f * blow),
                ChestAngles = stance.ChestAngles + new Vector3(-24 * blow, 10 * wobble, 7 * wobble),
                HeadAngles = stance.HeadAngles + new Vector3(-30 * Jolt(phase, 0.3f), 22 * wobble, -14 * wobble),
                HandL = Vector3.Lerp(stance.HandL, new Vector3(-0.62f, 0.62f, 0), blow),
                ToesL = stance.ToesL - 22 * blow,
                IsScared = true,
            };
        }

        /// <summary>Moves both hands, and lifts the muzzles by some degrees.</summary>
        private Stance Nudged(Vector3 shift, float lift) => stance with
        {
            HandR = stance.HandR + shift,
            HandL = stance.HandL + shift,
            GunR = stance.GunR + Vector3.Left * lift,
            GunL = stance.GunL + Vector3.Left * lift,
        };
    }
}
