using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// The next match, in the user's own ground as it is today: the opponent's cloth above it, a coloured seat for each ticket.
/// </summary>
internal sealed class HomeGround : Layers
{
    private const int quietDays = 21;
    private const float besideSpeech = 376;

    private static readonly GroundCamera
        wide = new(-15, 21, 168, 46, new(-0.26f, 0.33f)), low = new(-15, 21, 172, 40, new(-0.31f, 0.4f)),
        upright = new(-15, 22, 190, 46, new(0, 0.37f));

    /// <summary>The lower the window, the further down the ground stands, so that its labels stay below the words.</summary>
    private const float roomForWords = 720, downAPoint = 0.003f;

    private readonly GroundScene scene = new(Ui.IsUpright ? upright : !Ui.IsLow ? wide
        : low with { Shift = low.Shift + new Vector2(0, Math.Max(0, roomForWords - Ui.Size.Y) * downAPoint) });
    private readonly Element cloth = new();
    private readonly Text occasion = new(Font.Bold15), title = new(Font.Head66) { IsName = true }, about = new(Font.Text20, lines: 2);
    private readonly Element words, tickets;

    public HomeGround()
    {
        Clips = true;
        var (left, top) = Ui.IsUpright || Ui.IsLow ? (24, 12) : (32, 20);
        Add([scene, tickets = new Drawing(PaintTickets), cloth.At(left: left, top: 0)]);
        Add(words = new Column { occasion, title, about }.At(left + PennantWidth + 24, top, Ui.IsUpright ? 20 : 440));
        if (Ui.IsUpright || Ui.IsLow) about.Font = Font.Text17;
        else title.MaxWidth = about.MaxWidth = besideSpeech;
        scene.Turned += () => words.Theme = scene.IsDark ? Theme.On(Palette.Night) : Theme.Paper;
    }

    /// <summary>Nothing lies over the stands.</summary>
    public bool ShowsTickets
    {
        set => tickets.Visible = value;
    }

    private static float PennantWidth => Ui.IsUpright || Ui.IsLow ? 104 : 124;

    private static DateTime Today => DateManager.gameDate;

    private GroundDay? Day { get; set; }

    public void Show(Club club)
    {
        Day = GroundDay.Of(club, Today, GroundDay.HourOf(club, Today));
        scene.Show(Day);
        var game = GameController.Instance;
        var match = game is { _matchDay: true } ? game._todaysFixture : FixtureManager.GetNextFixtureForClub(club);
        var opponent = match?.GetOpponentOf(club);
        var isSummer = club is { _currentLeague.IsBetweenSeasons: true, LastSeason.Played: > 0 } && Today.Month == 6;
        cloth.Replace([new Pennant(isSummer ? club : opponent ?? club, PennantWidth, PennantWidth * 1.36f)]);
        if (isSummer) LookBackOnSeason(club, club.LastSeason);
        else if (match is null || opponent is null) LookBack(club);
        else if ((match._matchDate.Date - Today.Date).Days is > quietDays and var days)
            (occasion.Value, title.Value, about.Value) = (
                Texts.Get(club.IsChampion ? "UI_Champions" : Today.Month is 6 or 7 ? "UI_BetweenSeasons" : "UI_NoMatchForLong"),
                Texts.Get("UI_QuietDays", days), Texts.Get("UI_UntilYouMeet", opponent._clubName));
        else (occasion.Value, title.Value, about.Value) = (match.GetTitle(), opponent._clubName, Announce(match, club));
        Prepare(club);
    }

    /// <summary>Nobody plays, so it is still the last thing to speak of.</summary>
    private void LookBackOnSeason(Club club, LastSeason last)
    {
        var league = CompetitionManager.GetCompetitionName(CompetitionManager.GetLeague(club._countryID, last.Tier)?._compID);
        occasion.Value = $"{league} · {Texts.Get("UI_LastSeason")}";
        title.Value = Texts.Get(last.Place == 1 ? "UI_Champions" : club.GetTier(false) < last.Tier ? "UI_WentUp"
            : club.GetTier(false) > last.Tier ? "UI_WentDown" : "UI_SeasonIsOver");
        about.Value = Texts.Get("UI_PlaceAndPoints", Club.GetPositionString(last.Place), last.Points);
    }

