namespace Pitchvane.Lab;

/// <summary>The hub in October, for a club at the top and one that hardly anybody knows.</summary>
internal static class HubScreens
{
    public static void Define()
    {
        Exhibits.Define("hub", () => Hub(MidSeason.Open()));
        Exhibits.Define("hub-small", () => Hub(MidSeason.Open(tier: 4)));
        Exhibits.Define("hub-no-club", () =>
        {
            MidSeason.Open();
            Hub(null);
        });
        Exhibits.Define("calendar", () =>
        {
            Hub(MidSeason.Open());
            PanelManager.Show<CalendarDisplay>();
        });
        Exhibits.Define("match-result", () =>
        {
            var club = MidSeason.Open();
            Hub(club);
            (GameController.Instance!._matchDay, GameController.Instance._todaysFixture) = (true, FixtureManager.GetNextFixtureForClub(club));
            PanelManager.Get<MatchResult_Panel>()!.PlayTodaysMatch();
        });
    }

    private static void Hub(Club? club)
    {
        GameController.Instance!._myClub = club;
        HubScene.Open();
    }
}
