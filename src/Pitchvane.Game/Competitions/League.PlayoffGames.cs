namespace Pitchvane.Game;

public sealed partial class League
{
    private Club Place(int rank) => _teams[rank - 1];

    /// <summary>The club just above the relegation places.</summary>
    private Club LastSafe => Place(_teamCount - _automaticRelegation);

    /// <summary>
    /// Puts this league's clubs into the playoffs when its season is over. A playoff that needs another league too is
    /// filled by whichever of them finishes last.
    /// </summary>
    private void FillPlayoffs(DateTime lastMatch)
    {
        PutBehind(lastMatch, PlayoffGames);
        var a = _automaticPromotion;
        switch (_playoffs)
        {
            case PlayoffType.Standard:
                var games = PlayoffGamesByDate;
                SetTie(games[0], games[2], Place(a + 4), Place(a + 1));
                SetTie(games[1], games[3], Place(a + 3), Place(a + 2));
                break;
            case PlayoffType.SixTeam:
                games = PlayoffGamesByRound;
                games[0].SetClubs(Place(a + 3), Place(a + 6));
                games[1].SetClubs(Place(a + 4), Place(a + 5));
                games[2].SetHome(Place(a + 1));
                games[3].SetHome(Place(a + 2));
                break;
            case PlayoffType.OneUpOneDown:
                Upper?.FillTwoLegs();
                break;
            case PlayoffType.OneDownOneUp:
                FillTwoLegs();
                break;
            case PlayoffType.OneUpAndOneDown:
                Upper?.FillTwoLegs();
                FillTwoLegs();
                break;
            case PlayoffType.ThreeFromBelowOneFromThis:
                Lower?.FillThreeClubs();
                break;
            case PlayoffType.ThreeFromThisOneFromAbove:
                FillThreeClubs();
                break;
            case PlayoffType.ThreeFromBelowOneFromThisAndThreeFromThisOneFromAbove:
                Lower?.FillThreeClubs();
                FillThreeClubs();
                break;
        }
    }

    /// <summary>Some leagues need every Saturday they have and end after their playoffs were to begin.</summary>
    internal static void PutBehind(DateTime lastMatch, List<Fixture> playoff)
    {
        while (playoff.Exists(x => x._matchDate <= lastMatch))
            foreach (var game in playoff) game._matchDate = game._matchDate.AddDays(7);
    }

    /// <summary>The best of the league below that did not go up, or a club from outside, against the last safe club.</summary>
    private void FillTwoLegs()
    {
        if (!AllPlayed()) return;
        Club challenger;
        if (_bottomLeague)
        {
            var outside = GetDummyClubs();
            if (outside.Count == 0)
                throw new InvalidOperationException($"No dummy teams found for promotion into bottom league {_country} {_tier}");
            challenger = outside[Rng.Next(0, outside.Count)];
        }
        else
        {
            if (Lower is not { } lower || !lower.AllPlayed()) return;
            challenger = lower.Place(lower._playoffs == PlayoffType.OneUpOneDown ? 3 : lower._automaticPromotion + 1);
        }
        var games = PlayoffGamesByDate;
        SetTie(games[0], games[1], challenger, LastSafe);
    }

    private void FillThreeClubs()
    {
        if (!AllPlayed() || Upper is not { } upper || !upper.AllPlayed()) return;
        var games = PlayoffGamesByRound;
        games[0].SetClubs(upper.LastSafe, Place(_automaticPromotion + 3));
        games[1].SetClubs(Place(_automaticPromotion + 1), Place(_automaticPromotion + 2));
    }

    /// <summary>Sends the winner of a playoff game on.</summary>
    private void AdvancePlayoff(Fixture fixture)
    {
        if (_playoffs == PlayoffType.Standard) FillStandardFinal(fixture);
        if (fixture.GetWinner() is not { } winner) return;
        var games = PlayoffGamesByRound;
        switch (_playoffs, fixture._round)
        {
            case (PlayoffType.SixTeam, 1):
                games[2].SetAway(winner);
                break;
            case (PlayoffType.SixTeam, 2):
                games[3].SetAway(winner);
                break;
            case (PlayoffType.SixTeam, 3):
                games[4].SetHome(winner);
                break;
            case (PlayoffType.SixTeam, 4):
                games[4].SetAway(winner);
                break;
            case (_, 1) when PlaysThreeClubs:
                games[2].SetHome(winner);
                break;
            case (_, 2) when PlaysThreeClubs:
                games[2].SetAway(winner);
                break;
        }
    }

    private void FillStandardFinal(Fixture fixture)
    {
        var games = PlayoffGamesByDate;
        if (fixture._round != 1 || !fixture.IsReturn || games.Count(x => x._played) != 4) return;
        var swapped = games[2]._awayTeam != games[0]._homeTeam;
        games[4].SetClubs(
            GetSemiFinalWinner(games[0], games[swapped ? 3 : 2]), GetSemiFinalWinner(games[1], games[swapped ? 2 : 3]));
    }

    /// <summary>Level goals count for the club that was placed higher.</summary>
    private static Club GetSemiFinalWinner(Fixture first, Fixture second) =>
        (first.GetLeadWith(second) > 0 ? first._homeTeam : first._awayTeam)!;

    private static void SetTie(Fixture first, Fixture second, Club home, Club away)
    {
        first.SetClubs(home, away);
        second.SetReturnOf(first);
    }

    /// <summary>The country's clubs that play in no league.</summary>
    private List<Club> GetDummyClubs()
    {
        var tier = CompetitionManager.GetLeagueCountForCountry(_country) + 1;
        return [.. DataManager.Clubs.Where(x => x._countryID == _country && x.GetTier(false) == tier)];
    }
}
