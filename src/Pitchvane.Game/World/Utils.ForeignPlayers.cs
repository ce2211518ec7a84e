namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>What a league allows its clubs.</summary>
    public enum ForeignPlayerPolicy
    {
        WorkPermit, Min12NationalPlayers, Max6NonEU, Max8NonEU, Max6Foreign, Max8Foreign, Max10Foreign, Max14Foreign, NoRestriction,
    }

    /// <summary>All leagues of a country share one rule.</summary>
    public static ForeignPlayerPolicy GetLeagueForeignPolicy(Country country) => country switch
    {
        Country.England or Country.Scotland => ForeignPlayerPolicy.WorkPermit,
        Country.Germany => ForeignPlayerPolicy.Min12NationalPlayers,
        Country.France => ForeignPlayerPolicy.Max6NonEU,
        Country.Spain => ForeignPlayerPolicy.Max8NonEU,
        Country.Argentina or Country.Brazil => ForeignPlayerPolicy.Max8Foreign,
        Country.Mexico or Country.US or Country.Russia => ForeignPlayerPolicy.Max10Foreign,
        _ => ForeignPlayerPolicy.NoRestriction,
    };

    public static string GetLeagueForeignPolicyString(Country country)
    {
        var name = GetCountryString(country);
        return GetLeagueForeignPolicy(country) switch
        {
            ForeignPlayerPolicy.WorkPermit => Texts.Get("RulesEng/Sco", name),
            ForeignPlayerPolicy.Min12NationalPlayers => Texts.Get("RulesGer", name),
            ForeignPlayerPolicy.Max6NonEU => Texts.Get("RulesFR/SPA", name, 6),
            ForeignPlayerPolicy.Max8NonEU => Texts.Get("RulesFR/SPA", name, 8),
            ForeignPlayerPolicy.Max6Foreign => Texts.Get("RulesForeignPlayers", name, 6),
            ForeignPlayerPolicy.Max8Foreign => Texts.Get("RulesForeignPlayers", name, 8),
            ForeignPlayerPolicy.Max10Foreign => Texts.Get("RulesForeignPlayers", name, 10),
            ForeignPlayerPolicy.Max14Foreign => Texts.Get("RulesForeignPlayers", name, 14),
            _ => Texts.Get("RulesIta/por/Hol", name),
        };
    }

    /// <summary>The home nations and a few neighbours count as in the EU.</summary>
    public static bool IsEUCountry(Country country) => GetRegionFromCountry(country) == Country.EuropeEU;

    public static bool IsEUPlayer(Player player) => IsEUCountry(player._countryID);

    public static bool IsAfricanCountry(Country country) => GetRegionFromCountry(country) is Country.Africa or Country.ACP;

    public static bool IsAfricanPlayer(Player player) => IsAfricanCountry(player._countryID);

    /// <summary>A player from there must be better than this.</summary>
    public static int GetRatingNeededForWorkPermit(Country country) => country switch
    {
        Country.Brazil => 78,
        Country.Argentina => 77,
        Country.Uruguay or Country.Mexico or Country.Turkey => 74,
        Country.Norway or Country.Russia or Country.Denmark or Country.Sweden => 72,
        _ => 69,
    };

    /// <summary>Who plays in such a league already may stay; the young are judged by what they can become.</summary>
    public static bool WillPlayerBeGrantedWorkPermit(Player player)
    {
        if (player._currentClub is { } club && GetLeagueForeignPolicy(club._countryID) == ForeignPlayerPolicy.WorkPermit)
            return true;
        var rating = player.GetRoundedOverallRating();
        if (player.GetAge() <= 20) rating = (3 * (int)player.GetPotential() + 2 * rating) / 5;
        return rating > GetRatingNeededForWorkPermit(player._countryID);
    }
}
