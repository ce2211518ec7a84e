namespace Pitchvane.Game;

/// <summary>What a club offers for a player.</summary>
/// <param name="Fee">All that it would pay.</param>
/// <param name="Wage">What the player would earn there in a week.</param>
/// <param name="OfferType">From 0 to 3: the higher, the nearer to that fee it opens.</param>
/// <param name="Opening">What it says first.</param>
/// <param name="Price">What has been agreed, while the agent still wants his share.</param>
public sealed record Bid(int Fee, int Wage = 0, int OfferType = 0, int Opening = 0, int Price = 0) : IMailContent
{
    public static Bid Of(Mail mail) => new(mail._value1, mail._value2, mail._value3, mail._value4, mail._value5);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3, mail._value4, mail._value5) = this;
}

/// <summary>What a sold player has brought, and how much of that the board spends on running the club.</summary>
public sealed record Sale(int Fee, int Upkeep = 0) : IMailContent
{
    public static Sale Of(Mail mail) => new(mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = this;
}

/// <summary>What a club offers for one of the staff, and for what he would stay instead.</summary>
public sealed record StaffBid(int Fee, int Wage, int WageToStay = 0, int YearsToStay = 0) : IMailContent
{
    public static StaffBid Of(Mail mail) => new(mail._value1, mail._value2, mail._value3, mail._value4);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3, mail._value4) = this;
}
