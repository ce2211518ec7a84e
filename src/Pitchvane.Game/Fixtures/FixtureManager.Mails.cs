namespace Pitchvane.Game;

public static partial class FixtureManager
{
    /// <summary>Tells the user about the club's friendlies and its first league game.</summary>
    public static void SendFixtureEmails()
    {
        if (MyClub is not { _currentLeague: { } league } club) return;
        var sender = MailManager.GetFromMyClubAddress();
        var friendlies = byClub[club._clubID].FindAll(x => x._fixtureType == FixtureType.Friendly);
        if (friendlies is [var first, var second, var third, ..])
            MailManager.AddMail(Mail.MailType.Friendlies, sender, 4, carries: new ThreeFriendlies(first, second, third));
        if (GetNextFixtureForClubInCompetition(club, league._compID) is { } opening)
            MailManager.AddMail(Mail.MailType.Fixtures, sender, 4, carries: new NextMatch(opening));
    }
}
