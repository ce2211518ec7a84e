using static Pitchvane.Game.MatchDayPrePressConference;

namespace Pitchvane.Lab;

/// <summary>The user's match while nobody plays: before the press, after the last whistle, and before the press again.</summary>
internal static class BreakScreens
{
    public static void Define()
    {
        Exhibits.Define("half-time", () => PlayToTheEnd(PVXUser.UserRole.Manager));
        Exhibits.Define("half-time-director", () => PlayToTheEnd(PVXUser.UserRole.Director));
        Exhibits.Define("full-time", () => ShowPlayed<EndMatchPanel>(PVXUser.UserRole.Manager));
        Exhibits.Define("full-time-won", () => ShowPlayed<EndMatchPanel>(PVXUser.UserRole.Manager, tier: 2));
        Exhibits.Define("full-time-champions", () => ShowPlayed<EndMatchPanel>(PVXUser.UserRole.Manager, isLastOfChampions: true));
        Exhibits.Define("full-time-friendly", () => ShowPlayed<EndMatchPanel>(PVXUser.UserRole.Director, FixtureType.Friendly));
        Exhibits.Define("match-summary-watched", () =>
        {
            PlayToTheEnd(PVXUser.UserRole.Manager);
            Ui.Root.Clear(); // the ground with its half-time goes when a scene ends
            PostMatchScene.Open();
            PanelManager.Show<PostMatchSummary_Panel>();
        });
        Exhibits.Define("feedback", () => ShowPlayed<PostMatchFeedbackPanel>(PVXUser.UserRole.Director));
        Exhibits.Define("press-before", () =>
        {
            PrepareMatch(PVXUser.UserRole.Manager);
            MatchDayScene.Open();
            SetPendingPreMatchQuestion(PreConferenceType.PressConfQ5, -1);
            PanelManager.Get<MatchDayPrePressConference>()!.ShowPressConference();
            PanelManager.Show<MatchDayPrePressConference>();
        });
        Exhibits.Define("press-after", () => OpenPress(PVXUser.UserRole.Manager));
        Exhibits.Define("press-after-director", () => OpenPress(PVXUser.UserRole.Director));
    }

    /// <summary>Half-time comes in on the way and stays: a skipped match takes no breath; the screen shows what was true then.</summary>
    private static void PlayToTheEnd(PVXUser.UserRole role)
    {
        var fixture = PrepareMatch(role);
        MatchKits.Choose(fixture);
        foreach (var club in new[] { fixture._homeTeam!, fixture._awayTeam! })
            club._squadController.AutoSelectSquad(SquadController.SelectionPreference.Default);
        MatchDayScene.Open();
        PanelManager.Show<ActiveMatch_Panel>();
        var match = PanelManager.Get<ActiveMatch_Panel>()!.GetEngine()!;
        match.StartMatch();
        match.SkipToEnd();
    }

    private static void OpenPress(PVXUser.UserRole role)
    {
        PrepareMatch(role);
        GameController.Instance!.PlayMyMatch();
        PostMatchScene.Open();
        var press = PanelManager.Get<PMPressConference_Panel>()!;
        press.SetNextTeam(GameController.Instance._todaysFixture!._homeTeam == GameController.Instance._myClub);
        press.ConferenceBringIn();
    }

    /// <param name="isLastOfChampions">They can afford to drop points, and nobody writes about it.</param>
    private static void ShowPlayed<T>(PVXUser.UserRole role, FixtureType type = FixtureType.League, int tier = 3,
        bool isLastOfChampions = false) where T : BasePanel
    {
        var match = PrepareMatch(role, type, tier);
        var club = GameController.Instance!._myClub!;
        if (isLastOfChampions) club.SetPoints(99);
        GameController.Instance.PlayMyMatch();
        if (isLastOfChampions) (match._homeScore, match._awayScore, club._currentLeague!.matchesRemaining) = (1, 1, 0);
        MatchDayScene.Open();
        PanelManager.Show<T>();
        PanelManager.Get<T>()!.BringIn(); // once more, as after a look at the figures: the table has found its order
    }

    private static Fixture PrepareMatch(PVXUser.UserRole role, FixtureType type = FixtureType.League, int tier = 3)
    {
        var fixture = FixtureManager.GetNextFixtureForClub(MidSeason.Open(tier: tier, role: role))!;
        DateManager.SetDate(fixture._matchDate);
        if (type != FixtureType.League) (fixture._fixtureType, fixture._compID) = (type, "F");
        return GameController.Instance!._todaysFixture = fixture;
    }
}
