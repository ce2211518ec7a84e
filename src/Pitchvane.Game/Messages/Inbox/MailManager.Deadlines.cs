using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Most who want an answer say until when, and stop the days only on the last of them.</summary>
public static partial class MailManager
{
    /// <summary>Longer nobody waits, however long his letter lies there.</summary>
    private const int mostDaysToAnswer = 6, leastDaysToAnswer = 2;

    /// <summary>After the window it would be too late.</summary>
    private static readonly HashSet<Mail.MailType> deals =
    [
        TransferOfferReceived1, TransferOfferReceived2, TransferOfferReceived3, OfferWithNoFee, TransferOfferDirectorAsk,
        TransferOfferDirectorNegAsk, TransferAgreePayement, TransferCompletedAdvisor, LoanOfferClub, LoanOffers,
    ];

    private static readonly HashSet<Mail.MailType> wishes =
    [
        PlayerWantsImprovedContract, PlayerWantsImprovedDeal, StaffApproachRequest, StaffApproachStaffRequest, StaffWantsBetterDeal,
        StaffWantsDealDir, SetSeasonTicketPrice, WageBudgetIncreaseRequest, AllBudgetsIncreaseRequest, AdvertisingOffer,
        PremiumAdvertisingOffer, NamingRightsOffer, SponsorRenewal, SponsorOfferGood, SponsorOfferNotGood,
        JobEmail1, JobEmail2, JobEmail3, JobEmail4, JobEmail5, AgentJobOffer,
    ];

    /// <summary>On the day after the last one the letter is gone.</summary>
    private static int GetDaysToAnswer(Mail.MailType type, int expiry, int delay)
    {
        var days = Math.Min(expiry - 1, mostDaysToAnswer);
        if (!deals.Contains(type) && !wishes.Contains(type)) return Mail.DecideNow;
        // Some write on the eve of the first day, and some agree on what comes after the season.
        if (deals.Contains(type) && TransferMarket.IsOpen()) days = Math.Min(days, TransferMarket.GetDaysLeftOfTransferWindow() - delay);
        return days > leastDaysToAnswer ? MeetOthers(days, DateManager.gameDate.Date.AddDays(delay)) : Math.Max(days, Mail.DecideNow);
    }

    /// <summary>Nobody stops the days for himself alone who can as well wait for a match, or for somebody else's last day.</summary>
    private static int MeetOthers(int days, DateTime arrival)
    {
        var matches = FixtureManager.GetFixturesForClubFromDate(MyClub, arrival, played: false)?.Select(x => x._matchDate.Date) ?? [];
        return matches.Concat(All.Where(x => x._requiresAction >= Mail.DecideNow).Select(GetLastDay))
            .Select(x => (x - arrival).Days).Where(x => x >= leastDaysToAnswer && x <= days).DefaultIfEmpty(days).Max();
    }

    private static DateTime GetLastDay(Mail mail) =>
        (mail._appearDate > DateManager.gameDate ? mail._appearDate : DateManager.gameDate).Date.AddDays(mail._requiresAction);
}
