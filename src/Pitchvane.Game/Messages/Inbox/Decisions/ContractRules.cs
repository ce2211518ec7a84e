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

    public static void KeepForGood(Mail mail)
    {
        if (mail.GetPlayer() is not { } player) return;
        player._wage = mail._value1;
        player.ExtendContract(LastContractYears, -1);
    }

    public static void RaiseWage(Mail mail)
    {
        if (mail.GetPlayer() is not { } player) return;
        player._wage = mail._value1;
        MoraleManager.AdjustPlayersMorale(player, GoodNews);
    }

    public static void RefuseRaise(Mail mail) => MoraleManager.AdjustPlayersMorale(mail.GetPlayer(), -GoodNews);

    /// <summary>A youngster who became a regular is paid like one.</summary>
    public static void RewardRegular(Mail mail)
    {
        if (mail.GetPlayer() is not { } player) return;
        player._wage = mail._value1;
        player.ExtendContract(mail._value2, -1);
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorRenewalPlayer, player._pID, null, mail._value2, -1, 1);
    }

    /// <summary>The manager is glad of the money; the player is not.</summary>
    public static void RefuseRegular(Mail mail)
    {
        if (mail.GetClub() is { } club) MoraleManager.AdjustStaffMoraleByPercentage(club, StaffType.Manager, 30);
        if (mail.GetPlayer() is not { _morale: > 40 } player) return;
        player._moraleChange = MoraleAfterRefusal - player._morale;
        player._morale = MoraleAfterRefusal;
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

    /// <summary>The years stand second, what is paid on signing third.</summary>
    public static void Sign(Mail mail, int signingOnFee)
    {
        if (mail.GetPlayer() is { } player) AgentTerms.AcceptContractOffer(player, mail._value1, mail._value2, signingOnFee);
        else if (mail.GetStaff() is { } member)
            AgentTerms.AcceptContractOffer(member, mail._value1, mail._value2, signingOnFee, member.GetStaffRole(true));
    }
}
