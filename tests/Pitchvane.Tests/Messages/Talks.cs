namespace Pitchvane.Tests.Messages;

/// <summary>For tests of what comes after the talking.</summary>
internal static class Talks
{
    /// <summary>Hears everybody out who wants to talk, and gives the last answer: the way out, where there is one.</summary>
    public static void HearOut(HeadlessHost host)
    {
        for (var i = 0; i < 50 && PanelManager.Get<TickerTapePopUp>() is { IsShown: true } talk; i++)
        {
            host.Press(Key.Space);
            host.Tick(0.5f);
            AnswerButton? last = null;
            Ui.Root.Find<AnswerButton>(x => x.IsShown && x.IsActive && (last = x) == null);
            if (last is not null) host.Click(last);
            host.Tick(0.5f);
        }
        Assert.False(PanelManager.Get<TickerTapePopUp>() is { IsShown: true });
    }
}
