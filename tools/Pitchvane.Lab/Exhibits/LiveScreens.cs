namespace Pitchvane.Lab;

/// <summary>The user's match while it runs; "wait:20" lets it go on.</summary>
public static class LiveScreens
{
    public static void Define()
    {
        Exhibits.Define("highlight-goal", () => ShowClip(HighlightsDB.Outcome.Goal, ShotType.ShortShot));
        Exhibits.Define("highlight-save", () => ShowClip(HighlightsDB.Outcome.Save, ShotType.Freekick));
        Exhibits.Define("highlight-offside", () => ShowClip(HighlightsDB.Outcome.OffsideGoal, ShotType.ShortShot));
        Exhibits.Define("live-match", () => Kickoff(MidSeason.Open()));
        Exhibits.Define("live-match-director", () => Kickoff(MidSeason.Open(tier: 3, role: PVXUser.UserRole.Director)));
        Exhibits.Define("live-match-u23", () => Kickoff(MidSeason.Open(tier: 2), FixtureType.U23));
        Exhibits.Define("live-match-friendly", () => Kickoff(MidSeason.Open(tier: 4), FixtureType.Friendly));
        Exhibits.Define("live-match-penalties", () =>
        {
            Kickoff(MidSeason.Open(tier: 2), FixtureType.WinnersCup);
            var engine = PanelManager.Get<ActiveMatch_Panel>()!.GetEngine()!;
            (engine._stateIndex, engine._matchTicks, engine._halfTime, engine._inInjuryTime, engine._hGoals, engine._aGoals) =
                (4, 1207, 1208, true, 1, 1);
        });
    }

    /// <summary>A moment of a match as a clip; "wait:4" lets it go on.</summary>
    public static void ShowClip(HighlightsDB.Outcome outcome, ShotType shot)
    {
        Kickoff(MidSeason.Open());
        PlayClip(outcome, shot);
    }

    public static void PlayClip(HighlightsDB.Outcome outcome, ShotType shot)
    {
        var shooter = PanelManager.Get<ActiveMatch_Panel>()!.GetEngine()!.GetTeam(0)._activePlayers[9]!;
        var viewer = Ui.Root.Find<HighlightViewer>()!;
        viewer.Skip();
        viewer.ShowScore("0 – 0", "20:51");
        viewer.ShowShotHighlight(() => { }, shooter, outcome, shot, shootout: false, resultedInCorner: false);
    }

    public static void Kickoff(Club club, FixtureType type = FixtureType.League)
    {
        var fixture = FixtureManager.GetNextFixtureForClub(club)!;
        if (type != FixtureType.League) (fixture._fixtureType, fixture._compID) = (type,
            type == FixtureType.WinnersCup ? CompetitionManager.GetCountryWinnersCupID(club._countryID) : "F");
        GameController.Instance!._todaysFixture = fixture;
        MatchKits.Choose(fixture);
        MatchEngine.GetSelectionPolicy(fixture, out var home, out var away);
        fixture._homeTeam!._squadController.AutoSelectSquad(home);
        fixture._awayTeam!._squadController.AutoSelectSquad(away);
        MatchDayScene.Open();
        PanelManager.Show<ActiveMatch_Panel>();
    }
}
