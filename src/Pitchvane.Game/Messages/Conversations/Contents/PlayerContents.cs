namespace Pitchvane.Game;

/// <summary>A player, and what he or his clinic would cost.</summary>
public sealed record PlayerPrice(Player Player, int Price) : ITalkContent
{
    public static PlayerPrice? Of(TickerTapeEntry talk) => talk.AboutPlayer is { } player ? new(player, talk.param2) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Player._pID, Price);
}

/// <summary>A player has been in trouble, and what comes of it will tell on his morale.</summary>
public sealed record Misconduct(Player Player, int MoraleChange) : ITalkContent
{
    public static Misconduct? Of(TickerTapeEntry talk) => talk.AboutPlayer is { } player ? new(player, talk.param2) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Player._pID, MoraleChange);
}

/// <summary>The manager has no use for a player, and what he makes of that.</summary>
public sealed record Unwanted(Player Player, Unwanted.Advice Says) : ITalkContent
{
    public enum Advice { OtherClubsMayAsk, ListHim, SquadIsTooBig, MoneyIsShort }

    public static Unwanted? Of(TickerTapeEntry talk) =>
        talk.AboutPlayer is { } player && Enum.IsDefined((Advice)talk.param2) ? new(player, (Advice)talk.param2) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Player._pID, (int)Says);
}

/// <summary>A player who goes, or comes back, and his other club.</summary>
public sealed record PlayerMove(Player Player, Club Club) : ITalkContent
{
    public static PlayerMove? Of(TickerTapeEntry talk) =>
        talk.AboutPlayer is { } player && TickerTapeEntry.GetClub(talk.param2) is { } club ? new(player, club) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Player._pID, Club._clubID);
}

/// <summary>A player who does not get on with his coach.</summary>
public sealed record Dislike(Player Player, Staff Coach) : ITalkContent
{
    public static Dislike? Of(TickerTapeEntry talk) =>
        talk.AboutPlayer is { } player && TickerTapeEntry.GetStaff(talk.param2) is { } coach ? new(player, coach) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Player._pID, Coach._staffID);
}

/// <summary>A player learns to play in another position.</summary>
public sealed record NewPosition(Player Player, PlayingPosition Position) : ITalkContent
{
    public static NewPosition? Of(TickerTapeEntry talk) =>
        talk.AboutPlayer is { } player ? new(player, (PlayingPosition)talk.param2) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Player._pID, (int)Position);
}

/// <summary>A scout would write a report on a player, which may say how good he can become.</summary>
public sealed record ReportOffer(Player Player, bool WithPotential) : ITalkContent
{
    public static ReportOffer? Of(TickerTapeEntry talk) => talk.AboutPlayer is { } player ? new(player, talk.param2 != 0) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Player._pID, WithPotential ? 1 : 0);
}

/// <summary>The director would bid for a player whom the user wants.</summary>
public sealed record DirectorsBid(Player Player, Bid Bid) : ITalkContent
{
    public static DirectorsBid? Of(TickerTapeEntry talk) =>
        talk.AboutPlayer is { } player ? new(player, new(talk.param2, Wage: talk.param3)) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2, talk.param3) = (Player._pID, Bid.Fee, Bid.Wage);
}

/// <summary>How the team did without whoever asks why: 1 for a win.</summary>
public sealed record ResultWithoutHim(int Result) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Result;
}

/// <summary>Where the player would play whom a scout has looked for.</summary>
public sealed record SoughtPosition(PlayingPosition Position) : ITalkContent
{
    public static PlayingPosition Of(TickerTapeEntry talk) => (PlayingPosition)talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = (int)Position;
}
