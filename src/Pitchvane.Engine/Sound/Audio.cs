using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>The sound device and all that plays on it.</summary>
public static class Audio
{
    private static readonly List<AudioSource> playing = [];
    private static bool open;

    /// <summary>In samples: enough for music to go on while a career is read or written.</summary>
    private const int bufferSize = 32_768;

    /// <summary>Opens the device; a machine without one stays silent.</summary>
    public static void Open()
    {
        SoundComplaints.Silence();
        SoundServer.AskForLargePieces();
        Raylib.InitAudioDevice();
        open = Raylib.IsAudioDeviceReady();
        Raylib.SetAudioStreamBufferSizeDefault(bufferSize);
    }

    public static void Close()
    {
        foreach (var source in playing) source.Stop();
        playing.Clear();
        // A Linux sound server clears up by itself; the library would wait for one that has ended, and the game with it.
        if (open && !OperatingSystem.IsLinux()) Raylib.CloseAudioDevice();
        open = false;
    }

    /// <param name="from">Where a loop begins, in seconds.</param>
    public static AudioSource Play(AudioClip clip, bool loop = false, float volume = 1, float pitch = 1, float from = 0)
    {
        var source = new AudioSource(clip, loop, volume, pitch, from, open);
        playing.Add(source);
        return source;
    }

    /// <summary>Hands the device its next samples; once a frame.</summary>
    public static void Update(float seconds)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            playing[i].Update(seconds);
            if (!playing[i].IsPlaying) playing.RemoveAt(i);
        }
    }
}
