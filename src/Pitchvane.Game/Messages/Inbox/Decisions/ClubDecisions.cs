using static Pitchvane.Game.Decisions;
using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Newspaper;

namespace Pitchvane.Game;

/// <summary>Budgets, debts and the user's own job.</summary>
internal static class ClubDecisions
{
    public static readonly Decision[] Rows =
    [
        new(WageBudgetIncreaseRequest) { Left = Ends("Decline"), Right = Ends("PROCEED", RaiseWageBudget) },
        new(AllBudgetsIncreaseRequest)
            { Left = Ends("Decline"), Right = Ends("PROCEED", m => m.GetClub()?._financeController.AcceptAllBudgetIncreaseRequest()) },
        new(EndOfYearFinance) { Right = Leads("Club Finances", Destination.Finances) },
        new(OverdraftExceeded, OverdraftExceeded2, OverdraftExceeded3) { Right = Leads("Raise Finance", Destination.RaiseFinance) },
        new(SetSeasonTicketPrice)
            { Left = Ends("CURRENT PRICE"), Right = Leads("SET TICKET PRICE", Destination.TicketPrices, mailWaits: true) },
        new(JobEmail1, JobEmail2, JobEmail3, JobEmail4, JobEmail5, AgentJobOffer)
            { Left = Ends("Decline", RejectJob), Right = Leads("FindOutMore", Destination.Interview) },
        new(AgentJobFind) { Right = Leads("View Jobs", Destination.Jobs) },
    ];

    /// <summary>What it would have come from may have gone on a player since.</summary>
    private static void RaiseWageBudget(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money) return;
        var offer = WageBudgetOffer.Of(mail);
        if (offer.IsEmergency) money.AcceptEmergencyWageBudgetIncreaseRequest(offer.FromTransfers);
        else if (money.CanAffordWageBudgetIncrease(offer.AWeek)) money.AcceptWageBudgetIncreaseRequest(offer.AWeek);
        else MailManager.AddMail(BudgetIncreaseRequestRefused, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention,
            club: mail.GetClub());
    }

    private static void RejectJob(Mail mail)
    {
        if (!IsNewspaperHeadlinePending(NewsPaperHeadline.YouJobReject))
            SetPendingNewspaper(NewsPaperHeadline.YouJobReject, mail.GetClub());
    }
}
