using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// One sound being played. Without a sound device it lasts as long, unheard. Loops are streamed; what ends is played from
/// memory, since the sound library ends a stream before its last pieces are heard.
/// </summary>
public sealed class AudioSource
{
    /// <summary>Seconds from silence to full volume. A wave that is cut in its middle clicks.</summary>
    private const float fadingTime = 0.25f;

    /// <summary>The sound library leaves so much of each channel; what has only one is heard from both sides and loses nothing.</summary>
    private const float leftOfStereo = 11 / 16f;

    private readonly AudioStream? output;
    private readonly Music music;
    private readonly Sound sound;
    private readonly float length, lifetime;
    private double age;

    /// <summary>At this moment, on the way to its volume or to silence.</summary>
    private float loudness;
    private bool isLeaving;

    internal AudioSource(AudioClip clip, bool loop, float volume, float pitch, float from, bool audible)
    {
        Loop = loop;
        (age, length, lifetime) = (from, clip.Length, Math.Max(2 * clip.Length, 0.5f));
        Volume = loudness = volume;
        if (!audible) return;
        if (loop) music = clip.OpenStream();
        else sound = clip.OpenSound();
        var stream = loop ? music.Stream : sound.Stream;
        output = stream;
        if (from > 0) Raylib.SeekMusicStream(music, from);
        SetLoudness();
        Raylib.SetAudioStreamPitch(stream, pitch);
        Raylib.PlayAudioStream(stream);
    }

    public bool Loop { get; }

    /// <summary>How far it has come, in seconds of its clip.</summary>
    public float Position => (float)(age % length);

    /// <summary>Stays true for as long again as the sound lasts, so that a burst of events is heard as one.</summary>
    public bool IsPlaying { get; private set; } = true;

    public float Volume { get; set; }

    /// <summary>It stops as soon as nobody hears it any more.</summary>
    public void FadeOut() => isLeaving = true;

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
        Fade(isLeaving ? 0 : Volume, seconds / fadingTime);
        if (isLeaving && loudness <= 0 || !Loop && age >= lifetime) Stop();
        else if (Loop && output is not null) Raylib.UpdateMusicStream(music);
    }

    private void Fade(float wanted, float step)
    {
        if (loudness == wanted) return;
        loudness = Math.Clamp(wanted, loudness - step, loudness + step);
        SetLoudness();
    }

    private void SetLoudness()
    {
        if (output is { } stream) Raylib.SetAudioStreamVolume(stream, Loop && stream.Channels == 2 ? loudness / leftOfStereo : loudness);
    }
}
