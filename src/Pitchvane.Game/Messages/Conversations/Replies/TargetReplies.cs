using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What the board expects of a season and what it pays for it. Who does not agree can haggle a little, or go.</summary>
internal static class TargetReplies
{
    /// <summary>A board of one of these styles knows that it asks a lot.</summary>
    private const int patientStyle = 2;

    public static readonly Reply[] Rows =
    [
        new(BoardBudgetsSet)
        {
            Answers = Promises,
            Decline = talk => Say(talk.GetMsgClub(), BoardTargetNotHappy, advance: "TargetsUnrealistic"),
        },
        new(BoardTargetNotHappy)
        {
            Answers = talk =>
            [
                Ends("NotEnoughBudget", () => HearComplaint(talk, aboutMoney: true)),
                Ends("TargetsUnrealistic", () => HearComplaint(talk, aboutMoney: false)),
            ],
        },
        new(BoardTargetNotHappyBudget1, BoardTargetNotHappyBudget2, BoardTargetNotHappyBudget3, BoardTargetNotHappyTargets1)
            { Does = Agree, Decline = ThreatenToResign },
        new(BoardTargetNotHappyBudget4) { Does = talk => AgreeTo(talk, x => x.GiveAllBudgetBoost()), Decline = ThreatenToResign },
        new(BoardTargetNotHappyTargets2)
        {
            Answers = talk =>
            [
                Ends("AgreeToNewTarget", () => AgreeTo(talk, x => x.AcceptAllBudgetDecreaseRequest())),
                Ends("AgreeToOldTarget", () => Agree(talk)),
                Ends("Resign", () => ThreatenToResign(talk)),
            ],
        },
        new(AdvisorTargets) { Answers = talk => talk.GetMsgClub() is { } club ? ChoosesTarget(club) : [] },
        new(BoardWageIncreaseOffer) { Does = _ => OfferWages() },
        new(LowerPricesRequest) { Does = talk => Talk.User.GatePrice = TicketPrice.Of(talk) },
    ];

    private static void Agree(TickerTapeEntry talk) => Say(talk.GetMsgClub(), BoardTargetsAgreed, advance: "ButtonOkay");

    /// <summary>
    /// What the board expects comes first. More than that it pays for, and a patient one can live with less; what fits is the boldest
    /// promise that the squad is good for.
    /// </summary>
    private static Answer?[] Promises(TickerTapeEntry talk)
    {
        if (talk.GetMsgClub() is not { } club) return [];
        var (money, tier, country) = (club._financeController, club.GetTier(false), club._countryID);
        money.GetNewBudgetsIfIncreaseAccepted(out var moreWages, out var more);
        money.GetNewBudgetsIfTargetsLowered(out var lessWages, out var less);
        Answer?[] promises =
        [
            Promise(club._expectedRank, money._transferBudget, money._wageBudget, _ => { }),
            !money.CanIncreaseBudgets() ? null
                : Promise(club.GetHigherTarget(), more, moreWages, x =>
                {
                    x.AcceptAllBudgetIncreaseRequest();
                    Talk.User.userMessageData.BudgetChangedRequested = DateManager.gameDate.Month;
                }),
            !IsPatient(club) ? null : Promise(club.GetLowerTarget(), less, lessWages, x => x.AcceptAllBudgetDecreaseRequest()),
        ];
        var place = club.GetPlaceOfSquad();
        var kept = promises.OfType<Answer>().ToList();
        var advised = kept.OrderBy(x => x.StandsFor).FirstOrDefault(x => x.StandsFor >= place) ?? kept.MaxBy(x => x.StandsFor);
        var areFeesAlike = kept.DistinctBy(x => $"{x.Note}").Count() < kept.Count; // then it is wages that a bolder promise brings
        return [.. kept.Select(x => x with { IsAdvised = x == advised, Note = areFeesAlike ? ForWages(x) : x.Note })];

        Phrase ForWages(Answer promise) =>
            Phrase.Plain(Texts.Get("UI_ForNewWages", Money(new Purse(club)[Pocket.Wages] + promise.Budgets.Wages)));

        Answer Promise(int rank, int fees, int wages, Action<FinanceController> change)
        {
            var finish = Club.GetExpectedFinish(rank, tier, country);
            var purse = new Purse(club);
            var budgets = purse.IfGiven(fees - money._transferBudget, (wages - money._wageBudget) / weeksInYear);
            var left = purse[Pocket.Fees] + purse.GetChange(Pocket.Fees, budgets);
            return Ends(Phrase.Plain(Utils.GetExpectedFinishAsString(finish, country)), () => AgreeTo(talk, change)) with
            {
                Note = Phrase.Plain(Texts.Get("UI_MoneyForPlayers", Money(left))),
                StandsFor = Club.GetExpectedFinishLowerBound(finish, tier, country),
                Budgets = budgets,
            };
        }
    }

