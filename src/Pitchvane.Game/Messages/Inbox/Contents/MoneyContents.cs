namespace Pitchvane.Game;

/// <summary>What the account shows, and how far it may go below nothing.</summary>
public sealed record Overdraft(int Balance, int Limit) : IMailContent
{
    public static Overdraft Of(Mail mail) => new(mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = this;
}

/// <summary>What the tax office took or gave back, what the account shows since, and what of the unspent fees was built with.</summary>
public sealed record TaxBill(int Amount, int Balance, int Building = 0) : IMailContent
{
    public static TaxBill Of(Mail mail) => new(mail._value1, mail._value2, mail._value3);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3) = this;
}

/// <summary>A chairman's account today, over the season and at its end, and what he lacks on the way.</summary>
public sealed record BalanceForecast(int Balance, int Result, int ClosingBalance, int Overdraft, int Short) : IMailContent
{
    public static BalanceForecast Of(Mail mail) => new(mail._value1, mail._value2, mail._value3, mail._value4, mail._value5);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3, mail._value4, mail._value5) = this;
}

/// <summary>
/// What a season's budgets are and will have been used for, and what the season will do to the club. Whoever overspends may have them
/// cut.
/// </summary>
public sealed record BudgetReview(
    int Budgets, int Wages, int Transfers, int Left, bool IsCut, MoneyOutlook Outlook = MoneyOutlook.Open) : IMailContent
{
    public static BudgetReview Of(Mail mail) => new(mail._value1, mail._value2, mail._value3, mail._value4,
        mail._value5 % 2 != 0, (MoneyOutlook)(mail._value5 / 2));

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3, mail._value4, mail._value5) =
        (Budgets, Wages, Transfers, Left, (IsCut ? 1 : 0) + 2 * (int)Outlook);
}

/// <summary>What there would be for wages in a week, and what that takes from the transfer budget. An emergency may overdraw it.</summary>
public sealed record WageBudgetOffer(int AWeek, int FromTransfers, bool IsEmergency = false) : IMailContent
{
    public static WageBudgetOffer Of(Mail mail) => new(mail._value1, mail._value2, mail._value3 != 0);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3) = (AWeek, FromTransfers, IsEmergency ? 1 : 0);
}

/// <summary>What there would be of everything, and the place in the table that is wanted for it.</summary>
public sealed record BudgetsOffer(int Wages, int Transfers, ExpectedFinish Target) : IMailContent
{
    public static BudgetsOffer Of(Mail mail) => new(mail._value1, mail._value2, (ExpectedFinish)mail._value3);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3) = (Wages, Transfers, (int)Target);
}

/// <summary>What television pays the first and the last of the league.</summary>
public sealed record TVShares(int First, int Last) : IMailContent
{
    public static TVShares Of(Mail mail) => new(mail._value3, mail._value4);

    public void WriteTo(Mail mail) => (mail._value3, mail._value4) = this;
}

/// <summary>What television pays for a place in the table.</summary>
public sealed record TVPrize(int Amount, int Place) : IMailContent
{
    public static TVPrize Of(Mail mail) => new(mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = this;
}

/// <summary>What went wrong, and what it costs.</summary>
public sealed record Fine(Club.FineClubMessages Matter, int Amount) : IMailContent
{
    public static Fine Of(Mail mail) => new((Club.FineClubMessages)mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = ((int)Matter, Amount);
}

/// <summary>Season tickets sold, and what they brought.</summary>
public sealed record TicketSales(int Tickets, int Revenue) : IMailContent
{
    public static TicketSales Of(Mail mail) => new(mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = this;
}
