namespace Pitchvane.Game;

/// <summary>The competition of the Americas: eight groups, three knockout rounds and a final.</summary>
public sealed partial class CopaLibertadores() : ContinentalCompetition(Catalogue.Copa)
{
    /// <summary>Places by country: in the draw, and in the list of entrants that the game gives out.</summary>
    private static readonly (Country Country, int Drawn, int Listed)[] places =
    [
        (Country.Brazil, 6, 6), (Country.Argentina, 6, 6), (Country.Mexico, 4, 4), (Country.US, 2, 2), (Country.Colombia, 2, 1),
        (Country.Bolivia, 1, 1), (Country.Ecuador, 1, 1), (Country.Paraguay, 1, 1), (Country.Peru, 1, 1), (Country.Uruguay, 1, 2),
        (Country.Venezuela, 1, 1), (Country.Chile, 1, 2),
    ];

    /// <summary>So many countries, the first ones, also send the holder of their cup: each to a pot of his own.</summary>
    private const int cupHolders = 4;

    protected override string LogName => "COPA";

    public static List<Club> GetThisSeasonsCopaLibertadoresQualifiersFromMajorLeagues()
    {
        var clubs = new List<Club>(places.Take(cupHolders).Select(x => GetCupHolder(x.Country)).OfType<Club>());
        foreach (var (country, _, listed) in places) clubs.AddRange(GetPlaces(country, listed, clubs).ToList());
        return clubs;
    }

    /// <summary>With a club that plays though the list leaves it out: the holder, or whoever has got a holder's place.</summary>
    public static List<Club> GetEntrantsWith(Club club)
    {
        var clubs = GetThisSeasonsCopaLibertadoresQualifiersFromMajorLeagues();
        if (!clubs.Contains(club) && FixtureManager.GetAllFixturesForClubInCompetition(club._clubID, Catalogue.Copa.ID).Count > 0)
            clubs.Add(club);
        return clubs;
    }

    /// <summary>A new season: picks the 32 clubs, draws the groups and pays for taking part.</summary>
    public void Initialise()
    {
        ClearGroups();
        var participants = new HashSet<Club>();
        var pots = MakePots();
        var holder = DataManager.GetClub(DataManager.CurrentUser?.copaWinner ?? -1);
        if (holder is not null) Enter(holder, 0);
        var extra = new int[places.Length];
        for (var i = 0; i < cupHolders; i++)
        {
            var cupHolder = GetCupHolder(places[i].Country);
            if (cupHolder is null || cupHolder == holder) extra[i] = 1;
            else Enter(cupHolder, i);
        }
        for (var i = 0; i < places.Length; i++)
        {
            var pointer = 0;
            foreach (var club in GetPlaces(places[i].Country, places[i].Drawn + extra[i], participants).ToList())
            {
                participants.Add(club);
                PlaceInPot(pots, ref pointer, club);
            }
        }
        DrawGroups(pots, participants);
        PayAll(GroupClubs, 0, 0);
        Start(GroupRound, GroupMatches);
        SetNames();

        void Enter(Club club, int pot)
        {
            participants.Add(club);
            pots[pot].Add(club);
        }
    }

    public void Load()
    {
        LoadRound();
        if (GetGroupGames() is not [var first, ..]) return;
        if (first._homeTeam is null) Initialise();
        LoadGroups();
    }

    /// <summary>Every group match pays the home club the same.</summary>
    protected override void PayGroupMatch(Fixture fixture) => Pay(fixture._homeTeam, GroupRound, 0);

    protected override void EndGroups()
    {
        if (FindUsersPlace() is var (club, place)) TellGroupPlace(club, place);
        PairGroupWinners();
    }

    protected override void SetHolder(PVXUser user, int clubID) => user.copaWinner = clubID;

    protected override bool IsEligible(Club club) => Plan.IsFor(club._countryID) && PlayedInTopTier(club);
}
