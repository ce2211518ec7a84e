using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>New terms for players who are at the club already.</summary>
internal static class ContractRules
{
    /// <summary>For a player who wants to end his career here.</summary>
    public const int LastContractYears = 5;

    private const int GoodNews = 40, MoraleAfterRefusal = 30;

    /// <summary>What he would then earn.</summary>
    public static int GetLastWage(Player player)
    {
        player.GetNewMinimumAndAgentDemands(player._currentClub!, out var demand, out _);
        return (int)Utils.RoundToSignificantFigure(Math.Max((int)(player._wage * 1.25f), (int)(demand * 1.1f)));
    }

    /// <summary>A raise without new years is signed without his agent.</summary>
    public static PurseChange GetPrice(Mail mail)
    {
        var (wage, years, signingOnFee) = ContractTerms.Of(mail);
        if (mail._mailType == Mail.MailType.PlayerWantsToEndCareerWithClub) years = LastContractYears;
        if (mail._mailType == Mail.MailType.PlayerWantsImprovedDeal) years = 0;
        return mail.GetPlayer() is { } player ? player.GetPriceOfSigning(wage, years, signingOnFee)
            : mail.GetStaff()?.GetPriceOfSigning(wage, years, signingOnFee) ?? default;
    }

    public static void KeepForGood(Mail mail)
    {
        if (mail.GetPlayer() is not { } player) return;
        player.ContractWage = ContractTerms.Of(mail).Wage;
        player.ExtendContract(LastContractYears, -1);
    }

    public static void RaiseWage(Mail mail)
    {
        if (mail.GetPlayer() is not { } player) return;
        player.ContractWage = ContractTerms.Of(mail).Wage;
        MoraleManager.AdjustPlayersMorale(player, GoodNews);
    }

    public static void RefuseRaise(Mail mail) => MoraleManager.AdjustPlayersMorale(mail.GetPlayer(), -GoodNews);

    /// <summary>A youngster who became a regular is paid like one.</summary>
    public static void RewardRegular(Mail mail)
    {
        HearRegular(mail);
        if (mail.GetPlayer() is not { } player) return;
        var (wage, years, _) = ContractTerms.Of(mail);
        player.ContractWage = wage;
        player.ExtendContract(years, -1);
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorRenewalPlayer, new(player, years));
    }

    /// <summary>The manager is glad of the money; the player is not.</summary>
    public static void RefuseRegular(Mail mail)
    {
        HearRegular(mail);
        if (mail.GetClub() is { } club) MoraleManager.AdjustStaffMoraleByPercentage(club, StaffType.Manager, 30);
        if (mail.GetPlayer() is not { _morale: > 40 } player) return;
        player._moraleChange = MoraleAfterRefusal - player._morale;
        player._morale = MoraleAfterRefusal;
    }

    /// <summary>His agent has his answer, so he doesn't come to ask for one.</summary>
    private static void HearRegular(Mail mail)
    {
        if (mail.GetPlayer() is { } player) TickerTapeList.RemoveEntriesFromPlayer(player, TickerTapePanelType.PlayerWantHigherWage);
    }

    /// <summary>Whom a bigger club wanted may ask to leave, if he hardly plays.</summary>
    public static void RefuseInDemand(Mail mail)
    {
        if (MyClub is not { } club || mail.GetPlayer() is not { _morale: < 50 } player) return;
        var played = club._seasonStats.played;
        if (played == 0 || player._seasonStats._matchesPlayed / (float)played >= 0.5f) return;
        player.SetWontRenewContract();
        PanelManager.ShowTickerTapeMessage(player, TickerTapePanelType.PlayerTransferRequest, "Decline", "Accept", 1);
    }

    public static void Sign(Mail mail)
    {
        var (wage, years, signingOnFee) = ContractTerms.Of(mail);
        if (mail.GetPlayer() is { } player) AgentTerms.AcceptContractOffer(player, wage, years, signingOnFee);
        else if (mail.GetStaff() is { } member)
            AgentTerms.AcceptContractOffer(member, wage, years, signingOnFee, member.GetStaffRole(true));
    }
}
