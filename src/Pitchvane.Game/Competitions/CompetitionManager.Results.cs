namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    /// <summary>Every finished competitive fixture passes here once.</summary>
    [NotYet("fans, TV money, and the competition's own rules")]
    public static void ReportMatchResult(Fixture fixture, bool skipChecks) { }

    [NotYet("asks the competition")]
    public static bool GoToExtraTime(Fixture fixture) => false;

    [NotYet("asks the competition")]
    public static int GetRevenueType(Fixture f) => 0;

    [NotYet("names the ground")]
    public static string GetFixtureVenue(Fixture fixture) => "";

    /// <summary>Whether the fixture belongs to a knockout tie, and to which kind.</summary>
    [NotYet("tells knockout ties")]
    public static bool GetCupFixtureDetails(Fixture fixture, out int numRounds, out CupData.RoundType roundType)
    {
        numRounds = -1;
        roundType = CupData.RoundType.OneLeg;
        return false;
    }

    [NotYet("asks the competition")]
    public static void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank) { }

    [NotYet("mails the user a draw")]
    public static void CheckForClubCupDrawMessages(List<Fixture> newFixtures) { }

    [NotYet("mails the user a draw")]
    public static bool CheckForClubCupDrawMessages(Fixture newFixture) => false;

    public static int GetPrematchAward(Fixture fixture) => 0;
}