    /// <summary>After the last match: how it has ended.</summary>
    private void LookBack(Club club)
    {
        if (club._currentLeague is not { _compID: { } league } table || !table.AllPlayed())
            (occasion.Value, title.Value, about.Value) = ("", Texts.Get("UI_NoNextMatch"), "");
        else if (FixtureManager.GetPlayoffAhead(club) is { } next)
            (occasion.Value, title.Value, about.Value) = (CompetitionManager.GetCompetitionName(next._compID),
                CompetitionManager.GetRoundName(next._compID, next._round), Locale.ShortDate(next._matchDate));
        else
            (occasion.Value, title.Value, about.Value) = (CompetitionManager.GetCompetitionName(league),
                Texts.Get(club.IsChampion ? "UI_Champions" : "UI_SeasonIsOver"),
                Texts.Get("UI_PlaceAndPoints", club.GetCurrentPositionString(), club._leagueInfo.points));
    }

    /// <summary>The rest of the day passes over the ground; where a picture is missing, it passes without.</summary>
    public void PassEvening(float seconds)
    {
        if (Day is not { Hour: < DayHour.Night } today) return;
        scene.PassTo(today with { Hour = DayHour.Evening }, seconds / 2,
            () => scene.PassTo(today with { Hour = DayHour.Night }, seconds / 2, () => { }));
    }

    /// <summary>A new morning, with the seats that were sold meanwhile.</summary>
    public void PassTo(Club club, float seconds)
    {
        var morning = GroundDay.Of(club, Today, GroundDay.HourOf(club, Today));
        scene.PassTo(morning, seconds, () => { });
    }

    /// <summary>Tonight and tomorrow are painted while nobody waits for them.</summary>
    private void Prepare(Club club)
    {
        var tomorrow = Today.AddDays(1);
        scene.Prepare(Day! with { Hour = DayHour.Evening }, Day with { Hour = DayHour.Night },
            GroundDay.Of(club, tomorrow, GroundDay.HourOf(club, tomorrow)));
    }

    internal static string Announce(Fixture match, Club club)
    {
        var (isHome, hour) = (match._homeTeam == club && !match.IsOnNeutralGround, Locale.Time(match.KickOff));
        if (match._matchDate.Date == Today.Date) return Texts.Get(isHome ? "UI_TheyAreHere" : "UI_TheyAwaitYou", hour);
        var day = (match._matchDate.Date - Today.Date).Days < 7
            ? Locale.OnWeekday(match._matchDate) : Locale.OnDay(match._matchDate);
        return Texts.Get(match.IsOnNeutralGround ? "UI_YouMeet" : isHome ? "UI_TheyCome" : "UI_YouTravel", day, hour);
    }

    /// <summary>How many seats are sold, over the stands that they belong to.</summary>
    private void PaintTickets(Canvas canvas, Rect box)
    {
        if (Day is not { Seats: { Sold: > 0 } seats } day) return;
        var (isThere, match) = (day.IsMatchOn, GroundDay.NextAtHome(MyClub!, Today));
        var isNext = match is not null && match == FixtureManager.GetNextFixtureForClub(MyClub!);
        var first = Pin(0, default, isThere ? Texts.Get("UI_InTheirSeats", Locale.Number(seats.Sold))
            : Texts.Get(isNext ? "UI_SeatsSold" : "UI_SeatsSoldAgainst", Locale.Number(seats.Sold), Locale.Number(seats.All),
                match?._awayTeam?._clubName));
        if (seats.Visitors > 0 && match?._awayTeam is { } visitors)
            Pin(2, first, Texts.Get(isThere ? "UI_CameWith" : "UI_SoldToVisitors", Locale.Number(seats.Visitors), visitors._clubName));

        // Beside the one before, if they would lie on each other.
        Rect Pin(int side, Rect before, string text)
        {
            if (StadiumModel.RoofOf(day.Plan, side) is not { } roof || scene.PlaceOf(roof) is not { } tip) return before;
            var label = TextBlock.Set([new(text)], Font.Bold14);
            var (ground, ink) = scene.IsDark ? (Palette.Night, Palette.NightText) : (Palette.Sheet, Palette.Ink);
            var sheet = new Rect(tip.X - label.Width / 2 - 12, tip.Y - 40, label.Width + 24, 32);
            if (sheet.Touches(before)) sheet = sheet with { X = before.Right + 8 };
            sheet = sheet with { X = Math.Min(sheet.X, box.Width - sheet.Width - 8) };
            canvas.Fill(sheet, ground, 4);
            canvas.FillShape(Shape.Polygon(tip - new Vector2(7, 9), tip + new Vector2(7, -9), tip - new Vector2(0, 2)), ground);
            canvas.Write(label, sheet, ink, TextAlign.Centre);
            return sheet;
        }
    }
}
