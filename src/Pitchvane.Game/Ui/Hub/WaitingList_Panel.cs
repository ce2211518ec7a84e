using System.Text.RegularExpressions;

namespace Pitchvane.Game;

/// <summary>Everything that waits for the user, in one plain list.</summary>
[NotYet("gives way to the inbox, the conversations, the front pages and the rewards")]
public sealed partial class WaitingList_Panel : BasePanel
{
    private ScrollArea list = null!;

    protected override Element Layout() => new Page("UI_WaitsForYou", GoToLastPanel) { new Card(padding: 0, grow: 1) { (list = new ScrollArea()) } };

    protected override void Fill()
    {
        list.Replace(
        [
            .. MailManager.GetMail(false).Where(x => x._requiresAction is Mail.WantsAttention or Mail.DecideNow)
                .Select(x => Entry(x._sender, InWords(x._mailType.ToString()), () => x._requiresAction = Mail.Done)),
            .. TickerTapeList.Messages.Where(x => x.delay < 1).Select(x => Entry(Speaker(x), x.GetMessage() ?? InWords(x.panelType.ToString()), () => TickerTapeList.RemoveEntry(x))),
            .. DataManager.UserMsgData()?.newspaperData.Select(x => Entry(Texts.Get("UI_FromThePaper"), InWords(x.PendingNewsPaperHeadline.ToString()),
                () => DataManager.UserMsgData()!.newspaperData.Remove(x))) ?? [],
            RewardsList.GetNextEntry() is { } reward ? Entry(Texts.Get("UI_Reward"), InWords(reward.rewardtype.ToString()), () => RewardsList.RemoveEntry(reward)) : null,
        ]);
        if (list.Children.Count == 0) list.Add(new Label("UI_NothingWaits", Font.Text17).Padding(24));
    }

    private Row Entry(string from, string words, Action done) => new(gap: 20, padding: (12, 20))
    {
        new Column(gap: 4, grow: 1) { new Text(from, Font.Bold17), new Text(words, Font.Text15, lines: 0) },
        new Button("UI_Done", () =>
        {
            done();
            Fill();
        }),
    };

    private static string Speaker(TickerTapeEntry entry) =>
        entry.GetMsgStaff()?._name ?? entry.GetMsgPlayer()?._playerName ?? entry.GetMsgClub()?._clubName ?? Texts.Get("Agent");

    /// <summary>TransferWindowClosed: Transfer window closed.</summary>
    private static string InWords(string name) => name[..1] + WordStart().Replace(name[1..], x => " " + x.Value.ToLowerInvariant());

    [GeneratedRegex("(?<=[a-z])[A-Z]")]
    private static partial Regex WordStart();
}
