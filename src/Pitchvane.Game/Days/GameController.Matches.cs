using System.Collections;

namespace Pitchvane.Game;

/// <summary>Every match of the world on its day; the user plays his own.</summary>
public sealed partial class GameController
{
    private readonly MatchRound round = new();

    /// <summary>Tired squads rest before tomorrow's match; the user looks after his own.</summary>
    public IEnumerator ProcessTeamFitness(DateTime date)
    {
        foreach (var fixture in FixtureManager.GetFixturesForDate(date.AddDays(1)))
        {
            if (fixture is not { _played: false, _homeTeam: { } home, _awayTeam: { } away }) continue;
            Rest(home);
            Rest(away);
            yield return null;
        }
    }

    /// <summary>The user's match waits for him, unless he has already run away from it, and the others wait with it.</summary>
    public IEnumerator ProcessMatches(DateTime date)
    {
        foreach (var fixture in FindOpen(date).Where(x => x.Involves(_myClub))) PrepareMyMatch(fixture);
        return _matchDay ? LongWork.None : PlayOthers(date);
    }

    /// <summary>All matches of a day begin with the user's: nobody at home knows before it how the others got on.</summary>
    public IEnumerator KickOffEverywhere() =>
        _todaysFixture is { _played: false, _fixtureType: not FixtureType.U23 } mine ? PlayOthers(mine._matchDate) : LongWork.None;

    /// <summary>Plays the match that the day waits for, at once. One that breaks is left behind, so that the day can go on.</summary>
    public void PlayMyMatch()
    {
        _matchDay = false;
        LongWork.Finish(KickOffEverywhere());
        if (!Play(new MatchEngine(), _todaysFixture!, makeUp: false)) stepsDone++;
    }

    /// <summary>Plays what was left behind in the last seven days.</summary>
    public IEnumerator CheckAllLastWeeksFixturesArePlayed(DateTime today) =>
        PlayMissed(() => FixtureManager.GetAllFixturesBetweenDates(today.AddDays(-7), today.AddDays(-1)), makeUp: false);

    /// <summary>Settles everything that is still open before the next season is drawn up.</summary>
    public IEnumerator CheckAllSeasonsFixturesArePlayed() => PlayMissed(() => FixtureManager.AllFixtures, makeUp: true);

    public void CheckForTelevisedFixtureTomorrow(DateTime today)
    {
        if (_myClub is { _clubID: var id } && FixtureManager.GetFixturesForDate(today.AddDays(1)).Find(x => x.Involves(id)) is { } fixture)
            CompetitionManager.WillFixtureBeTelevised(fixture, _myClub);
    }

    public void PreventRelegationFromBottomLeague()
    {
        if (_myClub is not { IsKeptInLeagues: true, _currentLeague: { } league } club) return;
        var hasLostPlayoff = league.RelegationPlayoffLoser() == club;
        if (!hasLostPlayoff && !club.CheckForRelegation()) return;
        var lastSafe = league.GetTeamCount() - league.GetRelegationCount(automaticOnly: !hasLostPlayoff);
        if (club._leagueRank <= lastSafe) return; // the others have lost their points already
        var points = club._leagueInfo.points;
        var table = league.GetLeagueTable();
        for (var rank = lastSafe; rank < club._leagueRank; rank++) table[rank - 1].SetPoints(Rng.Next(points - 5, points - 1));
        league.SetClubRanks();
        PanelManager.ShowTickerTapeMessage(club, TickerTapeEntry.TickerTapePanelType.ClubsPointsDeducted, null, "ButtonOkay");
    }

    private static List<Fixture> FindOpen(DateTime date) =>
        FixtureManager.GetFixturesForDate(date).FindAll(x => x is { _played: false, _homeTeam: not null, _awayTeam: not null });

    private IEnumerator PlayOthers(DateTime date) => round.Play(FindOpen(date).FindAll(x => !x.Involves(_myClub)));

    private void Rest(Club club)
    {
        if (club == _myClub) return;
        var enough = club.GetTier(false) == 1 ? 90 : 80;
        if (club._squadController.GetSquadFitness() < enough) club._squadController.SendPlayersToFitnessCamp();
    }

    private void PrepareMyMatch(Fixture fixture)
    {
        _todaysFixture = fixture;
        if (ForcedLoss.IsDue && fixture._fixtureType == FixtureType.Friendly) ForcedLoss.Lift();
        _matchDay = !ForcedLoss.IsDue;
        if (_matchDay) return;
        LongWork.Finish(KickOffEverywhere()); // his own ends last, as always: after it he hears what the season was worth
        new MatchEngine().QuickSimFixture(fixture, forceLoss: true, forceDebugSkip: false);
        ForcedLoss.Take();
        hasForfeited = true;
        HaltAdvance(); // whoever wanted to play it reads how it ended, and doesn't stand before the next one
        saveAtEndOfDay = true;
    }

    /// <summary>A match can open the next round, so the list is looked at again until nothing is left that can be played.</summary>
    private static IEnumerator PlayMissed(Func<IReadOnlyList<Fixture>> find, bool makeUp)
    {
        var engine = new MatchEngine();
        HashSet<Fixture> tried = [];
        while (true)
        {
            var missed = find().Where(x => x is { _played: false, _homeTeam: not null, _awayTeam: not null }
                && x._fixtureType != FixtureType.Friendly && tried.Add(x)).ToList();
            if (missed.Count == 0) yield break;
            foreach (var fixture in missed)
            {
                Play(engine, fixture, makeUp);
                yield return null;
            }
        }
    }

    private static bool Play(MatchEngine engine, Fixture fixture, bool makeUp) => Mishaps.Try(
        () => engine.QuickSimFixture(fixture, forceLoss: false, makeUp),
        $"{fixture._homeTeam?._clubName} v {fixture._awayTeam?._clubName}");
}
