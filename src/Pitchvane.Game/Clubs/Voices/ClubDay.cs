using System.Runtime.CompilerServices;
using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>What a new day brings up at the user's club, whether matches are played or not.</summary>
internal sealed partial class ClubDay(Club club) : ClubVoices(club)
{
    private const int agedSquad = 28, poorFinances = 34, clearlyWorse = 4;

    private readonly record struct Matter(Days When, Action<ClubDay> Raise, [CallerArgumentExpression(nameof(Raise))] string Name = "");

    private static readonly Matter[] matters =
    [
        new(daily.And(x => IsBeforeMonthsEnd(x, 7)), x => x.WarnOfAdministration()),
        new(daily.And(x => IsBeforeMonthsEnd(x, 1)), x => x.OfferRescue()),
        new(On(1, July), _ => PromoteYouth()),
        new(On(31, August), _ => PromoteYouth()),
        new(daily.From(20, 31, May), x => x.Club.CheckForRetiringPlayersAndStaffMessages(Today)),
        new(On(31, May).And(_ => Array.Exists(YouthManager.secondYearScholars, x => x is not null)),
            x => Ask(x.At(StaffType.AcademyManager), AcademyManagerRemind, "ButtonOkay", "ViewPlayers")),
        new(daily.In(June), x => x.Club.CheckForRetiringPlayersAndStaffMessages(Today)),
        new(On(25, July), x => x.AskForBonus()),
        new(On(DayOfWeek.Tuesday).From(25, 30, September).InBoardroom, x => x.AdviseToBuild()),
        new(On(15, June), x => x.AskWhomToScout()),
        new(On(29, June), x => x.TrainHard()),
        new(On(30, June), x => Tell(x.Scientist ?? x.Coach, PlayersPreseason)),
        new(On(15, June), x => x.WorryAboutAge()),
        new(On(15, July), x => x.WorryAboutAge()),
        new(mondays.From(1, 7, July), x => x.JudgeUnity()),
        new(On(14, June).InBoardroom, x => x.LookAtStaff()),
        new(On(2, December).UnderABoard,
            x => x.JudgeProgress(BoardProgressConcernsDec, BoardProgressPleasedDec, BoardProgressSatisfiedDec)),
        new(On(15, December), x => x.WriteAboutCulture()),
        new(mondays.From(8, 14, January).UnderABoard,
            x => x.JudgeProgress(BoardProgressConcernsJan, BoardProgressPleasedJan, BoardProgressSatisfiedJan)),
        new(mondays.In(February, March, April).UnderABoard, x => MoraleManager.WarnOfReview(x.Club, User)),
        new(On(DayOfWeek.Sunday).From(8, 14, January), x => x.AdmitDanger(ManagerAdmitsWeInDogFight)),
        new(On(DayOfWeek.Sunday).From(1, 7, February), x => x.AdmitDanger(ManagerAdmitsRelegationFears)),
        new(On(31, July), x => Ask(x.Club, Hints, "ButtonOkay", "ViewHints")),
        new(mondays.From(1, 7, July), _ => MoraleManager.SeasonPlayerMoraleChecks()),
        new(mondays.From(1, 7, January), _ => MoraleManager.SeasonPlayerMoraleChecks()),
        new(mondays.From(12, 18, August), x => x.CompareScout()),
        new(mondays.From(12, 18, January), x => x.CompareScout()),
        new(mondays.From(19, 25, July).InBoardroom, x => x.CompareSeller()),
        new(mondays.From(12, 18, March).InBoardroom, x => x.CompareSeller()),
        new(On(2, January), x => x.CountPlayers()),
        new(On(2, July), x => x.CountPlayers()),
        new(daily, x => x.WatchKeyPosts()),
        new(daily.UnderABoard, x => x.WatchBudgets()),
        new(mondays.From(12, 18, June).UnderABoard, x => x.WorryAboutMoney()),
        new(mondays.From(12, 18, December).UnderABoard, x => x.WorryAboutMoney()),
    ];

    public void Run()
    {
        Raise(matters);
        if (Today.Month is not (June or July) && IsSeasonLive) Raise(seasonMatters);
    }

    private static bool IsBeforeMonthsEnd(DateTime day, int days) => day.AddDays(days + 1).Day == 1;

    /// <summary>One that fails keeps nobody else quiet.</summary>
    private void Raise(Matter[] all)
    {
        foreach (var matter in all)
            if (matter.When.Includes(Today)) Mishaps.Try(() => matter.Raise(this), matter.Name);
    }

