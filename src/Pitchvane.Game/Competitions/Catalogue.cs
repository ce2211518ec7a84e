using static System.DayOfWeek;
using static Pitchvane.Game.Country;
using static Pitchvane.Game.CupRound;
using static Pitchvane.Game.League.PlayoffType;

namespace Pitchvane.Game;

/// <summary>
/// Every competition of the world, a row each: all that is fixed about it, whoever plays. Countries stand in the order of the
/// world, and saves know a competition by its id.
/// </summary>
public static class Catalogue
{
    public const string Friendly = "F", U23 = "U23";

    private static readonly CupRound[] fromQuarterFinals = [new(36, Saturday), new(42, Saturday), new(46, Saturday)];
    private static readonly CupRound[] fromLast16 = [new(33, Saturday), .. fromQuarterFinals];

    private static readonly int[] groupWeeks = [11, 13, 16, 18, 21, 23];
    private static readonly int[] majorTelevision = [2_000_000, 1_000_000, 400_000, 250_000, 200_000, 150_000, 100_000, 80_000, 75_000];

    // Id, name, short name, country, tier; clubs, of whom so many go down and up; playoffs; friendlies.
    public static readonly LeaguePlan[] Leagues =
    [
        new("A_1", "Primera Division", "PLge", Argentina, 1, 28, 3, 0, None, "3A1 3A2 3A1", Bottom: true),
        new("B_1", "Liga A", "LgA", Brazil, 1, 20, 4, 0, None, "3A3 3A1 3A3"),
        new("B_2", "Liga B", "LgB", Brazil, 2, 20, 2, 4, None, "3B2 3B3 3B2", Bottom: true),
        new("E_1", "Prem League", "Prem", England, 1, 20, 3, 0, None, "1A1 1A1 1A1"),
        new("E_2", "Championship", "Champ", England, 2, 24, 3, 2, Standard, "1B1 1B1 4B3"),
        new("E_3", "League One", "Lge1", England, 3, 24, 4, 2, Standard, "1A2 1A2 4A3", OneDay: true),
        new("E_4", "League Two", "Lge2", England, 4, 24, 2, 3, Standard, "1B2 1B2 4B2", OneDay: true),
        new("E_5", "National Lge", "NLge", England, 5, 24, 4, 1, SixTeam, "1A3 1A3 4A2", OneDay: true),
        new("E_6", "National North", "NLgeN", England, 6, 24, 2, 1, SixTeam, "1B3 1B3 4A1", OneDay: true, Bottom: true, Split: true),
        new("E_7", "National South", "NLgeS", England, 7, 24, 2, 1, SixTeam, "1A4 1A4 4B1", OneDay: true, Bottom: true, Split: true),
        new("F_1", "Ligue 1", "Lig1", France, 1, 18, 3, 0, None, "2B1 2B2 1B1"),
        new("F_2", "Ligue 2", "Lig2", France, 2, 20, 3, 2, Standard, "2B2 2B3 2B1"),
        new("F_3", "Ligue 3", "Lig3", France, 3, 18, 4, 2, Standard, "2A2 2A3 2B3", Bottom: true),
        new("G_1", "Liga 1", "Lig1", Germany, 1, 18, 2, 0, OneDownOneUp, "2A1 2A1 1A2"),
        new("G_2", "Liga 2", "Lig2", Germany, 2, 18, 2, 2, OneUpAndOneDown, "2B3 2A2 2A1"),
        new("G_3", "Liga 3", "Lig3", Germany, 3, 20, 2, 2, OneUpAndOneDown, "2B4 2B4 2A4", Bottom: true),
        new("I_1", "Lega A", "LgA", Italy, 1, 20, 3, 0, None, "2A5 2A4 1B2"),
        new("I_2", "Lega B", "LgB", Italy, 2, 20, 3, 2, SixTeam, "2A6 2A5 2A3", Bottom: true),
        new("M_1", "Liga MX", "Liga", Mexico, 1, 18, 0, 0, None, "3A2 3B2 3A2", Bottom: true),
        new("N_1", "Eredivisie", "Ered", Netherlands, 1, 18, 3, 0, None, "2A3 2B5 1B5"),
        new("N_2", "Eerste Divisie", "Eers", Netherlands, 2, 18, 2, 2, SixTeam, "2B5 2B6 2B5", Bottom: true),
        new("P_1", "Primeira Liga", "Prim", Portugal, 1, 18, 2, 0, None, "2A4 2B1 1A4"),
        new("P_2", "Liga Pro", "LPro", Portugal, 2, 18, 1, 1, Standard, "2B6 2B7 2B4", Bottom: true),
        new("R_1", "Prem League", "Prem", Russia, 1, 16, 2, 0, None, "4A2 4A2 1B4", Bottom: true),
        new("SC1", "Scottish Prem", "SPrem", Scotland, 1, 12, 1, 0, ThreeFromBelowOneFromThis, "1B4 1B4 1A5", Meetings: 4),
        new("SC2", "Championship", "SChamp", Scotland, 2, 10, 1, 1, ThreeFromBelowOneFromThisAndThreeFromThisOneFromAbove, "1A5 1A5 4B4",
            Meetings: 4),
        new("SC3", "Lge One", "SLge1", Scotland, 3, 10, 0, 1, ThreeFromThisOneFromAbove, "1B5 1B5 4A4", Meetings: 4, Bottom: true),
        new("S_1", "Liga 1", "Lg1", Spain, 1, 20, 3, 0, None, "2B7 2A7 1A3"),
        new("S_2", "Liga 2", "Lg2", Spain, 2, 22, 4, 2, Standard, "2A7 2A6 2A2", Bottom: true),
        new("T_1", "Super lig", "SLig", Turkey, 1, 20, 3, 0, None, "4A1 4A1 1B3"),
        new("T_2", "Lig 1", "Lig1", Turkey, 2, 18, 3, 2, SixTeam, "4B3 4B2 2B2", Bottom: true),
        new("U_1", "MLS Lge One", "ML1", US, 1, 16, 3, 0, None, "3A4 3A3 3B3"),
        new("U_2", "MLS Lge Two", "ML2", US, 2, 16, 0, 2, SixTeam, "3B1 2B8+3B1 3B1", Bottom: true),
        new("W_1", "ROW A League", "ROWA", Other, 1, 20, 2, 0, None, "3B3 4A3 2A5"),
        new("W_2", "ROW B League", "ROWB", Other, 2, 22, 1, 1, SixTeam, "3B4 4B3 2B6", Bottom: true, PlayoffID: "ROW_P"),
    ];

