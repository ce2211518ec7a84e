using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

public sealed partial class ActiveMatch_Panel
{
    private const int leastBetweenSongs = 10;

    /// <summary>Which of the songs was heard last, and in which minute; -1 before the first.</summary>
    private int lastCrowdSoundTriggered = -1, lastCrowdSoundTriggerTime = -1;

    private void PlaySound(MatchSound sound, float delay = 0)
    {
        if (_isSkipping) return;
        if (delay <= 0) SoundManager.PlayMatchSound(sound);
        else Later(delay * _matchEngine!.Patience, () => SoundManager.PlayMatchSound(sound));
    }

    /// <summary>Now and then the crowd sings, and never the same twice running.</summary>
    private void UpdateCrowdSounds(int minute)
    {
        if (lastCrowdSoundTriggerTime >= 0 && minute - lastCrowdSoundTriggerTime < leastBetweenSongs) return;
        if (lastCrowdSoundTriggered < 0) lastCrowdSoundTriggered = Rng.Show.Next(0, SoundManager.Songs.Length);
        else
        {
            SoundManager.StopSoundEffect(SoundManager.Songs[lastCrowdSoundTriggered]);
            lastCrowdSoundTriggered = (lastCrowdSoundTriggered + Rng.Show.Next(1, SoundManager.Songs.Length)) % SoundManager.Songs.Length;
        }
        lastCrowdSoundTriggerTime = minute;
        SoundManager.PlaySoundEffect(SoundManager.Songs[lastCrowdSoundTriggered]);
    }
}
