namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    /// <summary>The longest name, in bytes, that a name pack takes.</summary>
    private const int LongestName = 200;

    /// <summary>The name to show: the user's own, if he gave one.</summary>
    public static string GetCompetitionName(string? compID)
    {
        if (compID is null) return "";
        if (GetUserSetCompetitionName(compID) is { Length: > 0 } name) return name;
        if (IsFriendly(compID)) return Texts.Get("Friendly");
        if (FindContinental(compID) is { } continental) return Texts.Get(continental.Plan.Name);
        return FindDomestic(compID)?._displayName ?? Array.Find(Catalogue.SuperCups, x => x.ID == compID).Name ?? "";
    }

    public static string GetShortCompetitionName(string? compID) =>
        IsFriendly(compID) ? Texts.Get("FriendlyShort")
        : IsWinnersCup(compID) ? "SCup"
        : FindContinental(compID)?.Plan.ShortName ?? FindDomestic(compID)?._displayNameShort ?? "";

    /// <summary>A league's own rounds have no names.</summary>
    public static string GetRoundName(string? compID, int round) => FindCup(compID)?.GetRoundName(round) ?? Texts.Get(
        GetPlayoffStage(compID, round) switch
        {
            PlayoffStage.Tie => "PlayoffTie",
            PlayoffStage.FirstRound => "PlayoffFirstRound",
            PlayoffStage.SemiFinal => "PlayoffSemiFinal",
            PlayoffStage.Final => "PlayoffFinal",
            _ => default(Phrase),
        });

    public static bool HasTwoLegs(Fixture playoff) => FindLeague(playoff._compID)?.HasTwoLegs(playoff._round) == true;

    public static PlayoffStage GetPlayoffStage(string? compID, int round) =>
        FindLeague(compID) is { } league && league._compID != compID ? league.GetPlayoffStage(round) : PlayoffStage.None;

    public static string? GetUserSetCompetitionName(string compID)
    {
        var index = GetCompetitionIndex(compID);
        return DataManager.CurrentUser is { } user && index >= 0 && index < user.competitionNames.Length
            ? user.competitionNames[index]
            : null;
    }

    /// <summary>Names a competition; an empty name brings the game's own back.</summary>
    public static void SetCompetitionName(string compID, string? newName)
    {
        var index = GetCompetitionIndex(compID);
        if (DataManager.CurrentUser is not { } user || index < 0 || index >= user.competitionNames.Length) return;
        user.competitionNames[index] = Shorten(newName ?? "");
    }

    /// <summary>The competition's place among the names that the user may give; -1 for one without.</summary>
    public static int GetCompetitionIndex(string? compID)
    {
        if (FindContinental(compID) is { } continental) return Array.IndexOf(Continental, continental);
        if (FindDomestic(compID) is not { } competition) return -1;
        var index = Continental.Length + competition._tier - 1;
        if (competition is CupData) index += GetLeagueCountForCountry(competition._country);
        foreach (var league in Leagues)
            if (league._country < competition._country) index++;
        foreach (var cup in Cups)
            if (cup._country < competition._country) index++;
        return index;
    }

    public static byte[] SerialiseCompetitionName(string compid, int idx)
    {
        var pass = new RecordPass();
        PassCompetitionName(pass, compid, DataManager.CurrentUser?.competitionNames[idx]);
        return pass.Bytes.ToArray();
    }

    /// <summary>One record for every competition that can be named.</summary>
    public static byte[] SerialiseCompetitionNames()
    {
        var ids = Leagues.Concat<Competition>(Cups).Concat(Continental).Select(x => x._compID!);
        return [.. ids.OrderBy(GetCompetitionIndex).SelectMany(x => SerialiseCompetitionName(x, GetCompetitionIndex(x)))];
    }

    /// <summary>
    /// Reads a name from a pack, gives it to its competition and returns where the next record begins. A record that is cut off
    /// throws and changes nothing.
    /// </summary>
    public static int DeserializeCompetitionName(byte[] data, int index)
    {
        var next = ReadCompetitionName(data, index, out var id, out var name);
        SetCompetitionName(id, name);
        return next;
    }

    /// <summary>The same without giving it.</summary>
    public static int ReadCompetitionName(byte[] data, int index, out string id, out string name)
    {
        var pass = new RecordPass(data, index: index);
        (id, name) = PassCompetitionName(pass, "", "");
        return pass.Index;
    }

    private static (string ID, string Name) PassCompetitionName(RecordPass pass, string? id, string? name)
    {
        pass.Text(ref id);
        pass.Text(ref name);
        return (id, name);
    }

    public static string GetCountryName(Country country) => country switch
    {
        Country.US => Texts.Get("USA"),
        Country.Other => Texts.Get("RestOfTheWorld"),
        _ when continentalPlaces.ContainsKey(country) => Utils.GetCountryString(country),
        _ => country.ToString(),
    };

    private static Competition? FindDomestic(string? id) => FindLeague(id) ?? (Competition?)FindCup(id);

    private static string Shorten(string name)
    {
        while (System.Text.Encoding.UTF8.GetByteCount(name) > LongestName)
            name = name[..^(name.Length > 1 && char.IsLowSurrogate(name[^1]) ? 2 : 1)];
        return name;
    }
}