    private static bool IsPatient(Club club) => club._boardStyle <= patientStyle && club.GetLowerTarget() != club._expectedRank;

    private static void AgreeTo(TickerTapeEntry talk, Action<FinanceController> change)
    {
        if (MyClub is { } club) change(club._financeController);
        Agree(talk);
    }

    private static void ThreatenToResign(TickerTapeEntry talk) =>
        Say(talk.GetMsgClub(), BoardTargetsResign, "Back", "Resign");

    private static void HearComplaint(TickerTapeEntry talk, bool aboutMoney)
    {
        if (MyClub is not { } club) return;
        if (!aboutMoney && IsPatient(club))
            Say(talk.GetMsgClub(), BoardTargetNotHappyTargets2, advance: "AgreeToTargets");
        else if ((aboutMoney ? AnswerAboutMoney(club) : BoardTargetNotHappyTargets1) is { } reply)
            Say(talk.GetMsgClub(), reply, "Resign", "AgreeToTargets");
    }

    /// <summary>A poor club has nothing to give, and no board gives more to a team that does worse than it should.</summary>
    private static Kind? AnswerAboutMoney(Club club)
    {
        if (club._financeController.IsWeak) return BoardTargetNotHappyBudget1;
        if (club._currentLeague is not { } league) return null;
        var place = league.GetLeagueTable().IndexOf(club) + 1;
        return club._expectedRank + 4 < place || club._boardStyle is 3 or 5 || !club._financeController.HasMoreToGive()
            ? BoardTargetNotHappyBudget2 : BoardTargetNotHappyBudget4;
    }

    /// <summary>
    /// A chairman decides himself what he is measured by, and knows what each target leaves him for wages. He is advised to aim as
    /// high as his squad is good for.
    /// </summary>
    private static Answer[] ChoosesTarget(Club club)
    {
        var (money, tier, country) = (club._financeController, club.GetTier(false), club._countryID);
        var ranks = Club.GetExpectedFinishOptions(club._expectedRank, country, tier);
        var place = club.GetPlaceOfSquad();
        var advised = Array.FindIndex(ranks, x => Club.GetExpectedFinishLowerBound(FinishOf(x), tier, country) >= place);
        if (advised < 0) advised = ranks.Length - 1;
        return [.. ranks.Select((rank, i) =>
            Ends(Phrase.Plain(Utils.GetExpectedFinishAsString(FinishOf(rank), country)), () => SetTarget(club, rank)) with
            {
                Note = Phrase.Plain(Texts.Get("UI_ForNewWages", Money(money.GetWagesLeft(FinishOf(rank))))),
                IsAdvised = i == advised,
                StandsFor = Club.GetExpectedFinishLowerBound(FinishOf(rank), tier, country),
                Budgets = new(Wages: money.GetWagesLeft(FinishOf(rank)) - money.GetRemainingWageBudget(perWeek: true)),
            })];

        ExpectedFinish FinishOf(int rank) => Club.GetExpectedFinish(rank, tier, country);
    }

    private static void SetTarget(Club club, int rank)
    {
        club._expectedRank = (sbyte)rank;
        club._financeController.CalculateBudgets(false, false);
    }

    private static void OfferWages()
    {
        if (MyClub is not { _financeController: var money } club) return;
        money.GetNewBudgetsIfWageIncreaseRequestAccepted(out var wages, out var transfers);
        MailManager.AddMail(Mail.MailType.WageBudgetIncreaseRequest, MailManager.GetFromMyClubAddress(), 7, 0, Mail.DecideNow, club: club,
            carries: new WageBudgetOffer(wages / weeksInYear, money._transferBudget - transfers));
    }
}
