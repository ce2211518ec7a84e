namespace Pitchvane.Game;

/// <summary>The settlement at the season's end. T is the club's money threshold.</summary>
public sealed partial class FinanceController
{
    /// <summary>
    /// Boards correct extreme balances: last season's grade, the balance (in T) below which they act, and what they bring (in T).
    /// The first that applies counts.
    /// </summary>
    private static readonly (int Health, double Below, float From, float To)[] rescues =
    [
        (1, 0, 1.5f, 2.5f), (1, 1.5, 1, 1.5f),
        (2, 0, 1, 2), (2, 1.5, 0.5f, 1),
        (3, -3, 1.5f, 2), (3, -1.5, 0.5f, 1.5f),
        (4, -3, 0.5f, 1.5f),
        (5, -3.5, 1, 2),
    ];

    /// <summary>The rich develop their clubs; the deeply indebted find somebody who helps.</summary>
    public void ProcessEndOfSeasonCostsForAIClubs()
    {
        if (IsMyClub) return;
        var thresholds = Thresholds;
        if (thresholds > 4) SpendDevFunds(ShareOfThreshold(0.5f, 1.25f));
        if (thresholds > 3) SpendDevFunds(ShareOfThreshold(0.5f, 1));
        if (thresholds < -4) ReceiveFunds(ShareOfThreshold(0.5f, 1));
    }

    public void ProcessEndOfSeasonCostsForOurClub(bool boradWillDevelopNewStadium)
    {
        if (!IsMyClub) return;
        var thresholds = Thresholds;
        if (thresholds > 2.5 && !boradWillDevelopNewStadium)
        {
            var costs = ShareOfThreshold(0.3f, 0.5f);
            UpdateBalance(-costs);
            Tell(Mail.MailType.UnexpectedCosts, 14, Mail.WantsAttention, new Amount(costs), about: _parentClub);
        }
        else if (thresholds < -2.5)
        {
            var funds = ShareOfThreshold(0.3f, 0.5f);
            UpdateBalance(funds);
            Tell(Mail.MailType.InjectedFunds, 7, Mail.WantsAttention, new Amount(funds), about: _parentClub);
        }
    }

    /// <summary>Of the fees that nobody has spent a fifth goes into the ground, unless the club is in debt.</summary>
    public int GetUnspentForBuilding() => _balance > 0 ? Math.Max(GetRemainingTransferBudget(excludeWitheld: false), 0) / 5 : 0;

    /// <summary>A quarter of the season's profit; a loss earns as much back.</summary>
    private static int GetTax(int net) => (int)Utils.RoundToIncrement(net * 0.25f, 25);

    /// <param name="built">What the user's letter says of <see cref="GetUnspentForBuilding"/>.</param>
    public void ProcessTaxAndDividends(bool boradWillDevelopNewStadium, int built = 0)
    {
        var rebate = -GetTax(GetAnnualNet());
        UpdateBalance(rebate);
        if (!IsMyClub || DataManager.CurrentUser is not { } user) return;
        if (rebate != 0)
            Tell(rebate > 0 ? Mail.MailType.AnnualTaxRebate : Mail.MailType.AnnualTaxPaid, 7, Mail.Done,
                new TaxBill(Math.Abs(rebate), _balance, built));
        if (!boradWillDevelopNewStadium && _financialHealth is 1 or 2 && GetAnnualNet() >= 1 && _balance >= 1) PayDividends(user);
    }

    public void AdjustFinancialHealth(bool myClub)
    {
        if (!myClub) CorrectBalance();
        var before = _financialHealth;
        _financialHealth = GetCurrentFinancialHealth();
        if (_financialHealth == before || !IsMyClub
            || DataManager.CurrentUser is not { InBoardroom: true } user) return;
        user.AdjustReputation(_financialHealth < before ? 3 : -3, true);
    }

    private double Thresholds => _balance / (double)GetThreshold();

    private int ShareOfThreshold(float from, float to) => (int)(Rng.Next(from, to) * GetThreshold());

    private void CorrectBalance()
    {
        var thresholds = Thresholds;
        if (thresholds > 5)
        {
            UpdateBalance(ShareOfThreshold(-1.5f, -1));
            return;
        }
        foreach (var rescue in rescues)
        {
            if (rescue.Health != _financialHealth || thresholds >= rescue.Below) continue;
            UpdateBalance(ShareOfThreshold(rescue.From, rescue.To));
            return;
        }
    }

    private void PayDividends(PVXUser user)
    {
        var dividends = Rounded((float)(GetDividendShare() * _balance));
        user.lastDividend = 0;
        if (dividends < 1) return;
        UpdateBalance(-dividends);
        Tell(Mail.MailType.Dividends, 7, Mail.Done, new Amount(dividends));
        user.lastDividend = _parentClub.IsCustomClub() ? 6000 : user.playingAnyClubMode ? 0 : 4000;
        if (user.lastDividend > 0) RewardsList.NewReward(Reward.RewardType.Dividend, 0);
    }

    /// <summary>The fuller the purse, the more of it the owners take.</summary>
    private double GetDividendShare() => (_balance, Thresholds) switch
    {
        ( > 800_000_000, _) => Rng.Next(0.55f, 0.6f),
        ( > 400_000_000, _) => Rng.Next(0.3f, 0.4f),
        (_, > 8) => Rng.Next(0, 100) < 50 ? 0.5 : 0.55,
        (_, > 6) => OneOf(0.3, 0.4, 0.45),
        (_, > 4.5) => OneOf(0.25, 0.3, 0.35),
        (_, > 2.5) => OneOf(0.15, 0.2, 0.25),
        _ => 0,
    };

    private static double OneOf(double modest, double usual, double generous) =>
        Rng.Next(0, 90) < 30 ? modest : Rng.Next(0, 90) < 60 ? usual : generous;

    /// <summary>A mail from the user's own club.</summary>
    private static void Tell(Mail.MailType type, int expiry, int requiresAction, IMailContent? carries = null, Club? about = null) =>
        MailManager.AddMail(type, MailManager.GetFromMyClubAddress(), expiry, 0, requiresAction, club: about, carries: carries);
}
