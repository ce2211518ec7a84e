namespace Pitchvane.Lab;

/// <summary>What comes before and after the user's match, on a Saturday in October.</summary>
internal static class MatchDayScreens
{
    public static void Define()
    {
        Exhibits.Define("lineup", () => MatchDay(PVXUser.UserRole.Manager));
        Exhibits.Define("lineup-director", () => MatchDay(PVXUser.UserRole.Director));
        Exhibits.Define("lineup-u23", () => MatchDay(PVXUser.UserRole.Manager, FixtureType.U23));
        Exhibits.Define("tactics", () =>
        {
            MatchDay(PVXUser.UserRole.Manager);
            PanelManager.Get<TacticalSelectionPanel>()!.SetOwnerPanel(PanelManager.Get<TeamSelection_Panel>()!);
            PanelManager.Show<TacticalSelectionPanel>();
        });
        Exhibits.Define("todays-fixtures", () =>
        {
            MatchDay(PVXUser.UserRole.Manager);
            PanelManager.Show<TodaysFixturesPanel>();
        });
        Exhibits.Define("todays-final", () =>
        {
            var fixture = MatchDay(PVXUser.UserRole.Manager);
            (fixture._compID, fixture._round) = (CompetitionManager.Continental[0].ID, (byte)CompetitionManager.Continental[0].FinalRound);
            PanelManager.Show<TodaysFixturesPanel>();
        });
        Exhibits.Define("preview", () =>
        {
            MatchDay(PVXUser.UserRole.Manager);
            PanelManager.Show<SquadPreviewPanel>();
        });
        Exhibits.Define("results", () => Results());
        Exhibits.Define("match-story", () =>
        {
            Prepare(PVXUser.UserRole.Manager, null);
            SkippedMatch.Play(GameController.Instance!);
            PostMatchScene.Open();
            PanelManager.Show<PostMatchSummary_Panel>();
        });
        Exhibits.Define("match-summary", () =>
        {
            Results();
            PanelManager.Show<PostMatchSummary_Panel>();
        });
    }

    private static void Results()
    {
        Prepare(PVXUser.UserRole.Manager, null);
        Season.PlayUntil(DateManager.gameDate.AddDays(1));
        PostMatchScene.Open();
    }

    private static Fixture MatchDay(PVXUser.UserRole role, FixtureType? type = null)
    {
        var fixture = Prepare(role, type);
        MatchDayScene.Open();
        return fixture;
    }

    private static Fixture Prepare(PVXUser.UserRole role, FixtureType? type)
    {
        var club = MidSeason.Open(tier: 3, role: role);
        var fixture = FixtureManager.GetNextFixtureForClub(club)!;
        DateManager.SetDate(fixture._matchDate);
        if (type is { } other) fixture._fixtureType = other;
        GameController.Instance!._todaysFixture = fixture;
        return fixture;
    }
}
