namespace Pitchvane.Game;

/// <summary>How rich a club is for its size, and what follows from that.</summary>
public sealed partial class FinanceController
{
    private static readonly (float Wage, float Transfer, float Reinvest, float WageCap)[] healthFactors =
    [
        (1.6f, 1.5f, 0.8f, 1.5f),
        (1.3f, 1.2f, 0.6f, 1.35f),
        (1, 1, 0.5f, 1.25f),
        (0.75f, 0.25f, 0.4f, 1.1f),
        (0.6f, 0.1f, 0, 1),
    ];

    /// <summary>The worst two of five grades.</summary>
    internal const sbyte Weak = 4, VeryPoor = 5;

    private static readonly (Phrase Text, string Colour)[] healthLabels =
    [
        ("HealthVerygood", "006A01"), ("HealthGood", "00BC00"), ("HealthOkay", "A99036"), ("HealthWeak", "DD7205"),
        ("HealthVeryPoor", "C61A00"),
    ];

    /// <summary>By last season's grade: who is careful with his money.</summary>
    public bool IsWeak => _financialHealth >= Weak;

    /// <summary>The grade that the cash earns today.</summary>
    public sbyte GetCurrentFinancialHealth() => GetHealthAt(_balance);

    private sbyte GetHealthAt(int balance) =>
        (balance / (double)GetThreshold()) switch { > 3 => 1, > 1.5 => 2, > -1.5 => 3, > -3 => 4, _ => 5 };

    /// <summary>A founded club takes over none of the old one's books; it begins with what clubs of its size are measured by.</summary>
    public void SetCreateAClubBalance()
    {
        Array.Clear(ledger);
        _lwWageFines = _seasonTicketSales = 0;
        UpdateBalance(GetThreshold() - _balance);
        _financialHealth = GetCurrentFinancialHealth();
    }

    public static float GetFinancialHealthModifier(FinancialHealthMod type, Club? forClub)
    {
        if (forClub?._financeController._financialHealth is not (>= 1 and <= 5 and var health)) return 1;
        var factors = healthFactors[health - 1];
        return type switch
        {
            FinancialHealthMod.Wage => factors.Wage,
            FinancialHealthMod.Transfer => factors.Transfer,
            FinancialHealthMod.TransferReinvest => factors.Reinvest,
            _ => 1,
        };
    }

    /// <summary>How far above its budget a club may pay its people. Investors and the board's promises raise it.</summary>
    public float GetWageCapMultiplier()
    {
        var cap = _financialHealth is >= 1 and <= 5 ? healthFactors[_financialHealth - 1].WageCap : 1;
        if (_parentClub.IsCustomClub()) cap += 0.1f;
        if (DataManager.UserMsgData() is not { } story) return cap;
        return cap + 0.15f * story.BillionaireInvestmentsThisSeason + 0.05f * story.GlobalInvestmentsThisSeason
            + 0.1f * story.MillionaireInvestmentsThisSeason + 0.05f * story.BoardWageCapIncreasesThisSeason;
    }

    public static string? GetFinancialHealthString(int financialHealth) =>
        financialHealth is >= 1 and <= 5 ? Texts.Get(healthLabels[financialHealth - 1].Text) : null;

    /// <summary>In a word that suits the sum beside it, which last season's grade may not, and what the season will leave.</summary>
    public string? GetFinancialHealthString() => GetFinancialHealthString(HealthToTell);

    public Color GetFinancialHealthStringColour() => Utils.HexToColor(healthLabels[HealthToTell - 1].Colour);

    /// <summary>Nobody calls a club healthy whose money won't last.</summary>
    private sbyte HealthToTell => Math.Max(GetCurrentFinancialHealth(), GetForecast().Shortfall is null ? (sbyte)1 : Weak);
}
