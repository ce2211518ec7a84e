namespace Pitchvane.Game;

public sealed partial class FixtureGenerator
{
    /// <summary>Thursdays, in days after week one, for a league that runs out of Saturdays and Tuesdays.</summary>
    private static readonly int[] spareThursdays = [79, 128, 191, 254, 93, 163, 226, 107, 289];

    /// <summary>Every round of a league, and its playoff without clubs.</summary>
    public List<Fixture> GenerateLeagueFixtures(League league)
    {
        var fixtures = new List<Fixture>();
        AddLeagueGames(league, fixtures);
        var playoff = (league.GetPlayoffDates() ?? []).Select(x =>
            MakeOpen(FixtureType.Playoffs, league._playoffID, GetGameDateFromTargetDate(x), x.round)).ToList();
        League.PutBehind(fixtures.Select(x => x._matchDate).DefaultIfEmpty().Max(), playoff);
        return [.. fixtures, .. playoff];
    }

    /// <summary>
    /// Rounds of pairs of team numbers, home first, in which everybody alternates between home and away as far as that
    /// can be. With an odd number of teams the number past the last stands for a free round.
    /// </summary>
    public static (int Home, int Away)[][] GenerateMatchSeeds(int teams, int timesToPlayEachother)
    {
        var last = teams % 2 == 0 ? teams - 1 : teams;
        var pairs = (last + 1) / 2;
        var rounds = new (int Home, int Away)[last * timesToPlayEachother][];
        for (var position = 0; position < rounds.Length; position++)
        {
            if (position >= last)
            {
                rounds[position] = [.. rounds[position - last].Select(x => (x.Away, x.Home))];
                continue;
            }
            var odd = position % 2 == 1;
            var i = position / 2 + (odd ? pairs : 0);
            var round = new (int, int)[pairs];
            round[0] = odd ? (last, i % last) : (i % last, last);
            for (var j = 1; j < pairs; j++) round[j] = ((i + j) % last, (last + i - j) % last);
            rounds[position] = round;
        }
        return rounds;
    }

    private void AddLeagueGames(League league, List<Fixture> fixtures)
    {
        var clubs = league.GetLeagueTable();
        Utils.Shuffle(clubs);
        var rounds = GenerateMatchSeeds(clubs.Count, league.Plan.Meetings);
        var dates = FindRoundDates(league, rounds.Length, out var usedThursdays);
        for (var r = 0; r < rounds.Length; r++)
        {
            var oneDay = league.Plan.OneDay || r == rounds.Length - 1
                || usedThursdays && WeekIndex(dates[r]) + 1 is 12 or 14 or 16 or 19 or 24 or 28 or 33 or 37 or 42;
            for (var i = 0; i < rounds[r].Length; i++)
            {
                var (home, away) = rounds[r][i];
                if (home >= clubs.Count || away >= clubs.Count) continue;
                var fixture = new Fixture
                {
                    _fixtureType = FixtureType.League,
                    _compID = league._compID,
                    _matchDate = oneDay || i % 2 == 1 ? dates[r] : dates[r].AddDays(1),
                    _round = (byte)(r + 1),
                };
                fixture.SetClubs(clubs[home], clubs[away]);
                fixtures.Add(fixture);
            }
        }
    }

    /// <summary>
    /// Every free Saturday from week 5 on; then every second Tuesday from week 9, then from week 6; then whatever is left.
    /// </summary>
    private List<DateTime> FindRoundDates(League league, int count, out bool usedThursdays)
    {
        var weeks = league.Plan.Weeks;
        var first = FirstOnOrAfter(DayOfWeek.Saturday, dayOne.AddDays(32));
        var firstTuesday = first.AddDays(3);
        var dates = new List<DateTime> { first };
        var date = first;
        var wraps = 0;
        usedThursdays = false;
        while (dates.Count < count)
        {
            do
            {
                var onSaturdays = date.DayOfWeek == DayOfWeek.Saturday;
                date = date.AddDays(onSaturdays ? 7 : 14);
                if (WeekIndex(date) < weeks) continue;
                date = onSaturdays ? firstTuesday.AddDays(21) : firstTuesday;
                wraps++;
            }
            while (IsDateOccupied(date, league._compID!));
            if (wraps >= 3 && AddSpareDates(dates, count, firstTuesday, ref usedThursdays)) break;
            dates.Add(date);
        }
        dates.Sort();
        return dates;
    }

    private static bool AddSpareDates(List<DateTime> dates, int count, DateTime firstTuesday, ref bool usedThursdays)
    {
        dates.Add(firstTuesday.AddDays(7));
        foreach (var days in spareThursdays)
        {
            if (dates.Count == count) return true;
            dates.Add(weekOne.AddDays(days));
            usedThursdays = true;
        }
        return dates.Count == count;
    }

    /// <summary>A game whose clubs are decided later.</summary>
    private static Fixture MakeOpen(FixtureType type, string compID, DateTime date, byte round) => new()
    {
        _fixtureType = type,
        _compID = compID,
        _matchDate = date,
        _round = round,
        _homeTeamID = -1,
        _awayTeamID = -1,
    };
}