    private bool IsNearAdministration => Story.OverdraftWarningsTriggered == 3 && Money.IsOverdrawn();

    private void WarnOfAdministration()
    {
        if (!IsNearAdministration) return;
        Ask(Club, AdministrationWarning, "ButtonOkay", "Raise Finance");
        Print(Bankruptlooms);
    }

    private void OfferRescue()
    {
        if (!IsNearAdministration) return;
        User.GetPersonalInvestmentDetails(out var coins, out var raised);
        Ask(Club, AdministrationWarning2, "BtnNo", "AGREE", new CashInjection(coins, raised));
    }

    private static void PromoteYouth()
    {
        if (User._managerHireConditions is PVXUser.ManagerControl.TeamSelection or PVXUser.ManagerControl.Youth)
            YouthManager.CheckManagerYouthPromotions(Today.Month);
    }

    private void AskForBonus() => Tell(InBoardroom ? Manager : Club, ManagerRequestsBonus, new Expectation(Club.GetExpectedFinish()));

    private void AdviseToBuild()
    {
        var best = Club.GetMaxFacilityTier();
        var isComplete = Club.GetStadiumTier() == Club.GetMaxStadiumTier() && Club._youthLevel >= best && Club._trainingLevel >= best
            && Club._facilitiesLevel >= best;
        if (!isComplete && !Story.IsSpendingLocked() && !IsBuildingAnything && new Purse(Club)[Pocket.Fees] > 0 && !IsDebtAhead)
            Ask(Club, BoardUpgradeAdvice, "ButtonOkay", "SeeFacilities");
    }

    private void AskWhomToScout()
    {
        if (Scout is { IsCaretaker: false } scout && TransferMarket.GetActiveScoutSearchCount(scout) == 0)
            Ask(scout, ScoutRequestInfo, "NotNow", "PlayerSearch");
    }

    private void TrainHard()
    {
        User.TrainAsHardAs(PVXUser.HardTraining);
        Tell(Coach, CoachTrainingInfo, new TrainingLoad(PVXUser.HardTraining));
    }

    private void WorryAboutAge()
    {
        var squad = Squad.GetFirstTeamSquad();
        squad.AddRange(Players.Where(x => x._squadStatus == SquadStatus.Reserves).Except(squad).ToList());
        if (squad.Count == 0 || squad.Sum(x => x.GetAge()) / squad.Count <= agedSquad) return;
        Tell(ManagerOrAssistant, SquadAgetoHigh);
        MoraleManager.AdjustStaffMoraleByPercentage(Club, StaffType.Manager, -5);
    }

    private void JudgeUnity()
    {
        var unity = Squad.GetDressingRoomRating();
        if (unity < 50) Tell(InBoardroom ? Manager : Assistant ?? Coach, unity < 35 ? ManagerCultureNotRight : ManagerCultureVeryPoor);
    }

    private void LookAtStaff()
    {
        if (Manager is { IsCaretaker: false } manager) Club._staffController.CheckManagerWantsStaff(manager);
    }

    private void WriteAboutCulture()
    {
        if (GetPoints(6) is not { } points) return;
        var unity = Squad.GetDressingRoomRating();
        if (Rank > Expected + 6)
        {
            if (points <= 9 && unity < 50) Print(PoorCulture);
        }
        else if (Rank <= Expected && unity > 60)
        {
            Print(GoodCulture);
            if (InEveryOtherCase()) Question(PressConfQ1);
        }
    }

    /// <summary>So low down it is about survival, where a league has so many places.</summary>
    private void AdmitDanger(Newspaper.NewsPaperHeadline page)
    {
        if (Rank >= 20 && Club._currentLeague?.GetRelegationCount(automaticOnly: true) > 0) Print(page);
    }

    private void CompareScout()
    {
        var judge = ManagerOrAssistant;
        if (Scout is { } scout && judge is not null && scout.GetRating() + clearlyWorse < judge.GetRating())
            Tell(judge, ScoutNotGoodEnough, scout);
    }

    private void CompareSeller()
    {
        if (Seller is { } seller && seller.GetRating() + clearlyWorse < Manager?.GetRating())
            Tell(Club, CommercialManNotGoodEnough, seller);
    }

    private void CountPlayers()
    {
        int players = Squad.GetPlayerCount() + Squad.GetNumLoanedPlayers(), enough = Squad.GetTargetSquadSize();
        if (players > enough)
            Tell(Club, At(StaffType.U23Manager) is null ? TooManyPlayersNoU23Manager : TooManyPlayersU23ManagerHired,
                new SquadSize(players, enough));
    }
}
