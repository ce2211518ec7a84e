using static Pitchvane.Game.TargetsController.TargetType;

namespace Pitchvane.Game;

public sealed partial class TargetsController
{
    /// <summary>How the board puts a target into words.</summary>
    public string GetBoardTargetString(int slot)
    {
        var (target, value) = (GetTarget(slot), slot is >= 0 and < maxSlots ? targetValues[slot] : 0);
        return target switch
        {
            FinancialHealth => Texts.Get("IncreaseFH", FinanceController.GetFinancialHealthString(value)),
            WageBill => Texts.Get("ReduceWageB", value),
            TransferFees => Texts.Get("SpendlessonTransfers", Money(value)),
            Profit => Texts.Get("MakeProfitof", Money(value)),
            TransferProfit => Texts.Get("GenerateTransferProfitof", Money(value)),
            AnnualSponsorship => Texts.Get("GenerateAnnSponsor", Money(value)),
            UpgradeYouthFacilities => Texts.Get("Upgradeyouthfacilities"),
            StartU23Team => Texts.Get("Startau23team"),
            PromoteYouthPlayers => Texts.Get("Bringyouthintosquad"),
            ImproveAcademyManager => Texts.Get("BringinAcademymanager"),
            DevelopNewStadium => Texts.Get("DevelopNewStadium"),
            Upgradeseating => Texts.Get("Upgradeseating"),
            ImproveCommercialFacilities => Texts.Get("Improvecomfacilities"),
            DevelopTrainingGround => Texts.Get("Developtraininggroung"),
            DevelopMedicalFacilities => Texts.Get("Developmedicalfacilities"),
            DevelopFitnessFacilities => Texts.Get("Developfitnessfacilities"),
            RunEmergingMarketsCampaign => Texts.Get("RunEmergingcampaign"),
            RunCommunityCampaign => Texts.Get("RunCommunity"),
            RunSocialMediaCampaign => Texts.Get("RunSocial mediacampaign"),
            RecordSigning => Texts.Get("Bringinrecordsigning"),
            HireHighProfileManager => Texts.Get("hireahighprofilemanager"),
            LeagueTarget => MyClub is { } club ? Texts.Get("BoardTargetSet", club.GetExpectedFinishAsString()) : "",
            RecruitNewManager => Texts.Get("BringInNewManager"),
            ImproveSquadRating => Texts.Get("ImproveSquadRating"),
            ImproveStaffRating => Texts.Get("ImproveStaffRating"),
            TargetType.CupTarget or ChampsLeagueTarget or EuropaLeagueTarget or CopaLibatoresTarget => Texts.Get("ContinentalTarget",
                CompetitionManager.GetCompetitionName(GetCupID(target)), GetCompetitionTargetString(GetCupID(target), (CupTarget)value)),
            _ => "",
        };
    }
}
