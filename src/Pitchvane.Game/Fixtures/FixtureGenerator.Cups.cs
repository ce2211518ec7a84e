namespace Pitchvane.Game;

public sealed partial class FixtureGenerator
{
    private static readonly (Country Country, string Cup)[] superCups =
    [
        (Country.Argentina, "A_1C"), (Country.Brazil, "B_1C"), (Country.England, "E_1C"), (Country.France, "F_1C"),
        (Country.Germany, "G_1C"), (Country.Italy, "I_1C"), (Country.Netherlands, "N_1C"), (Country.Portugal, "P_1C"),
        (Country.Russia, "R_1C"), (Country.Spain, "S_1C"), (Country.Turkey, "T_1C"), (Country.Other, "W_1C"),
    ];

    private static readonly string[] europeanLeagues = ["E_1", "F_1", "G_1", "I_1", "N_1", "P_1", "R_1", "SC1", "S_1", "T_1"];
    private static readonly string[] americanLeagues = ["B_1", "A_1", "M_1", "U_1"];

    /// <summary>Last season's cup winners at home against the champions, or the runners-up when they won both.</summary>
    public List<Fixture> GenerateWinnersCups()
    {
        var fixtures = new List<Fixture>();
        var date = GetGameDateFromTargetDate(new(4, DayOfWeek.Saturday, 1, 1));
        foreach (var (country, cup) in superCups)
        {
            var holder = DataManager.GetClub(DataManager.CurrentUser?.GetDomCupWinner(cup) ?? -1);
            var opponent = FindByLastRank(country, 1);
            if (holder is not null && holder == opponent) opponent = FindByLastRank(country, 2);
            if (holder is null || opponent is null) continue;
            var fixture = MakeOpen(FixtureType.WinnersCup, CompetitionManager.GetCountryWinnersCupID(country)!, date, 1);
            fixture.SetClubs(holder, opponent);
            fixtures.Add(fixture);
        }
        return fixtures;
    }

    public List<Fixture> GenerateCopaLiberatoresFixtures() => GenerateContinental("COPA_1", FixtureType.Copa, americanLeagues);

    public List<Fixture> GenerateChampionsLeagueFixtures() => GenerateContinental("UEFA_1", FixtureType.Champs, europeanLeagues);

    public List<Fixture> GenerateEuropaFixtures() => GenerateContinental("UEFA_2", FixtureType.Euro, europeanLeagues);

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

    private List<Fixture> GenerateContinental(string compID, FixtureType type, string[] leagues)
    {
        var fixtures = new List<Fixture>();
        foreach (var target in GetTargetDates(compID)!)
        {
            var date = GetGameDateFromTargetDate(target);
            AddOccupiedDate(date, leagues);
            for (var i = 0; i < target.matchCount; i++) fixtures.Add(MakeOpen(type, compID, date, target.round));
        }
        return fixtures;
    }
}
