namespace Pitchvane.Tests.Messages;

/// <summary>For tests of what comes after the talking.</summary>
internal static class Talks
{
    /// <summary>Hears everybody out who wants to talk, and agrees to whatever is asked: who refuses is talked to again.</summary>
    public static void HearOut(HeadlessHost host)
    {
        for (var i = 0; i < 50 && PanelManager.Get<TickerTapePopUp>() is { IsShown: true } talk; i++)
        {
            host.Press(Key.Space);
            host.Tick(0.5f);
            if (Ui.Root.Find<AnswerButton>(x => x.IsShown && x.IsActive) is { } yes) host.Click(yes);
            host.Tick(0.5f);
        }
        Assert.False(PanelManager.Get<TickerTapePopUp>() is { IsShown: true });
    }
}
