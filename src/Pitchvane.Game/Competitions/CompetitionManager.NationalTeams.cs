namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    private const int oldestProspect = 22, farBelow = 10;

    /// <summary>Nations whose squads can be looked at.</summary>
    public static IReadOnlyList<Country> NationalTeams { get; } =
    [
        Country.England, Country.France, Country.Germany, Country.Italy, Country.Spain, Country.Portugal, Country.Netherlands,
        Country.Turkey, Country.Russia, Country.Scotland, Country.Brazil, Country.Argentina, Country.Mexico, Country.US,
    ];

    /// <summary>Who is on duty, from the keeper forward. Youngsters who only train with the others are left out.</summary>
    public static List<Player> GetNationalSquad(Country nation)
    {
        List<Player> squad =
        [
            .. DataManager.Players.Where(x => x._onInternationalDuty && x._countryID == nation && x._squadStatus != SquadStatus.Prospects)
                .OrderBy(x => x._position),
        ];
        if (squad.Count == 0) return squad;
        var average = squad.Sum(x => x.GetRoundedOverallRating()) / squad.Count;
        squad.RemoveAll(x => x.GetRoundedOverallRating() < average - farBelow && x.GetAge() <= oldestProspect);
        return squad;
    }

    /// <summary>Who would be called up today, from the keeper forward.</summary>
    public static List<Player> PredictNationalSquad(Country nation) =>
    [
        .. ChooseInternationalSquad(nation, DataManager.Players.FindAll(x => x._countryID == nation), InternationalType.Friendly,
            seniorSquad: true).OrderBy(x => x._position),
    ];
}
