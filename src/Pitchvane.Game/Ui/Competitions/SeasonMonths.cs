using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The months of a club's season as cards, and the match that comes next.</summary>
internal static class SeasonMonths
{
    private const float rowHeight = 48, circle = 100;

    /// <summary>Won, drawn, lost; before the first match last season's.</summary>
    public static Row Record(Club club, List<Fixture> season)
    {
        var played = season.Where(x => x._played).ToLookup(x => MatchOutcome.Of(x, club));
        var last = played.Count == 0 && club._currentLeague is { IsBetweenSeasons: true } ? club.LastSeason : null;
        return new Row(gap: 8)
        {
            last is null ? null : new Label("UI_LastSeason").Soft(),
            Count("UI_WonCount", 1, last?.Won), Count("UI_DrawnCount", 0, last?.Drawn), Count("UI_LostCount", -1, last?.Lost),
        };

        RulePlate Count(Phrase caption, int outcome, int? before) =>
            new(Texts.Get(caption, before ?? played[outcome].Count()), MatchOutcome.Colour(outcome), Font.Head20, height: 36)
            { Padding = (0, 12) };
    }

    public static Card Month(Club club, List<Fixture> season, int month)
    {
        var matches = season.FindAll(x => x._matchDate.Month == month);
        var next = FixtureManager.GetNextFixtureForClub(club);
        return new Card(padding: 0, gap: 0, grow: 1)
        {
            new Row(padding: (12, 16), fill: Theme.Paper.SheetAlt) { new Text(Locale.Month(month), Font.Head22).Grow() },
            matches.Count == 0 ? new Label("UI_NoFixtures").Soft().Padding(16)
                : new ScrollArea { matches.SelectMany(x => Match(x, club, x == next)) },
        };
    }

    /// <summary>The next opponent as a poster.</summary>
    public static Column? Next(Club club)
    {
        if (FixtureManager.GetNextFixtureForClub(club) is not { } match) return null;
        var opponent = match.GetOpponentOf(club);
        var place = Texts.Get(match.GetPlaceFor(club));
        return new Column(width: 300, fill: Palette.PitchDeep)
        {
            new Layers(grow: 1, fill: Palette.Pitch)
            {
                new Drawing(PaintPitch).At(0, 0, 0, 0), new Text(When(match), Font.Head20, Color.White, TextAlign.Centre).At(0, 14, 0),
                new ClubBadge(opponent, 130).Centred(Length.Part(0.5f), Length.Part(0.56f)),
            }.Clip(),
            new Column(gap: 4, padding: (14, 18))
            {
                new Text(opponent?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Head28) { IsName = true },
                new Text($"{place} · {CompetitionManager.GetCompetitionName(match._compID)}").Soft(),
            },
        }.In(Theme.Night);
    }

    private static void PaintPitch(Canvas canvas, Rect box)
    {
        var (centre, chalk) = (new Vector2(box.Width / 2, box.Height * 0.56f), Color.White.Fade(0.45f));
        for (var x = 0f; x < box.Width; x += 100) canvas.Fill(new(x, 0, 50, box.Height), Color.White.Fade(0.05f));
        canvas.Line(centre.X, 50, centre.X, centre.Y - circle, chalk, 2);
        canvas.Line(centre.X, centre.Y + circle, centre.X, box.Height, chalk, 2);
        canvas.Ring(centre, circle, chalk, 2);
    }

    private static string When(Fixture match)
    {
        var days = (match._matchDate.Date - DateManager.gameDate.Date).Days;
        return days == 0 ? Texts.Get("UI_Today")
            : $"{Locale.Weekday(match._matchDate)} · {(days == 1 ? Texts.Get("UI_Tomorrow") : Texts.Get("UI_InDays", days))}";
    }

    private static IEnumerable<Element> Match(Fixture match, Club club, bool isNext)
    {
        var opponent = match.GetOpponentOf(club);
        var isLeague = match._fixtureType == FixtureType.League;
        var about = match.WentToPenalties() ? Scoreline.OfKicks(match, club) : match.GetTitle();
        var outcome = match._played ? MatchOutcome.Colour(MatchOutcome.Of(match, club)) : default;
        yield return new Line();
        yield return new Tile(() => Destinations.Go(new Way(Destination.Squad, Club: opponent)), gap: Ui.Size.X < 1500 ? 6 : 10,
            padding: (0, Ui.Size.X < 1500 ? 8 : 12), height: rowHeight)
        {
            new Column(width: 30)
            {
                new Text($"{match._matchDate.Day}", Font.Head20), new Text(Locale.ShortWeekday(match._matchDate), Font.Text12).Soft(),
            },
            new ClubBadge(opponent, 28),
            new Column(grow: 1)
            {
                new Text(opponent?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Bold15),
                new Row(gap: 5)
                {
                    match.WentToPenalties() ? new CompetitionBadge(match._compID ?? "", 16) : null,
                    new Text(about, Font.Text12, isLeague ? null : Palette.Bad) { IsSoft = isLeague, IsName = true, Grow = 1 },
                },
            },
            new Label(match.GetPlaceFor(club), Font.Text14).Soft(),
            match._played ? new RulePlate(Scoreline.OfPlay(match, club), outcome, Font.Head17, width: 48, height: 28) : null,
        }.With(x => x.Background = isNext ? Palette.Lime.Fade(0.3f) : null);
    }
}
