using static Pitchvane.Game.PVXUser;
using static Pitchvane.Game.TargetsController;
using static Pitchvane.Game.TargetsController.TargetType;
using Round = Pitchvane.Game.TargetsController.CupTarget;

namespace Pitchvane.Tests.Clubs;

/// <summary>What boards ask of the user, and whether he delivers.</summary>
public sealed class TargetTests : IDisposable
{
    private readonly MoneyWorld world = new(clubs: 20, role: UserRole.Director);

    private static PVXUser User => MoneyWorld.User;

    private static Club Club => MoneyWorld.Club;

    private static TargetsController Targets => User.targets;

    public void Dispose() => world.Dispose();

    /// <summary>A limit that is broken stays broken; what has to be earned may still come.</summary>
    [Fact]
    public void A_broken_limit_is_missed()
    {
        Targets.SetNewTarget(TransferFees, 1_000_000);
        Targets.SetNewTarget(Profit, 1_000_000);
        Assert.Equal((false, false), (Targets.IsMissed(0), Targets.IsMissed(1)));
        Club._financeController.PayTransferFee(null, 1_000_001, -1, false);
        Assert.Equal((true, false), (Targets.IsMissed(0), Targets.IsMissed(1)));
    }

    [Theory]
    [InlineData(0), InlineData(6)]
    public void Nobody_in_charge_asks_for_nothing(sbyte boardType)
    {
        Club._boardType = boardType;
        Targets.SetupSeasonTargets();
        Assert.All(Targets.targets, x => Assert.Equal(None, x));
    }

    [Fact]
    public void Supporters_worry_about_money_first()
    {
        (Club._boardType, Club._expectedRank, Club._financeController._financialHealth) = (1, 7, 5);
        Targets.SetupSeasonTargets();
        Assert.Equal([(FinancialHealth, 4), (LeagueTarget, 7)], Targets.targets.Zip(Targets.targetValues).Take(2));
        Assert.Single(Targets.targets, FinancialHealth);
    }

    [Theory]
    [InlineData(UserRole.Coach), InlineData(UserRole.Manager), InlineData(UserRole.Chairman)]
    public void Nobody_answers_for_what_he_can_not_change(UserRole role)
    {
        TargetType[] boardroom =
        [
            FinancialHealth, TransferFees, Profit, AnnualSponsorship, UpgradeYouthFacilities, DevelopNewStadium, Upgradeseating,
            ImproveCommercialFacilities, DevelopTrainingGround, DevelopMedicalFacilities, DevelopFitnessFacilities,
            RunEmergingMarketsCampaign, RunCommunityCampaign, RunSocialMediaCampaign, HireHighProfileManager, RecruitNewManager,
        ];
        TargetType[] managers = [WageBill, TransferProfit, ImproveAcademyManager, RecordSigning];
        User.userRole = role;
        foreach (var target in Enum.GetValues<TargetType>())
            Assert.Equal(role == UserRole.Chairman
                || (!boardroom.Contains(target) && (role == UserRole.Manager || !managers.Contains(target))),
                IsTargetAvailableToUserRole(target));

        Club._financeController._balance = Club._financeController._lastYearsNet = -100_000_000;
        for (sbyte boardType = 1; boardType <= 5; boardType++)
        {
            Club._boardType = boardType;
            Targets.SetupSeasonTargets();
            Assert.Contains(LeagueTarget, Targets.targets);
            Assert.All(Targets.targets, x => Assert.True(IsTargetAvailableToUserRole(x)));
            Assert.Equal(Targets.targets.Count(x => x != None), Targets.targets.Where(x => x != None).Distinct().Count());
            Assert.DoesNotContain(None, Targets.targets.SkipWhile(x => x != None).Where(x => x != None));
        }
    }

    [Fact]
    public void Every_target_has_its_words()
    {
        CompetitionManager.Cups.Add(new CupData(new("E_1C", "Cup", "Cup", Country.England, 1, -1, [])));
        for (var target = FinancialHealth; target < Max; target++)
        {
            Targets.ClearTargets();
            Targets.SetNewTarget(target, 3);
            Targets.HasHitTarget(0, out var title, out var expectation, out _);
            Assert.All((string[])[title, expectation, Targets.GetBoardTargetString(0)], x => Assert.NotEqual("", x));
            Assert.DoesNotContain("{0}", title + expectation + Targets.GetBoardTargetString(0));
        }
        Assert.Equal((Max, ""), (Targets.GetTarget(5), Targets.GetBoardTargetString(5)));
        Assert.False(Targets.HasHitTarget(5));
    }

