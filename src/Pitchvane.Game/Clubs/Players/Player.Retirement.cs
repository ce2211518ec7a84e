namespace Pitchvane.Game;

public partial class Player
{
    private static readonly Mail.MailType[] mailsAboutClubPlayers =
    [
        Mail.MailType.TransferOfferReceived1,
        Mail.MailType.TransferOfferReceived2,
        Mail.MailType.TransferOfferReceived3,
        Mail.MailType.OfferWithNoFee,
        Mail.MailType.PlayerSuspended,
        Mail.MailType.PlayerSuspendedManyYellows,
        Mail.MailType.ScoutPlayerRecommend,
        Mail.MailType.AgentPlayerOffer,
        Mail.MailType.TransferOfferWithdrawn,
        Mail.MailType.TransferAgreePayement,
        Mail.MailType.TransferCompletedAdvisor,
        Mail.MailType.ManagerAgreeLoan,
        Mail.MailType.LoanOfferClub,
        Mail.MailType.TransferOfferDirectorAsk,
        Mail.MailType.TransferOfferDirectorNegAsk,
        Mail.MailType.NewContractOfferConfirmed,
        Mail.MailType.PlayerWantsImprovedDeal,
        Mail.MailType.PlayerInDemandWantsNewDeal,
        Mail.MailType.PlayerWantsToEndCareerWithClub,
    ];

    public void SetRetiring(bool value) => _retiring = value;

    /// <summary>Mails that mean nothing once he has left his club.</summary>
    internal void ClearMailsOfClubPlayer()
    {
        foreach (var kind in mailsAboutClubPlayers) MailManager.ClearMailForPlayer(kind, this);
    }

    /// <summary>His record is kept and becomes somebody new one day, so nobody may hold on to it.</summary>
    public void Retire()
    {
        ClearMailsOfClubPlayer();
        MailManager.ClearMailForPlayer(Mail.MailType.LoanPlayerAgreed, this);
        MailManager.ClearMailForPlayer(Mail.MailType.LoanToBuy, this);
        MailManager.ClearMailForPlayer(Mail.MailType.LoanToBuyOutOfContract, this);
        TransferMarket.RemoveScoutReportForRetiredPlayer(_pID);
        TransferMarket.RemoveShortlistedPlayer(this);
        TransferMarket.CancelInterest(this);
        DataManager.CurrentUser?.ClearLoanOffersForPlayer(this);
        if (IsTransferListed()) Unlist();
        if (IsScholar) YouthManager.RemoveYouth(this);
        _currentClub?._squadController.Forget(this);
        if (IsOnLoan()) Owner?._squadController.Forget(this);
        ClearTransferState();
        _currentClub = null;
        _retiring = _onInternationalDuty = false;
        _clubID = Club.JustRetired;
        DataManager.PlayerRetired(this);
    }

    /// <summary>Whether an ageing player without a club gives up.</summary>
    public void FreeAgentRetirementCheck(bool beAggressive)
    {
        var yearsOver = GetAge() - (beAggressive ? 28 : 32);
        if (yearsOver > 0 && Rng.Next(0, 100) < yearsOver * (_position == PlayingPosition.GK ? 8 : 15)) Retire();
    }
}
