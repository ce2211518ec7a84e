using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>What the user has told a scout to look for.</summary>
public sealed class UserPlayerSearchRequest
{
    public List<PlayingPosition> _positions = [];

    /// <summary>Where he plays; <see cref="Country.Max"/> is anywhere.</summary>
    public Country _country;

    /// <summary>0 is any.</summary>
    public int tier;

    public bool _transferNotLoan;

    /// <summary>0 any, 1 in his last year, 2 with more than a year left.</summary>
    public int _contractStatus;

    /// <summary>0 any, 1 experienced, 2 in his prime, 3 young.</summary>
    public int _age;

    /// <summary>0 any, 1 a strong personality, 2 well behaved, 3 hard-working.</summary>
    public int _mentalityAtributes;

    /// <summary>-1 is no limit, for the wage too.</summary>
    public int _maxPrice;

    public int _maxWage;

    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Include)]
    public PlayStyle playStyle = PlayStyle.max;

    /// <summary>Delivers every day.</summary>
    public bool expedited;

    public int _searchDuration;
    public List<int> playersFound = [];

    /// <summary>Leagues are another country's now.</summary>
    public void GoTo(Country country) => (_country, tier) = (country, 0);

    /// <summary>To try an answer on.</summary>
    public UserPlayerSearchRequest Copy() => (UserPlayerSearchRequest)MemberwiseClone();
}
