namespace Pitchvane.Game;

/// <summary>What follows when somebody of the user's club signs again.</summary>
public static partial class AgentTerms
{
    /// <summary>So much better than his club must one be for the front page.</summary>
    private const int FrontPageLead = 4;

    /// <summary>A signing-on fee below 1 means the usual one.</summary>
    public static void AcceptContractOffer(Player player, int wageOffer, int term, int withAlternateSigningOnFee)
    {
        Announce(player, null, wageOffer, term);
        player.ContractWage = wageOffer;
        player.ExtendContract(term, withAlternateSigningOnFee);
        MoraleManager.UpdatePlayerMoraleAfterGettingNewContract(player);
        if (term >= 2 && player.GetRoundedOverallRating() > player._currentClub?.GetClubRating() + FrontPageLead)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorRenewalPlayer, new(player, term));
    }

    /// <summary>With another post than his own he changes into it; an assistant takes the assistant's post that is free.</summary>
    public static void AcceptContractOffer(Staff staffMember, int wageOffer, int term, int withAlternateSigningOnFee, StaffType role)
    {
        Announce(null, staffMember, wageOffer, term);
        staffMember._wage = wageOffer;
        staffMember.ExtendContract(term, withAlternateSigningOnFee);
        staffMember._retiring = false; // he has been talked out of it
        MoraleManager.UpdateStaffMoraleAfterGettingNewContract(staffMember);
        if (staffMember._currentClub is not { } club) return;
        if (term >= 2 && staffMember.GetRating() > club.GetClubRating() + FrontPageLead)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorRenewalStaff, new(staffMember, term));
        if (role == staffMember.GetStaffRole(true)) return;
        if (role is StaffType.AssistantManager1 or StaffType.AssistantManager2) role = FindAssistantsPost(club) ?? role;
        club._staffController.ChangeStaffRole(staffMember, role);
    }

    /// <summary>Beside an answer that somebody signs by: "£2,400 to sign", "£2,400 + £150/week" with a raise, or the raise alone.</summary>
    public static Phrase SayPrice(PurseChange price) => Phrase.Plain(
        price.Wages == 0 ? Texts.Get("UI_ToSign", Money(price.Promised))
        : price.Promised == 0 ? Texts.Get("UI_MoreAWeek", Money(-price.Wages))
        : Texts.Get("UI_ToSignAndAWeek", Money(price.Promised), Money(-price.Wages)));

    internal static StaffType? FindAssistantsPost(Club club)
    {
        foreach (var post in new[] { StaffType.AssistantManager1, StaffType.AssistantManager2 })
            if (!Staff.IsReal(club._staffController._allStaff[(int)post])) return post;
        return null;
    }

    private static void Announce(Player? player, Staff? member, int wage, int term)
    {
        MailManager.ClearContractWishes(player, member);
        MailManager.AddMail(Mail.MailType.ContractRenewalAccepted, MailManager.GetFromMyClubAddress(), 5, 1, Mail.Done, player, member,
            carries: new ContractTerms(wage, term));
    }
}
