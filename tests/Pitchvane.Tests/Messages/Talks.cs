namespace Pitchvane.Tests.Messages;

/// <summary>For tests of what comes after the talking.</summary>
internal static class Talks
{
    /// <summary>Sees to everybody who comes by himself, and agrees to whatever is asked: who refuses is talked to again.</summary>
    public static void HearOut(HeadlessHost host)
    {
        for (var i = 0; i < 50 && PanelManager.Foremost is IComesByItself; i++)
        {
            host.Press(Key.Space);
            host.Tick(0.5f);
            if (PanelManager.Foremost is IComesByItself) // the key may have been the answer
                if (PanelManager.Foremost.GetParentGroup()!.View.Find<Button>(x => x.IsShown && x.IsActive) is { } yes) host.Click(yes);
            host.Tick(0.5f);
            if (PanelManager.Foremost is not HireAgentPopUp agents) continue;
            agents.Dismiss(); // an offer that led to a choice
            host.Tick(0.5f);
        }
        Assert.False(PanelManager.Foremost is IComesByItself, $"{PanelManager.Foremost} does not go");
    }
}
