using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>How a player leaves: to another club, to free agency or into retirement.</summary>
public partial class SquadController
{
    /// <summary>Records above this id are not used again.</summary>
    private const int highestLastingID = 26_500;

    /// <summary>What is said about him only as long as he plays here.</summary>
    private static readonly TickerTapeEntry.TickerTapePanelType[] talksAboutClubPlayers =
    [
        PlayerBehaviour1, PlayerBehaviour2, PlayerBehaviour3, PlayerBehaviour4, PlayerBehaviour5, PlayerBehaviour6, PlayerBehaviour7,
        PlayerMoansAboutPlayer, PLIambetter, PlayerDislikesManager, PlayerDislikesCoach, ManagerRedCard, ManagerLikesNewSigning,
        ManagerDontSellPlayer, ManagerDontSellPlayerRes, ManagerPlayerNotInPlans, ManagerPlayerTerminateRequest, U23Loanplayers,
        PlayerInjured1, PlayerInjuredTraining, ManagerRequestPlayerRehab, PhysioSendPlayerRehab, PlayerReturnsRehab, PhysioPlayerReturn,
        SportsScientistPlayerFitnessLow, SportsScientistPlayerFitnessboostrequest, AssistantPlayerOOP, SpecialistTrainingCommence,
        SpecialistAttTrainingCom, PlayerTrainedNewPos,
    ];

    public void ReleasePlayer(Player? firee, bool severance, Club? movingToClub, int feePaid)
    {
        if (firee == null) return;
        if (_loanedOut.Contains(firee)) TakeBack(firee);
        var ours = _allPlayers.Contains(firee);
        var yearsHere = (int)Math.Round(firee.GetTimeInJob() / 365.0);
        if (ours) Remove(firee, severance, movingToClub);
        if (movingToClub == null) RetireOrMoveOn(firee, yearsHere);
        firee._squadStatus = SquadStatus.None;
        firee._retiring = false;
        _parentClub.UpdateClubRating();
        if (IsOurs) SayGoodbye(firee, movingToClub, feePaid);
        if (firee.IsTransferListed()) firee.Unlist();
        if (ours || !firee.IsOnLoan()) firee.ClearTransferState(); // a loan between others is theirs to end
    }

    public int GetDefaultSeverence(Player player) => (int)Utils.RoundSeverence(
        Math.Max(player._morale / 100, 0.25f) * player.GetRemainingContractWeeks() * (player._wage / 2));

    /// <summary>In December the computer's clubs part with players whom they won't need again.</summary>
    public void ForceReleaseSurplus()
    {
        UpdateSquadStatuses(false);
        if (_allPlayers.Count < 20 || IsOurs) return;
        var clubRating = _parentClub.GetClubRating();
        ReleaseWhile(() => _allPlayers.Count >= 20, x => x._squadStatus == SquadStatus.Surplus && x._overall < clubRating - 1);
        var target = GetTargetSquadSize();
        if (_allPlayers.Count <= target) return;
        ReleaseWhile(() => _allPlayers.Count >= target, x => x._squadStatus is SquadStatus.Reserves or SquadStatus.SecondString
            && x._overall < clubRating - 3 && x._seasonStats._matchesPlayed <= 9);
    }

    /// <summary>Drops a player who is no longer anybody's.</summary>
    internal void Forget(Player player)
    {
        _allPlayers.Remove(player);
        _loanedOut.Remove(player);
    }

    private static bool IsIDOutlier(Player player) => (ushort)player._pID > highestLastingID;

    private void ReleaseWhile(Func<bool> tooMany, Predicate<Player> unwanted)
    {
        var lastYear = DateManager.gameDate.Year + 1;
        foreach (var player in _allPlayers.ToArray())
        {
            if (player.IsOnLoan() || player.GetContractExpiryYear() > lastYear || !unwanted(player)) continue;
            ReleasePlayer(player, true, null, 0);
            if (!tooMany()) return;
        }
    }

    private void Remove(Player player, bool severance, Club? movingToClub)
    {
        if (severance) _parentClub._financeController.PaySeverance(GetDefaultSeverence(player));
        player.ClearMailsOfClubPlayer();
        DataManager.CurrentUser?.ClearLoanOffersForPlayer(player);
        if (player.IsTransferListed()) player.Unlist();
        if (player.IsOnLoan()) DataManager.GetClub(player._lastClubID)?._squadController.Forget(player);
        player.ClearValue();
        player._wage = 0;
        if (movingToClub == null) player.SetClub(null);
        _allPlayers.Remove(player);
    }

    private void RetireOrMoveOn(Player player, int yearsHere)
    {
        if (IsOurs && player._retiring)
        {
            if (yearsHere >= 3)
                Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.PersonRetires, PageTopic.Retiree(player, yearsHere));
            player.Retire();
            return;
        }
        var yearsOver = player.GetAge() - 32;
        var chance = yearsOver * (player._position == PlayingPosition.GK ? 16 : 30);
        if (IsIDOutlier(player) || (yearsOver > 0 && Rng.Next(0, 100) < chance)) player.Retire();
    }

    private void SayGoodbye(Player player, Club? movingToClub, int feePaid)
    {
        MoraleManager.UpdateMoraleAfterLosingPlayer(player);
        TransferMarket.AddToTransferHistory(player, DateManager.gameDate, _parentClub, movingToClub, feePaid);
        TickerTapeList.RemoveEntriesFromPlayer(player);
        foreach (var kind in talksAboutClubPlayers) TickerTapeList.RemoveEntriesAbout(player, kind);
        if (movingToClub != null && player.GetRoundedOverallRating() > _parentClub.GetClubRating() + 1)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.PlayerSold, player);
        _parentClub.CheckBudgets(false);
        DataManager.UserMsgData()?.OnPlayerLeavesClub(player);
    }
}
