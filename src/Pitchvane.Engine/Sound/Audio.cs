using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>The sound device and all that plays on it.</summary>
public static class Audio
{
    private static readonly List<AudioSource> playing = [];
    private static bool open;

    /// <summary>Something is to be heard, so the host must go on feeding the device.</summary>
    public static bool Busy => open && playing.Count > 0;

    /// <summary>Opens the device; a machine without one stays silent.</summary>
    public static void Open()
    {
        Raylib.InitAudioDevice();
        open = Raylib.IsAudioDeviceReady();
        if (!open) Log.Warning("No sound device: the game is silent");
    }

    public static void Close()
    {
        foreach (var source in playing) source.Stop();
        playing.Clear();
        if (open) Raylib.CloseAudioDevice();
        open = false;
    }

    public static AudioSource Play(AudioClip clip, bool loop = false, float volume = 1, float pitch = 1)
    {
        var source = new AudioSource(clip, loop, open) { Volume = volume, Pitch = pitch };
        playing.Add(source);
        return source;
    }

    /// <summary>Hands the device its next samples; the host calls it once a frame.</summary>
    public static void Update(float seconds)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            playing[i].Update(seconds);
            if (!playing[i].IsPlaying) playing.RemoveAt(i);
        }
    }
}
