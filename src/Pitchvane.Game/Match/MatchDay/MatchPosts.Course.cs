namespace Pitchvane.Game;

public static partial class MatchPosts
{
    private const int manyShots = 5, drought = 4, manyFouls = 20, clearly = 3;

    /// <summary>What is only written after a match that went like that.</summary>
    private static readonly Dictionary<Phrase, Predicate<Course>> onlyAfter = new()
    {
        ["SM_Press_Lose2"] = x => x.Conceded - x.Scored <= 2,
        ["SM_Press_Lose3"] = x => x.WereOutplayed,
        ["SM_Press_Lose5"] = x => x.WereOutplayed,
        ["SM_Press_Win1"] = x => x.Conceded <= 1,
        ["SM_Press_Win2"] = x => x.Shots >= manyShots,
        ["SM_Fan_Loss2"] = x => x.Conceded - x.Scored == 1,
        ["SM_Fan_Loss3"] = x => x.Scored <= 1,
        ["SM_Fan_Loss5"] = x => x.Conceded >= 2,
        ["SM_Player_Draw3"] = x => x.Scored <= 1,
        ["SM_Press_Draw5"] = x => x.GoesOn,
        ["SM_Press_Draw6"] = x => x.Fouls >= manyFouls && x.Scored <= 1,
        ["SM_Press_Win7"] = x => x.GoesOn,
        ["SM_Press_Win8"] = x => x.GoesOn,
        ["SM_Fan_Win6"] = x => x.GoesOn,
        ["SM_Fan_Loss4"] = x => x.GoesOn,
        ["SM_Player_Draw1"] = x => x.GoesOn,
        ["SM_Player_Win2"] = x => x.GoesOn,

        ["SM_Press_Win12"] = x => x.Lead >= clearly && x.Scored > clearly,
        ["SM_Press_Win13"] = x => x.Lead == 1,
        ["SM_Press_Win14"] = x => x is { Lead: > 0, Conceded: 0 },
        ["SM_Press_Win15"] = x => x is { Lead: > 0, Conceded: > 1 },
        ["SM_Press_Lose9"] = x => x.Lead <= -clearly,
        ["SM_Press_Lose10"] = x => x.Lead == -1,
        ["SM_Press_Lose11"] = x => x.Scored == 0,
        ["SM_Press_Lose12"] = x => x is { Lead: < 0, Scored: > 1 },
        ["SM_Press_Draw7"] = x => x.Scored == 0,
        ["SM_Press_Draw8"] = x => x.Scored > 1,
        ["SM_Press_Draw9"] = x => x.Scored == 1,
        ["SM_Fan_Win13"] = x => x.Lead >= clearly,
        ["SM_Fan_Win14"] = x => x.Lead == 1,
        ["SM_Fan_Win15"] = x => x is { Lead: > 0, Conceded: 0 },
        ["SM_Fan_Win16"] = x => x is { Lead: > 0, Conceded: > 1 },
        ["SM_Fan_Loss9"] = x => x.Lead <= -clearly,
        ["SM_Fan_Loss10"] = x => x.Lead == -1,
        ["SM_Fan_Loss11"] = x => x.Scored == 0,
        ["SM_Fan_Loss12"] = x => x is { Lead: < 0, Scored: > 1 },
        ["SM_Fan_Draw7"] = x => x.Scored == 0,
        ["SM_Fan_Draw8"] = x => x.Scored > 1,
        ["SM_Fan_Draw9"] = x => x.Scored == 1,
        ["SM_Player_Win12"] = x => x.Lead >= clearly,
        ["SM_Player_Win13"] = x => x.Lead == 1,
        ["SM_Player_Win14"] = x => x is { Lead: > 0, Conceded: 0 },
        ["SM_Player_Draw7"] = x => x.Scored == 0,
        ["SM_Player_Draw8"] = x => x.Scored > 1,
        ["SM_Player_Draw9"] = x => x.Scored == 1,
    };

    /// <summary>What names the score or the win of the day: nobody writes it when the other leg has decided otherwise.</summary>
    private static readonly HashSet<Phrase> ofTheNight =
    [
        "SM_Press_Lose2", "SM_Press_Lose3", "SM_Press_Lose5", "SM_Fan_Loss6", "SM_Player_Loss_Notpicked5",
        "SM_Press_Win1", "SM_Press_Win3", "SM_Press_Win8", "SM_Press_Win9", "SM_Fan_Win1", "SM_Fan_Win4", "SM_Fan_Win5", "SM_Fan_Win9",
        "SM_Fan_Win12", "SM_Player_Win3",
    ];

    /// <summary>How a match went for one side.</summary>
    /// <param name="Shots">On target.</param>
    /// <param name="Fouls">Of both sides.</param>
    /// <param name="WereOutplayed">The others had more of the ball, and more shots on target.</param>
    /// <param name="IsDrought">They had won none of the last matches before it.</param>
    /// <param name="GoesOn">There is another match this season.</param>
    /// <param name="IsTurned">Whoever won the second leg is out, or who didn't win it is through.</param>
    private readonly record struct Course(
        int Scored, int Conceded, int Shots, int Fouls, bool WereOutplayed, bool IsDrought, bool GoesOn, bool IsTurned)
    {
        /// <summary>Also where penalties or another leg decided.</summary>
        public int Lead => Scored - Conceded;

        public static Course Of(Fixture fixture, Club club)
        {
            var isHome = fixture._homeTeam == club;
            var (scored, conceded) = isHome ? (fixture.HomeGoals, fixture.AwayGoals) : (fixture.AwayGoals, fixture.HomeGoals);
            var (ours, theirs) = (fixture.GetTeamStats(isHome) ?? new(), fixture.GetTeamStats(!isHome) ?? new());
            return new(scored, conceded, ours._shotsOnTarget, ours._foulsMade + theirs._foulsMade,
                theirs._possession > ours._possession && theirs._shotsOnTarget > ours._shotsOnTarget,
                FixtureManager.GetLastXFixturesForClub(club._clubID, drought + 1).Where(x => x != fixture).Take(drought)
                    .All(x => x.GetWinner() != club),
                FixtureManager.AnyRemainingSeasonFixturesForClub(club._clubID),
                fixture.IsSecondLegMatch() && (GetResult(fixture, club) > 0 ? fixture.GetWinner() : fixture.GetLoser()) != club);
        }
    }
}
