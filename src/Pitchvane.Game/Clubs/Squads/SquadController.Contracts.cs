namespace Pitchvane.Game;

/// <summary>Contracts end on 30 June: what a club does about them through the year.</summary>
public partial class SquadController
{
    /// <summary>At the end of February the computer's clubs renew with those they want to keep.</summary>
    public void RenegotiateContracts()
    {
        UpdateSquadStatuses(false);
        if (IsOurs) return;
        var size = _allPlayers.Count;
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
        {
            var player = _allPlayers[i];
            if (player.IsOnLoan() || player._retiring || !IsExpiring(player)) continue;
            if (size > SmallestSquad && player._squadStatus == SquadStatus.None) continue;
            var years = size <= SmallestSquad ? 2 : GetRenewalTerm(player);
            if (years == 0 || !Renew(player, years)) size--;
        }
        RenegotiateWithLoanees(size);
    }

    /// <summary>A top player stays only while the club is good enough for him.</summary>
    public bool IsClubGoodEnoughToRetainPlayer(Player player) =>
        _parentClub.GetClubRating() > 84 || player._overall < _parentClub.GetClubAttractiveness() + 5;

    /// <summary>The new season: what became of the contracts that ended, and new wages for the others.</summary>
    public void ResolveContracts()
    {
        UpdateSquadStatuses(true);
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
        {
            var player = _allPlayers[i];
            if (IsIDOutlier(player))
            {
                RetireNow(player);
                continue;
            }
            if (player.IsOnLoan()) continue; // his owner sees to him
            if (!IsExpiring(player))
            {
                AdjustWageForNewSeason(player);
                continue;
            }
            if (!IsOurs && !player._retiring && GetLastRenewalTerm(player) is > 0 and var years) Renew(player, years);
            if (!IsExpiring(player)) continue;
            if (!IsOurs) ReleasePlayer(player, false, null, 0); // the user has until the last day
        }
    }

    /// <summary>On 30 June whoever has not signed again leaves.</summary>
    public void ResolveRemainingContracts()
    {
        if (IsOurs)
            foreach (var renewal in FindWhomStaffKeeps()) renewal.Sign();
        List<string> released = [];
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
        {
            var player = _allPlayers[i];
            if (IsIDOutlier(player)) RetireNow(player);
            else if (!player.IsOnLoan() && IsExpiring(player))
            {
                released.Add(player._playerName);
                ReleasePlayer(player, false, null, 0);
            }
        }
        if (!IsOurs) return;
        MailManager.ClearMailOfType(Mail.MailType.BoardContractsExpiring);
        if (released.Count > 0)
            MailManager.AddMail(Mail.MailType.ContractExpired, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention,
                fixedString: string.Join(", ", released));
    }

