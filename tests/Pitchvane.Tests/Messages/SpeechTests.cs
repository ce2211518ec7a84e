namespace Pitchvane.Tests.Messages;

/// <summary>Words that are typed as they are spoken.</summary>
public sealed class SpeechTests : IDisposable
{
    private readonly HeadlessHost host;

    public SpeechTests()
    {
        Stage.Reset();
        Ui.Reset();
        host = new HeadlessHost();
    }

    public void Dispose()
    {
        host.Dispose();
        Ui.Reset();
    }

    [Theory, InlineData(null), InlineData(Key.Enter), InlineData(Key.Space)]
    public void A_text_is_typed_at_its_pace_and_completed_by_a_tap_or_key(Key? key)
    {
        var text = new TypedText(0.01f) { Width = 300 };
        Ui.Root.Add(text);
        var isSaid = false;
        text.Type(new string('a', 50) + " <color=#FF0000>B.Wily</color>", () => isSaid = true);
        host.Tick(0.3f);
        Assert.InRange(text.CharactersShown, 25, 31);
        var place = text.Bounds;
        if (key is { } pressed) host.Press(pressed);
        else host.Hold();
        Assert.True(isSaid && text.CharactersShown > text.Value.Length);
        Assert.Equal(place, text.Bounds);
        Assert.Contains("<color", text.Shown);
    }

    [Fact]
    public void Somebody_says_one_thing_after_the_other_until_he_is_interrupted()
    {
        var text = new TalkText(m_letterdelay: 0.01f);
        Ui.Root.Add(text);
        foreach (var words in new[] { "One", "Two", "Three" }) text.Say(words);
        host.Tick(0.5f);
        Assert.Equal("One", text.Value);
        host.Tick(0.7f);
        Assert.Equal("Two", text.Value);
        text.StopCurrentSpeech();
        Assert.Equal("Three", text.Value);
        text.SayImmediate("Stop");
        host.Tick(0.5f);
        Assert.Equal(("Stop", true), (text.Value, text.IsSpeaking));
        host.Tick(1);
        Assert.Equal(("Stop", false), (text.Value, text.IsSpeaking));
    }
}
