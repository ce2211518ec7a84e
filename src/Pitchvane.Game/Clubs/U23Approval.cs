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

    /// <summary>Answers the letter that asked for it. Of the scholars, who play in any case, it did not speak.</summary>
    public static void Approve(IEnumerable<Player> players)
    {
        if (DataManager.UserMsgData() is not { } story) return;
        story.PlayersApprovedForNextU23Match.RemoveAll(x => DataManager.GetPlayer(x) is not { IsScholar: true });
        story.PlayersApprovedForNextU23Match.AddRange(players.Select(x => x._pID));
        if (MailManager.GetMail(Mail.MailType.U23GameThisWeekToManager) is { } mail) MailManager.DestroyMail(mail);
    }
}
