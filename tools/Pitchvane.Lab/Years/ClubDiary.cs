/*
 * Prints what changed at one club since the last call, by comparing the live squad, injuries,
 * contracts, balance and messages with copies kept from that call. Write gathers its lines first,
 * prints them under the current game date and only then renews the copies, so it belongs after
 * each day played. ListMessages keeps its own record of what was told.
 */
namespace Pitchvane.Lab;

/// <summary>What a day brought the user's club: who came and went, who got hurt, and what was said to the user.</summary>
public sealed class ClubDiary(Club club)
{
    private HashSet<Player> squad = [.. club._squadController._allPlayers];
    /// <summary>
    /// Empty at first, as is told, so injuries and messages that exist already are reported on the
    /// first call.
    /// </summary>
    private HashSet<Player> injured = [];
    private HashSet<object> told = [];
    private Dictionary<Player, short> contracts = club._squadController._allPlayers.ToDictionary(x => x, x => x._contractEnd);
    private int balance = club._financeController._balance;

    public void Write()
    {
        List<string> lines = [];
        var players = club._squadController._allPlayers;
        foreach (var player in players.Where(x => !squad.Contains(x))) lines.Add($"{Describe(player)} joins for {player._wage:N0} a week");
        foreach (var player in squad.Where(x => !players.Contains(x)))
            lines.Add($"{Describe(player)} leaves for {player._currentClub?._clubName ?? "nowhere"}"
                + (player.IsOnLoan() ? " on loan" : ""));
        // A newcomer has no entry in contracts, so his joining is not told again as a new deal.
        // Only a later end counts; a shortened contract brings no line.
        foreach (var player in players.Where(x => contracts.TryGetValue(x, out var end) && x._contractEnd > end))
            lines.Add($"{Describe(player)} signs until {player._contractEnd} for {player._wage:N0} a week");
        foreach (var player in players.Where(x => x.IsInjured() && !injured.Contains(x))) lines.Add($"{Describe(player)} is hurt");
        lines.AddRange(ListMessages());
        if (club._financeController._balance != balance)
            lines.Add($"the bank says {club._financeController._balance:N0}, {club._financeController._balance - balance:+#,0;-#,0}");
        foreach (var line in lines) Console.WriteLine($"{DateManager.gameDate:dd.MM.yyyy}  {line}");

        // A new set, not a reference to the live list, or the next comparison would find no
        // difference.
        squad = [.. players];
        injured = [.. players.Where(x => x.IsInjured())];
        contracts = players.ToDictionary(x => x, x => x._contractEnd);
        balance = club._financeController._balance;
    }

    private IEnumerable<string> ListMessages()
    {
        var mails = MailManager.GetMail(false);
        var talks = TickerTapeList.Messages;
        foreach (var mail in mails.Where(x => !told.Contains(x)))
            yield return $"mail {mail._mailType} from {mail._sender}: {Describe(mail.GetPlayer())} {mail.GetClub()?._clubName} "
                + $"\"{mail.GetHeader()}\" (action {mail._requiresAction}, {mail._mailExpiry} days)";
        foreach (var talk in talks.Where(x => !told.Contains(x)))
        {
            var speaker = talk.GetMsgStaff()?._name ?? talk.GetMsgPlayer()?._playerName ?? talk.GetMsgClub()?._clubName;
            yield return $"talk {talk.panelType} from {speaker}: \"{talk.GetMessage()}\"";
        }
        // The iterator gets here only when read to its end, as AddRange does. Replacing the set
        // also forgets messages that have gone from both lists.
        told = [.. mails, .. talks];
    }

    private static string Describe(Player? player) =>
        player == null ? "" : $"{player._playerName} ({player._position}, {player.GetAge()}, {player._overall:F0})";
}
