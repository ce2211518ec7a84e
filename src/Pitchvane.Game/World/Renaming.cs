namespace Pitchvane.Game;

/// <summary>New names for what the player may rename. Nothing blank or endless gets in: records hold a name in a few bytes.</summary>
public static class Renaming
{
    public const int Longest = 30;

    /// <summary>Without what cannot be seen; null for a name that isn't one.</summary>
    public static string? Clean(string? typed)
    {
        var name = new string([.. (typed ?? "").Where(x => !char.IsControl(x))]).Trim();
        return name.Length == 0 ? null : name.Length > Longest ? name[..Longest].TrimEnd() : name;
    }

    /// <summary>The initial and the surname, as in "A.Morgan".</summary>
    public static (string Initial, string Surname) Split(string name)
    {
        var dot = name.IndexOf('.');
        return dot < 0 ? ("", name) : (name[..dot], name[(dot + 1)..]);
    }
}
