using static Pitchvane.Game.ConstructionType;
using static Pitchvane.Game.FanbaseCampaignController.CampaignType;
using static Pitchvane.Game.TargetsController.TargetType;

namespace Pitchvane.Game;

/// <summary>What a board asks for depends on who owns the club and on where it is weak.</summary>
public sealed partial class TargetsController
{
    /// <summary>Share of the income that may go into wages, in per cent.</summary>
    private const int wageShare = 75;

    private const int bestRatingToImprove = 91, youngstersWanted = 6;

    private static readonly SponsorshipType[] sponsorsWanted =
        [SponsorshipType.Kit, SponsorshipType.ShirtS, SponsorshipType.Partner1, SponsorshipType.Partner2, SponsorshipType.Partner3];

    /// <summary>The most important first, until all slots are taken.</summary>
    public void SetupSeasonTargets()
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user) return;
        ClearTargets();
        Action<Club, PVXUser>[] wishes = club._boardType switch
        {
            1 or 2 => [WantHealth, WantLeague, WantSmallWageBill, WantMoney, WantGoodSeason, WantYouth, WantFacilities, WantFans],
            3 => [WantLeague, WantSmallWageBill, WantGoodSeason, WantMoney, WantFacilities, WantFans, WantYouth],
            4 => [WantLeague, WantSmallWageBill, WantGoodSeason, WantContinentalCup, WantFacilities, WantFans, WantYouth],
            5 => [WantContinentalCup, WantLeague, WantSmallWageBill, WantGoodSeason, WantFans, WantFacilities, WantYouth],
            _ => [],
        };
        foreach (var wish in wishes) wish(club, user);
    }

    private void Want(TargetType target, int value, bool when = true)
    {
        if (when && IsTargetAvailableToUserRole(target)) SetNewTarget(target, value);
    }

    private void WantOnce(TargetType target, int value, bool when = true) => Want(target, value, when && !targets.Contains(target));

    private void WantHealth(Club club, PVXUser user)
    {
        var health = club._financeController._financialHealth;
        WantOnce(FinancialHealth, health - 1, health > 3);
    }

    private void WantLeague(Club club, PVXUser user) => WantOnce(LeagueTarget, club._expectedRank);

    private void WantSmallWageBill(Club club, PVXUser user)
    {
        var finance = club._financeController;
        WantOnce(WageBill, wageShare, finance.GetWeeklyWageBudget() * 1.2f < finance.GetTotalWageBill(true));
    }

    private void WantMoney(Club club, PVXUser user)
    {
        var finance = club._financeController;
        WantHealth(club, user);
        Want(TransferFees, Rounded(finance._initialTransferBudget / 2), finance._balance < -finance.GetThreshold());
        Want(Profit, Rounded(Math.Abs((long)finance._lastYearsNet) / 2), finance._lastYearsNet < 0);
        Want(TransferProfit, Rounded(5f * finance.GetTotalPlayerWageBill(true)), finance._lastYearsNet < 0 && finance._balance < 0);
        Want(AnnualSponsorship, Rounded(club.GetClubRating() / 100f * finance.GetBaseSponsorshipAmount(SponsorshipType.max, true)),
            Array.Exists(sponsorsWanted,
                x => finance.GetSponsor(x) == -1 || finance._sponsorshipExpiryYears[(int)x] <= DateManager.gameDate.Year));
    }

    private void WantGoodSeason(Club club, PVXUser user)
    {
        int rating = club.GetClubRating(), staff = club.GetStaffRating();
        WantLeague(club, user);
        Want(RecruitNewManager, rating, user.LastSeasonTargetRankDiff >= 0 && GetRating(club, StaffType.Manager) < rating - 5);
        Want(ImproveSquadRating, rating + 3, rating <= bestRatingToImprove
            && club._currentLeague is { _teams: { Count: > 0 } table } && GetPlaceAmong(table) + 1 > club.GetExpectedFinishLowerBound());
        Want(ImproveStaffRating, staff + (rating - staff) / 2, staff <= bestRatingToImprove && staff < rating - 4);
        var (cup, round) = (GetCupID(TargetType.CupTarget), GetDomesticCupTarget());
        Want(TargetType.CupTarget, (int)round, CompetitionManager.HasPlaceInCup(club, cup) && !HasMissed(cup, round));
    }

    private void WantYouth(Club club, PVXUser user)
    {
        var rating = club.GetClubRating();
        var hasSecondTeam = club.GetStaffMember(StaffType.U23Manager) is not null;
        Want(UpgradeYouthFacilities, club._youthLevel + 1, club._youthLevel < club._trainingLevel);
        Want(StartU23Team, 0, club.GetTier(false) <= 4 && !hasSecondTeam && !club._financeController.IsWeak);
        Want(PromoteYouthPlayers, youngstersWanted, !hasSecondTeam && club._squadController.GetNumU21Players() < youngstersWanted);
        Want(ImproveAcademyManager, rating + 2, GetRating(club, StaffType.AcademyManager) < rating - 3);
    }

    private void WantFacilities(Club club, PVXUser user)
    {
        int stadium = club.GetStadiumTier(), seating = club.GetSeatingTier(),
            seats = club.GetCapacity(false), demand = club.GetTicketDemand();
        Want(DevelopNewStadium, stadium + 1, seating == Club.GetMaxSeatingTier() && stadium < Club.GetMaxStadiumTier()
            && seats * 1.3f < demand && !IsBuilding(ConstructionType.stadium));
        Want(Upgradeseating, Club.GetCapacity(stadium, seating + 1), seats * 0.75f < demand && seating < Club.GetMaxSeatingTier()
            && !IsBuilding(ConstructionType.stadium) && !IsBuilding(ConstructionType.seating));
        WantLevel(ImproveCommercialFacilities, club._facilitiesLevel, facilities);
        WantLevel(DevelopTrainingGround, club._trainingLevel, trainingGround);
        WantLevel(DevelopMedicalFacilities, club._medicalLevel, medical);
        WantLevel(DevelopFitnessFacilities, club._fitnessLevel, fitness);

        bool IsBuilding(ConstructionType type) => ConstructionController.JobExists(club._clubID, type);

        void WantLevel(TargetType target, int level, ConstructionType type) => Want(target, level + 1,
            level < stadium && level < Club.GetMaxFacilityTier() && !club._financeController.IsWeak && !IsBuilding(type));
    }

    private void WantFans(Club club, PVXUser user)
    {
        var (campaigns, tier, rating) = (user.campaignController, club.GetTier(false), club.GetClubRating());
        Want(RunEmergingMarketsCampaign, 1, tier == 1 && !campaigns.IsCampaignRuning(EmergingMarkets));
        Want(RunCommunityCampaign, 1, !campaigns.IsCampaignRuning(Community));
        Want(RunSocialMediaCampaign, 1, !campaigns.IsCampaignRuning(SocialMedia));
        Want(RecordSigning, Math.Max(user._currentClubRecords?.recordSigningFee ?? 0, 1),
            tier <= 2 && campaigns.IsCampaignRuning(SocialMedia));
        Want(HireHighProfileManager, rating + 4, GetRating(club, StaffType.Manager) < rating - 2);
    }

    /// <summary>The best of the cups for which the club has qualified.</summary>
    private void WantContinentalCup(Club club, PVXUser user)
    {
        List<Club> first =
        [
            .. ChampionsLeague.GetThisSeasonsChampionsLeagueQ1QualifiersFromMajorLeagues(),
            .. ChampionsLeague.GetThisSeasonsChampionsLeagueQ2QualifiersFromMajorLeagues(),
            .. ChampionsLeague.GetThisSeasonsChampionsLeagueR1QualifiersFromMajorLeagues(),
        ];
        if (first.Contains(club))
        {
            WantCup(ChampsLeagueTarget, first);
            return;
        }
        var second = EuropaLeague.GetThisSeasonsEuropaLeagueQualifiersFromMajorLeagues(first);
        if (second.Contains(club))
        {
            WantCup(EuropaLeagueTarget, second);
            return;
        }
        var americans = CopaLibertadores.GetEntrantsWith(club);
        if (americans.Contains(club)) WantCup(CopaLibatoresTarget, americans);

        void WantCup(TargetType target, List<Club> entrants)
        {
            var cup = GetCupID(target);
            var round = GetContinentalCupTarget(entrants, cup);
            Want(target, (int)round, round != TargetsController.CupTarget.FirstRound && !HasMissed(cup, round));
        }
    }

    /// <summary>0 for a vacant post.</summary>
    private static int GetRating(Club club, StaffType role) => club.GetStaffMember(role)?.GetRating() ?? 0;

    private static int Rounded(float amount) => (int)Utils.RoundToSignificantFigure(amount);
}
