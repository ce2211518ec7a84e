namespace Pitchvane.Game;

/// <summary>A ground as it is on one day at one hour: how far it is built, who has a seat, and what the sky does.</summary>
/// <param name="Works">What is being built there, with the level that it will have.</param>
/// <param name="Visitors">Their colours; the hosts' own when nobody is expected.</param>
public sealed record GroundDay(GroundPlan Plan, IReadOnlyList<(ConstructionType Type, int Level)> Works, DayHour Hour, Weather Weather,
    SoldSeats Seats, (Color First, Color Second) Hosts, (Color First, Color Second) Visitors, bool IsMatchOn)
{
    /// <summary>Nobody's ground, for finals: as large as they come.</summary>
    private static readonly GroundPlan neutral = new(7, 1, 1, 1, 1, 1, 1);

    /// <summary>Its roofs are lifted off, for whoever looks at the pitch from above.</summary>
    public bool IsOpen { get; init; }

    /// <summary>Seen along the pitch by a clip, which draws by itself who stands around.</summary>
    public bool IsForClip { get; init; }

    /// <summary>Men are at play, and what stands on the land is a picture of its own as well: the game's name stands behind it.</summary>
    public bool IsForTitle { get; init; }

    /// <summary>Two days with the same name look the same.</summary>
    public string Name =>
        $"{Plan} {string.Join(' ', Works)} {Hour} {Weather} {Seats} {Hosts} {Visitors} {IsMatchOn} {IsOpen} {IsForClip} {IsForTitle}";

    /// <summary>The user's ground, with the seats for the next match that is played there.</summary>
    public static GroundDay Of(Club club, DateTime today, DayHour hour)
    {
        var match = NextAtHome(club, today);
        var works = ConstructionController.GetActiveJobsForClub(club._clubID).Select(x => (x._jobType, (int)x._newLevel));
        return new(GroundPlan.Of(club), [.. works], hour, Forecast.On(today, club._countryID),
            match is null ? default : SoldSeats.Of(match, today), club.Colours, match?._awayTeam?.Colours ?? club.Colours,
            match?._matchDate.Date == today.Date);
    }

    /// <summary>Where a match is about to begin, and where it has been played.</summary>
    public static GroundDay AtKickOff(Fixture match)
    {
        var (host, day) = (match._homeTeam!, match._matchDate);
        var today = Of(host, day, LightAt(day, match.KickOff)) with
        {
            Seats = SoldSeats.Of(match, day),
            Visitors = match._awayTeam!.Colours,
            IsMatchOn = true,
        };
        return match.IsOnNeutralGround ? today with { Plan = neutral, Works = [] } : today;
    }

    /// <summary>Around noon; when a match is played there, the hour of its kick-off, and after any match that of the way home.</summary>
    public static DayHour HourOf(Club club, DateTime today) =>
        FixtureManager.GetAllFixturesForClubBetweenDates(club._clubID, today.Date, today.Date)
            .Find(x => x._played || x._homeTeam == club && !x.IsOnNeutralGround) is { } match
            ? LightAt(match._matchDate, match._played ? match.KickOff.AddHours(2) : match.KickOff) : DayHour.Noon;

    /// <summary>In winter the sun goes down in the afternoon, in summer it is still up in the evening.</summary>
    public static DayHour LightAt(DateTime day, TimeOnly time)
    {
        var sunset = 18 - 2.6f * MathF.Cos((day.DayOfYear + 10) * MathF.Tau / 365);
        var left = sunset - time.Hour - time.Minute / 60f;
        return left < -0.5f ? DayHour.Night : left < 1.5f ? DayHour.Evening : time.Hour < 11 ? DayHour.Morning : DayHour.Noon;
    }

    public static Fixture? NextAtHome(Club club, DateTime today) =>
        FixtureManager.GetFixturesForClubFromDate(club._clubID, today, played: false)
            .Where(x => x._homeTeam == club && !x.IsOnNeutralGround).MinBy(x => x._matchDate);
}
