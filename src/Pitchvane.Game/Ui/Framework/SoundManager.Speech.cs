using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>One voice at a time; a more important one waits its turn.</summary>
public sealed partial class SoundManager
{
    private AudioSource? voice;
    private int m_VOPriority;
    private SFX m_QueueID = SFX.COUNT;
    private int m_QueuePriority;
    private bool m_bDisableAllVO;

    public bool IsVOPlaying() => voice is { IsPlaying: true };

    public void DisableAllVO(bool disable) => m_bDisableAllVO = disable;

    public void PlaySpeech(SFX id, int priority, bool queue)
    {
        if (id is < 0 or >= SFX.COUNT || m_bDisableAllVO) return;
        if (!IsVOPlaying())
        {
            Speak(id, priority);
            return;
        }
        var moreImportant = priority > m_VOPriority && (m_QueueID == SFX.COUNT || priority >= m_QueuePriority);
        if (!queue && !moreImportant) return;
        m_QueueID = id;
        m_QueuePriority = priority;
    }

    private void Speak(SFX id, int priority)
    {
        if (m_claps[(int)id] is { } clip)
        {
            voice = Audio.Play(clip, loop: false, EffectsVolume);
            m_instances[(int)id] = voice;
        }
        m_VOPriority = priority;
    }

    private void UpdateSpeech()
    {
        if (voice is null || voice.IsPlaying) return;
        voice = null;
        m_VOPriority = 0;
        if (m_QueueID == SFX.COUNT) return;
        var next = m_QueueID;
        m_QueueID = SFX.COUNT;
        Speak(next, m_QueuePriority);
    }
}
