using System.Globalization;

namespace Pitchvane.Game;

/// <summary>What players, agents and the board want the user to do about contracts.</summary>
public partial class SquadController
{
    /// <summary>On the next one contracts end.</summary>
    private const int lastDayInJune = 29;

    private const int mostRaisesAtOnce = 3, daysToAnswer = 30;

    /// <summary>Every day, at the user's club.</summary>
    public void CheckForAndWarnAboutEndingContracts()
    {
        if (!IsAnyContractEnding) MailManager.ClearMailOfType(Mail.MailType.BoardContractsExpiring);
        var manager = _parentClub.GetStaffMember(StaffType.Manager);
        var speaker = _parentClub.GetManagerOrAssistant();
        if (manager == null || speaker == null) return;
        var ratingCheck = (manager.GetRating() + GetClubRating()) * 0.5f;
        foreach (var player in _allPlayers)
            if (!player.IsOnLoan()) CheckForAndWarnAboutEndingContracts(player, speaker, ratingCheck);
        foreach (var player in _loanedOut) CheckForAndWarnAboutEndingContracts(player, speaker, ratingCheck);
    }

    public void CheckForAndWarnAboutEndingContracts(Player player, Staff fromStaff, float managerRatingCheck)
    {
        if (player._retiring) return;
        int deadline = player.GetDaysToContractDeadline(), left = player.GetRemainingContractDays();
        var isNew = DataManager.CurrentUser?.IsOnFirstMorning == true;
        if (deadline >= 1 && left == deadline - 1)
        {
            if (isNew || !player.IsPlayerAttractedToNewContract()) return;
            MailFromAgent(Mail.MailType.PlayerUnhappyNoDeal, player, Mail.Done);
            MoraleManager.UpdatePlayerMoraleAfterRefusedTransferOrContract(player);
        }
        else if (left == (deadline == 0 ? 14 : deadline + daysToAnswer)
            || (isNew && deadline > 0 && left >= deadline && left < deadline + daysToAnswer))
        {
            if (player.IsPlayerAttractedToNewContract()) MailFromAgent(Mail.MailType.PlayerWantsDeal, player, Mail.Done);
        }
        else if (left == deadline + 35 && player._squadStatus != SquadStatus.Surplus && player.IsPlayerAttractedToNewContract()
            && player.GetRoundedOverallRating() >= managerRatingCheck - 1 && IsUserInTheBoardroom)
            MailManager.AddMail(Mail.MailType.ManagerNewPlayerDealRequest, fromStaff._name, 7, 0, Mail.Done, player);
    }

    /// <summary>Youngsters who became regulars ask for more: those born in odd months in March, the others in April.</summary>
    public void CheckOnYouthContracts(int month)
    {
        var averageWage = GetAverageWage();
        foreach (var player in _allPlayers)
        {
            if (player._dob.Month % 2 != month % 2 || player.IsOnLoan() || player._wage >= averageWage) continue;
            if (player._squadStatus is not (SquadStatus.FirstString or SquadStatus.Reserves)) continue;
            if (Math.Min(player._seasonStats._matchesPlayed, player._totalMatchesPlayedForClub) < 17) continue; // nobody who has just come
            if (player.GetAge() > 23 || player.GetRemainingContractMonths() < 24 || player.GetWontRenewContract()) continue;
            var estimate = (int)Utils.RoundToSignificantFigure(player.GetWageEstimateForClub(_parentClub, false));
            player.GetNewMinimumAndAgentDemands(_parentClub, out _, out var minimum);
            var factor = 1.1f + 0.1f * Rng.Next(0, 3);
            var demand = Math.Max((int)Utils.RoundToSignificantFigure(factor * Math.Min(estimate, minimum)),
                (int)Utils.RoundToSignificantFigure(player._wage * 1.2f));
            if (player._wage >= demand) continue;
            PanelManager.ShowTickerTapeMessage(player, TickerTapeEntry.TickerTapePanelType.PlayerWantHigherWage, null,
                "ButtonOkay");
            MailManager.AddMail(Mail.MailType.PlayerWantsImprovedContract, Utils.GetAgentName(player, false), 7, 0, Mail.DecideNow,
                player, club: _parentClub, carries: new ContractTerms(demand, Years: 1));
        }
    }

    /// <summary>From March on one letter a month, which waits for the user until the eve of the last day.</summary>
    public void RemindOfEndingContracts()
    {
        MailManager.ClearMailOfType(Mail.MailType.BoardContractsExpiring);
        var today = DateManager.gameDate.Date;
        if (!IsAnyContractEnding) return;
        var left = (new DateTime(today.Year, 6, lastDayInJune) - today).Days;
        MailManager.AddMail(Mail.MailType.BoardContractsExpiring, MailManager.GetFromMyClubAddress(), left + 1, 0, left);
    }

    /// <summary>Somebody would play on if he were asked.</summary>
    private bool IsAnyContractEnding => FindEndingContracts(DateManager.gameDate.Year).Any(x => !x._retiring);

