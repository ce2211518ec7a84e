namespace Pitchvane.Game;

/// <summary>In administration something is sold every day until the club has a reserve in cash again.</summary>
public sealed partial class FinanceController
{
    private const int pointsDeducted = 12;

    /// <summary>
    /// The administrators leave a reserve behind. Where they find no property to sell they go as soon as the debt is paid.
    /// </summary>
    private int BalanceToBeFree => HasProperty ? Reserve : 0;

    /// <summary>What a club of this size needs, but never more than they named when they came.</summary>
    private int Reserve =>
        GetChairman() is { administratorsReserve: > 0 and var named } ? Math.Min(named, GetThreshold()) : GetThreshold();

    private bool HasProperty => _parentClub.GetStadiumTier() >= 2 || _parentClub._facilitiesLevel > 1
        || _parentClub._medicalLevel > 1 || _parentClub._fitnessLevel > 1
        || _parentClub._youthLevel > 1 || _parentClub._trainingLevel > 1;

    /// <summary>The first sale is made at once. Before the next one the user hears of it, and can raise money himself.</summary>
    private void BeginAdministration(PVXUser chairman, UserMessageData story)
    {
        chairman.administratorsReserve = GetThreshold();
        var needed = Rounded(BalanceToBeFree - _balance);
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.ClubAdministration);
        DeductPoints(story);
        MoraleManager.AdjustAllStaffMoraleByPercentage(_parentClub, -30);
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(_parentClub, -30);
        MoraleManager.UpdateFansConfidenceInYou(-40);
        story.OverdraftDefaultStatus = UserMessageData.inAdministration;
        chairman.RemoveOverdraft();
        CheckForAndHandleAdministration();
        Say(TickerTapeEntry.TickerTapePanelType.ClubAdministration, "ButtonOkay", "Raise Finance", -1, new Amount(needed));
    }

    /// <summary>Too late in the season, the league waits for its last match; after that the points are taken in the next.</summary>
    private void DeductPoints(UserMessageData story)
    {
        var today = DateManager.gameDate;
        if (today.Year < DateManager.GetEndOfSeasonDate().Year || today < GetFourthThursdayOfMarch(today.Year))
        {
            _parentClub.SetPoints(_parentClub._leagueInfo.points - pointsDeducted);
            _parentClub._currentLeague?.SetClubRanks();
            Tell(Mail.MailType.AdminPointsDeduction, 7, Mail.WantsAttention);
            return;
        }
        story.PointsDeductionPending = true;
        var matchesLeft = _parentClub._currentLeague?.matchesRemaining ?? 0;
        Tell(Mail.MailType.AdminPointsDeductionDelay, 7, Mail.WantsAttention, new Amount(matchesLeft));
    }

    private static DateTime GetFourthThursdayOfMarch(int year)
    {
        var first = new DateTime(year, 3, 1);
        return first.AddDays((DayOfWeek.Thursday - first.DayOfWeek + 7) % 7 + 21);
    }

    private void EndAdministration(UserMessageData story)
    {
        story.OverdraftDefaultStatus = 2;
        story.OverdraftWarningsTriggered = 0;
        Say(TickerTapeEntry.TickerTapePanelType.AdministrationEnded, null, "ButtonOkay");
        TickerTapeList.RemoveEntriesOfType(TickerTapeEntry.TickerTapePanelType.AdministratorUltimatum);
    }

    /// <summary>
    /// A player, else a facility, else the stadium. A squad that is worth the debt waits for the next window; who has nothing left
    /// hears an ultimatum.
    /// </summary>
    private void SellSomething(PVXUser chairman)
    {
        if (TransferMarket.IsOpen() && _parentClub.ForceSellMostValublePlayer(Reserve - _balance))
        {
            CheckFinanceTargets();
            return;
        }
        if (SellFacility(chairman)) return;
        if (_parentClub.GetStadiumTier() >= 2)
        {
            SellStadium(chairman);
            return;
        }
        if (!TransferMarket.IsOpen() && _parentClub.FindFirstForSale(Reserve - _balance) is { } first)
        {
            if (IsFirstSaturday(DateManager.gameDate))
                Say(TickerTapeEntry.TickerTapePanelType.AdministratorsWait, null, "ButtonOkay", about: first);
            return;
        }
        if (_parentClub.IsChangingSquad) return;
        PanelManager.ShowTickerTapeMessage(Utils.BankManager, TickerTapeEntry.TickerTapePanelType.AdministratorUltimatum,
            "Reject", "AGREE", 7);
    }

    private bool SellFacility(PVXUser chairman)
    {
        var club = _parentClub;
        return Sell(ref club._facilitiesLevel, club.GetFacilitiesUpgradeCost(), ConstructionType.facilities)
            || Sell(ref club._medicalLevel, club.GetMedicalUpgradeCost(), ConstructionType.medical)
            || Sell(ref club._fitnessLevel, club.GetFitnessUpgradeCost(), ConstructionType.fitness)
            || Sell(ref club._youthLevel, (int)(club.GetAcademyUpgradeCost() * 70L / 100), ConstructionType.academy)
            || Sell(ref club._trainingLevel, club.GetTrainingGroundUpgradeCost() / 2, ConstructionType.trainingGround);

        bool Sell(ref sbyte level, int price, ConstructionType asset)
        {
            if (level <= 1) return false;
            var proceeds = price * (level - 1);
            level = 1;
            BookSale(chairman, proceeds);
            Say(TickerTapeEntry.TickerTapePanelType.AssetSellOff, null, "ButtonOkay", 0, new AssetSale(proceeds, asset));
            CheckFinanceTargets();
            return true;
        }
    }

    /// <summary>The club moves into smaller and smaller grounds until it is saved.</summary>
    private void SellStadium(PVXUser chairman)
    {
        var total = 0;
        var tier = _parentClub.GetStadiumTier();
        do
        {
            var proceeds = (tier - 1) * ((Club.GetBaseStadiumCost(tier) - Club.GetBaseStadiumCost(tier - 1)) / 8) + 1_000_000;
            total += proceeds;
            BookSale(chairman, proceeds);
            _parentClub.SetStadiumTier(--tier, _parentClub.GetSeatingTier(), true);
            CheckFinanceTargets();
        }
        while (InAdministration && tier > 1);
        Say(TickerTapeEntry.TickerTapePanelType.StadiumSellOff, null, "ButtonOkay", -1, new Amount(total));
        _parentClub._ground = Texts.Get("TheNewStadiumName", _parentClub._clubName);
        CheckFinanceTargets();
    }

    private void BookSale(PVXUser chairman, int proceeds)
    {
        chairman._adminFundsRecieved += proceeds;
        ReceiveFunds(proceeds);
    }
}
