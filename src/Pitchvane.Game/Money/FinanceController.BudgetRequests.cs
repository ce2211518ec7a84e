namespace Pitchvane.Game;

/// <summary>The user asks his board for money. Every answer is a mail; what he accepts there comes back here.</summary>
public sealed partial class FinanceController
{
    /// <summary>
    /// By the increases granted this season: how much of the transfer money a new one may take, and its size at the most and at
    /// the least, as parts of the weekly wage budget.
    /// </summary>
    private static readonly (float OfTransferMoney, float Most, float Least)[] wageIncreases =
        [(0.5f, 0.12f, 0.05f), (0.3f, 0.08f, 0.05f), (0.3f, 0.06f, 0.04f)];

    /// <summary>From April to the season's end boards grant nothing.</summary>
    private static bool BudgetsAreClosed => DateManager.gameDate is { Month: 4 or 5 } or { Month: 6, Day: <= 7 };

    public void RequestWageBudgetIncrease()
    {
        if (MyClub is not { } club) return;
        var own = club._financeController;
        if (!BudgetsAreClosed && own.GetNewBudgetsIfWageIncreaseRequestAccepted(out var newWageBudget, out var newTransferBudget))
        {
            Offer(Mail.MailType.WageBudgetIncreaseRequest,
                new WageBudgetOffer(newWageBudget / weeksInYear, own._transferBudget - newTransferBudget));
            return;
        }
        if (club._squadController.GetAvailablePlayerCount() > 18)
        {
            Tell(Mail.MailType.BudgetIncreaseRequestRefused, 7, Mail.WantsAttention, about: club);
            return;
        }
        var emergency = Rounded(own.GetAveragePlayerWageBill() * 1.5f);
        Offer(Mail.MailType.WageBudgetIncreaseRequest,
            new WageBudgetOffer((own.GetTotalWageBudget() + emergency) / weeksInYear, emergency, IsEmergency: true));
    }

    /// <summary>Without an increase, today's budgets.</summary>
    public bool GetNewBudgetsIfWageIncreaseRequestAccepted(out int newWageBudget, out int newTransferBudget)
    {
        newWageBudget = GetTotalWageBudget();
        newTransferBudget = _transferBudget;
        var granted = DataManager.UserMsgData()?.NumberWageBudgetRequests ?? 0;
        var weeks = DateManager.GetWeeksUntilEndOfSeason();
        if (granted >= wageIncreases.Length || weeks == 0) return false;

        var (ofTransferMoney, most, least) = wageIncreases[granted];
        var weekly = GetTotalWageBudget() / (float)weeksInYear;
        var extra = ofTransferMoney * RemainingTransferMoney / weeks;
        if (extra <= least * weekly) return false;
        var amount = Rounded(Math.Min(extra, most * weekly) * weeks);
        var raised = WholeWeeks(GetTotalWageBudget() + amount);
        if (raised <= GetTotalWageBudget()) return false; // so little that rounding leaves nothing of it
        newTransferBudget -= raised - newWageBudget;
        newWageBudget = raised;
        return true;
    }

    /// <param name="promised">What the board has written, a week. Its word holds while there is money for it.</param>
    public bool CanAffordWageBudgetIncrease(int promised = 0) => GetNewBudgetsIfWageIncreaseRequestAccepted(out _, out _)
        || (promised > 0 && GetRiseTo(promised) <= Math.Max(RemainingTransferMoney, 0));

    /// <param name="promised">What the board has written, a week. Of two letters that say the same one is enough.</param>
    public void AcceptWageBudgetIncreaseRequest(int promised = 0)
    {
        var rise = GetRiseTo(promised);
        if (promised > 0 && rise <= 0) return;
        GetNewBudgetsIfWageIncreaseRequestAccepted(out var newWageBudget, out _);
        if (rise > 0 && rise <= RemainingTransferMoney) newWageBudget = promised * weeksInYear;
        var changes = newWageBudget - _wageBudget;
        _transferBudget += _netWageChanges - changes;
        _netWageChanges = changes;
        if (DataManager.UserMsgData() is { } story) story.NumberWageBudgetRequests++;
    }

    private int GetRiseTo(int aWeek) => aWeek * weeksInYear - GetTotalWageBudget();

    public void AcceptEmergencyWageBudgetIncreaseRequest(float emergencyAmount) => TransferToWageBudget((int)emergencyAmount, true);

    /// <summary>More of everything, for better results.</summary>
    public void RequestAllBudgetsIncrease()
    {
        if (!WillDiscussBudgets())
        {
            Tell(Mail.MailType.BudgetIncreaseRequestRefused, 7, Mail.WantsAttention, about: MyClub);
            return;
        }
        GetNewBudgetsIfIncreaseAccepted(out var newWageBudget, out var newTransferBudget);
        Offer(Mail.MailType.AllBudgetsIncreaseRequest,
            new BudgetsOffer(newWageBudget + _netWageChanges, newTransferBudget, _parentClub.GetNextHighestExpectedFinish()));
    }

    /// <summary>Once a season, while there is anything to give.</summary>
    public bool WillDiscussBudgets() =>
        !BudgetsAreClosed && DataManager.UserMsgData() is not { BudgetChangedRequested: >= 1 } && CanIncreaseBudgets();

