using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>For what somebody signs, or would sign. Without a signing-on fee he gets the usual one.</summary>
public sealed record ContractTerms(int Wage, int Years = 0, int SigningOnFee = 0) : IMailContent
{
    public static ContractTerms Of(Mail mail) => mail._mailType == ContractRenewalAccepted
        ? new(mail._value2, Years: mail._value1)
        : new(mail._value1, mail._value2, mail._value3);

    public void WriteTo(Mail mail)
    {
        if (mail._mailType == ContractRenewalAccepted) (mail._value1, mail._value2) = (Years, Wage);
        else (mail._value1, mail._value2, mail._value3) = this;
    }
}

/// <summary>What the borrower pays towards a player's wage each week, and the month in which he comes back.</summary>
public sealed record LoanTerms(int WeeklyFee, int EndMonth = 0) : IMailContent
{
    public static LoanTerms Of(Mail mail) => new(mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = this;
}
