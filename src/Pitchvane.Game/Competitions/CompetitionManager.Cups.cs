namespace Pitchvane.Game;

using static CupData.RoundType;
using static DayOfWeek;

public static partial class CompetitionManager
{
    /// <summary>Name, kind, dates as week and day, ties, leagues that keep the dates free, and who enters.</summary>
    private sealed record CupRound(
        string Name, CupData.RoundType Type, (int Week, DayOfWeek Day)[] Dates, int Ties, string[] KeptFree,
        params (int Tier, CupData.RankPref Order, int Count)[] Entrants);

    private static void InitialiseCups()
    {
        AddCup("A_1C", "Copa Argentina", "Copa", Country.Argentina, 1,
            new("Round 1", ReplayOnDraw, [(22, Saturday)], 16, ["A_1"], Top(1, 28), Top(2, 4)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 8, ["A_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["A_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["A_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["A_1"]));
        AddCup("B_1C", "Copa Do Brazil", "Copa", Country.Brazil, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 12, ["B_2"], Top(3, 4), Top(2, 20)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["B_2", "B_1"], Top(1, 20)),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["B_2", "B_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["B_2", "B_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["B_2", "B_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["B_2", "B_1"]));
        InitialiseEnglishCups();
        AddCup("F_1C", "Coupe De Fra", "Coupe", Country.France, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 32, ["F_3", "F_2", "F_1"], Top(4, 8), Top(3, 18), Top(2, 20), Top(1, 18)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["F_3", "F_2", "F_1"]),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["F_3", "F_2", "F_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["F_3", "F_2", "F_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["F_3", "F_2", "F_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["F_3", "F_2", "F_1"]));
        AddCup("G_1C", "German Cup", "GCup", Country.Germany, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 32, ["G_3", "G_2", "G_1"], Top(4, 8), Top(3, 20), Top(2, 18), Top(1, 18)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["G_3", "G_2", "G_1"]),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["G_3", "G_2", "G_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["G_3", "G_2", "G_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["G_3", "G_2", "G_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["G_3", "G_2", "G_1"]));
        AddCup("I_1C", "Coppa Italia", "Coppa", Country.Italy, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 12, ["I_2"], Top(3, 4), Top(2, 20)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["I_2", "I_1"], Top(1, 20)),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["I_2", "I_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["I_2", "I_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["I_2", "I_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["I_2", "I_1"]));
        AddCup("M_1C", "Copa MX", "Copa MX", Country.Mexico, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 8, ["M_1"], Top(2, 6), Bottom(1, 10)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 8, ["M_1"], Top(1, 8)),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["M_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["M_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["M_1"]));
        AddCup("N_1C", "Dutch Cup", "DCup", Country.Netherlands, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 6, ["N_2"], Top(3, 2), Bottom(2, 10)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["N_2", "N_1"], Top(2, 8), Top(1, 18)),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["N_2", "N_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["N_2", "N_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["N_2", "N_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["N_2", "N_1"]));
        AddCup("P_1C", "Taca de Portugal", "Taca", Country.Portugal, 1,
            new("Round 1", ReplayOnDraw, [(30, Saturday)], 16, ["P_2", "P_1"], Top(2, 14), Top(1, 18)),
            new("Round 2", ReplayOnDraw, [(33, Saturday)], 8, ["P_2", "P_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["P_2", "P_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["P_2", "P_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["P_2", "P_1"]));
        AddCup("R_1C", "Russian Cup", "RCup", Country.Russia, 1,
            new("Round 1", ReplayOnDraw, [(30, Saturday)], 8, ["R_1"], Bottom(1, 8), Top(2, 8)),
            new("Round 2", ReplayOnDraw, [(33, Saturday)], 8, ["R_1"], Top(1, 8)),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["R_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["R_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["R_1"]));
        AddCup("SC1C", "Scottish Cup", "SCup", Country.Scotland, 1,
            new("Round 1", ReplayOnDraw, [(30, Saturday)], 16, ["SC3", "SC2", "SC1"], Top(3, 10), Top(2, 10), Top(1, 12)),
            new("Round 2", ReplayOnDraw, [(33, Saturday)], 8, ["SC3", "SC2", "SC1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["SC3", "SC2", "SC1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["SC3", "SC2", "SC1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["SC3", "SC2", "SC1"]));
        AddCup("S_1C", "Copa Del Rey", "Copa", Country.Spain, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 12, ["S_2"], Top(2, 22), Top(3, 2)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["S_2", "S_1"], Top(1, 20)),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["S_2", "S_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["S_2", "S_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["S_2", "S_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["S_2", "S_1"]));
        AddCup("T_1C", "Turkish Cup", "Cup", Country.Turkey, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 10, ["T_2"], Top(3, 6), Bottom(2, 14)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["T_2", "T_1"], Top(2, 4), Top(1, 18)),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["T_2", "T_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["T_2", "T_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["T_2", "T_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["T_2", "T_1"]));
        AddCup("U_1C", "National Cup", "Cup", Country.US, 1,
            new("Round 1", ReplayOnDraw, [(30, Saturday)], 16, ["U_2", "U_1"], Top(2, 16), Top(1, 16)),
            new("Round 2", ReplayOnDraw, [(33, Saturday)], 8, ["U_2", "U_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["U_2", "U_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["U_2", "U_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["U_2", "U_1"]));
        AddCup("W_1C", "ROW Cup", "RW Cup", Country.Other, 1,
            new("Round 1", ReplayOnDraw, [(27, Saturday)], 12, ["W_2"], Top(3, 2), Top(2, 22)),
            new("Round 2", ReplayOnDraw, [(30, Saturday)], 16, ["W_2", "W_1"], Top(1, 20)),
            new("Round 3", ReplayOnDraw, [(33, Saturday)], 8, ["W_2", "W_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["W_2", "W_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["W_2", "W_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["W_2", "W_1"]));
    }

    private static (int, CupData.RankPref, int) Top(int tier, int count) => (tier, CupData.RankPref.Top, count);

    private static (int, CupData.RankPref, int) Bottom(int tier, int count) => (tier, CupData.RankPref.Bottom, count);

    private static void AddCup(string id, string name, string shortName, Country country, int tier, params CupRound[] rounds)
    {
        var cup = new CupData(id, name, shortName, country, tier);
        for (var i = 0; i < rounds.Length; i++)
        {
            var round = rounds[i];
            cup.AddRound(
                i + 1, round.Name, round.Type, round.KeptFree,
                [.. round.Dates.Select(x => new FixtureGenerator.TargetDate(x.Week, x.Day, round.Ties, 0))],
                round.Entrants is [] ? null
                    : [.. round.Entrants.Select(x => new CupData.Participants(x.Tier, country, x.Count, x.Order))]);
        }
        Cups.Add(cup);
    }
}
