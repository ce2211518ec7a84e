using static Pitchvane.Game.CompetitionManager;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>A match to come. The draw of a cup also keeps its round.</summary>
public sealed record NextMatch(Fixture Match) : IMailContent
{
    /// <summary>Null when it is no longer on.</summary>
    public static Fixture? Of(Mail mail) => FixtureManager.GetFixture(IsDraw(mail) ? mail._value2 : mail._value1);

    public void WriteTo(Mail mail)
    {
        if (IsDraw(mail)) (mail._value1, mail._value2) = (Match._round, Match._gameID);
        else mail._value1 = Match._gameID;
    }

    private static bool IsDraw(Mail mail) => mail._mailType is CupDraw or CupDrawFinal;
}

/// <summary>The first friendlies of the summer.</summary>
public sealed record ThreeFriendlies(Fixture First, Fixture Second, Fixture Third) : IMailContent
{
    /// <summary>Null for each that is no longer on.</summary>
    public static IEnumerable<Fixture?> Of(Mail mail) =>
        new[] { mail._value1, mail._value2, mail._value3 }.Select(FixtureManager.GetFixture);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3) = (First._gameID, Second._gameID, Third._gameID);
}

/// <summary>For how many matches somebody is banned, and after how many yellow cards.</summary>
public sealed record Ban(int Matches, int YellowCards) : IMailContent
{
    public static Ban Of(Mail mail) => new(mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = this;
}

/// <summary>The two who played best.</summary>
public sealed record BestPlayers(Player First, Player Second) : IMailContent
{
    /// <summary>Null for whoever is gone.</summary>
    public static Player?[] Of(Mail mail) => [DataManager.GetPlayer(mail._value1), DataManager.GetPlayer(mail._value2)];

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = (First._pID, Second._pID);
}

/// <summary>A tournament, and the nation whose squad the letter names.</summary>
public sealed record NationalTournament(InternationalType Type, Country Nation = default) : IMailContent
{
    public static NationalTournament Of(Mail mail) => mail._mailType == QualifiedTeams
        ? new((InternationalType)mail._value1)
        : new((InternationalType)mail._value2, (Country)mail._value1);

    public void WriteTo(Mail mail)
    {
        if (mail._mailType == QualifiedTeams) mail._value1 = (int)Type;
        else (mail._value1, mail._value2) = ((int)Nation, (int)Type);
    }
}
