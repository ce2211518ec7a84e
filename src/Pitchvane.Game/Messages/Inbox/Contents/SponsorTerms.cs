using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>What a sponsor pays a week, for which space and how many years, and how many others would come after him.</summary>
public sealed record SponsorTerms(SponsorshipType Space, int Sponsor, int AWeek = 0, int Years = 0, int OffersLeft = 0) : IMailContent
{
    /// <summary>Whoever renews is the sponsor whom the club has.</summary>
    public static SponsorTerms Of(Mail mail)
    {
        var space = (SponsorshipType)mail._value1;
        return IsRenewal(mail)
            ? new(space, mail.GetClub()?._financeController.GetSponsor(space) ?? -1, mail._value2, mail._value3)
            : new(space, mail._value2, mail._value3, mail._value4, mail._value5);
    }

    public void WriteTo(Mail mail)
    {
        mail._value1 = (int)Space;
        if (IsRenewal(mail)) (mail._value2, mail._value3) = (AWeek, Years);
        else (mail._value2, mail._value3, mail._value4, mail._value5) = (Sponsor, AWeek, Years, OffersLeft);
    }

    private static bool IsRenewal(Mail mail) => mail._mailType is SponsorRenewal or SponsorshipRenewalAgreed;
}

/// <summary>What a company pays a week for a board beside the pitch, or for a big one, which is first offered round.</summary>
public sealed record BoardTerms(int Sponsor, int AWeek = 0, PremiumAdvertisingType BigBoard = default) : IMailContent
{
    public const int Nobody = -1;

    public static BoardTerms Of(Mail mail) => mail._mailType == ScoreboardOrDigitalPartner
        ? new(Nobody, BigBoard: (PremiumAdvertisingType)mail._value1)
        : new(mail._value1, mail._value2, (PremiumAdvertisingType)mail._value3);

    public void WriteTo(Mail mail)
    {
        if (mail._mailType == ScoreboardOrDigitalPartner) mail._value1 = (int)BigBoard;
        else (mail._value1, mail._value2, mail._value3) = (Sponsor, AWeek, (int)BigBoard);
    }
}

/// <summary>Everybody who would have one of the empty boards beside the pitch, whoever pays most first.</summary>
public sealed record BoardOffers(IReadOnlyList<BoardTerms> Boards) : IMailContent
{
    public int AWeek => Boards.Sum(x => x.AWeek);

    /// <summary>In older letters there is one alone.</summary>
    public static BoardOffers Of(Mail mail) =>
        new(mail._fixedString1 is { Length: > 0 } list ? [.. list.Split(',').Select(Read)] : [BoardTerms.Of(mail)]);

    public void WriteTo(Mail mail) => mail._fixedString1 = string.Join(',', Boards.Select(x => $"{x.Sponsor}:{x.AWeek}"));

    private static BoardTerms Read(string board) =>
        board.Split(':') is [var sponsor, var aWeek] ? new(int.Parse(sponsor), int.Parse(aWeek)) : new(BoardTerms.Nobody);
}

/// <summary>What a company pays in all for the name of the ground, until the summer of a year.</summary>
public sealed record NamingTerms(int Sponsor, int Price, int EndYear) : IMailContent
{
    public static NamingTerms Of(Mail mail) => new(mail._value1, mail._value2, mail._value3);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3) = this;
}
