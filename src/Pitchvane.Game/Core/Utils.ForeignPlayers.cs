namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>What a league allows its clubs.</summary>
    public enum ForeignPlayerPolicy
    {
        WorkPermit, Min12NationalPlayers, Max6NonEU, Max8NonEU, Max6Foreign, Max8Foreign, Max10Foreign, Max14Foreign, NoRestriction,
    }

    /// <summary>All leagues of a country share one rule.</summary>
    public static ForeignPlayerPolicy GetLeagueForeignPolicy(Country country, int tier) => country switch
    {
        Country.England or Country.Scotland => ForeignPlayerPolicy.WorkPermit,
        Country.Germany => ForeignPlayerPolicy.Min12NationalPlayers,
        Country.France => ForeignPlayerPolicy.Max6NonEU,
        Country.Spain => ForeignPlayerPolicy.Max8NonEU,
        Country.Argentina or Country.Brazil => ForeignPlayerPolicy.Max8Foreign,
        Country.Mexico or Country.US or Country.Russia => ForeignPlayerPolicy.Max10Foreign,
        _ => ForeignPlayerPolicy.NoRestriction,
    };

    public static bool IsEUPlayer(Player player) => GetRegionFromCountry(player._countryID) == Country.EuropeEU;

    public static bool IsAfricanPlayer(Player player) => GetRegionFromCountry(player._countryID) is Country.Africa or Country.ACP;

    [NotYet("asks how good a player from his country must be")]
    public static bool WillPlayerBeGrantedWorkPermit(Player player) => true;
}
