namespace Pitchvane.Game;

public static partial class FixtureManager
{
    /// <summary>Tells the user about the club's friendlies and its first league game.</summary>
    public static void SendFixtureEmails()
    {
        if (MyClub is not { _currentLeague: { } league } club) return;
        var sender = MailManager.GetFromMyClubAddress();
        var friendlies = byClub[club._clubID].FindAll(x => x._fixtureType == FixtureType.Friendly);
        if (friendlies.Count > 2)
        {
            MailManager.AddMail(
                Mail.MailType.Friendlies, sender, 4, 0, -2, null, null, null,
                friendlies[0]._gameID, "", friendlies[1]._gameID, friendlies[2]._gameID);
        }
        if (GetNextFixtureForClubInCompetition(club, league._compID) is { } first)
            MailManager.AddMail(Mail.MailType.Fixtures, sender, 4, 0, -2, null, null, null, first._gameID);
    }
}
