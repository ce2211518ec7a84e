using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// The one player of effects, music and the sounds of a place, with the user's volumes. It lives across scenes; where
/// there is none, as in a season without a window, asking for a sound does nothing.
/// </summary>
public sealed partial class SoundManager : Component
{
    /// <summary>What the crowd sings and claps now and then.</summary>
    public static readonly SFX[] Songs = [SFX.Crowdclaps, SFX.Crowdchants, SFX.CrowdDrums, SFX.CrowdLa];

    private static readonly SFX[] stands =
    [
        .. Songs, SFX.CrowdExcited, SFX.CrowdDisappointed1, SFX.CrowdDisappointed2, SFX.CrowdDisappointed3, SFX.CrowdAngry,
        SFX.GoalCheer,
    ];

    private static SoundManager? m_instance;

    private readonly AudioClip?[] m_claps = new AudioClip?[(int)SFX.COUNT];
    private readonly AudioSource?[] m_instances = new AudioSource?[(int)SFX.COUNT];

    public static SoundManager? Get() => m_instance;

    public static void CreateInstance() => new SceneObject("SoundManager").Add<SoundManager>();

    protected override void Created()
    {
        if (m_instance is { IsDestroyed: false })
        {
            Objects.Destroy(Owner);
            return;
        }
        m_instance = this;
        Owner.KeepAcrossScenes();
        LoadVolumes();
        for (var i = 0; i < m_claps.Length; i++) m_claps[i] = AudioClip.Load($"sounds/effects/{(SFX)i}.ogg");
    }

    protected override void Destroyed()
    {
        if (m_instance == this) m_instance = null;
    }

    public static AudioSource? PlaySoundEffect(SFX id, bool loop = false, float volume = 1) => m_instance?.Play(id, loop, volume);

    public static bool IsSoundEffectPlaying(SFX id) =>
        m_instance is { } player && id is >= 0 and < SFX.COUNT && player.m_instances[(int)id] is { IsPlaying: true };

    public static void StopSoundEffect(SFX id)
    {
        if (m_instance is not { } player || id is < 0 or >= SFX.COUNT) return;
        player.m_instances[(int)id]?.FadeOut();
        player.m_instances[(int)id] = null;
    }

    /// <summary>Whoever is back at his desk no longer hears them cheer.</summary>
    public static void LeaveStands()
    {
        foreach (var sound in stands) StopSoundEffect(sound);
        foreach (var sound in m_instance?.matchSounds ?? []) sound?.FadeOut();
    }

    private AudioSource? Play(SFX id, bool loop, float volume)
    {
        if (id is < 0 or >= SFX.COUNT || m_claps[(int)id] is not { } clip) return null;
        if (!loop || !IsSoundEffectPlaying(id)) // of two loops only one could be stopped
            m_instances[(int)id] = Audio.Play(clip, loop, volume * EffectsVolume, HasVariedPitch(id) ? Rng.Show.Next(0.9f, 1.1f) : 1);
        return m_bSFXEnabled ? m_instances[(int)id] : null;
    }

    /// <summary>Sounds that come often would tire the ear if each were the same.</summary>
    private static bool HasVariedPitch(SFX id) =>
        id is SFX.buttonclick or SFX.buttonclick3 or SFX.panelin or SFX.panelout or SFX.BallKick;
}
