namespace Pitchvane.Game;

public static partial class YouthManager
{
    private const int goodBehaviour = 50;

    /// <summary>Before the second years leave, their manager names those who could become better than he is at his work.</summary>
    public static List<Player> GetRecommendedScholars() =>
        DateManager.gameDate is { Month: 4 or 5 } or { Month: 6, Day: <= 6 }
        && MyClub?.GetStaffMember(StaffType.AcademyManager) is { } manager
            ? [.. secondYearScholars.OfType<Player>().Where(x => x.GetPotential() > manager.GetRating() && x._behaviour > goodBehaviour)]
            : [];

    /// <summary>The user takes a second-year scholar into his squad, for a year.</summary>
    public static void Promote(Player scholar, (int Wage, int SigningOnFee) terms)
    {
        if (MyClub is not { } club || scholar.ScholarYear != 2) return;
        AchievementManager.UnlockAchievement(AchievementManager.Achievement.PromoteYouthPlayer);
        club._squadController.SignScholar(scholar, terms);
        MailManager.AddMail(Mail.MailType.NewContractOfferConfirmed, MailManager.GetFromMyClubAddress(), 3, 1, Mail.Done, scholar);
        MailManager.ClearMailForPlayer(Mail.MailType.ContractOfferInterested, scholar);
        TransferMarket.ClearPlayerBid(scholar);
    }
}
