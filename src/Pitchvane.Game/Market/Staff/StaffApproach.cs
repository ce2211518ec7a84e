using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>A club wants somebody of the user's staff, and what comes of it once he has his answer.</summary>
internal readonly record struct StaffApproach(Staff Staff, Club Bidder, int Fee, int Wage, StaffSearchRequest? Search = null)
{
    private static Phrase Board => MailManager.GetFromMyClubAddress();

    private Phrase Himself => Phrase.Plain(Staff._name);

    /// <summary>He may listen. True when he likes what he hears and goes.</summary>
    public bool Grant()
    {
        if (Wage < Math.Max(Staff._wage * 0.7f * (Staff.morale + 30) / 100, Staff.GetMinimumWage()))
        {
            Write(MailType.StaffApproachFailed, Himself, 14, 1, WantsAttention);
            return false;
        }
        Write(MailType.StaffApproachSuccess, Board, 14, 1, WantsAttention);
        Join();
        return true;
    }

    /// <summary>He goes without having been allowed to.</summary>
    public void Resign()
    {
        MailManager.AddMail(MailType.StaffApproachStaffResigns, Board, 7, 1, WantsAttention, staff: Staff);
        Write(MailType.StaffResignsJoinsClub, Board, 7, 2, WantsAttention);
        Join();
    }

    /// <summary>He stays for another year if it pays. A coach hears it from his director.</summary>
    public void AskForBetterDeal()
    {
        var wanted = (int)Utils.RoundToSignificantFigure((1 + Rng.Next(2, 7) / 10f) * Staff._wage);
        var isCoach = DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach;
        Write(isCoach ? MailType.StaffWantsDealDir : MailType.StaffWantsBetterDeal, isCoach ? Board : Himself, 7, 1, DecideNow,
            new(Fee, Wage, WageToStay: wanted, YearsToStay: 1));
    }

    public void Write(MailType kind, Phrase sender, int expiry, int delay, int requiresAction, StaffBid? bid = null) =>
        MailManager.AddMail(kind, sender, expiry, delay, requiresAction, staff: Staff, club: Bidder,
            carries: bid ?? new StaffBid(Fee, Wage));

    /// <summary>He goes in the role he has; a search for another one goes on.</summary>
    private void Join()
    {
        Bidder._staffController.Hire(Staff, Wage, Fee, AgentTerms.GetRandomAgentTerm(Staff), -1, StaffType.Max);
        Search?.SearchAgainWithout(Staff);
    }
}
