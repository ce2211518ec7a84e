namespace Pitchvane.Game;

/// <summary>The five figures that say how a club stands with its money, each under one name wherever it is told.</summary>
public enum Pocket
{
    /// <summary>What is on the account; it moves at the weekly close.</summary>
    Bank,

    /// <summary>Ordered or agreed, and booked at the next close.</summary>
    Promised,

    /// <summary>What can still be paid other clubs, agents and builders.</summary>
    Fees,

    /// <summary>What new contracts may cost a week.</summary>
    Wages,

    /// <summary>What a bank would lend a chairman who asks today.</summary>
    Loan,
}

/// <summary>What a deal on the table would do to the pockets of a purse.</summary>
public readonly record struct PurseChange(int Promised = 0, int Fees = 0, int Wages = 0)
{
    /// <summary>Money leaves the club, and nobody whom it pays.</summary>
    public bool IsSpending => Promised > 0 && Wages <= 0;

    public int this[Pocket pocket] => pocket switch
    {
        Pocket.Promised => Promised,
        Pocket.Fees => Fees,
        Pocket.Wages => Wages,
        _ => 0,
    };

    /// <summary>Paid at the next close, and gone from today.</summary>
    /// <param name="wage">More to pay from now on, every week.</param>
    public static PurseChange Pay(int amount, int wage = 0) => new(amount, -amount, -wage);
}
