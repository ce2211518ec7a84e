namespace Pitchvane.Game;

/// <summary>What a club plays for today, as one would shout it across the street, and what else there is to know.</summary>
public static class Stakes
{
    private const int victory = 3, form = 6;

    /// <summary>Lost, drawn, won.</summary>
    private static readonly Phrase[] cup = ["UI_OutcomeOut", "UI_OutcomeReplay", "UI_OutcomeThrough"],
        results = ["UI_OutcomeLost", "UI_OutcomeDrawn", "UI_OutcomeWon"];

    public static string Headline(Fixture match, Club club) => match._fixtureType switch
    {
        FixtureType.League when club._currentLeague is { } league => InLeague(league, club),
        _ when IsFinal(match) => Texts.Get("UI_StakeFinal"),
        FixtureType.DomCup or FixtureType.Playoffs when !match.IsLeg => Texts.Get("UI_StakeRound"),
        _ => match.GetTitle(),
    };

    /// <summary>What it has come to.</summary>
    public static string Outcome(Fixture match, Club club)
    {
        var result = MatchPosts.GetResult(match, club) + 1;
        if (match._fixtureType == FixtureType.League && club._currentLeague is { } league) return Place(league, club, match);
        var isDecided = match.IsSecondLegMatch() || match is { _fixtureType: FixtureType.DomCup or FixtureType.Playoffs, IsLeg: false };
        if (isDecided && FateInPlayoff(match, club, hasWon: result == 2) is { } fate) return Texts.Get(fate, club._clubName);
        if (IsFinal(match)) return Texts.Get(result < 2 ? results[result] : "UI_CupWinners");
        return Texts.Get((isDecided ? cup : results)[result]);
    }

    /// <summary>One of the two may come from the division above, and has a place to lose.</summary>
    private static Phrase? FateInPlayoff(Fixture match, Club club, bool hasWon)
    {
        if (match._fixtureType != FixtureType.Playoffs
            || CompetitionManager.GetCompetition(match._compID) is not League league) return null;
        return (hasWon, league.IsDefender(club)) switch
        {
            (false, true) when !club.IsKeptInLeagues => "UI_ClubIsDown",
            (true, true) when league.EndsPlayoff(match) => "NewsHeadlineAvoidRelegation",
            (true, false) when league.EndsPlayoff(match) => "UI_ClubIsUp",
            _ => (Phrase?)null,
        };
    }

    /// <summary>Whoever wins it has won everything.</summary>
    private static bool IsFinal(Fixture match) => match.IsOnNeutralGround || CompetitionManager.IsWinnersCup(match._compID);

    /// <summary>Against where the club stood before the matches of the day.</summary>
    private static string Place(League league, Club club, Fixture match)
    {
        var day = FixtureManager.GetFixturesForCompetitionForDate(match._compID ?? "", match._matchDate).Append(match).Distinct();
        var (now, before) = (league.GetLeagueTable().IndexOf(club) + 1, league.GetTableBefore(day).IndexOf(club) + 1);
        var isLast = club._leagueInfo.played >= (league.GetTeamCount() - 1) * league.Plan.Meetings;
        if (isLast && Fate(league, club, now) is { } fate) return Texts.Get(fate, club._clubName);
        return now == 1 ? Texts.Get("UI_OutcomeTop")
            : club._leagueInfo.played == 1 ? Club.GetPositionString(now)
            : Texts.Get(now < before ? "UI_OutcomeUp" : now > before ? "UI_OutcomeDown" : "UI_OutcomeStill", Club.GetPositionString(now));
    }

    /// <summary>What the last place of a season means.</summary>
    private static Phrase? Fate(League league, Club club, int place) => place == 1 ? "UI_Champions"
        : place <= league._automaticPromotion ? "UI_ClubIsUp"
        : place > league.GetTeamCount() - league._automaticRelegation && !club.IsKeptInLeagues ? "UI_ClubIsDown" : (Phrase?)null;

    /// <summary>How the others have been, and who has come to see it.</summary>
    public static string Circumstances(Fixture match, Club club)
    {
        var others = match.GetOpponentOf(club)!;
        var last = FixtureManager.GetLastXFixturesForClub(others._clubID, form);
        var crowd = Texts.Get("UI_StakeCrowd", Locale.Number(match.GetAttendance(false)));
        return last.Count < form ? crowd
            : Locale.Sentences([Texts.Get("UI_StakeForm", others._clubName, last.Count(x => x.GetWinner() == others), form), crowd]);
    }

    /// <summary>Where a victory would lead, as long as nobody else plays.</summary>
    private static string InLeague(League league, Club club)
    {
        var (now, table) = (club._leagueInfo, league.GetLeagueTable());
        var place = table.IndexOf(club);
        var ahead = table.Take(place).Count(x => x._leagueInfo.points > now.points + victory
            || x._leagueInfo.points == now.points + victory && x._leagueInfo.goalDiff > now.goalDiff);
        if (now.played == 0) return Texts.Get("UI_StakeFirst");
        if (place == 0) return Texts.Get("UI_StakeTop");
        if (ahead < place) return Texts.Get("UI_StakePlace", Club.GetPositionString(ahead + 1));
        var gap = table[place - 1]._leagueInfo.points - now.points - victory;
        return gap == 0
            ? Texts.Get("UI_StakeLevel", Club.GetPositionString(place))
            : Texts.Get("UI_StakeGap", Club.GetPositionString(place), gap);
    }
}
