namespace Pitchvane.Game;

/// <summary>
/// Somebody on a club's board. Nothing about him is stored: who he is follows from the club's number, and no two clubs of a
/// country have the same people.
/// </summary>
public readonly record struct BoardMember(string Name, Phrase Title, Person Person)
{
    /// <summary>The next chairman is the one whom new owners send. Investors have any number of seats.</summary>
    public enum Seat { Chairman, FootballDirector, Adviser, FinanceDirector, NextChairman, FirstInvestor }

    /// <summary>Further apart than the numbers of clubs are.</summary>
    private const int SeatsApart = 1000;

    private const int Youngest = 43, Oldest = 74;

    /// <summary>Who speaks for the board. Where the user is chairman himself, that is his adviser.</summary>
    public static BoardMember ChairmanOf(Club club) => Of(club, club != MyClub ? Seat.Chairman
        : DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman } ? Seat.Adviser
        : DataManager.UserMsgData()?.BoardTakenOver == true ? Seat.NextChairman
        : Seat.Chairman);

    /// <summary>Who talks to the user about football: his chairman, or whoever stands in for one.</summary>
    public static BoardMember SpokesmanOf(Club club) => DataManager.CurrentUser?.userRole switch
    {
        _ when club != MyClub => Of(club, Seat.FootballDirector),
        PVXUser.UserRole.Coach => Of(club, Seat.FootballDirector),
        _ => ChairmanOf(club),
    };

    public static BoardMember Of(Club club, Seat seat)
    {
        var number = club._clubID + SeatsApart * (int)seat;
        using var luck = Rng.Use(new RandomSource(number));
        var nation = club.DrawNationality();
        var isWoman = Rng.Next(0, 5) == 0;
        var age = Rng.Next(Youngest, Oldest + 1);
        var look = Appearance.Unpack(Avatar.GetRandomSeed((int)nation, age, (int)StaffType.Max));
        var mood = seat < Seat.FirstInvestor ? Feelings.OfBoard(club) : Mood.Neutral;
        var person = new Person(isWoman ? Avatar.AsWoman(look) : look, number, age, Outfit.As(TradeOf(seat), number), mood);
        return new(Names.Find(nation, number, isWoman), TitleOf(seat, isWoman), person);
    }

    private static Trade TradeOf(Seat seat) => seat switch
    {
        Seat.FinanceDirector => Trade.Banker,
        >= Seat.FirstInvestor => Trade.Investor,
        _ => Trade.Chairman,
    };

    private static Phrase TitleOf(Seat seat, bool isWoman) => seat switch
    {
        Seat.FootballDirector => isWoman ? "FootballDirectorWoman" : "Director of Football",
        Seat.Adviser => isWoman ? "AdvisorWoman" : "Advisor",
        _ => isWoman ? "Chairwoman" : "Chairman",
    };
}
