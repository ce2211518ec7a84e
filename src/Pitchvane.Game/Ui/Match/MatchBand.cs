namespace Pitchvane.Game;

/// <summary>What the band over a page tells: before the match when it begins, then how it stands, and who has scored.</summary>
internal static class MatchBand
{
    public static ScoreBand Before(Fixture fixture, (Element? Home, Element? Away) ratings = default)
    {
        var band = new ScoreBand(fixture, ratings: ratings);
        (band.Clock.Value, band.Moment.Value) = (Locale.Time(fixture.KickOff), fixture.GetTitle());
        if (Scoreline.OfBothLegs(fixture) is { Length: > 0 } tie) band.Moment.Value = tie;
        band.ShowNotes(PlaceOf(fixture._homeTeam), PlaceOf(fixture._awayTeam));
        return band;

        static string PlaceOf(Club? club) => string.Join(" · ", ClubBand.PlaceOf(club));
    }

    /// <param name="number">Of the break: the later ones need a few more words than half-time.</param>
    public static ScoreBand At(MatchEngine match, int number)
    {
        var band = Show(match._activeFixture, match.HomeGoals, match.AwayGoals);
        band.Clock.Value = Texts.Get(MatchTime.Breaks[number]);
        band.Clock.Font = Font.Head28;
        if (number == 1) return band;
        (band.Moment.Value, band.Moment.Lines, band.Clock.Visible) = (band.Clock.Value, 3, false);
        return band;
    }

    /// <summary>After a shoot-out its kicks say how it ended.</summary>
    public static ScoreBand Final(Fixture fixture)
    {
        var band = Show(fixture, fixture.HomeGoals, fixture.AwayGoals);
        band.Clock.Value = Texts.Get("UI_FullTime");
        band.Clock.Font = Font.Head28;
        if (fixture.WentToPenalties()) band.Moment.Value = Scoreline.OfKicks(fixture);
        return band;
    }

    /// <summary>Which match it is, for a corner of the scene below.</summary>
    public static string About(Fixture fixture) => string.Join(" · ", new[]
    {
        fixture.GetTitle(), Scoreline.OfBothLegs(fixture), CompetitionManager.GetFixtureVenue(fixture),
        Locale.FullDate(fixture._matchDate),
    }.Where(x => x.Length > 0));

    private static ScoreBand Show(Fixture fixture, int home, int away)
    {
        var band = new ScoreBand(fixture);
        band.ShowGoals(home, away);
        band.Moment.Value = Texts.Get("UI_Spectators", Locale.Number(GetCrowd(fixture)));
        band.ShowNotes(Scorers(fixture, fixture._homeTeam), Scorers(fixture, fixture._awayTeam));
        return band;
    }

    /// <summary>Those who came; a result changes only how many will come next time.</summary>
    private static int GetCrowd(Fixture fixture) =>
        GameController.Instance?.Notes is { Crowd: > 0 } notes && notes.Match == fixture ? notes.Crowd : fixture.GetAttendance(false);

    /// <summary>With their minutes where somebody has watched the match; else with how many each of them has.</summary>
    private static string Scorers(Fixture fixture, Club? club)
    {
        if (GameController.Instance?.Notes is { } notes && notes.Match == fixture) return notes.Scorers(club == fixture._homeTeam);
        var scorers = club?._squadController.GetLastStarters(fixture).Concat(club._squadController.GetLastUsedSubs(fixture))
            .Where(x => x._lastMatchStats?._goals > 0)
            .Select(x => x._lastMatchStats!._goals > 1 ? $"{x.GetSurname()} {x._lastMatchStats._goals}" : x.GetSurname()) ?? [];
        return string.Join(" · ", scorers);
    }
}
