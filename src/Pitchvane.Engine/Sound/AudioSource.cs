using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>One sound being played. Without a sound device it lasts as long, unheard.</summary>
public sealed class AudioSource
{
    private readonly Music? stream;
    private readonly AudioClip clip;
    private double position;
    private float volume = 1;
    private float pitch = 1;

    internal AudioSource(AudioClip clip, bool loop, bool audible)
    {
        this.clip = clip;
        Loop = loop;
        if (!audible) return;
        var music = Raylib.LoadMusicStream(clip.File);
        if (!Raylib.IsMusicValid(music)) return;
        music.Looping = loop;
        stream = music;
        Raylib.PlayMusicStream(music);
    }

    public bool Loop { get; }

    public bool IsPlaying { get; private set; } = true;

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (stream is { } music) Raylib.SetMusicVolume(music, value);
        }
    }

    public float Pitch
    {
        get => pitch;
        set
        {
            pitch = value;
            if (stream is { } music) Raylib.SetMusicPitch(music, value);
        }
    }

    public void Stop()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        if (stream is not { } music) return;
        Raylib.StopMusicStream(music);
        Raylib.UnloadMusicStream(music);
    }

    internal void Update(float seconds)
    {
        if (!IsPlaying) return;
        if (stream is { } music) Raylib.UpdateMusicStream(music);
        position += seconds * pitch;
        if (!Loop && position >= clip.Length) Stop();
    }
}
