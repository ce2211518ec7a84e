using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>News that nobody has read waits for weeks before its days begin to count, unless it has become wrong meanwhile.</summary>
public static partial class MailManager
{
    private const int daysUnread = 21, daysOfRemark = 3;

    /// <summary>Soon wrong or said anew: talks go on, free players sign, others apply, and a remark is about its week.</summary>
    private static readonly HashSet<Mail.MailType> shortLived =
    [
        ContractOfferInterested, ContractOfferConsider, ContractOfferConsiderButOtherBids, YourTransferOfferAccepted, StaffOfferAccepted,
        TransferOfferAccepted, AgentPlayerOffers, AgentplayersExpiring, AgentplayersUnhappy, ShortlistPlayerFree, TransferWindowClosing,
        ManagerStaffRecommend, MultipleStaffJobApply, BoardContractsExpiring, U23GameThisWeek, SaidInPassing,
    ];

    private static bool IsStillToBeRead(Mail mail) => mail.IsUnread() && !mail.IsOpen && !shortLived.Contains(mail._mailType)
        && (DateManager.gameDate - mail._appearDate).Days <= daysUnread
        && !IsPlayed(mail) && Decisions.For(mail) is not null && mail.GetBody() is not null;

    /// <summary>
    /// What was said about one week is wrong in the next, and what announced a match after it. It still lies there, but is no news.
    /// </summary>
    internal static bool IsStale(Mail mail) => IsPlayed(mail) || mail._mailType == SaidInPassing
        && (DateManager.gameDate - mail._appearDate).Days is var age and > 0
        && (age > daysOfRemark || Remark.Of(mail) is { } talk && Conversation.Of(talk) is { CountsDays: true });

    private static bool IsPlayed(Mail mail) => MatchesIn(mail).Any(x => x is { _played: true });

    /// <summary>Which it announces.</summary>
    private static IEnumerable<Fixture?> MatchesIn(Mail mail) => mail._mailType switch
    {
        Friendlies => ThreeFriendlies.Of(mail),
        Fixtures or CupDraw or CupDrawFinal or CupGameTV or CupGameAutoTV => [NextMatch.Of(mail)],
        _ => [],
    };
}
