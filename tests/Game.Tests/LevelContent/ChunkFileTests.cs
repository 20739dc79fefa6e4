/*
 * Pins down the binary form of a chunk, byte by byte, and how the reader treats odd and damaged
 * input. A file is written here as hex: a count and the objects, a count and the links, then the
 * extensions, which begin with a 16-bit count and the list of kinds and go on with the records of
 * each kind in that order. The constants supply a sound beginning and a curve, to which the tests
 * append what they examine, and Bytes turns the text into data. Reading may fail only with a
 * ChunkException.
 */
using Vantors.Content;
using Vantors.Game.Characters;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Rail;
using Vantors.Game.Presentation;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Tests.LevelContent;

public sealed class ChunkFileTests
{
    /// <summary>
    /// These four are little-endian 32-bit floats. Zero also serves as an integer count of 0, as at
    /// the end of OneObject, where it stands for the missing links.
    /// </summary>
    private const string One = "0000803F";
    private const string Two = "00000040";
    private const string Half = "0000003F";
    private const string Zero = "00000000";

    /// <summary>One nameless, empty object that is turned 90 degrees about x, and no links.</summary>
    private const string OneObject = $"01000000 0000 00 0000 {Zero}{Zero}{Zero} 8403 0000 0000 {One}{One}{One} {Zero}";

    /// <summary>
    /// The two wrap modes come first, then the number of keys, then for the one key four floats,
    /// the weight mode and two more floats. CurveData holds the same values and must be changed
    /// together with it.
    /// </summary>
    private const string Curve = $"02000000 08000000 01000000 {One} {Half} {Two} {Zero} 03000000 {Half} {Two}";

    private static readonly AnimationCurveData CurveData =
        new(WrapMode.Loop, WrapMode.ClampForever, [new KeyframeData(1, 0.5f, 2, 0, WeightMode.Both, 0.5f, 2)]);

    [Fact]
    public void Every_kind_has_its_index_and_its_bytes()
    {
        Expect(0, "0000", new PatternControllerExtensionData(0));
        Expect(1, $"0000 {Two} {Half}", new RoundPatternBoundsExtensionData(0, AdditionalDegree: 2, StartDirection: 0.5f));
        Expect(2, $"0000 {Half} 0000 01000000", new TutorialExtensionData(0, 0.5f, 0, TutorialType.Explosion));
        // The target 9 is accepted although the file has only object 0, whereas the record's own
        // object id is checked against the number of objects.
        Expect(2, $"0000 {Half} 0900 04000000", new TutorialExtensionData(0, 0.5f, TargetObject: 9, TutorialType.EnergySphere));
        Expect(3, "0000 01 00 00 01", new DifficultyEnemyEnablerData(0, true, false, false, true));
        Expect(4, $"0000 {Half} {One} 0B000000 07000000 03000000 {Two} 01 01000000 {Zero} {Half} {One} {Two}", new EnemyData(
            0, 0.5f, 1, EnemyIdleState.Sniper, EnemyAimShootState.Sniper, EnemyIdleState.Sit, 2, true, [new(0, 0.5f, 1, 2)]));
        Expect(5, $"0000 {Half} {One} {Two} {Curve} 01000000 0000", new PathSegmentData(0, 0.5f, 1, 2, CurveData, [0]));
        Expect(6, $"0000 {One} {Two} {Half} 64000000 01 {Zero} 09000000", new ExplosiveData(
            0, Radius: 1, Force: 2, Delay: 0.5f, Damage: 100, IsSequence: true, AgentRadius: 0, PoolItemType.BarrelExplosion));
        Expect(7, $"0000 {Two}", new RigidbodyData(0, 2));
        // Vectors are packed in signed 16-bit numbers, positions and scales in hundredths and
        // angles in tenths: 9600 is 150 and so 1.5, E7FF is -25 and so -0.25, 0F0E is 3599 and so
        // 359.9. FF7F, or 327.67, is the largest value that fits.
        Expect(8, "0000 01000000 01 9600 E7FF 0000 0F0E FFFF 0000 6400 C800 FF7F", new ChildTransformLinkData(
            0, [new(true, new(1.5f, -0.25f, 0), new(359.9f, -0.1f, 0), new(1, 2, 327.67f))]));
        Expect(9, $"0000 9600 E7FF 0000 {Curve} 01 00", new AirEnemyMovementData(0, new(1.5f, -0.25f, 0), CurveData, true, false));
        Expect(12, "0000", new HiddenData(0));
        Expect(13, $"0000 0000 {Two}", new CameraCartData(0, 0, 2));
        Expect(14, $"0000 01000000 {One}{Zero}{Zero} {Zero}{Two}{Zero} {Half}", new CameraPathData(
            0, [new(new(1, 0, 0), new(0, 2, 0), 0.5f)]));
        Expect(16, $"0000 {Zero}{Zero}{One} {Two} {Half}", new RigidbodyLauncherExtension.Data(0, Vector3.Forward, 2, 0.5f));
        Expect(19, $"0000 {Two}", new AcceleratorData(0, 2));
        Expect(20, "0000 03000000", new BossRageData(0, 3));
    }

