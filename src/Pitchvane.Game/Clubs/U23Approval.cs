namespace Pitchvane.Game;

/// <summary>A user who manages the club has the last word on who of its players is in the under-23s' next match.</summary>
public static class U23Approval
{
    private const int mostSeniors = 5, oldestYoungster = 22;

    public static List<Player> GetAvailable() =>
        MyClub?._squadController._allPlayers.FindAll(x => !x.IsInjured() && !x._onInternationalDuty) ?? [];

    /// <summary>Everybody, until somebody has been approved.</summary>
    public static List<Player> GetApproved()
    {
        var players = GetAvailable();
        var approved = DataManager.UserMsgData()?.PlayersApprovedForNextU23Match ?? [];
        return MyClub?._squadController._allPlayers.Exists(x => approved.Contains(x._pID)) == true
            ? players.FindAll(x => approved.Contains(x._pID))
            : players;
    }

    public static bool IsYoungEnough(IEnumerable<Player> players) => players.Count(x => x.GetAge() > oldestYoungster) <= mostSeniors;

    /// <summary>Answers the letter that asked for it.</summary>
    public static void Approve(IEnumerable<Player> players)
    {
        if (DataManager.UserMsgData() is not { } story) return;
        story.PlayersApprovedForNextU23Match.Clear();
        story.PlayersApprovedForNextU23Match.AddRange(players.Where(x => x._pID >= 0).Select(x => x._pID));
        // Without anybody the prospects play alone.
        story.FirstTeamPlayersApprovedForNextU23Match = story.PlayersApprovedForNextU23Match.Count > 0;
        if (MailManager.GetMail(Mail.MailType.U23GameThisWeekToManager) is { } mail) MailManager.DestroyMail(mail);
    }
}
