using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// One sound being played. Without a sound device it lasts as long, unheard. Loops are streamed; what ends is played from
/// memory, since the sound library ends a stream before its last pieces are heard.
/// </summary>
public sealed class AudioSource
{
    private readonly AudioStream? output;
    private readonly Music music;
    private readonly Sound sound;
    private readonly float lifetime;
    private double age;

    internal AudioSource(AudioClip clip, bool loop, float volume, float pitch, bool audible)
    {
        Loop = loop;
        lifetime = Math.Max(2 * clip.Length, 0.5f);
        if (!audible) return;
        if (loop) music = clip.OpenStream();
        else sound = clip.OpenSound();
        var stream = loop ? music.Stream : sound.Stream;
        output = stream;
        Volume = volume;
        Raylib.SetAudioStreamPitch(stream, pitch);
        Raylib.PlayAudioStream(stream);
    }

    public bool Loop { get; }

    /// <summary>Stays true for as long again as the sound lasts, so that a burst of events is heard as one.</summary>
    public bool IsPlaying { get; private set; } = true;

    public float Volume
    {
        get;
        set
        {
            field = value;
            if (output is { } stream) Raylib.SetAudioStreamVolume(stream, value);
        }
    }

    public void Stop()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        if (output is null) return;
        if (Loop) Raylib.UnloadMusicStream(music);
        else Raylib.UnloadSound(sound);
    }

    internal void Update(float seconds)
    {
        if (!IsPlaying) return;
        age += seconds;
        if (!Loop && age >= lifetime) Stop();
        else if (Loop && output is not null) Raylib.UpdateMusicStream(music);
    }
}
