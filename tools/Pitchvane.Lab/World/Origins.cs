using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Pitchvane.Lab;

/// <summary>Where a league's players come from, within its rules on foreigners.</summary>
public sealed class Origins
{
    private readonly Dictionary<Country, League> leagues;

    public Origins(string path) => leagues = JsonConvert.DeserializeObject<Dictionary<string, League>>(File.ReadAllText(path))!
        .ToDictionary(x => Enum.Parse<Country>(x.Key), x => x.Value);

    /// <summary>Somebody for the squad so far; home when nobody else may come.</summary>
    public Country Draw(ClubPlan plan, List<Player> squad, int size, float rating)
    {
        var league = leagues.GetValueOrDefault(plan.Club._countryID) ?? leagues[plan.Home];
        for (var tries = 0; tries < 40; tries++)
        {
            var name = league.DrawFor(plan.Club._tier);
            var nation = name == "home" ? plan.Home : Enum.Parse<Country>(name);
            if (nation == plan.Home || league.Allows(nation, plan.Home, squad, size, rating)) return nation;
        }
        return plan.Home;
    }

    private static bool IsEuropean(Country nation) => (int)nation is >= 300 and < 400;

    private static bool IsAfrican(Country nation) => (int)nation is (>= 400 and < 500) or (>= 800 and < 900);

    private sealed class League
    {
        public JObject limits = [];
        public Dictionary<string, Dictionary<string, int>> tiers = [];
        private readonly Dictionary<string, Lottery<string>> lotteries = [];

        public string DrawFor(int tier)
        {
            var key = tiers.ContainsKey(tier.ToString()) ? tier.ToString() : tiers.Keys.Last();
            if (!lotteries.TryGetValue(key, out var lottery))
                lotteries[key] = lottery = new(tiers[key].Select(x => (x.Key, x.Value)));
            return lottery.Draw();
        }

        public bool Allows(Country nation, Country home, List<Player> squad, int size, float rating)
        {
            var foreigners = squad.Count(x => x._countryID != home);
            if (limits["foreignAtMost"] is { } most && foreigners >= (int)most) return false;
            if (limits["homeAtLeast"] is { } least && foreigners >= size - (int)least) return false;
            if (IsEuropean(nation)) return true;
            if (limits["outsideEuropeAtMost"] is { } outside)
            {
                var africansCount = limits["africansCount"]?.Value<bool>() ?? true;
                if (!africansCount && IsAfrican(nation)) return true;
                if (squad.Count(x => !IsEuropean(x._countryID) && (africansCount || !IsAfrican(x._countryID))) >= (int)outside)
                    return false;
            }
            return limits["permitRating"] is not JObject permits
                || rating >= (int)(permits[nation.ToString()] ?? permits["anyOther"] ?? 0);
        }
    }
}
