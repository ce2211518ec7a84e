using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// Somebody at the side of a screen who says one thing after the other. Each is typed, stays for a moment, and makes room for the next.
/// With a screen and a first text he begins by himself, shortly after the screen has come in.
/// </summary>
public sealed class TalkText(BasePanel? m_parentPanel = null, string m_initialText = "", float m_initialDelay = 0.5f,
    float m_letterdelay = 0.03f, float m_minTextDisplayTime = 1, SFX m_letterSound = SFX.buttonclick3)
    : TypedText(m_letterdelay, letterSound: m_letterSound)
{
    /// <summary>What is being said stays first until it has made room.</summary>
    private readonly List<string> m_speechQueue = [];

    private Countdown? pause;

    public bool IsSpeaking { get; private set; }

    public void Say(string text)
    {
        m_speechQueue.Add(text);
        SayNext();
    }

    /// <summary>Nothing else matters any more.</summary>
    public void SayImmediate(string text)
    {
        m_speechQueue.Clear();
        FallSilent();
        Say(text);
    }

    /// <summary>He goes on with the next.</summary>
    public void StopCurrentSpeech()
    {
        if (m_speechQueue.Count > 0) m_speechQueue.RemoveAt(0);
        FallSilent();
        SayNext();
    }

    protected override void Entered()
    {
        base.Entered();
        if (m_parentPanel is not null) m_parentPanel.BringInComplete += Begin;
    }

    protected override void Left()
    {
        if (m_parentPanel is not null) m_parentPanel.BringInComplete -= Begin;
        FallSilent();
        base.Left();
    }

    private void Begin() => Countdown.Start(m_initialDelay, () => Say(m_initialText));

    private void SayNext()
    {
        if (IsSpeaking || m_speechQueue is not [var next, ..]) return;
        IsSpeaking = true;
        Type(next, () => pause = Countdown.Start(m_minTextDisplayTime, MakeRoom));
    }

    /// <summary>What was said can be read until the next begins.</summary>
    private void MakeRoom()
    {
        m_speechQueue.RemoveAt(0);
        IsSpeaking = false;
        SayNext();
    }

    private void FallSilent()
    {
        pause?.Stop();
        Silence();
        IsSpeaking = false;
    }
}