    public static TheoryData<TargetType, int, Action<Club>> Deeds => new()
    {
        { FinancialHealth, 1, x => x._financeController._financialHealth = 1 },
        { FinancialHealth, 1, x => x._financeController._balance = 4 * x._financeController.GetThreshold() },
        { TransferFees, 100, x => x._financeController._twTransferCosts = 0 },
        { Profit, 100, x => x._financeController._netTVIncome = 1_000_000_000 },
        { TransferProfit, 100, x => x._financeController._netTransferFeesIncome = 1_000_000 },
        { UpgradeYouthFacilities, 5, x => x._youthLevel = 5 },
        { StartU23Team, 0, _ => Hire(StaffType.U23Manager) },
        { PromoteYouthPlayers, 6, x => x._squadController._allPlayers.ForEach(y => y._dob = DateManager.gameDate.AddYears(-18)) },
        { ImproveAcademyManager, 80, _ => Hire(StaffType.AcademyManager) },
        { DevelopNewStadium, 5, x => x.SetStadiumTier(5, 1, false) },
        { DevelopNewStadium, 5, x => ConstructionController.BeginNewConstructionJob(x, ConstructionType.stadium, 5, 0, false, 1) },
        { ImproveCommercialFacilities, 5, x => x._facilitiesLevel = 5 },
        { DevelopTrainingGround, 5, x => x._trainingLevel = 5 },
        { DevelopMedicalFacilities, 5, x => x._medicalLevel = 5 },
        { DevelopFitnessFacilities, 5, x => x._fitnessLevel = 5 },
        { RunCommunityCampaign, 1, _ => User.campaignController.StartCampaign(FanbaseCampaignController.CampaignType.Community) },
        { RunSocialMediaCampaign, 1, _ => User.campaignController.StartCampaign(FanbaseCampaignController.CampaignType.SocialMedia) },
        { RunEmergingMarketsCampaign, 1,
            _ => User.campaignController.StartCampaign(FanbaseCampaignController.CampaignType.EmergingMarkets) },
        { HireHighProfileManager, 80, _ => Hire(StaffType.Manager) },
        { LeagueTarget, 4, x => x._leagueRank = 4 },
        { ImproveSquadRating, 90, x => x._clubRating = 90 },
    };

    [Theory, MemberData(nameof(Deeds))]
    public void A_target_is_met_by_the_deed(TargetType target, int value, Action<Club> deed)
    {
        (Club._leagueRank, Club._expectedRank, Club._financeController._financialHealth) = (19, 4, 4);
        Club._financeController._twTransferCosts = 1_000;
        Targets.SetNewTarget(target, value);
        Assert.False(Targets.HasHitTarget(0));
        deed(Club);
        Assert.True(Targets.HasHitTarget(0));
    }

    [Fact]
    public void A_record_signing_stays_one()
    {
        Targets.SetNewTarget(RecordSigning, 1_000);
        Targets.OnSignPlayer(1_000);
        Assert.False(Targets.HasHitTarget(0));
        Targets.OnSignPlayer(1_001);
        Targets.OnSignPlayer(10);
        Assert.True(Targets.HasHitTarget(0));
        var copy = new TargetsController();
        Assert.Equal(40, copy.Deserialize(Targets.Serialize()));
        Assert.Equal((-1_000, None), (copy.targetValues[0], copy.targets[1]));
    }

    /// <summary>By how many clubs are stronger.</summary>
    [Theory]
    [InlineData(0, "UEFA_1", Round.Final), InlineData(15, "UEFA_1", Round.QuarterFinals), InlineData(27, "UEFA_1", Round.FirstRound)]
    [InlineData(27, "UEFA_2", Round.Last16), InlineData(32, "UEFA_2", Round.FirstRound)]
    public void The_strong_must_go_far(int stronger, string cup, Round target)
    {
        Club._clubRating = 70;
        List<Club> entrants = [.. Enumerable.Range(0, 40).Select(i => new Club { _clubRating = i < stronger ? 80 : 70 })];
        entrants.Insert(stronger, Club);
        Assert.Equal(target, GetContinentalCupTarget(entrants, cup));
    }

    /// <summary>Or else a club that has yet to qualify would read that it has come as far as the first round.</summary>
    [Theory, InlineData(Round.FirstRound, "UI_QualifyingRound"), InlineData(Round.ThirdRound, "UI_CupRound")]
    public void A_cup_names_the_round_that_is_asked_for(Round target, string name)
    {
        CompetitionManager.Cups.Add(new CupData(Array.Find(Catalogue.Cups, x => x.ID == "E_1C")!));
        Assert.Equal(Texts.Get(name, 1), GetCompetitionTargetString("E_1C", target));
    }

    /// <summary>He would be judged by what was lost before he came.</summary>
    [Theory, InlineData(false, true), InlineData(true, false)]
    public void Nobody_is_asked_for_a_run_that_has_ended(bool isNextRoundDrawn, bool isAsked)
    {
        Club._boardType = 3;
        CompetitionManager.Cups.Add(new CupData(Array.Find(Catalogue.Cups, x => x.ID == "E_1C")!));
        var lost = Meet(1, Club, MoneyWorld.Rival);
        (lost._played, lost._gameID) = (true, 1);
        FixtureManager.AddFixtures([lost, isNextRoundDrawn ? Meet(2, MoneyWorld.Rival, DataManager.Clubs[2]) : Meet(2, null, null)]);
        Targets.SetupSeasonTargets();
        Assert.Equal(isAsked, Targets.targets.Contains(TargetsController.TargetType.CupTarget));
    }

    private static Fixture Meet(byte round, Club? home, Club? away)
    {
        var match = new Fixture { _compID = "E_1C", _fixtureType = FixtureType.DomCup, _round = round, _gameID = round };
        if (home is not null && away is not null) match.SetClubs(home, away);
        return match;
    }

    private static void Hire(StaffType role)
    {
        MoneyWorld.Hire(role, 0);
        Club.GetStaffMember(role)!.SetRating(90, role);
    }
}
