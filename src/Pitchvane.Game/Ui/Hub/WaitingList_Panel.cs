using System.Text.RegularExpressions;

namespace Pitchvane.Game;

/// <summary>Whoever waits for the user and has no screen yet, in one plain list.</summary>
[NotYet("gives way to the phone, the front pages and the rewards")]
public sealed partial class WaitingList_Panel : BasePanel
{
    private sealed record Item(string From, string Words, Action Done);

    private ScrollArea list = null!;
    private Button allDone = null!;

    /// <summary>They stop the days until they were taken off their queue.</summary>
    public static bool IsAnybodyWaiting => PhoneCallPopUp.IsPendingPhoneCall() || Newspaper.IsPendingNewsPaperHeadline() || RewardsList.IsPendingReward();

    protected override Element Layout() => new Page("UI_WaitsForYou", GoToLastPanel, actions: [allDone = new Button("UI_AllDone", FinishAll, ButtonStyle.Strong)])
    {
        new Card(padding: 0, grow: 1) { (list = new ScrollArea()) },
    };

    protected override void Fill()
    {
        list.Replace(Items().Select(Entry));
        allDone.Visible = list.Children.Count > 0;
        if (list.Children.Count == 0) list.Add(new Label("UI_NothingWaits", Font.Text17).Padding(24));
    }

    private static List<Item> Items() =>
    [
        .. PhoneCallPopUp.IsPendingPhoneCall() ? [new Item(Texts.Get("The Board"), Texts.Get("E_BoardSacksYou"), () => CareerChoices.LeaveClub(fired: true))] : (Item[])[],
        .. DataManager.UserMsgData()?.newspaperData.Where(x => x.PendingNewsDayIdx < 1).Select(x => new Item(Texts.Get("UI_FromThePaper"), InWords(x.PendingNewsPaperHeadline.ToString()),
            () => DataManager.UserMsgData()!.newspaperData.Remove(x))) ?? [],
        .. RewardsList.GetNextEntry() is { } reward ? [new Item(Texts.Get("UI_Reward"), InWords(reward.rewardtype.ToString()), () => RewardsList.RemoveEntry(reward))] : (Item[])[],
    ];

    /// <summary>An answer may bring the next message, or make all others pointless.</summary>
    private void FinishAll()
    {
        while (Items() is [var first, ..]) first.Done();
        GoToLastPanel();
    }

    private Row Entry(Item item) => new(gap: 20, padding: (12, 20))
    {
        new Column(gap: 4, grow: 1) { new Text(item.From, Font.Bold17), new Text(item.Words, Font.Text15, lines: 0) },
        new Button("UI_Done", () =>
        {
            item.Done();
            Fill();
        }),
    };

    /// <summary>TransferWindowClosed: Transfer window closed.</summary>
    private static string InWords(string name) => name[..1] + WordStart().Replace(name[1..], x => " " + x.Value.ToLowerInvariant());

    [GeneratedRegex("(?<=[a-z])[A-Z]")]
    private static partial Regex WordStart();
}