    /// <summary>Where television pays in full; elsewhere it is half.</summary>
    public static readonly Country[] GreatMarkets = [Argentina, Brazil, England, France, Germany, Italy, Spain, US];

    /// <summary>What a tie is worth by the cup's tier: the winner's prize and television's money, each by rounds to the final.</summary>
    public static readonly (int[] Prizes, int[] Television)[] CupMoney =
    [
        ([1_800_000, 900_000, 360_000, 180_000, 90_000, 67_500, 27_000, 18_000], majorTelevision),
        ([100_000, 25_000, 15_000, 10_000, 7_000, 5_000], majorTelevision),
        ([50_000, 16_000, 8_000, 7_000, 6_000, 5_000], [150_000]),
        ([25_000, 10_000, 5_000, 3_000, 1_000], [100_000]),
    ];

    // Id, name, short name, country, tier; the club that has it when a career begins; the rounds' days, and who comes in.
    public static readonly CupPlan[] Cups =
    [
        new("A_1C", "Copa Argentina", "Copa", Argentina, 1, 169,
            [new(22, Saturday, Top(1, 28), Top(2, 4)), new(30, Saturday), .. fromQuarterFinals]),
        new("B_1C", "Copa Do Brazil", "Copa", Brazil, 1, 201,
            [new(27, Saturday, Top(3, 4), Top(2, 20)), new(30, Saturday, Top(1, 20)), .. fromLast16]),
        new("E_1C", "FA Cup", "FAC", England, 1, 36,
        [
            new(10, Saturday, Bottom(6, 8), Bottom(7, 8)), new(14, Saturday, Top(5, 24), Top(6, 16), Top(7, 16)),
            new(18, Saturday, Top(3, 24), Top(4, 24)), new(22, Saturday),
            new(27, Saturday, Top(2, 24), Top(1, 20)) { KeptFree = [1, 2, 3, 4, 5] }, new(30, Saturday), .. fromLast16,
        ], Qualifying: 2),
        new("E_C2", "League Cup", "LgeCup", England, 2, -1,
        [
            new(6, Tuesday, Top(4, 24), Top(3, 24), Top(2, 24)), new(8, Tuesday, Bottom(1, 12)), new(12, Tuesday, Top(1, 8)),
            new(17, Tuesday), new(22, Tuesday), new(27, Tuesday) { Return = (30, Wednesday) }, new(34, Sunday),
        ]),
        new("E_C3", "League Trophy", "LgeT", England, 3, -1,
        [
            new(9, Tuesday, Bottom(3, 8), Top(4, 24)), new(14, Tuesday, Top(3, 16)), new(20, Tuesday), new(24, Tuesday),
            new(29, Tuesday) { Return = (31, Thursday) }, new(39, Sunday),
        ]),
        new("E_C4", "Non League Trophy", "NLT", England, 4, -1,
        [
            new(6, Tuesday, Bottom(7, 16), Bottom(6, 16)), new(8, Tuesday, Top(7, 8), Top(6, 8)), new(12, Tuesday) { KeptFree = [5, 6, 7] },
            new(16, Tuesday, Top(5, 24)), new(32, Tuesday), new(35, Tuesday), new(36, Tuesday) { Return = (40, Tuesday) }, new(46, Monday),
        ], Qualifying: 3),
        new("F_1C", "Coupe De Fra", "Coupe", France, 1, 8,
            [new(27, Saturday, Top(4, 8), Top(3, 18), Top(2, 20), Top(1, 18)), new(30, Saturday), .. fromLast16]),
        new("G_1C", "German Cup", "GCup", Germany, 1, 781,
            [new(27, Saturday, Top(4, 8), Top(3, 20), Top(2, 18), Top(1, 18)), new(30, Saturday), .. fromLast16]),
        new("I_1C", "Coppa Italia", "Coppa", Italy, 1, 14,
            [new(27, Saturday, Top(3, 4), Top(2, 20)), new(30, Saturday, Top(1, 20)), .. fromLast16]),
        new("M_1C", "Copa MX", "Copa MX", Mexico, 1, 293,
            [new(27, Saturday, Top(2, 6), Bottom(1, 10)), new(30, Saturday, Top(1, 8)), .. fromQuarterFinals]),
        new("N_1C", "Dutch Cup", "DCup", Netherlands, 1, 47,
            [new(27, Saturday, Top(3, 2), Bottom(2, 10)), new(30, Saturday, Top(2, 8), Top(1, 18)), .. fromLast16]),
        new("P_1C", "Taca de Portugal", "Taca", Portugal, 1, 64, [new(30, Saturday, Top(2, 14), Top(1, 18)), .. fromLast16]),
        new("R_1C", "Russian Cup", "RCup", Russia, 1, 172,
            [new(30, Saturday, Bottom(1, 8), Top(2, 8)), new(33, Saturday, Top(1, 8)), .. fromQuarterFinals]),
        new("SC1C", "Scottish Cup", "SCup", Scotland, 1, 52, [new(30, Saturday, Top(3, 10), Top(2, 10), Top(1, 12)), .. fromLast16]),
        new("S_1C", "Copa Del Rey", "Copa", Spain, 1, 45,
            [new(27, Saturday, Top(2, 22), Top(3, 2)), new(30, Saturday, Top(1, 20)), .. fromLast16]),
        new("T_1C", "Turkish Cup", "Cup", Turkey, 1, 455,
            [new(27, Saturday, Top(3, 6), Bottom(2, 14)), new(30, Saturday, Top(2, 4), Top(1, 18)), .. fromLast16]),
        new("U_1C", "National Cup", "Cup", US, 1, 810, [new(30, Saturday, Top(2, 16), Top(1, 16)), .. fromLast16]),
        new("W_1C", "ROW Cup", "RW Cup", Other, 1, 960,
            [new(27, Saturday, Top(3, 2), Top(2, 22)), new(30, Saturday, Top(1, 20)), .. fromLast16]),
    ];

