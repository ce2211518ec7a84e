namespace Pitchvane.Game;

public partial class Portrait
{
    private const float Syllable = 0.16f, Pause = 0.09f;
    private const int SyllablesPerBlink = 9;

    private Expression expression;
    private Countdown? speech;
    private int syllables;

    /// <summary>His mouth moves as long as he speaks and can be seen.</summary>
    public void Speak(bool speak)
    {
        speech?.Stop();
        speech = null;
        if (speak) OpenMouth();
        else SetExpression(Expression.Calm);
    }

    private void OpenMouth()
    {
        SetExpression(++syllables % SyllablesPerBlink == 0 ? Expression.Talking | Expression.Blinking : Expression.Talking);
        speech = Countdown.Start(Syllable, CloseMouth);
    }

    private void CloseMouth()
    {
        if (!IsShown) return;
        SetExpression(Expression.Calm);
        speech = Countdown.Start(Pause, OpenMouth);
    }

    private void SetExpression(Expression now) => SetLook(ref expression, now);
}
