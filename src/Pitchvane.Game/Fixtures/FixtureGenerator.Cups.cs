namespace Pitchvane.Game;

public sealed partial class FixtureGenerator
{
    /// <summary>Last season's cup winners at home against the champions, or the runners-up when they won both.</summary>
    public List<Fixture> GenerateWinnersCups()
    {
        var fixtures = new List<Fixture>();
        var date = GetGameDateFromTargetDate(new(4, DayOfWeek.Saturday, 1, 1));
        foreach (var (id, _, country) in Catalogue.SuperCups)
        {
            var holder = DataManager.GetClub(DataManager.CurrentUser?.GetDomCupWinner(CompetitionManager.GetCupID(country, 1)) ?? -1);
            var opponent = FindByLastRank(country, 1);
            if (holder is not null && holder == opponent) opponent = FindByLastRank(country, 2);
            if (holder is null || opponent is null) continue;
            var fixture = MakeOpen(FixtureType.WinnersCup, id, date, 1);
            fixture.SetClubs(holder, opponent);
            fixtures.Add(fixture);
        }
        return fixtures;
    }

    public List<Fixture> GenerateCopaLiberatoresFixtures() => GenerateContinental(Catalogue.Copa);

    public List<Fixture> GenerateChampionsLeagueFixtures() => GenerateContinental(Catalogue.ChampionsLeague);

    public List<Fixture> GenerateEuropaFixtures() => GenerateContinental(Catalogue.EuropaLeague);

    /// <summary>Every round of a cup: the first one drawn, the others open.</summary>
    public List<Fixture> GenerateFixturesForCup(CupData cup)
    {
        var fixtures = new List<Fixture>();
        foreach (var round in cup._rounds)
        {
            var date = GetGameDateFromTargetDate(round._targetDates[0]);
            var twoLegs = round._roundType == CupData.RoundType.TwoLeg;
            var returnDate = twoLegs ? GetGameDateFromTargetDate(round._targetDates[1]) : date;
            AddOccupiedDate(date, round._participatingLeagues);
            if (twoLegs) AddOccupiedDate(returnDate, round._participatingLeagues);
            if (round._roundType == CupData.RoundType.ReplayOnDraw)
                AddOccupiedDate(date.AddDays(3), round._participatingLeagues);

            var clubs = round._roundIndex == 1 ? cup.GetEntrants(round) : null;
            if (clubs is not null) Utils.Shuffle(clubs);
            for (var i = 0; i < round._targetDates[0].matchCount; i++)
            {
                var tie = MakeOpen(FixtureType.DomCup, cup._compID!, date, (byte)round._roundIndex);
                fixtures.Add(tie);
                if (clubs is not null) tie.SetClubs(clubs[2 * i], clubs[2 * i + 1]);
                if (!twoLegs) continue;
                var secondLeg = MakeOpen(FixtureType.DomCup, cup._compID!, returnDate, (byte)round._roundIndex);
                fixtures.Add(secondLeg);
                if (clubs is not null) secondLeg.SetClubs(clubs[2 * i + 1], clubs[2 * i]);
            }
        }
        return fixtures;
    }

    private static Club? FindByLastRank(Country country, int rank)
    {
        foreach (var club in DataManager.Clubs)
            if (club._countryID == country && club.GetTier(false) == 1 && club._lastSeasonRank == rank) return club;
        return null;
    }

    /// <summary>The first leagues of its countries keep its days free.</summary>
    private List<Fixture> GenerateContinental(ContinentalPlan plan)
    {
        var fixtures = new List<Fixture>();
        string[] leagues = [.. CompetitionManager.Leagues.Where(x => x._tier == 1 && plan.IsFor(x._country)).Select(x => x._compID!)];
        foreach (var target in plan.Dates)
        {
            var date = GetGameDateFromTargetDate(target);
            AddOccupiedDate(date, leagues);
            for (var i = 0; i < target.matchCount; i++) fixtures.Add(MakeOpen(plan.Type, plan.ID, date, target.round));
        }
        return fixtures;
    }
}
