using System.Buffers.Binary;
using System.Text;

namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Reads the little-endian values of a chunk file, and trusts none of its counts or ids.</summary>
public sealed class ChunkReader(byte[] bytes)
{
    private const int LongestLengthPrefix = 5;

    private int _position;

    /// <summary>Object ids must stay below this.</summary>
    public int ObjectCount { get; set; }

    private int BytesLeft => bytes.Length - _position;

    public bool ReadBool() => ReadByte() != 0;

    public byte ReadByte() => Take(1)[0];

    public ushort ReadUInt16() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));

    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    public float ReadSingle() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));

    public Vector3 ReadVector()
    {
        var vector = new Vector3(ReadSingle(), ReadSingle(), ReadSingle());
        return Vector3.AllWhereAllBitsSet(Vector3.IsFinite(vector)) ? vector : throw Error($"the vector {vector} is not finite");
    }

    /// <summary>Three 16-bit numbers, each counting steps of one over <paramref name="multiplier"/>.</summary>
    public Vector3 ReadScaled(float multiplier) => new Vector3((short)ReadUInt16(), (short)ReadUInt16(), (short)ReadUInt16()) / multiplier;

    public string ReadString() => Encoding.UTF8.GetString(Take(ReadLengthPrefix()));

    public ushort ReadId() => CheckId(ReadUInt16());

    public List<ushort> ReadIds() => ReadList(reader => reader.ReadId());

    public ushort CheckId(ushort id) =>
        id < ObjectCount ? id : throw Error($"object id {id} is out of range: the chunk has {ObjectCount} objects");

    /// <summary>The count of a list, where a negative one means none.</summary>
    public int ReadCount() => CheckCount(Math.Max(0, ReadInt32()));

    /// <summary>A count and that many items; a negative count means none.</summary>
    public List<T> ReadList<T>(Func<ChunkReader, T> read) => ReadItems(ReadCount(), read);

    /// <summary>A count and that many items; a negative count is an error.</summary>
    public List<T> ReadArray<T>(Func<ChunkReader, T> read) => ReadItems(CheckCount(ReadInt32()), read);

    /// <summary>The list grows as its items arrive, so a count that lies costs no memory.</summary>
    public List<T> ReadItems<T>(int count, Func<ChunkReader, T> read)
    {
        var items = new List<T>();
        while (items.Count < count)
            items.Add(read(this));
        return items;
    }

    public ChunkException Error(string problem) => new($"at byte {_position}, {problem}");

    private int CheckCount(int count) =>
        count >= 0 && count <= BytesLeft ? count : throw Error($"the count {count} is impossible: {BytesLeft} bytes are left");

    /// <summary>Seven bits to the byte, the lowest first; the eighth bit says that more follow.</summary>
    private int ReadLengthPrefix()
    {
        var length = 0L;
        for (var i = 0; i < LongestLengthPrefix; i++)
        {
            var next = ReadByte();
            length |= (next & 0x7FL) << (7 * i);
            if (next < 0x80 && length <= int.MaxValue)
                return (int)length;
        }

        throw Error("the length of a name is malformed");
    }

    private ReadOnlySpan<byte> Take(int count)
    {
        if (count > BytesLeft)
            throw Error("the data ends too early");

        _position += count;
        return bytes.AsSpan(_position - count, count);
    }
}