    /// <summary>
    /// What the user has not seen to: his people keep whom any club would keep, the best first and for what they ask, as long as there
    /// is money for their wages and fees. Whom the user has let go they let go, too.
    /// </summary>
    public List<Renewal> FindWhomStaffKeeps()
    {
        UpdateSquadStatuses(false);
        var ending = FindEndingContracts(DateManager.gameDate.Year).ToList();
        var purse = new Purse(_parentClub);
        var wages = purse[Pocket.Wages] + ending.Sum(x => x._wage);
        // What the wages take from a board's other money they only take as long as nobody goes.
        var fees = DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman } ? purse[Pocket.Fees]
            : _parentClub._financeController.GetRemainingTransferBudget(excludeWitheld: true);
        List<Renewal> kept = [];
        foreach (var renewal in ending.Where(x => !x._isToLeave && GetLastRenewalTerm(x) > 0).Select(x => Renewal.Of(x, _parentClub)))
        {
            if (!renewal.IsPossible || renewal.Wage > wages || renewal.Fees > fees) continue;
            (wages, fees) = (wages - renewal.Wage, fees - renewal.Fees);
            kept.Add(renewal);
        }
        return kept;
    }

    private static bool IsExpiring(Player player) => player.GetContractExpiryYear() <= DateManager.gameDate.Year;

    /// <summary>How long the club would keep him, 0 for not at all.</summary>
    private int GetRenewalTerm(Player player)
    {
        float lead = player._overall - _parentClub.GetClubRating(), promise = player.GetPotential() - _parentClub.GetClubRating();
        return player._squadStatus switch
        {
            SquadStatus.FirstString when player.GetAge() <= 21 => promise > -3 ? 3 : 0,
            SquadStatus.FirstString => lead > -2 ? 3 : lead > -5 ? 2 : 0,
            SquadStatus.SecondString or SquadStatus.Reserves => lead > -3 ? 2 : lead > -5 ? 1 : 0,
            SquadStatus.Prospects => promise > -3 ? 2 : 0,
            SquadStatus.Surplus => lead > -2 ? 1 : 0,
            _ => 0,
        };
    }

    /// <summary>The same at the very last moment.</summary>
    private int GetLastRenewalTerm(Player player)
    {
        float lead = player._overall - _parentClub.GetClubRating(), promise = player.GetPotential() - _parentClub.GetClubRating();
        return player._squadStatus switch
        {
            SquadStatus.FirstString when player.GetAge() <= 20 => promise > -2 ? 3 : 0,
            SquadStatus.FirstString => lead > -5 ? 2 : 0,
            SquadStatus.SecondString or SquadStatus.Reserves => lead > -3 ? 2 : 0,
            SquadStatus.Prospects => promise > -2 ? 2 : 0,
            SquadStatus.Surplus => lead > 0 ? 2 : 0,
            _ => 0,
        };
    }

    private bool Renew(Player player, int years)
    {
        var wage = player.GetWageEstimateForClub(_parentClub, false);
        if (player.GetMinimumWage() >= wage || !IsClubGoodEnoughToRetainPlayer(player)) return false;
        player._wage = wage;
        player.ExtendContract(years, -1);
        return true;
    }

    /// <summary>A small squad keeps whom it has lent out; a full one looks at the last of them only.</summary>
    private void RenegotiateWithLoanees(int size)
    {
        for (var i = _loanedOut.Count - 1; i >= 0; i--)
        {
            var player = _loanedOut[i];
            if (player._retiring || !IsExpiring(player)) continue;
            if (size > SmallestSquad)
            {
                var clubRating = _parentClub.GetClubRating();
                var years = player.GetAge() <= 20
                    ? player.GetPotential() > clubRating - 2 ? 2 : 0
                    : player._overall > clubRating ? 1 : 0;
                if (years > 0) RenewWhileAway(player, years);
                return;
            }
            if (!RenewWhileAway(player, 2)) size--;
        }
    }

    private bool RenewWhileAway(Player player, int years)
    {
        var wage = player.GetWageEstimateForClub(_parentClub, false);
        if (player.GetMinimumWage() >= wage) return false;
        player.ContractWage = wage;
        player.ExtendContract(years, -1);
        return true;
    }

    /// <summary>Another division means other wages, and the computer's clubs follow the market.</summary>
    private void AdjustWageForNewSeason(Player player)
    {
        var factor = 1f;
        var tier = _parentClub.GetTier(false);
        if (DateManager.gameDate.Year > DateManager.startYear && tier > _parentClub._lastTier)
            factor = _parentClub._lastTier == 1 ? WageAdjustmentOnRelegationFromTier1 : WageAdjustmentOnRelegation;
        else if (DateManager.gameDate.Year > DateManager.startYear && tier < _parentClub._lastTier && player.GetTimeInJob() > 60)
            factor = tier == 1 ? WageAdjustmentOnPromotionToTier1 : WageAdjustmentOnPromotion;
        var current = Utils.RoundToSignificantFigure(player._wage * factor);
        var fair = IsOurs
            ? (int)current
            : (int)Utils.RoundToSignificantFigure(player.GetWageEstimateForClub(_parentClub, false));
        player._wage = current * 1.5f < fair ? (int)(fair * 0.7f) : (int)current;
    }
}
