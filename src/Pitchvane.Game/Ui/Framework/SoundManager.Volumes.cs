namespace Pitchvane.Game;

/// <summary>The user's volumes and switches. A switch mutes; it does not forget where the slider stood.</summary>
public sealed partial class SoundManager
{
    private float m_musicModifier = 1;
    private float m_sfxModifier = 1;
    private bool m_bMusicEnabled = true;
    private bool m_bSFXEnabled = true;

    public float MusicVolume => m_musicModifier;

    public float SFXVolume => m_sfxModifier;

    public void SetMusicVolume(float volume)
    {
        m_musicModifier = volume;
        VolumesChanged();
    }

    public void SetSFXVolume(float volume)
    {
        m_sfxModifier = volume;
        VolumesChanged();
    }

    public void ToggleMusic(bool on)
    {
        m_bMusicEnabled = on;
        VolumesChanged();
    }

    public void ToggleSFX(bool on)
    {
        m_bSFXEnabled = on;
        VolumesChanged();
    }

    public void SaveChanges()
    {
        Settings.SetFloat("musicVolume", m_musicModifier);
        Settings.SetFloat("sfxVolume", m_sfxModifier);
        Settings.SetInt("musicEnabled", m_bMusicEnabled ? 1 : 0);
        Settings.SetInt("SFXEnabled", m_bSFXEnabled ? 1 : 0);
        Settings.Save();
    }

    private float EffectsVolume => m_bSFXEnabled ? m_sfxModifier : 0;

    private float MusicLoudness => m_bMusicEnabled ? m_musicModifier : 0;

    private void LoadVolumes()
    {
        m_musicModifier = Settings.GetFloat("musicVolume", 1);
        m_sfxModifier = Settings.GetFloat("sfxVolume", 1);
        m_bMusicEnabled = Settings.GetInt("musicEnabled", 1) == 1;
        m_bSFXEnabled = Settings.GetInt("SFXEnabled", 1) == 1;
    }

    private void VolumesChanged()
    {
        foreach (var effect in m_instances) effect?.Volume = EffectsVolume;
        track?.Volume = MusicLoudness;
        ambience?.Volume = EffectsVolume;
        SaveChanges();
    }
}
