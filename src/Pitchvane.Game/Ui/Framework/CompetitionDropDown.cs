namespace Pitchvane.Game;

/// <summary>A list whose options are the ids of competitions, shown by name and badge; any other option is plain text.</summary>
public static class CompetitionDropDown
{
    /// <summary>A country's leagues from the top, then its cups.</summary>
    public static List<string> IdsOf(Country country) =>
    [
        .. Enumerable.Range(1, CompetitionManager.GetLeagueCountForCountry(country))
            .Select(x => CompetitionManager.GetLeagueID(country, x)),
        .. CompetitionManager.Cups.Where(x => x._country == country).OrderBy(x => x._tier).Select(x => x._compID!),
    ];

    public static DropDown Make(IEnumerable<string> ids, Action<int>? chosen = null, int selected = 0) => new(ids, chosen, selected,
        words: id => CompetitionManager.GetCompetitionName(id) is { Length: > 0 } name ? name : id,
        mark: id => CompetitionManager.GetCompetitionName(id).Length > 0 ? new CompetitionBadge(id, 22) : null);
}