    public IEnumerable<Player> FindEndingContracts(int year) =>
        _allPlayers.Where(x => !x.IsOnLoan() && x.GetContractExpiryYear() <= year).OrderByDescending(x => x._overall);

    /// <summary>In mid-December the mail carries the players' ids.</summary>
    public void MidSeasonCOntractReminder()
    {
        var lastYear = DateManager.gameDate.Year + 1;
        var ids = string.Join(",", _allPlayers.Where(x => !x.IsOnLoan() && x.GetContractExpiryYear() <= lastYear)
            .Select(x => x._pID.ToString(CultureInfo.InvariantCulture)));
        if (ids.Length > 0)
            MailManager.AddMail(Mail.MailType.ContractsExpiringEndSeason, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention,
                fixedString: ids);
    }

    /// <summary>
    /// Good players whose wage has fallen behind ask for a better deal: those who are furthest behind, and the others wait to see what
    /// they get.
    /// </summary>
    public void CheckPlayerWages()
    {
        var behind = _allPlayers.FindAll(MayAskForMore).Select(x => (Player: x, Fair: x.GetWageEstimateForClub(_parentClub, false)))
            .Where(x => x.Player._wage * 1.4f < x.Fair).OrderBy(x => (float)x.Player._wage / x.Fair);
        foreach (var (player, fair) in behind.Take(mostRaisesAtOnce).ToList())
            MailManager.AddMail(Mail.MailType.PlayerWantsImprovedDeal, Utils.GetAgentName(player, false), 7, 0, Mail.DecideNow,
                player, club: _parentClub, carries: new ContractTerms((int)Utils.RoundToSignificantFigure(fair)));
    }

    /// <summary>Nobody does whose signature is still wet.</summary>
    private bool MayAskForMore(Player player) => !player.IsOnLoan() && !player.GetWontRenewContract()
        && player.GetRoundedOverallRating() > _parentClub.GetClubRating() - 4 && player.GetRemainingContractMonths() > 12
        && player.GetTimeInJob() > 60 && player.GetAge() is >= 20 and <= 32
        && !MailManager.DoesMailForPlayerExist(Mail.MailType.ContractRenewalAccepted, player);

    /// <summary>The best players get longer contracts and more money a year before theirs end.</summary>
    public void ExtendTopPlayerDeals()
    {
        foreach (var player in GetTopPlayers())
        {
            if (player.GetContractExpiryYear() != DateManager.gameDate.Year + 1) continue;
            if (IsOurs && IsUserInTheBoardroom)
            {
                if (!player.IsPlayerAttractedToNewContract()) continue;
                MailManager.AddMail(Mail.MailType.ManagerKeyPlayerDealRequest,
                    MailManager.GetFromMyClubAddress(_parentClub.GetStaffMember(StaffType.Manager)),
                    14, 0, Mail.WantsAttention, player);
                continue;
            }
            player._wage = (int)(player._wage * topPlayerWageIncreases[Rng.Next(0, topPlayerWageIncreases.Length)]);
            var years = player.GetAge() <= 30 ? 2 : 1;
            player.ExtendContract(years, -1);
            TransferMarket.AddToGlobalTransferHistory(player, DateManager.gameDate, _parentClub, _parentClub, player._wage);
            if (!IsOurs) continue;
            MailManager.AddMail(Mail.MailType.ContractRenewalAccepted, MailManager.GetFromMyClubAddress(), 14, 0, Mail.WantsAttention,
                player, carries: new ContractTerms(player._wage, years));
        }
    }

    /// <summary>At most three.</summary>
    public List<Player> GetTopPlayers()
    {
        var clubRating = _parentClub.GetClubRating();
        var managerRating = IsOurs ? _parentClub.GetStaffMember(StaffType.Manager)?.GetRating() ?? 0 : 0;
        var attractiveness = IsOurs ? 0 : _parentClub.GetClubAttractiveness();
        List<Player> top = [];
        foreach (var player in _allPlayers)
        {
            var rating = player.GetRoundedOverallRating();
            if (rating <= clubRating + 2 || player.IsOnLoan()) continue;
            var qualifies = IsOurs
                ? rating > managerRating && player.GetAge() <= 31
                : player._squadStatus == SquadStatus.FirstString && player.GetAge() <= 32 && player._overall < attractiveness + 5;
            if (!qualifies) continue;
            if (top.Count < 3)
            {
                top.Add(player);
                continue;
            }
            top = [.. top.OrderByDescending(x => x.GetRoundedOverallRating())];
            if (rating > top[^1].GetRoundedOverallRating()) top[^1] = player;
        }
        return top;
    }

    private static bool IsUserInTheBoardroom => DataManager.CurrentUser is { InBoardroom: true };

    private static void MailFromAgent(Mail.MailType kind, Player player, int requiresAction, ContractTerms? wants = null) =>
        MailManager.AddMail(kind, Utils.GetAgentName(player, false), 7, 0, requiresAction, player, carries: wants);
}
