using System.Buffers.Binary;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// A packaged sound, Ogg Vorbis. The sound library gets its bytes: on Windows it opens no file itself below a folder with foreign
/// letters, and a player called Łukasz on an English Windows has one.
/// </summary>
public sealed class AudioClip
{
    private const string Kind = ".ogg";

    private readonly string path;

    /// <summary>A stream reads on in them, so they stay in their place.</summary>
    private byte[]? streamed;

    private AudioClip(string path, float length)
    {
        this.path = path;
        Length = length;
    }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>Null, and said so in the log, when the file is missing or no sound.</summary>
    public static AudioClip? Load(string path)
    {
        try
        {
            if (Assets.Locate(path) is not { } file) Log.Warning($"The sound {path} is missing");
            else if (ReadLength(File.ReadAllBytes(file)) is { } length) return new AudioClip(path, length);
            else Log.Warning($"{path} is no sound");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The sound {path} cannot be read: {e.Message}");
        }
        return null;
    }

    internal Music OpenStream()
    {
        if (streamed is null)
        {
            var bytes = Assets.Read(path).Bytes;
            streamed = GC.AllocateUninitializedArray<byte>(bytes.Length, pinned: true);
            bytes.CopyTo(streamed, 0);
        }
        return Raylib.LoadMusicStreamFromMemory(Kind, streamed);
    }

    internal Sound OpenSound()
    {
        var wave = Raylib.LoadWaveFromMemory(Kind, Assets.Read(path).Bytes);
        var sound = Raylib.LoadSoundFromWave(wave);
        Raylib.UnloadWave(wave);
        return sound;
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
