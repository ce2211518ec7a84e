namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>Fills "{0}" and its like; a broken sentence comes back as it is.</summary>
    public static string StringFormat(string format, params object?[] args)
    {
        try
        {
            return string.Format(DataManager.DateCulture, format, args);
        }
        catch (FormatException)
        {
            Log.Error("String format failed: " + format);
            return format;
        }
    }

    [NotYet("the title of a post")]
    public static string GetRoleString(StaffType role) => role.ToString();
}
