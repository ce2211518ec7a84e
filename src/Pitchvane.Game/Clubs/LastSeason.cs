namespace Pitchvane.Game;

/// <summary>How a club's league season has ended. All summer there is nothing newer to show.</summary>
public sealed class LastSeason : IRecord
{
    private sbyte tier, place, won, drawn, lost;
    private short goalsFor, goalsAgainst, points;

    /// <summary>The division; 0 for a club that was in none, or in a career that did not keep it yet.</summary>
    public int Tier => tier;

    public int Place => place;

    public int Played => won + drawn + lost;

    public int Won => won;

    public int Drawn => drawn;

    public int Lost => lost;

    public int GoalDifference => goalsFor - goalsAgainst;

    public int Points => points;

    /// <summary>The final table of the division in which the club has played.</summary>
    public static List<Club> GetTable(Club club) =>
    [
        .. DataManager.Clubs.Where(x => x._countryID == club._countryID && x.LastSeason.Tier == club.LastSeason.Tier)
            .OrderBy(x => x.LastSeason.Place),
    ];

    /// <summary>Who scored the most, the best first.</summary>
    public static List<Player> FindScorers(IEnumerable<Player> players, int most) =>
        [.. players.Where(x => x._goalsLastSeason > 0).OrderByDescending(x => x._goalsLastSeason).Take(most)];

    public void Keep(LeagueInfo line, int tier, int place)
    {
        (this.tier, this.place) = ((sbyte)tier, (sbyte)place);
        (won, drawn, lost) = ((sbyte)line.won, (sbyte)line.drawn, (sbyte)line.lost);
        (goalsFor, goalsAgainst, points) = ((short)line.goalsFor, (short)line.goalsAgainst, (short)line.points);
    }

    /// <summary>Who was in no league has no line.</summary>
    public void Forget() => Keep(new(), 0, 0);

    public void PassFields(RecordPass pass)
    {
        pass.SByte(ref tier);
        pass.SByte(ref place);
        pass.SByte(ref won);
        pass.SByte(ref drawn);
        pass.SByte(ref lost);
        pass.Int16(ref goalsFor);
        pass.Int16(ref goalsAgainst);
        pass.Int16(ref points);
    }
}
