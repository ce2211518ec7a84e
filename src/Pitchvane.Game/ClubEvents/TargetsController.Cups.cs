namespace Pitchvane.Game;

/// <summary>How far the board expects the club to go in a cup, by its strength among the entrants.</summary>
public sealed partial class TargetsController
{
    public static CupTarget GetDomesticCupTarget() =>
        GameController.Instance?._myClub is { } club
            ? GetDomesticCupTarget(DataManager.Clubs.FindAll(x => x._countryID == club._countryID))
            : CupTarget.FirstRound;

    public static CupTarget GetDomesticCupTarget(List<Club> teams) => GetPlaceAmong(teams) switch
    {
        null => CupTarget.FirstRound,
        < 4 => CupTarget.Final,
        < 8 => CupTarget.SemiFinals,
        < 16 => CupTarget.QuarterFinals,
        < 32 => CupTarget.Last16,
        < 50 => CupTarget.ThirdRound,
        _ => CupTarget.FirstRound,
    };

    public static CupTarget GetContinentalCupTarget(List<Club> qualifiedTeams, string cupID) => GetPlaceAmong(qualifiedTeams) switch
    {
        null => CupTarget.FirstRound,
        < 4 => CupTarget.Final,
        < 8 => CupTarget.SemiFinals,
        < 16 => CupTarget.QuarterFinals,
        < 26 => CupTarget.Last16,
        < 32 when cupID == "UEFA_2" => CupTarget.Last16,
        _ => CupTarget.FirstRound,
    };

    /// <summary>How many are stronger than the user's club; -1 when it does not take part, null without a club.</summary>
    private static int? GetPlaceAmong(List<Club> teams)
    {
        if (GameController.Instance?._myClub is not { } own) return null;
        var index = teams.IndexOf(own);
        if (index < 0) return -1;
        var rating = own.GetClubRating();
        return teams.Where((x, i) => x.GetClubRating() > rating || (i < index && x.GetClubRating() == rating)).Count();
    }
}
