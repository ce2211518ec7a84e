namespace Pitchvane.Game;

/// <summary>Turns the blank record of a new game into the career of a newcomer, or of someone who comes back.</summary>
public static class UserCreation
{
    public static float StartingReputation => 50;
    public static int StartingCoins => 40000;
    public static int StartingPoints => 10;
    public static void CreateUser(string firstName, string lastName, Country prefCountry, string nationality) { }
    public static void SaveAvatar(int code) { }
}