    /// <summary>Cup winners against champions.</summary>
    public static readonly (string ID, string Name, Country Country)[] SuperCups =
    [
        ("AS", "Supercopa Argentina", Argentina), ("BS", "Supercopa do Brasil", Brazil), ("ES", "Community Shield", England),
        ("FS", "Trophée des Championes", France), ("GS", "DFL Supercup", Germany), ("IS", "Supercoppa Italiana", Italy),
        ("NS", "Dutch Champions Shield", Netherlands), ("PS", "Supertaça Portuguesa", Portugal), ("RS", "Russian Supercup", Russia),
        ("SS", "Supercope de Espana", Spain), ("TS", "Turkish Super Cup", Turkey), ("WS", "ROW Super Cup", Other),
    ];

    // Id, name, short name, kind of its matches; which round is played in groups; whose clubs, and where the final is.
    // Then every round's day, its matches on each and the weeks; last the prizes by round and result, where null is any.
    public static readonly ContinentalPlan
        ChampionsLeague = new("UEFA_1", "ChampionsLeague", "LCha", FixtureType.Champs, 3, [EuropeEU, EuropeNonEU], [Italy, Spain, England],
        [
            (Tuesday, 6, [2, 3]), (Tuesday, 6, [4, 5]), (Tuesday, 16, groupWeeks), (Tuesday, 8, [33, 36]), (Tuesday, 4, [40, 41]),
            (Wednesday, 2, [43, 44]), (Saturday, 1, [47]),
        ],
        [
            (1, 1, 380_000), (2, 1, 15_250_000), (2, -1, 480_000), (3, 1, 2_700_000), (3, 0, 900_000), (3, 100, 9_500_000),
            (4, 1, 10_500_000), (5, 1, 12_000_000), (7, 1, 19_000_000), (7, -1, 15_000_000),
        ]),
        EuropaLeague = new("UEFA_2", "EuropaLeague", "Euro", FixtureType.Euro, 2, [EuropeEU, EuropeNonEU], [Italy, Spain, England],
        [
            (Tuesday, 10, [3, 5]), (Thursday, 16, groupWeeks), (Thursday, 8, [33, 34]), (Thursday, 8, [36, 37]), (Thursday, 4, [40, 41]),
            (Thursday, 2, [43, 44]), (Thursday, 1, [47]),
        ],
        [
            (0, null, 2_920_000), (1, 1, 570_000), (1, 0, 190_000), (1, 100, 500_000), (1, 101, 1_000_000), (1, 102, 500_000),
            (2, 1, 1_100_000), (3, 1, 1_500_000), (4, 1, 2_400_000), (6, 1, 8_500_000), (6, -1, 4_500_000),
        ]),
        Copa = new("COPA_1", "CopaLibatores", "LCop", FixtureType.Copa, 1, [SouthAmerica, NorthAmerica], [Brazil, Argentina, Uruguay],
        [
            (Tuesday, 16, groupWeeks), (Tuesday, 8, [33, 36]), (Tuesday, 4, [40, 41]), (Wednesday, 2, [43, 44]), (Saturday, 1, [47]),
        ],
        [
            (0, null, 3_000_000), (1, 100, 1_050_000), (1, null, 1_000_000), (2, 1, 1_200_000), (3, 1, 1_750_000),
            (5, 1, 12_000_000), (5, -1, 6_000_000),
        ]);
}
