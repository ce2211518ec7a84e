namespace Pitchvane.Game;

/// <summary>The sounds of a place: music at the office and on the way to the pitch, the crowd, the match itself.</summary>
public sealed partial class SoundManager
{
    private readonly Dictionary<string, AudioClip?> placeClips = [];
    private string trackName = "";
    private string ambienceName = "";
    private AudioSource? track;
    private AudioSource? ambience;

    /// <summary>"office", "matchday", or nothing for silence.</summary>
    public static void PlayTrack(string name) => m_instance?.Loop("music", name, ref m_instance.trackName, ref m_instance.track,
        m_instance.MusicLoudness);

    /// <summary>"crowd-calm", "crowd-lively", or nothing for silence.</summary>
    public static void PlayAmbience(string name) => m_instance?.Loop("ambience", name, ref m_instance.ambienceName,
        ref m_instance.ambience, m_instance.EffectsVolume);

    public static void PlayMatchSound(MatchSound sound)
    {
        if (m_instance?.ClipOf("match", sound.ToString()) is { } clip) Audio.Play(clip, loop: false, m_instance.EffectsVolume);
    }

    private void Loop(string folder, string name, ref string current, ref AudioSource? source, float volume)
    {
        if (current == name) return;
        source?.Stop();
        current = name;
        source = ClipOf(folder, name) is { } clip ? Audio.Play(clip, loop: true, volume) : null;
    }

    private AudioClip? ClipOf(string folder, string name)
    {
        if (name.Length == 0) return null;
        if (!placeClips.TryGetValue(name, out var clip)) placeClips[name] = clip = AudioClip.Load($"sounds/{folder}/{name}.ogg");
        return clip;
    }
}
