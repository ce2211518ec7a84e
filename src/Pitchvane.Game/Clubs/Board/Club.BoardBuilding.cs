namespace Pitchvane.Game;

/// <summary>What the board of the user's club has built after the season.</summary>
public sealed partial class Club
{
    private int NextStadiumTier => GetStadiumTier() + 1;

    /// <summary>A rich and successful club whose full ground is a third too small gets a new one.</summary>
    public bool WillBoardDevelopNewStadiumAfterReview() =>
        DataManager.CurrentUser?.userRole != PVXUser.UserRole.Chairman
        && !ConstructionController.JobExists(_clubID, ConstructionType.seating)
        && !ConstructionController.JobExists(_clubID, ConstructionType.stadium)
        && !(CompetitionManager.IsInBottomTier(this) && CheckForRelegation())
        && CanUpgradeStadium() && GetSeatingTier() == GetMaxSeatingTier()
        && GetCapacity(false) * 1.3f < GetTicketDemand()
        && _financeController._balance >= GetBaseStadiumCost(NextStadiumTier) / 2
        && _financeController._financialHealth <= 2
        && _leagueRank < _expectedRank;

    /// <summary>The board may grant what the user asked for during the season, but never a stadium.</summary>
    public bool WillBoardApproveUpgradeRequestFromManagerAfterReview(bool boradWillDevelopNewStadium, out int nextLevel,
        out int facilitiesUpradeCost)
    {
        nextLevel = -1;
        facilitiesUpradeCost = 0;
        if (DataManager.CurrentUser is not { userMessageData: var story, userMoraleData: var trust }) return false;
        var request = story.pendingConstructionRequest;
        if (request == ConstructionType.seating)
        {
            if (CanUpgradeSeating(out _, out facilitiesUpradeCost)) nextLevel = GetSeatingTier() + 1;
        }
        else if (GetFacility(request) is var (level, cost) && level < GetMaxFacilityTier())
        {
            (nextLevel, facilitiesUpradeCost) = (level + 1, cost);
        }
        return !boradWillDevelopNewStadium && nextLevel != -1
            && _financeController.GetProjectedSurplusDeficit() >= 0
            && _financeController.GetRemainingWageBudget(false) >= 0
            && _financeController._financialHealth < 3
            && trust.boardConfidenceInYou >= 50 && trust.boardConfidenceInFinances >= 50
            && _financeController._balance >= 4L * facilitiesUpradeCost;
    }

    internal (int Level, int UpgradeCost)? GetFacility(ConstructionType type) => type switch
    {
        ConstructionType.facilities => (_facilitiesLevel, GetFacilitiesUpgradeCost()),
        ConstructionType.trainingGround => (_trainingLevel, GetTrainingGroundUpgradeCost()),
        ConstructionType.academy => (_youthLevel, GetAcademyUpgradeCost()),
        ConstructionType.fitness => (_fitnessLevel, GetFitnessUpgradeCost()),
        ConstructionType.medical => (_medicalLevel, GetMedicalUpgradeCost()),
        _ => null,
    };

    /// <summary>On the day the season ends.</summary>
    private void AnnounceStadium(bool build)
    {
        if (!build) return;
        var today = DateManager.gameDate.Date;
        PanelManager.ShowTickerTapeMessage(this, TickerTapeEntry.TickerTapePanelType.BoardAnnouncesStadiumBuild, null,
            "ButtonOkay", (new DateTime(today.Year, endSeaeonReviewMonth, endSeaeonReviewDay) - today).Days,
            new Amount(GetBaseStadiumCost(NextStadiumTier)));
    }

    private void BuildStadium()
    {
        var price = GetBaseStadiumCost(NextStadiumTier);
        _financeController.UpdateBalance(-price);
        ConstructionController.BeginNewConstructionJob(this, ConstructionType.stadium, NextStadiumTier, price, false, 1);
    }

    private void BuildAsAsked(ConstructionType request, int nextLevel, int cost)
    {
        MailManager.AddMail(Mail.MailType.UpgradeRequestApproved, MailManager.GetFromMyClubAddress(), 5, 0, Mail.Done,
            carries: new BuildingRequest(request));
        ConstructionController.BeginNewConstructionJob(this, request, nextLevel, cost, false, 1);
    }
}
