/*
 * Holds two static arrays of eight nullable places for scholars, one for each of two years, shared
 * by the whole program. The methods leave both arrays untouched: the void ones have empty bodies,
 * the potential is answered as 0 and the next position as PlayingPosition.CM. Whoever reads the
 * arrays must expect null in any place.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public static class YouthManager
{
    public static Player?[] firstYearScholars = new Player?[8];
    public static Player?[] secondYearScholars = new Player?[8];

    [NotYet("run the academy")]
    public static void HardReset()
    {
    }

    [NotYet("run the academy")]
    public static void Load()
    {
    }

    [NotYet("run the academy")]
    public static void GenerateYouthAtNewClub()
    {
    }

    [NotYet("run the academy")]
    public static void ReleaseAllYouth(int scholarYear, bool informAcademyMgr)
    {
    }

    [NotYet("run the academy")]
    public static void GenerateNewYouth(int scholarYear)
    {
    }

    [NotYet("run the academy")]
    public static void GenerateNewYouthAtStartOfSeason()
    {
    }

    [NotYet("run the academy")]
    public static int GetYouthPlayerPotential() => 0;

    [NotYet("run the academy")]
    public static PlayingPosition GetNextYouthPosition() => PlayingPosition.CM;

    [NotYet("run the academy")]
    public static void RemoveYouth(Player player)
    {
    }

    [NotYet("run the academy")]
    public static void CheckManagerYouthPromotions(int month)
    {
    }
}
