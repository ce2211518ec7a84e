namespace Pitchvane.Lab;

/// <summary>The user's match while it runs; "wait:20" lets it go on.</summary>
public static class LiveScreens
{
    public static void Define()
    {
        Exhibits.Define("highlight-goal", () => ShowClip(HighlightsDB.Outcome.Goal, ShotType.ShortShot));
        Exhibits.Define("highlight-save", () => ShowClip(HighlightsDB.Outcome.Save, ShotType.Freekick));
        Exhibits.Define("highlight-offside", () => ShowClip(HighlightsDB.Outcome.OffsideGoal, ShotType.ShortShot));
        Exhibits.Define("moment-goal", () => ShowMoment(isOurs: true, ("1", "2"), ("1", "1")));
        Exhibits.Define("moment-against", () => ShowMoment(isOurs: false, ("2", "2"), ("1", "2")));
        Exhibits.Define("moment-red-card", () => ShowMoment(isOurs: false, ("2", "2"), ("1", "1"), card: 1));
        Exhibits.Define("live-match", () => Kickoff(MidSeason.Open()));
        Exhibits.Define("live-match-director", () => Kickoff(MidSeason.Open(tier: 3, role: PVXUser.UserRole.Director)));
        Exhibits.Define("live-match-u23", () => Kickoff(MidSeason.Open(tier: 2), FixtureType.U23));
        Exhibits.Define("live-match-friendly", () => Kickoff(MidSeason.Open(tier: 4), FixtureType.Friendly));
        Exhibits.Define("live-match-injured", () =>
        {
            Kickoff(MidSeason.Open());
            var side = GameController.Instance!._myClub!._squadController._matchSquad;
            side._activePlayers[6]!.InjurePlayer(InjuryData.GetRandomInjury(mildOnly: false));
            PanelManager.Show<MatchChangesPanel>();
        });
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

    /// <summary>What stops the room; "wait:1" lets it go on.</summary>
    public static void ShowMoment(bool isOurs, (string, string) home, (string, string) away, int card = 0)
    {
        Kickoff(MidSeason.Open());
        PlayMoment(isOurs, home, away, card);
    }

    public static void PlayMoment(bool isOurs, (string, string) home, (string, string) away, int card = 0)
    {
        var match = PanelManager.Get<ActiveMatch_Panel>()!.GetEngine()!;
        var ourSide = match._activeFixture._homeTeam == GameController.Instance!._myClub ? 0 : 1;
        var scorer = match.GetTeam(isOurs ? ourSide : 1 - ourSide)._activePlayers[9]!;
        var hero = isOurs ? scorer : match.GetTeam(ourSide)._activePlayers[card > 0 ? 3 : 0]!;
        var (day, keeper) = (GroundDay.AtKickOff(match._activeFixture), match.GetTeam(isOurs ? 1 - ourSide : ourSide)._activePlayers[0]!);
        var words = isOurs ? "They lead, and the whole stand is on its feet." : "Level again, and nobody can say it was not coming.";
        Ui.Root.Find<MatchMoment>()!.Play(
            new(scorer.GetSurname(), () => words, isOurs, (hero, ourSide == 0, isOurs), isOurs || card > 0 ? null : scorer, home, away)
            {
                Card = card,
                HasPaper = isOurs,
            }, () => { }, [], opening: card > 0 ? new CloseFoul(day, hero, ourSide == 0, scorer)
                : new CloseGoal(day, scorer, isOurs == (ourSide == 0), keeper, beaten: null));
    }

    public static void Kickoff(Club club, FixtureType type = FixtureType.League)
    {
        Prepare(club, type);
        MatchDayScene.Open();
        PanelManager.Show<ActiveMatch_Panel>();
    }

    /// <summary>The club's next match, with everybody who plays in it.</summary>
    public static Fixture Prepare(Club club, FixtureType type = FixtureType.League)
    {
        var fixture = FixtureManager.GetNextFixtureForClub(club)!;
        if (type != FixtureType.League) (fixture._fixtureType, fixture._compID) = (type,
            type == FixtureType.WinnersCup ? CompetitionManager.GetCountryWinnersCupID(club._countryID) : "F");
        GameController.Instance!._todaysFixture = fixture;
        MatchKits.Choose(fixture);
        MatchEngine.GetSelectionPolicy(fixture, out var home, out var away);
        fixture._homeTeam!._squadController.AutoSelectSquad(home);
        fixture._awayTeam!._squadController.AutoSelectSquad(away);
        return fixture;
    }
}
