using System.Buffers.Binary;

namespace Pitchvane.Engine;

/// <summary>A packaged sound, Ogg Vorbis.</summary>
public sealed class AudioClip
{
    private AudioClip(string file, float length)
    {
        File = file;
        Length = length;
    }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    internal string File { get; }

    /// <summary>Null, and said so in the log, when the file is missing or no sound.</summary>
    public static AudioClip? Load(string path)
    {
        try
        {
            if (Assets.Locate(path) is not { } file) Log.Warning($"The sound {path} is missing");
            else if (ReadLength(System.IO.File.ReadAllBytes(file)) is { } length) return new AudioClip(file, length);
            else Log.Warning($"{path} is no sound");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The sound {path} cannot be read: {e.Message}");
        }
        return null;
    }

    /// <summary>The last page says how many samples there are, the first how many go into a second.</summary>
    private static float? ReadLength(ReadOnlySpan<byte> ogg)
    {
        var header = ogg.IndexOf("\u0001vorbis"u8);
        var lastPage = ogg.LastIndexOf("OggS"u8);
        if (header < 0 || header + 16 > ogg.Length || lastPage < 0 || lastPage + 14 > ogg.Length) return null;
        var rate = BinaryPrimitives.ReadInt32LittleEndian(ogg[(header + 12)..]);
        var samples = BinaryPrimitives.ReadInt64LittleEndian(ogg[(lastPage + 6)..]);
        return rate > 0 && samples > 0 ? samples / (float)rate : null;
    }
}
