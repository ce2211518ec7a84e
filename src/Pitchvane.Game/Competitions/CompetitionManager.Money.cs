namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    [NotYet("televised games")]
    public static bool WillFixtureBeTelevised(Fixture? fixture, Club? sendEmailToClub) => false;

    [NotYet("TV money")]
    public static int GetBroadcastMatchTVMoney(Fixture fixture) => 0;

    /// <summary>Prize of a tie: result is +1 for the club that went through, -1 for the other.</summary>
    [NotYet("prize money")]
    public static int GetDomesticCupAwardMoney(int cupTier, int round, int totalRounds, int result) => 0;

    [NotYet("prize money")]
    public static int GetInternationalCupAwardMoney(string compID, int round, int result) => 0;
}
