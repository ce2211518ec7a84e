using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>The last day of a month: what the press makes of the dressing room, and what the board makes of the books.</summary>
internal sealed partial class MonthEnd(Club club) : ClubVoices(club)
{
    private const int letterDays = 7;

    private static readonly Action<MonthEnd>[] matters =
    [
        x => x.ReportMisconduct(),
        x => x.TurnOnPlayer(),
        x => x.LoseDressingRoom(),
        x => x.JudgeManager(),
        x => x.ReviewBudgets(),
        x => x.RecommendYouth(),
        x => x.SendFine(),
    ];

    private int LastPlace => Club._currentLeague?.GetTeamCount() ?? 0;

    public void Run()
    {
        foreach (var matter in matters) Mishaps.Try(() => matter(this));
    }

    private void TurnOnPlayer()
    {
        if (Today.Month is > April and < November || Rank < Expected + 6 || Trust.fansConfidenceInYou >= 45
            || CountRun(HasLost, 2) < 2) return;
        var worst = Squad.GetStartersStillHere()
            .Where(x => x.GetAverageMatchRating() < 5.4f && SquadController.GetPlayerMatchPoints(x) < 5.4f)
            .MinBy(x => x.GetAverageMatchRating());
        if (worst is null) return;
        Print(FansTurnOn, worst);
        Question(PressConfQ6, worst._pID);
    }

    private void LoseDressingRoom()
    {
        if (Today.Month is > April and < December || (Rank < Expected + 8 && Rank <= LastPlace - 2)) return;
        if (Trust.boardConfidenceInManager >= 35 || Squad.GetSquadMorale() >= 50
            || Squad.GetDressingRoomRating() >= 30 || GetPoints(6) is not <= 5) return;
        if (!IsTimeFor(ref Story.ManagerLostDressingRoomHeadline, 9)) return;
        Print(HasManagerLostDressingRoom);
        if (InBoardroom && InEveryOtherCase()) Question(PressConfQ8);
    }

    private void JudgeManager()
    {
        if (Today.Month is > April and < September || GetPoints(6) is not { } points) return;
        if (points >= 14 && DoesBetterThanExpected && CountRun(HasWon, 2) == 2)
            Print(PlayersPraiseManager, LastOpponent);
        var unity = Squad.GetDressingRoomRating();
        if (Rank > Expected && points <= 9 && unity < 60 && Rng.Next(0, 120) < 100 - (int)unity
            && IsSeasonLive && CountRun(HasWon) == 0)
            Tell(Squad.GetBiggestPersonality(), InEveryOtherCase() ? PlayerCultureChange : PlayerCultureChange1);
    }

    private bool DoesBetterThanExpected => Club.GetExpectedFinish() switch
    {
        ExpectedFinish.Playoffs => Rank < Expected && Manager?.GetRating() > Club.GetClubRating() + 2,
        ExpectedFinish.Promotion => Rank <= Expected,
        ExpectedFinish.Win => Rank == 1,
        ExpectedFinish.MidTable or ExpectedFinish.LowerMid
            or ExpectedFinish.AvoidRelegation or ExpectedFinish.UpperMid => Rank < Expected - 8,
        _ => false,
    };

    private void ReviewBudgets()
    {
        if (Today.Month is not (September or December or March)) return;
        if (IsChairman) ForecastBalance();
        else if (User.userRole != PVXUser.UserRole.Coach) CompareBudgets();
    }

    private void ForecastBalance()
    {
        var season = Money.GetForecast();
        MailManager.AddMail(Mail.MailType.QtrBudgetReviewCM, MailManager.GetFromMyClubAddress(), letterDays, 0, Mail.WantsAttention,
            club: Club, carries: new BalanceForecast(
                Money._balance, season.Income - season.Outgoings, season.ClosingBalance, Money.GetAgreedOverdraft(), season.Short));
    }

    private void CompareBudgets()
    {
        int wages = Money.GetTotalWageBudget(), fees = Money._transferBudget, seasonsWages = Money.GetSeasonsWages();
        var left = wages - seasonsWages + Money.GetRemainingTransferBudget(true);
        var isCut = Today.Month != September && left < 0 && Money._financialHealth >= 3 && Club is { _boardStyle: >= 4, _boardType: <= 2 }
            && Club.GetRankDifference() > 8;
        MailManager.AddMail(Mail.MailType.QtrBudgetReview, MailManager.GetFromMyClubAddress(), letterDays, 0, Mail.WantsAttention,
            club: Club, carries: new BudgetReview(
                wages + fees, seasonsWages, fees - Money.GetRemainingTransferBudget(true), left, isCut,
                Money.GetOutlook()));
        if (!isCut) return;
        Tell(Club, BudgetReviewNewChanges, delay: 1);
        Money.ClampBudgetsToCurrentSpending();
    }

    private void RecommendYouth()
    {
        if (Today.Month == March) Club.RecommendYouthPlayers();
    }

    /// <summary>Whoever earns a lot in the market has things go wrong elsewhere: each once before any comes again.</summary>
    private void SendFine()
    {
        if (Today.Month is not (September or February) || Money.GetTransferProfitLoss() <= 2 * Money.GetThreshold()) return;
        var left = Enumerable.Range(0, (int)Club.FineClubMessages.Max).Where(x => (Story.FineClubMessagesTriggered & 1 << x) == 0).ToList();
        var matter = left[Rng.Next(0, left.Count)];
        if (left.Count == 1) Story.FineClubMessagesTriggered = 0;
        Story.FineClubMessagesTriggered |= 1 << matter;
        var amount = (int)Utils.RoundToSignificantFigure(Rng.Next(0.01f, 0.05f) * Money.GetThreshold());
        MailManager.AddMail(matter < (int)Club.FineClubMessages.IncAcademy ? Mail.MailType.FineMsg : Mail.MailType.IncidentMsg,
            MailManager.GetFromMyClubAddress(), letterDays, 0, Mail.WantsAttention,
            carries: new Fine((Club.FineClubMessages)matter, amount));
        Money.AccrueOperatingCosts(amount);
    }
}
