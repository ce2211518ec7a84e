/*
 * Plays a club through a season with its staff posts held at one rating and reports how the squad
 * fared, so that runs with different ratings can be compared. Run gathers most figures up to 1
 * June, then plays on into the middle of June for the new scholars. Before each day Live has
 * Appoint fill and re-rate the posts, so that departures don't blur the result.
 */
using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>What staff are worth to a club: a year in which everybody behind the team is as good as told.</summary>
internal static class StaffYear
{
    private readonly record struct Figures(
        [property: JsonProperty("growth")] double Growth,
        [property: JsonProperty("injuryDays")] int InjuryDays,
        [property: JsonProperty("fitness")] double Fitness,
        [property: JsonProperty("points")] int Points,
        [property: JsonProperty("youth")] double Youth);

    /// <summary>In the middle of June the academy shows what it was worth.</summary>
    private const int dayOfNewScholars = 15;

    public static int Run(Club club, int rating, bool asJson)
    {
        var squad = club._squadController;
        var before = squad._allPlayers.ToDictionary(x => x, x => x._overall);
        var injuryDays = 0;
        var lastDay = new DateTime(DateManager.startYear + 1, 6, 1);
        List<float> kickOffs = [];
        for (; DateManager.gameDate < lastDay; Live())
        {
            // Adds up player-days: three men out for ten days make 30.
            injuryDays += squad.GetNumInjuredPlayers();
            // Fitness is read before Live plays the day, so it is what the squad brings to the
            // match. At least one such match is needed, for Average throws on an empty list.
            if (FixtureManager.GetFixturesForDate(DateManager.gameDate).Exists(x => x._fixtureType != FixtureType.Friendly
                && x.Involves(club))) kickOffs.Add(squad.GetSquadFitness());
        }
        var points = club._leagueInfo.points;
        // Follows the squad of the first day, wherever its players are now, but leaves out the
        // retired; later arrivals don't count.
        var growth = before.Where(x => !x.Key.IsRetired).Average(x => x.Key._overall - x.Value);
        while (DateManager.gameDate <= lastDay.AddDays(dayOfNewScholars)) Live();
        // By now the date is past 16 June, which is lastDay plus 15 days, while points and growth
        // still stand as on 1 June.
        var figures = new Figures(Round(growth), injuryDays, Round(kickOffs.Average()), points,
            Round(YouthManager.firstYearScholars.OfType<Player>().Average(x => x.GetPotential())));
        if (asJson) Arguments.Print(figures);
        else Console.WriteLine(figures);
        return 0;

        void Live()
        {
            Appoint(club, rating);
            NewCareer.Answer();
            NewCareer.PlayDay();
        }

        static double Round(float figure) => Math.Round(figure, 2);
    }

    /// <summary>Whoever has left is followed by his like.</summary>
    private static void Appoint(Club club, int rating)
    {
        for (var post = StaffType.Manager; post < StaffType.Max; post++)
        {
            // An empty post and a caretaker both fail this pattern, so either leads to a new hire.
            if (club._staffController._allStaff[(int)post] is { IsCaretaker: false } holder)
            {
                if (holder._rating != rating) holder.SetRating(rating, post);
                continue;
            }
            var newcomer = new Staff { _staffID = DataManager.GetNextFreeStaffID() };
            DataManager.Staffs.Add(newcomer);
            newcomer.InitialiseAsNewStaffMember($"A.{post}", rating, club._countryID, post);
            club._staffController.Hire(newcomer, Staff.minStaffWage, 0, 3, -1, post);
        }
        club.UpdateStaffRating();
    }
}