    [Fact]
    public void The_events_on_a_giants_rail_add_missing_modifiers_and_pass_over_an_unknown_ability()
    {
        using var run = new Run(new RunOptions { DataFolder = "", Assets = GameContent.CreateCatalog() });
        // The kind 0F00 is 15, with one record for object 0.
        var bytes = Bytes($"{OneObject} 0100 0F00 01000000 0000 02000000 {Zero}{Two} {One}{Half}"
            + $"02000000 0000 0000 {Two} {Curve} 0000 0200 {One} {Curve} 01000000 0000 {Two}");
        var (file, mark) = (ChunkFile.Read(bytes), new SceneObject("Mark"));
        // The mark gets one speed modifier here, and two are expected after the write, so the
        // second one has to be added by WriteToTransforms.
        var roar = mark.Add<DestroyBossPathPoint>().Object.Add<DestroyBossSpeedModifier>().Object.Add<DestroyBossRoarPathAbility>();
        file.Extensions.WriteToTransforms([mark]);

        var paces = mark.GetAllInChildren<DestroyBossSpeedModifier>().Select(pace => (pace.TriggerPosition, pace.TargetSpeed));
        Assert.Equal([(2, 2), (3, 0.5f)], paces);
        Assert.Equal(2, roar.AbilityDuration);
        // Writing to the scene must not alter the records: the file still gives the same bytes,
        // including the ability that was passed over.
        Assert.Equal(bytes, file.ToBytes());
    }

    /// <summary>
    /// In the second case both kinds are listed before the first record, and the two blocks of
    /// records add up instead of one replacing the other. In the third, a negative count of records
    /// means none, and does not fail as a negative count of links does.
    /// </summary>
    [Theory]
    [InlineData("0100 0C00 01000000 0000 DEADBEEF", 1)] // bytes after the end
    [InlineData("0200 0C00 0C00 01000000 0000 01000000 0000", 2)] // a kind listed twice
    [InlineData("0100 0C00 FFFFFFFF", 0)] // a negative count of records
    [InlineData("0200 0A00 0C00 02 01000000 0000", 1)] // a cover set-up that is absent
    public void Odd_files_are_still_read(string extensions, int hidden) =>
        Assert.Equal(hidden, ChunkFile.Read(Bytes(OneObject + extensions)).Extensions.RecordsOf<HiddenData>().Count);

    /// <summary>
    /// The name length is stored in groups of seven bits. FFFFFFFF07 is the largest positive
    /// integer, so the data just ends too early, while FFFFFFFF0F is -1 and 8080808080 runs on past
    /// five bytes; both are refused as lengths. 0000C07F is NaN.
    /// </summary>
    [Theory]
    [InlineData("", "ends too early")]
    [InlineData("FFFFFF7F 0000", "count 2147483647 is impossible")]
    [InlineData("01000000 0000 FFFFFFFF07", "ends too early")]
    [InlineData("01000000 0000 FFFFFFFF0F", "length of a name")]
    [InlineData("01000000 0000 8080808080 00", "length of a name")]
    [InlineData("01000000 0100", "object id 1 is out of range")]
    [InlineData($"01000000 0000 00 0000 0000C07F {Zero}{Zero}", "not finite")]
    [InlineData($"{OneObject} 0100 1600", "kind 22 is out of range")]
    [InlineData($"{OneObject} 0100 0C00 01000000 0500", "object id 5 is out of range")]
    [InlineData($"{OneObject} 0100 0800 01000000 0000 FFFFFFFF", "count -1 is impossible")]
    public void A_bad_file_gives_one_clear_error(string hex, string problem) =>
        Assert.Contains(problem, Assert.Throws<ChunkException>(() => ChunkFile.Read(Bytes(hex))).Message);

    [Fact]
    public void No_cut_and_no_changed_byte_causes_anything_but_a_chunk_error()
    {
        // One record each of kinds 5 and 9 bring in nested counts, a curve, packed numbers and
        // flags, so that cuts and changes hit many sorts of field.
        var sound = Bytes($"{OneObject} 0200 0500 0900 01000000 0000 {Half}{One}{Two} {Curve} 01000000 0000"
            + $"01000000 0000 9600E7FF0000 {Curve} 0100");
        for (var at = 0; at < sound.Length; at++)
        {
            // The loop stops before the full length, so each prefix lacks at least one byte and
            // must fail.
            Assert.Throws<ChunkException>(() => ChunkFile.Read(sound[..at]));
            foreach (var value in (byte[])[0x01, 0x7F, 0xFF])
            {
                byte[] changed = [.. sound[..at], value, .. sound[(at + 1)..]];
                // A changed byte may still give a readable file, for instance with another
                // coordinate, so no exception at all is fine as well.
                Assert.True(Record.Exception(() => ChunkFile.Read(changed)) is null or ChunkException);
            }
        }
    }

    [Fact]
    public void A_value_beyond_sixteen_bits_is_refused_with_the_objects_name()
    {
        var file = new ChunkFile();
        file.Objects.Add(new ChunkTransformData { Name = "glider" });
        // In hundredths 1000 becomes 100000, far above 32767. Adding the record works; only
        // ToBytes refuses it, and it takes the name from the object with the record's id.
        file.Extensions.Add(new AirEnemyMovementData(0, new Vector3(1000), CurveData, false, false));

        Assert.Contains("\"glider\") has the value 1000", Assert.Throws<ChunkException>(file.ToBytes).Message);
    }

    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));

    /// <summary>
    /// Compares the writer with the expected bytes first, then reads those bytes and writes them
    /// again. A field that the reader lost or swapped would show in the second comparison. The
    /// payload starts with the object id, and the single record belongs to object 0.
    /// </summary>
    private static void Expect<T>(int kind, string payload, T record) where T : IChunkRecord<T>
    {
        var expected = Bytes($"{OneObject} 0100 {kind:X2}00 01000000 {payload}");
        var file = new ChunkFile();
        file.Objects.Add(new ChunkTransformData(0, "", 0, Vector3.Zero, new Vector3(90, 0, 0), Vector3.One));
        file.Extensions.Add(record);

        Assert.Equal(expected, file.ToBytes());
        Assert.Equal(expected, ChunkFile.Read(expected).ToBytes());
    }
}
