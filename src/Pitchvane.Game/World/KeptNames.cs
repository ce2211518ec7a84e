namespace Pitchvane.Game;

/// <summary>The user's records and his letters keep names and faces, not people.</summary>
internal static class KeptNames
{
    private const string betweenNames = ", ";

    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>Whoever gets another name or face by this has it there, too.</summary>
    public static void Follow(Action change)
    {
        var before = TakeDown();
        change();
        Dictionary<(string, int), (string, int)> people = [];
        Dictionary<string, string> names = [];
        foreach (var (was, now) in before.Zip(TakeDown()))
        {
            people.TryAdd(was, now);
            names.TryAdd(was.Name, now.Name);
        }
        foreach (var mail in MailManager.All)
        {
            if (mail._sender.Key is null) mail._sender = Phrase.Plain(Today($"{mail._sender}"));
            if (mail._fixedString1 is { } told) mail._fixedString1 = string.Join(betweenNames, told.Split(betweenNames).Select(Today));
        }
        foreach (var spell in User.Career.Append(User._currentManagerRecords)) spell?.ChangeHolders(x => people.GetValueOrDefault(x, x));

        string Today(string name) => names.GetValueOrDefault(name, name);
    }

    /// <summary>Of two with one name, the user hears from the one at his club.</summary>
    private static List<(string Name, int Face)> TakeDown() =>
    [
        (User.GetFormalName(), User._avatar),
        .. DataManager.Staffs.OrderBy(x => x._currentClub != MyClub).Select(x => (x._name, x._avatarID)),
        .. DataManager.Players.OrderBy(x => x._currentClub != MyClub).Select(x => (x._playerName, x._avatarID)),
    ];
}
