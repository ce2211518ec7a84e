using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// What the user's answers do, by the kind of conversation. Each theme has a file with a table of rows like these:
/// <code>
/// new(YouthIntake) { Leads = _ => new(Destination.Academy) },
/// new(PlayerUnhappy) { Does = PutUpForSale, Decline = talk => AdjustPlayersMorale(talk.GetMsgPlayer(), -10) },
/// new(TalkToBoardIncreaseFunds) { Answers = _ => [Ends("IncreaseBudgets", AskWhatFor), Ends("Dismiss")] },
/// </code>
/// A kind without a row is only listened to. An answer that somebody cannot pay for is refused and can be given again.
/// Whoever has spoken goes on at once when he is the next to <see cref="Say"/> something.
/// </summary>
public static class Replies
{
    private static readonly Reply onlyHeard = new();

    private static readonly Dictionary<Kind, Reply> replies =
        new[]
        {
            RoomReplies.Rows, StaffReplies.Rows, AssistantReplies.Rows, StaffContractReplies.Rows, RetirementReplies.Rows,
            ManagerReplies.Rows, StyleReplies.Rows, TrainingReplies.Rows, PlayerReplies.Rows, HealthReplies.Rows, ScoutReplies.Rows,
            PlayerContractReplies.Rows, ApproachReplies.Rows,
            BoardReplies.Rows, TargetReplies.Rows, CareerReplies.Rows, ContractReplies.Rows, AgentReplies.Rows, MoneyReplies.Rows,
            GameReplies.Rows, DefeatReplies.Rows,
        }.SelectMany(x => x).SelectMany(x => x.Kinds, (row, kind) => (kind, row)).ToDictionary(x => x.kind, x => x.row);

    public static Outcome NotEnoughCoins => Outcome.Refused(Texts.Get("UI_NotEnoughCoins"));

    public static Outcome NotEnoughPoints => Outcome.Refused(Texts.Get("UI_NotEnoughPoints"));

    /// <summary>With the prices of the moment, from left to right.</summary>
    public static List<Answer> To(TickerTapeEntry talk) => [.. Find(talk).Answers(talk).OfType<Answer>()];

    public static void Decline(TickerTapeEntry talk) => Find(talk).Decline?.Invoke(talk);

    /// <summary>The back button means more than that he has been heard.</summary>
    public static bool MindsRefusal(TickerTapeEntry talk) => Find(talk).Decline is not null;

    /// <summary>What his only answer does is told, not asked.</summary>
    public static bool IsNews(TickerTapeEntry talk) => Find(talk).IsNews;

    /// <summary>It is done, and the conversation is over.</summary>
    public static Answer Ends(Phrase caption, Action? does = null) =>
        new(caption, () => Settle(() => does?.Invoke())) { ChangesNothing = does is null };

    /// <summary>Without a way it is only an answer.</summary>
    public static Answer Leads(Phrase caption, Way? way) =>
        way is { } there ? new(caption, () => Outcome.To(there)) { LeadsTo = there.To, ChangesNothing = true } : Ends(caption);

    /// <summary>It is done as soon as it is paid.</summary>
    public static Answer ForPoints(Phrase caption, int price, Action does) => new(caption, () => ForPoints(price, does)) { Points = price };

    /// <summary>For what is never refused.</summary>
    public static Outcome Settle(Action does)
    {
        does();
        return Outcome.Settled;
    }

    /// <summary>Nothing is done before it is paid.</summary>
    public static Outcome ForCoins(int price, Action does) => Talk.User.SpendCoins(price) ? Settle(does) : NotEnoughCoins;

    public static Outcome ForPoints(int price, Action does) => Talk.User.SpendDP(price) ? Settle(does) : NotEnoughPoints;

    /// <summary>Somebody answers, before whoever else is waiting. Without captions there is nothing to say but "OK".</summary>
    public static void Say(Voice speaker, Kind kind, Phrase back = default, Phrase advance = default, int delay = -1,
        ITalkContent? carries = null) => PanelManager.ShowTickerTapeMessage(
            speaker, kind, back, advance.IsNothing ? "ButtonOkay" : advance, delay, carries);

    /// <summary>The papers write of it tomorrow.</summary>
    public static void Print(Newspaper.NewsPaperHeadline page, PageTopic? about = null) => Newspaper.SetPendingNewspaper(page, about);

    public static Staff? StaffAt(StaffType post) => MyClub?.GetStaffMember(post);

    private static Reply Find(TickerTapeEntry talk) => replies.GetValueOrDefault(talk.panelType, onlyHeard);
}
