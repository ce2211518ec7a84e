using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// Words that appear letter by letter, as they are spoken; a tap, Enter or Space completes them. The whole text has its place
/// from the start, so nothing moves meanwhile. Names in it are words like any others: no markup is understood.
/// </summary>
public sealed class TypedText(float secondsPerLetter, Font? font = null) : Text(font ?? Font.Text20, lines: 0)
{
    /// <summary>More clicks than that are a noise, and so many at full volume are louder than the music.</summary>
    private const float BetweenSounds = 0.03f, Loudness = 0.3f;

    private Motion? typing;
    private Action? finished;
    private float lastSound;

    public bool IsTyping => typing is { IsRunning: true };

    public void Type(string words, Action? finished = null)
    {
        typing?.Stop();
        (Value, this.finished, lastSound) = (words, finished, 0);
        var seconds = words.Length * secondsPerLetter;
        typing = Motion.Start(seconds, x => Step(x * seconds), Finish, isEven: true);
    }

    public void Complete()
    {
        if (!IsTyping) return;
        typing!.Stop();
        Finish();
    }

    /// <summary>Nothing is said, and nobody is told that it ended.</summary>
    public void Silence()
    {
        typing?.Stop();
        Value = "";
    }

    protected override void Left() => typing?.Stop();

    private void Step(float time)
    {
        CharactersShown = (int)(time / secondsPerLetter);
        if (IsShown && time - lastSound >= BetweenSounds)
        {
            lastSound = time;
            SoundManager.PlaySoundEffect(SFX.buttonclick3, volume: Loudness);
        }
        if (Keys.IsHurry) Complete();
    }

    private void Finish()
    {
        CharactersShown = int.MaxValue;
        finished?.Invoke();
    }
}
