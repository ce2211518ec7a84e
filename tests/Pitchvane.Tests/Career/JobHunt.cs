namespace Pitchvane.Tests.Career;

/// <summary>For tests of what comes after the first day.</summary>
internal static class JobHunt
{
    /// <summary>From the list of vacancies to the chairman's hand.</summary>
    public static void TakeJob(HeadlessHost host)
    {
        if (PanelManager.Get<JobsScreen_Panel>() is { IsShown: false } jobs) jobs.BringIn();
        host.Tick(0.5f);
        Press("UI_SeeTheClub");
        Press("UI_ApplyForTheJob");
        for (var line = 0; line < 8 && Find("Accept") is null; line++) Press("ButtonOkay");
        Press("Accept");

        void Press(Phrase caption)
        {
            host.Tick(1);
            Assert.True(Find(caption) is not null, $"No button says {caption}");
            host.Click(Find(caption)!);
            host.Tick(1);
        }
    }

    private static Button? Find(Phrase caption) => Ui.Root.Find<Button>(x => x.Caption == caption && x.IsShown);
}
