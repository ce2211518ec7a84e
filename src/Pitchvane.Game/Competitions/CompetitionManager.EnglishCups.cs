namespace Pitchvane.Game;

using static CupData.RoundType;
using static DayOfWeek;

public static partial class CompetitionManager
{
    private static void InitialiseEnglishCups()
    {
        AddCup("E_1C", "FA Cup", "FAC", Country.England, 1,
            new("Qualifying Round 1", ReplayOnDraw, [(10, Saturday)], 8, ["E_7", "E_6"], Bottom(6, 8), Bottom(7, 8)),
            new("Qualifying Round 2", ReplayOnDraw, [(14, Saturday)], 32, ["E_7", "E_6", "E_5"], Top(5, 24), Top(6, 16), Top(7, 16)),
            new("Round 1", ReplayOnDraw, [(18, Saturday)], 40, ["E_7", "E_6", "E_5", "E_4", "E_3"], Top(3, 24), Top(4, 24)),
            new("Round 2", ReplayOnDraw, [(22, Saturday)], 20, ["E_7", "E_6", "E_5", "E_4", "E_3"]),
            new("Round 3", ReplayOnDraw, [(27, Saturday)], 32, ["E_5", "E_4", "E_3", "E_2", "E_1"], Top(2, 24), Top(1, 20)),
            new("Round 4", ReplayOnDraw, [(30, Saturday)], 16, ["E_5", "E_4", "E_3", "E_2", "E_1"]),
            new("Round 5", ReplayOnDraw, [(33, Saturday)], 8, ["E_5", "E_4", "E_3", "E_2", "E_1"]),
            new("Quarter Final", ReplayOnDraw, [(36, Saturday)], 4, ["E_5", "E_4", "E_3", "E_2", "E_1"]),
            new("Semi Final", OneLeg, [(42, Saturday)], 2, ["E_5", "E_4", "E_3", "E_2", "E_1"]),
            new("Final", OneLeg, [(46, Saturday)], 1, ["E_5", "E_4", "E_3", "E_2", "E_1"]));
        AddCup("E_C2", "League Cup", "LgeCup", Country.England, 2,
            new("Round 1", OneLeg, [(6, Tuesday)], 36, ["E_4", "E_3", "E_2"], Top(4, 24), Top(3, 24), Top(2, 24)),
            new("Round 2", OneLeg, [(8, Tuesday)], 24, ["E_4", "E_3", "E_2", "E_1"], Bottom(1, 12)),
            new("Round 3", OneLeg, [(12, Tuesday)], 16, ["E_4", "E_3", "E_2", "E_1"], Top(1, 8)),
            new("Round 4", OneLeg, [(17, Tuesday)], 8, ["E_4", "E_3", "E_2", "E_1"]),
            new("Quarter Final", OneLeg, [(22, Tuesday)], 4, ["E_4", "E_3", "E_2", "E_1"]),
            new("Semi Final", TwoLeg, [(27, Tuesday), (30, Wednesday)], 2, ["E_4", "E_3", "E_2", "E_1"]),
            new("Final", OneLeg, [(34, Sunday)], 1, ["E_4", "E_3", "E_2", "E_1"]));
        AddCup("E_C3", "League Trophy", "LgeT", Country.England, 3,
            new("Round 1", OneLeg, [(9, Tuesday)], 16, ["E_4", "E_3"], Bottom(3, 8), Top(4, 24)),
            new("Round 2", OneLeg, [(14, Tuesday)], 16, ["E_4", "E_3"], Top(3, 16)),
            new("Round 3", OneLeg, [(20, Tuesday)], 8, ["E_4", "E_3"]),
            new("Quarter Final", OneLeg, [(24, Tuesday)], 4, ["E_4", "E_3"]),
            new("Semi Final", TwoLeg, [(29, Tuesday), (31, Thursday)], 2, ["E_4", "E_3"]),
            new("Final", OneLeg, [(39, Sunday)], 1, ["E_4", "E_3"]));
        AddCup("E_C4", "Non League Trophy", "NLT", Country.England, 4,
            new("Qualifying Round 1", OneLeg, [(6, Tuesday)], 16, ["E_7", "E_6"], Bottom(7, 16), Bottom(6, 16)),
            new("Qualifying Round 2", OneLeg, [(8, Tuesday)], 16, ["E_7", "E_6"], Top(7, 8), Top(6, 8)),
            new("Qualifying Round 3", OneLeg, [(12, Tuesday)], 8, ["E_7", "E_6", "E_5"]),
            new("Round 1", OneLeg, [(16, Tuesday)], 16, ["E_7", "E_6", "E_5"], Top(5, 24)),
            new("Round 2", OneLeg, [(32, Tuesday)], 8, ["E_7", "E_6", "E_5"]),
            new("Quarter Final", OneLeg, [(35, Tuesday)], 4, ["E_7", "E_6", "E_5"]),
            new("Semi Final", TwoLeg, [(36, Tuesday), (40, Tuesday)], 2, ["E_7", "E_6", "E_5"]),
            new("Final", OneLeg, [(46, Monday)], 1, ["E_7", "E_6", "E_5"]));
    }
}
