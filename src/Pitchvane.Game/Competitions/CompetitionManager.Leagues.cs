namespace Pitchvane.Game;

using static League.PlayoffType;

public static partial class CompetitionManager
{
    // Id, names, country, tier, clubs, relegated, promoted, playoff's id and kind, bottom league, split league.
    private static void InitialiseLeagues()
    {
        AddLeague("A_1", "Primera Division", "PLge", Country.Argentina, 1, 28, 3, 0, "", None, true, false);
        AddLeague("B_1", "Liga A", "LgA", Country.Brazil, 1, 20, 4, 0, "", None, false, false);
        AddLeague("B_2", "Liga B", "LgB", Country.Brazil, 2, 20, 2, 4, "", None, true, false);
        AddLeague("E_1", "Prem League", "Prem", Country.England, 1, 20, 3, 0, "", None, false, false);
        AddLeague("E_2", "Championship", "Champ", Country.England, 2, 24, 3, 2, "E_2_P", Standard, false, false);
        AddLeague("E_3", "League One", "Lge1", Country.England, 3, 24, 4, 2, "E_3_P", Standard, false, false);
        AddLeague("E_4", "League Two", "Lge2", Country.England, 4, 24, 2, 3, "E_4_P", Standard, false, false);
        AddLeague("E_5", "National Lge", "NLge", Country.England, 5, 24, 4, 1, "E_5_P", SixTeam, false, false);
        AddLeague("E_6", "National North", "NLgeN", Country.England, 6, 24, 2, 1, "E_6_P", SixTeam, true, true);
        AddLeague("E_7", "National South", "NLgeS", Country.England, 7, 24, 2, 1, "E_7_P", SixTeam, true, true);
        AddLeague("F_1", "Ligue 1", "Lig1", Country.France, 1, 18, 3, 0, "", None, false, false);
        AddLeague("F_2", "Ligue 2", "Lig2", Country.France, 2, 20, 3, 2, "F_2_P", Standard, false, false);
        AddLeague("F_3", "Ligue 3", "Lig3", Country.France, 3, 18, 4, 2, "F_3_P", Standard, true, false);
        AddLeague("G_1", "Liga 1", "Lig1", Country.Germany, 1, 18, 2, 0, "G_1_P", OneDownOneUp, false, false);
        AddLeague("G_2", "Liga 2", "Lig2", Country.Germany, 2, 18, 2, 2, "G_2_P", OneUpAndOneDown, false, false);
        AddLeague("G_3", "Liga 3", "Lig3", Country.Germany, 3, 20, 2, 2, "G_3_P", OneUpAndOneDown, true, false);
        AddLeague("I_1", "Lega A", "LgA", Country.Italy, 1, 20, 3, 0, "", None, false, false);
        AddLeague("I_2", "Lega B", "LgB", Country.Italy, 2, 20, 3, 2, "I_2_P", SixTeam, true, false);
        AddLeague("M_1", "Liga MX", "Liga", Country.Mexico, 1, 18, 0, 0, "", None, true, false);
        AddLeague("N_1", "Eredivisie", "Ered", Country.Netherlands, 1, 18, 3, 0, "", None, false, false);
        AddLeague("N_2", "Eerste Divisie", "Eers", Country.Netherlands, 2, 18, 2, 2, "N_2_P", SixTeam, true, false);
        AddLeague("P_1", "Primeira Liga", "Prim", Country.Portugal, 1, 18, 2, 0, "", None, false, false);
        AddLeague("P_2", "Liga Pro", "LPro", Country.Portugal, 2, 18, 1, 1, "P_2_P", Standard, true, false);
        AddLeague("R_1", "Prem League", "Prem", Country.Russia, 1, 16, 2, 0, "", None, true, false);
        AddLeague("SC1", "Scottish Prem", "SPrem", Country.Scotland, 1, 12, 1, 0, "SC1_P", ThreeFromBelowOneFromThis, false, false);
        AddLeague("SC2", "Championship", "SChamp", Country.Scotland, 2, 10, 1, 1, "SC2_P",
            ThreeFromBelowOneFromThisAndThreeFromThisOneFromAbove, false, false);
        AddLeague("SC3", "Lge One", "SLge1", Country.Scotland, 3, 10, 0, 1, "SC3_P", ThreeFromThisOneFromAbove, true, false);
        AddLeague("S_1", "Liga 1", "Lg1", Country.Spain, 1, 20, 3, 0, "", None, false, false);
        AddLeague("S_2", "Liga 2", "Lg2", Country.Spain, 2, 22, 4, 2, "S_2_P", Standard, true, false);
        AddLeague("T_1", "Super lig", "SLig", Country.Turkey, 1, 20, 3, 0, "", None, false, false);
        AddLeague("T_2", "Lig 1", "Lig1", Country.Turkey, 2, 18, 3, 2, "T_2_P", SixTeam, true, false);
        AddLeague("U_1", "MLS Lge One", "ML1", Country.US, 1, 16, 3, 0, "", None, false, false);
        AddLeague("U_2", "MLS Lge Two", "ML2", Country.US, 2, 16, 0, 2, "U_2_P", SixTeam, true, false);
        AddLeague("W_1", "ROW A League", "ROWA", Country.Other, 1, 20, 2, 0, "", None, false, false);
        AddLeague("W_2", "ROW B League", "ROWB", Country.Other, 2, 22, 1, 1, "ROW_P", SixTeam, true, false);
    }

    private static void AddLeague(
        string id, string name, string shortName, Country country, int tier, int clubs, int relegated, int promoted,
        string playoffID, League.PlayoffType playoffs, bool bottom, bool split) =>
        Leagues.Add(new(id, name, shortName, country, tier, clubs, relegated, promoted, playoffID, playoffs, bottom, split));
}
