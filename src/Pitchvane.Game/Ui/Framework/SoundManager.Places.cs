namespace Pitchvane.Game;

/// <summary>The sounds of a place: music at the office and on the way to the pitch, the crowd, the match itself.</summary>
public sealed partial class SoundManager
{
    private const string Office = "office";

    private readonly Dictionary<string, AudioClip?> placeClips = [];
    private readonly AudioSource?[] matchSounds = new AudioSource?[Enum.GetValues<MatchSound>().Length];
    private string trackName = "";
    private string ambienceName = "";
    private AudioSource? track;
    private AudioSource? ambience;

    /// <summary>Where the office's music goes on: after every match its first minute would be heard again.</summary>
    private float officeLeftAt;

    /// <summary>"office", "matchday", or nothing for silence.</summary>
    public static void PlayTrack(string name) => m_instance?.Loop("music", name, ref m_instance.trackName, ref m_instance.track,
        m_instance.MusicLoudness);

    /// <summary>"crowd-calm", "crowd-lively", or nothing for silence.</summary>
    public static void PlayAmbience(string name) => m_instance?.Loop("ambience", name, ref m_instance.ambienceName,
        ref m_instance.ambience, m_instance.EffectsVolume);

    /// <summary>The latest stands out: in a fast match five groans, all at full volume, would be louder than any goal.</summary>
    public static void PlayMatchSound(MatchSound sound)
    {
        if (m_instance?.ClipOf("match", sound.ToString()) is not { } clip) return;
        foreach (var earlier in m_instance.matchSounds) earlier?.Volume /= 2;
        ref var source = ref m_instance.matchSounds[(int)sound];
        source?.FadeOut();
        source = Audio.Play(clip, loop: false, m_instance.EffectsVolume);
    }

    private void Loop(string folder, string name, ref string current, ref AudioSource? source, float volume)
    {
        if (current == name) return;
        if (current == Office && source is not null) officeLeftAt = source.Position;
        source?.FadeOut();
        current = name;
        source = ClipOf(folder, name) is { } clip ? Audio.Play(clip, loop: true, volume: 0, from: name == Office ? officeLeftAt : 0) : null;
        source?.Volume = volume; // it comes in softly
    }

    private AudioClip? ClipOf(string folder, string name)
    {
        if (name.Length == 0) return null;
        if (!placeClips.TryGetValue(name, out var clip)) placeClips[name] = clip = AudioClip.Load($"sounds/{folder}/{name}.ogg");
        return clip;
    }
}
