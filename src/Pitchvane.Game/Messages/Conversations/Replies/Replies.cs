using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// What the user's answers do, by the kind of conversation. Each theme has a file with a table of rows like these:
/// <code>
/// new(YouthIntake) { Leads = _ => new(Destination.Academy) },
/// new(PlayerUnhappy) { Does = PutUpForSale, Decline = talk => AdjustPlayersMorale(talk.GetMsgPlayer(), -10) },
/// new(ManagerFocusTraining) { Accept = (_, answer) => Settle(() => Talk.User.TrainingFocus = answer + 1) },
/// </code>
/// A kind without a row is only listened to. An answer that somebody cannot pay for is refused and can be given again.
/// Whoever has spoken goes on at once when he is the next to <see cref="Say"/> something.
/// </summary>
public static class Replies
{
    private static readonly Dictionary<Kind, Reply> replies =
        new[]
        {
            RoomReplies.Rows, StaffReplies.Rows, AssistantReplies.Rows, StaffContractReplies.Rows, RetirementReplies.Rows,
            ManagerReplies.Rows, StyleReplies.Rows, TrainingReplies.Rows, PlayerReplies.Rows, HealthReplies.Rows, ScoutReplies.Rows,
            PlayerContractReplies.Rows, ApproachReplies.Rows,
            BoardReplies.Rows, TargetReplies.Rows, CareerReplies.Rows, ContractReplies.Rows, AgentReplies.Rows, MoneyReplies.Rows, GameReplies.Rows,
        }.SelectMany(x => x).SelectMany(x => x.Kinds, (row, kind) => (kind, row)).ToDictionary(x => x.kind, x => x.row);

    public static Outcome NotEnoughCoins => Outcome.Refused(Texts.Get("UI_NotEnoughCoins"));

    public static Outcome NotEnoughPoints => Outcome.Refused(Texts.Get("UI_NotEnoughPoints"));

    /// <summary>For answers that only do something.</summary>
    public static Outcome Settle(Action does)
    {
        does();
        return Outcome.Settled;
    }

    /// <summary>Nothing is done before it is paid.</summary>
    public static Outcome ForCoins(int price, Func<Outcome> does) => Talk.User.SpendCoins(price) ? does() : NotEnoughCoins;

    public static Outcome ForPoints(int price, Func<Outcome> does) => Talk.User.SpendDP(price) ? does() : NotEnoughPoints;

    /// <summary>Where every answer leads; null when they do something else.</summary>
    public static Way? WayFrom(TickerTapeEntry talk) => replies.GetValueOrDefault(talk.panelType)?.Leads?.Invoke(talk);

    /// <summary>The room without which the answers are worth nothing.</summary>
    public static Destination NeededFor(TickerTapeEntry talk) =>
        WayFrom(talk)?.To ?? replies.GetValueOrDefault(talk.panelType)?.Needs?.Invoke(talk) ?? Destination.Nowhere;

    public static Outcome Accept(TickerTapeEntry talk, int answer) => WayFrom(talk) is { } way
        ? Outcome.To(way)
        : replies.GetValueOrDefault(talk.panelType)?.Accept?.Invoke(talk, answer) ?? Outcome.Settled;

    public static void Decline(TickerTapeEntry talk) => replies.GetValueOrDefault(talk.panelType)?.Decline?.Invoke(talk);

    /// <summary>Somebody answers, before whoever else is waiting. Without captions there is nothing to say but "Okay".</summary>
    public static void Say(Voice speaker, Kind kind, Phrase back = default, Phrase advance = default, int delay = -1,
        int param1 = -1, int param2 = -1, int param3 = -1) => PanelManager.ShowTickerTapeMessage(
            speaker, kind, back, advance.IsNothing ? "ButtonOkay" : advance, delay, param1, param2, param3);

    /// <summary>The papers write of it tomorrow.</summary>
    public static void Print(Newspaper.NewsPaperHeadline page, int about = -1, int more = -1) =>
        Newspaper.SetPendingNewspaper(page, about, null, more, -1, 1);

    public static Staff? StaffAt(StaffType post) => MyClub?.GetStaffMember(post);
}
