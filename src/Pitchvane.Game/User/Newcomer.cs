namespace Pitchvane.Game;

/// <summary>
/// Who was made for a new game and has no career yet. The settings keep him until one is saved, so that nobody has to be made again
/// when his maker leaves before he has found a club.
/// </summary>
public sealed record Newcomer(string FirstName, string LastName, Country Nationality, Country WorkPlace, PVXUser.UserRole Role, int Face)
{
    private const string firstName = "NewcomerFirstName", lastName = "NewcomerLastName", nationality = "NewcomerNationality",
        workPlace = "NewcomerWorkPlace", role = "NewcomerRole", face = "NewcomerFace";

    public static Newcomer? Waiting => !Settings.Has(face) ? null
        : new(Settings.GetString(firstName), Settings.GetString(lastName), (Country)Settings.GetInt(nationality),
            (Country)Settings.GetInt(workPlace), (PVXUser.UserRole)Settings.GetInt(role), Settings.GetInt(face));

    public static void Forget() =>
        Array.ForEach([firstName, lastName, nationality, workPlace, role, face], Settings.Delete);

    public void Wait()
    {
        Settings.SetString(firstName, FirstName);
        Settings.SetString(lastName, LastName);
        Settings.SetInt(nationality, (int)Nationality);
        Settings.SetInt(workPlace, (int)WorkPlace);
        Settings.SetInt(role, (int)Role);
        Settings.SetInt(face, Face);
        Settings.Save();
    }
}
