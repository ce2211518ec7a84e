namespace Pitchvane.Game;

/// <summary>Chairmen and finance directors: fifteen of each, shared out by club id.</summary>
public partial class Avatar
{
    private static readonly int[] chairmen =
    [
        Man(0, 6, 0, 56, 6, 4, 0, 3, 4),
        Man(0, 6, 2, 62, 6, 0, 1, 4, 4),
        Man(1, 4, 0, 63, 6, 0, 1, 6, 4),
        Woman(1, 0, 0, 25, 6, 5, 6, 0, 5),
        Woman(1, 5, 0, 1, 6, 6, 7, 3, 5),
        Man(0, 1, 0, 5, 5, 2, 7, 3, 4),
        Man(0, 1, 0, 7, 2, 1, 1, 4, 4),
        Man(0, 1, 5, 9, 0, 1, 1, 5, 4),
        Man(0, 1, 2, 15, 1, 6, 6, 6, 0),
        Woman(1, 5, 3, 2, 6, 6, 1, 8, 0),
        Man(1, 5, 3, 0, 2, 6, 7, 7, 4),
        Man(1, 2, 3, 50, 6, 1, 5, 8, 0),
        Man(0, 1, 0, 5, 5, 2, 7, 3, 4),
        Man(1, 2, 4, 53, 5, 6, 7, 0, 1),
        Man(1, 0, 6, 25, 6, 6, 6, 6, 5),
    ];

    private static readonly int[] financeDirectors =
    [
        Man(1, 14, 1, 38, 5, 3, 4, 5, 0),
        Man(1, 14, 2, 55, 6, 1, 7, 7, 5),
        Woman(0, 12, 3, 10, 6, 1, 5, 15, 5),
        Man(1, 1, 2, 45, 6, 1, 0, 6, 6),
        Man(1, 7, 0, 30, 4, 3, 4, 3, 5),
        Man(1, 7, 3, 54, 6, 1, 6, 6, 3),
        Man(1, 13, 4, 48, 0, 7, 1, 6, 2),
        Man(1, 8, 1, 3, 6, 1, 7, 7, 4),
        Man(1, 5, 5, 30, 4, 1, 6, 11, 4),
        Man(1, 5, 4, 27, 6, 0, 7, 4, 6),
        Man(1, 1, 3, 46, 1, 2, 4, 11, 6),
        Man(1, 7, 2, 45, 1, 0, 7, 4, 3),
        Man(1, 4, 1, 48, 3, 2, 0, 14, 4),
        Man(1, 13, 3, 39, 7, 6, 0, 7, 6),
        Woman(0, 11, 2, 27, 7, 6, 0, 1, 5),
    ];

    /// <summary>The chairman; a board that was taken over at the user's club brings another one.</summary>
    public static int GetSeedForBoard(Club? club)
    {
        if (club is null) return chairmen[0];
        var takenOver = club == MyClub && DataManager.UserMsgData()?.BoardTakenOver == true;
        return GetSeedForBoard(takenOver ? club._clubID + 1 : club._clubID);
    }

    public static int GetSeedForBoard(int clubID) => DirectorOf(chairmen, clubID);

    public static int GetSeedForFinance(Club club) => DirectorOf(financeDirectors, club._clubID + 5);

    private static int DirectorOf(int[] codes, int id) => id % codes.Length is >= 0 and var index ? codes[index] : -1;

    private static int Man(
        int age, int face, int skin, int hair, int facialHair, int hairColor, int accessory, int clothes, int eyes) =>
        new Appearance
        {
            Age = age,
            Face = face,
            SkinColor = skin,
            HairStyle = hair,
            FacialHair = facialHair,
            HairColor = hairColor,
            Accessory = accessory,
            Clothes = clothes,
            Eyes = eyes,
        }.Pack();

    private static int Woman(
        int age, int face, int skin, int hair, int facialHair, int hairColor, int accessory, int clothes, int eyes) =>
        Man(age, face, skin, hair, facialHair, hairColor, accessory, clothes, eyes) | 1;
}