    public bool CanIncreaseBudgets() => _financialHealth is >= 1 and <= 4 && !IsMostExpected && HasMoreToGive();

    /// <summary>A rich club's budgets may already hold all that they ever can.</summary>
    public bool HasMoreToGive()
    {
        GetNewBudgetsIfIncreaseAccepted(out var wages, out var transfers);
        return wages > _wageBudget || transfers > _transferBudget;
    }

    public void GetNewBudgetsIfIncreaseAccepted(out int newWageBudget, out int newTransferBudget)
    {
        var now = ExpectationsNow;
        newWageBudget = WholeWeeks(GetWageBudget(now + 0.05f)) - WholeWeeks(GetWageBudget(now)) + _wageBudget;
        var more = GetTransferBudget(now + 0.05f) - GetTransferBudget(now);
        newTransferBudget = Rounded(_transferBudget + more);
        if (newTransferBudget <= _transferBudget) newTransferBudget = _transferBudget + Rounded(more); // rounding has left nothing of it
    }

    public void AcceptAllBudgetIncreaseRequest()
    {
        if (IsMostExpected) return;
        GiveAllBudgetBoost();
        _parentClub._expectedRank = _parentClub.GetHigherTarget();
    }

    public void GiveAllBudgetBoost()
    {
        GetNewBudgetsIfIncreaseAccepted(out var newWageBudget, out var newTransferBudget);
        (_wageBudget, _transferBudget) = (newWageBudget, newTransferBudget);
    }

    public void GetNewBudgetsIfTargetsLowered(out int newWageBudget, out int newTransferBudget)
    {
        var now = ExpectationsNow;
        newWageBudget = WholeWeeks(GetWageBudget(now - 0.05f));
        newTransferBudget = Rounded(GetTransferBudget(now - 0.05f) + _transferBudget - GetTransferBudget(now));
    }

    public void AcceptAllBudgetDecreaseRequest()
    {
        if (_parentClub.GetExpectedFinish() == ExpectedFinish.AvoidRelegation) return;
        GetNewBudgetsIfTargetsLowered(out var newWageBudget, out var newTransferBudget);
        (_wageBudget, _transferBudget) = (newWageBudget, newTransferBudget);
        _parentClub._expectedRank = _parentClub.GetLowerTarget();
    }

    /// <summary>For a ground that is too small by half. Until the seats are built, once a season.</summary>
    public void RequestBudgetIncreaseForSeating()
    {
        var paid = DataManager.CurrentUser!.worriesHeard;
        var matter = $"{Mail.MailType.FundsIncreaseCapacity}{_parentClub._clubID} {_parentClub._stadiumLevel}";
        var lastSeason = DateOnly.FromDateTime(DateManager.GetEndOfSeasonDate().AddYears(-1)).DayNumber;
        if (_parentClub.GetTicketDemand() > 1.5f * _parentClub.GetCapacity(false) && _balance > 0
            && paid.GetValueOrDefault(matter) < lastSeason && _parentClub.CanUpgradeSeating(out _, out _))
        {
            var cost = _parentClub.GetSeatingUpgradeCost(_parentClub.GetSeatingTier() + 1);
            paid[matter] = DateOnly.FromDateTime(DateManager.gameDate).DayNumber;
            _transferBudget += cost;
            Tell(Mail.MailType.FundsIncreaseCapacity, 7, Mail.WantsAttention, new Amount(cost));
            return;
        }
        Tell(Mail.MailType.FundsIncreaseCapacityNo, 7, Mail.WantsAttention, about: MyClub);
    }

    public void RequestWageCapIncrease()
    {
        if (DataManager.CurrentUser is not { userMessageData: var story } user) return;
        if (!WillRaiseWageCap(user.userMoraleData.boardConfidenceInYou, story.BoardWageCapIncreasesThisSeason))
        {
            Tell(Mail.MailType.WageCapRequestNo, 14, Mail.WantsAttention);
            return;
        }
        story.BoardWageCapIncreasesThisSeason++;
        Tell(Mail.MailType.WageCapRequestYes, 14, Mail.WantsAttention, new Amount(5));
    }

    private bool IsMostExpected => _parentClub.GetExpectedFinish() is ExpectedFinish.Win or ExpectedFinish.Promotion;

    private float ExpectationsNow => GetExpectationsModifier(_parentClub.GetExpectedFinish(), false);

    /// <summary>Once in the first months for a trusted user, and in winter for one who beats all expectations.</summary>
    private bool WillRaiseWageCap(float confidence, int granted)
    {
        var cap = GetWageCapMultiplier();
        return DateManager.gameDate.Month switch
        {
            >= 6 and <= 10 => confidence > 60 && granted == 0 && (cap < 1.4f || (cap < 1.6f && _balance > 2 * GetThreshold())),
            11 or 12 or 1 => confidence > 50 && _parentClub._leagueRank < _parentClub.GetExpectedFinishLowerBound() - 4,
            _ => false,
        };
    }

    /// <summary>A mail that asks for the user's decision; one request of this kind a season.</summary>
    private static void Offer(Mail.MailType type, IMailContent offer)
    {
        Tell(type, 7, Mail.DecideNow, offer, MyClub);
        if (DataManager.UserMsgData() is not { } story) return;
        story.BudgetChangedRequested = DateManager.gameDate.Month;
        story.BudgetChangedPreviously = 1;
    }
}
