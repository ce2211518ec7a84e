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

    [Theory, InlineData(null), InlineData(Key.Enter), InlineData(Key.NumberEnter), InlineData(Key.Space)]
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
}
