using static Pitchvane.Game.ConstructionType;
using static Pitchvane.Game.TargetsController.TargetType;

namespace Pitchvane.Game;

/// <summary>How the user stands with his targets; nearly all are judged by the club as it is now.</summary>
public sealed partial class TargetsController
{
    /// <param name="Current">Null for what is done or not, without any figure.</param>
    private readonly record struct Progress(string Title, string Expectation, string? Current, bool Hit);

    public void GetTargetInfo(int slot, out string title, out string expectation, out string? current, out bool complete) =>
        complete = HasHitTarget(slot, out title, out expectation, out current);

    /// <summary>What has been spent beyond a limit doesn't come back before the season is over, and on its last day nothing does.</summary>
    public bool IsMissed(int slot) =>
        (GetTarget(slot) == TransferFees || DateManager.GetDaysUntilEndOfSeason() == 0) && !HasHitTarget(slot);

    public bool HasHitTarget(int slot) => HasHitTarget(slot, out _, out _, out _);

    public bool HasHitTarget(int slot, out string title, out string expectation, out string? current)
    {
        var progress = MyClub is { } club && slot is >= 0 and < maxSlots
            ? Judge(targets[slot], targetValues[slot], club)
            : new Progress("", "", "", false);
        (title, expectation, current, var hit) = progress;
        return hit;
    }

    public JudgedTargets Judge()
    {
        var (met, missed) = (0, 0);
        for (var slot = 0; slot < maxSlots; slot++)
        {
            if (targets[slot] == None) continue;
            if (HasHitTarget(slot)) met |= 1 << (int)targets[slot];
            else missed |= 1 << (int)targets[slot];
        }
        return new(met, missed);
    }

    /// <summary>Of targets as they were judged, as they are called on the wall.</summary>
    public static string NameAll(int judged) => MyClub is { } club
        ? Locale.List(Enumerable.Range(0, (int)Max).Where(x => (judged & 1 << x) != 0).Select(x => NameOf((TargetType)x, club)))
        : "";

    /// <summary>Campaigns share the title of their papers.</summary>
    private static string NameOf(TargetType target, Club club) => target is >= RunEmergingMarketsCampaign and <= RunSocialMediaCampaign
        ? FanbaseCampaignController.GetName((FanbaseCampaignController.CampaignType)(RunSocialMediaCampaign - target))
        : Judge(target, 0, club).Title;

    private static Progress Judge(TargetType target, int value, Club club)
    {
        var finance = club._financeController;
        // The grade itself only changes after the review: what has been done for it this season shows in the bank.
        var health = Math.Min(finance._financialHealth, finance.GetCurrentFinancialHealth());
        return target switch
        {
            FinancialHealth => new(Texts.Get("Financial Health"),
                Texts.Get("ImproveHealth", FinanceController.GetFinancialHealthString(value)),
                FinanceController.GetFinancialHealthString(health) ?? "", value >= health),
            WageBill => new(Texts.Get("Financial Fair Play"), Texts.Get("ReduceWageTargetText", value),
                Locale.PerCent(finance.GetFinancialFairPlay()), value >= finance.GetFinancialFairPlay()),
            TransferFees => new(Texts.Get("ReduceSpending"), Texts.Get("TransferFeeTargeText", Money(value)),
                Money(finance.GetTransferOutgoings()), value >= finance.GetTransferOutgoings()),
            Profit => Earn("ProfitTarget", "ProfitTargetDetail", finance.GetAnnualNet()),
            TransferProfit => Earn("Transfer Dealings", "TransferDealingsDetail", finance.GetTransferProfitLoss()),
            AnnualSponsorship => Earn("SponsorshipTarget", "SponsorshipRevenueTarget",
                finance.GetSponsorshipRevenue(SponsorshipType.max, true)),
            UpgradeYouthFacilities => Build("Academy", "UpgradeToLevel", club._youthLevel, academy),
            StartU23Team => Do("U23Team", "EstablishU23Side", club.GetStaffMember(StaffType.U23Manager) is not null),
            PromoteYouthPlayers => Reach("PromoteYouth", "PromYouthTargetText", club._squadController.GetNumU21Players()),
            ImproveAcademyManager => Reach("Academy Manager", "ReachRating", GetRating(club, StaffType.AcademyManager)),
            DevelopNewStadium => Build("Develop New Stadium", "UpgradeStadiumToLevel", club.GetStadiumTier(), stadium),
            Upgradeseating => Build("Upgrade Seating", "UpgradeSeatingCapacity", club.GetCapacity(false), seating, stadium),
            ImproveCommercialFacilities => Build("UpgradeFacilities", "UpgradeToLevel", club._facilitiesLevel, facilities),
            DevelopTrainingGround => Build("Training Ground", "UpgradeToLevel", club._trainingLevel, trainingGround),
            DevelopMedicalFacilities => Build("MedicalFacilities", "UpgradeToLevel", club._medicalLevel, medical),
            DevelopFitnessFacilities => Build("FitnessFacilities", "UpgradeToLevel", club._fitnessLevel, fitness),
            RunEmergingMarketsCampaign => Do("FanbaseImprovements", "RunEmergingMarketsCampaign", value < 1),
            RunCommunityCampaign => Do("FanbaseImprovements", "RunCommunityCampaign", value < 1),
            RunSocialMediaCampaign => Do("FanbaseImprovements", "RunSocialMediaCampaign", value < 1),
            RecordSigning => Do("PlayerSigning", "RecordSigningTargetText", value < 1),
            HireHighProfileManager => Reach("RecruitManagerHigh", "HireManagerTargetText", GetRating(club, StaffType.Manager)),
            LeagueTarget => new(Texts.Get("LeagueTarget"), Utils.GetExpectedFinishAsString(club.GetFinishAsked(), club._countryID),
                club.GetCurrentPositionString(), club.HasMetExpectation()),
            RecruitNewManager => Reach("RecruitNewManager", "HireManagerTargetText", GetRating(club, StaffType.Manager)),
            ImproveSquadRating => Reach("Squad", "ReachRating", club.GetClubRating()),
            ImproveStaffRating => Reach("Staff", "ReachRating", club.GetStaffRating()),
            TargetType.CupTarget or ChampsLeagueTarget or EuropaLeagueTarget or CopaLibatoresTarget => Play(GetCupID(target)),
            _ => new("", "", "", false),
        };

        Progress Reach(Phrase title, Phrase expectation, int now) =>
            new(Texts.Get(title), Texts.Get(expectation, Locale.Number(value)), Locale.Number(now), now >= value);

        // Some work takes longer than what is left of the season: whoever has the builders in has done his part.
        Progress Build(Phrase title, Phrase expectation, int now, params ConstructionType[] works)
        {
            var reached = Reach(title, expectation, now);
            return reached with { Hit = reached.Hit || Array.Exists(works, x => ConstructionController.JobExists(club._clubID, x)) };
        }

        Progress Earn(Phrase title, Phrase expectation, int now) =>
            new(Texts.Get(title), Texts.Get(expectation, Money(value)), Money(now), now >= value);

        Progress Do(Phrase title, Phrase expectation, bool done) =>
            new(Texts.Get(title), Texts.Get(expectation), null, done);

        Progress Play(string cup)
        {
            var hit = HasHitCupTarget(cup, (CupTarget)value, out var current);
            return new(CompetitionManager.GetCompetitionName(cup), GetCompetitionTargetString(cup, (CupTarget)value), current, hit);
        }
    }
}
