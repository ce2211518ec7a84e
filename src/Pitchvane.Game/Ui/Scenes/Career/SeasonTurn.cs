using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The last day of a season that ends in another league: the rows settle, and the club's badge crosses the line.</summary>
internal sealed class SeasonTurn : CareerMoment
{
    private const float rowHigh = 60, gap = 24, top = 140, rowsAt = 0.5f, stand = 606, nearRow = 50;
    private const int rowsShown = 7;

    private static readonly Color paperRule = Color.Hex(0xDDD5C3), ray = Color.Hex(0xE8DCBC),
        risen = Color.Hex(0x1E8A4C), fallen = Color.Hex(0xD8604F);

    private readonly Club club;
    private readonly bool isUp;
    private readonly List<Club> after, before;
    private readonly League league;
    private readonly int line, first;
    private readonly float cross, settled, glide;
    private CrowdRows? crowd;
    private PaperShower? paper;

    /// <param name="pay">What the user gets for it.</param>
    public SeasonTurn(Club club, League league, bool isUp, int pay, bool isOver, Action goOn)
        : base(3.4f, isUp ? 1.9f : 2.3f, isOver, isUp
            ? [(rowsAt, SFX.Panelshoosh), (1.75f, SFX.GoalCheer), (2.6f, SFX.itemunlock)]
            : [(rowsAt, SFX.Panelshoosh), (1.4f, SFX.CrowdDisappointed2), (2.4f, SFX.RepReduction)])
    {
        (this.club, this.league, this.isUp) = (club, league, isUp);
        (cross, settled, glide) = isUp ? (1.3f, 1.9f, 0.9f) : (1.4f, 2.3f, 1.1f);
        after = league.GetLeagueTable();
        var lastDay = FixtureManager.GetLastXFixturesForClubAndCompetition(club._clubID, league._compID!, 1) is [{ } last]
            ? FixtureManager.GetFixturesForCompetitionForDate(league._compID!, last._matchDate) : [];
        before = league.GetTableBefore(lastDay);
        var places = isUp ? league._automaticPromotion : after.Count - league._automaticRelegation;
        first = Math.Clamp(places - rowsShown / 2, 0, Math.Max(0, after.Count - rowsShown));
        line = places - first;
        var next = league.GetNextLeague(after.IndexOf(club) + 1, isUp);
        NextName = next is null ? "" : CompetitionManager.GetCompetitionName(next._compID);
        SetBand(club, $"{CompetitionManager.GetCompetitionName(league._compID)} · {Club.GetPositionString(after.IndexOf(club) + 1)}",
            NextName.Length > 0 ? Phrase.Plain(Texts.Get("UI_NextSeasonIn", NextName)) : "UI_OutOfTheLeagues",
            pay == 0 ? null : new Row(gap: 8) { new Icon("coins", 28, Palette.Warn), new Text($"+{Locale.Number(pay)}", Font.Head34) },
            isUp ? "UI_OpenTheGates" : "UI_GoHome", goOn);
    }

    /// <summary>Room for three rows of people below the table.</summary>
    protected override float High => 770;

    private string NextName { get; }

    private float Line => top + line * rowHigh + gap / 2;

    /// <summary>The window's left edge, in units.</summary>
    private float Edge => Middle - Stage.Width / 2 / Unit;

    private static float BadgeSize => Ui.IsUpright ? 180 : 300;

    private float RowWide => Math.Min(880, Stage.Width / Unit - BadgeSize - 150);

    protected override void Prepare()
    {
        var (colour1, colour2) = club.Colours;
        var mood = isUp ? ClipTerrace.Mood.Glad : ClipTerrace.Mood.Sad;
        crowd = new(new MatchKit { color1 = colour1, color2 = colour2 }, mood, 14 * Unit, 0.3f);
        if (isUp) paper = new(160, new(Stage.Width / 2, 0, Stage.Width / 2, At(0, Line).Y), colour1, colour2, Palette.Sheet);
    }

    protected override void Forget()
    {
        base.Forget();
        crowd?.Dispose();
        (crowd, paper) = (null, null);
    }

    protected override void PaintStage(Canvas canvas)
    {
        var over = Easing.Part(Now, cross, settled);
        var joy = Easing.Part(Now, settled - 0.15f, settled + 0.3f);
        var y = At(0, Line).Y;
        canvas.Fill(new(0, 0, Stage.Width, y), Palette.Paper);
        var (high, low) = Ui.IsUpright ? (Line - BadgeSize * 0.7f, Line + BadgeSize * 0.8f)
            : (Math.Max(Line - BadgeSize * 0.56f, BadgeSize * 0.52f), Line + BadgeSize * 0.62f);
        var way = isUp ? Easing.Back(over) : Easing.Both(over);
        var badge = At(Edge + Stage.Width / Unit - BadgeSize / 2 - 70, isUp ? float.Lerp(low, high, way) : float.Lerp(high, low, way));
        if (isUp) PaintRays(canvas, badge, joy, y);
        var fans = new Rect(0, At(0, stand).Y, Stage.Width, Stage.Height - At(0, stand).Y);
        crowd!.Paint(canvas, fans, nearRow * Unit, Now, isUp ? joy * (1 - Easing.Part(Now, 2.6f, 3.4f)) : 0);
        canvas.Fill(fans, Night.Fade(isUp ? float.Lerp(0.72f, 0.3f, joy) : float.Lerp(0.5f, 0.76f, joy)));
        if (!isUp && Now > cross) Rain.Paint(canvas, new(0, y, Stage.Width, Stage.Height - y), 90, Now, Color.Hex(0xAAC8BE).Fade(0.5f));
        canvas.Fill(new(0, y - 4, Stage.Width, 8), isUp ? club.Colours.Second : Palette.Bad);
        Write(canvas, Now < settled ? Texts.Get("UI_TheLastDay") : Texts.Get(isUp ? "UI_ClubIsUp" : "UI_ClubIsDown", club._clubName),
            new(Edge + 62, Ui.IsUpright ? Math.Min(30, Line - BadgeSize * 1.25f - 80) : 30), Stage.Width / Unit - 124, 62, Palette.Ink);
        foreach (var row in after.OrderBy(x => x == club)) PaintRow(canvas, row, joy);
        paper?.Paint(canvas, Now - 1.75f);
        var turn = isUp ? MathF.Sin(Easing.Part(Now, cross, settled + 0.4f) * MathF.Tau) * 4 : 9 * way;
        canvas.Save();
        canvas.Turn(turn, badge.X, badge.Y);
        canvas.SaveFaded(isUp ? 1 : 1 - 0.45f * joy);
        ClubBadge.Draw(canvas, Rect.Around(badge, BadgeSize * Unit, BadgeSize * Unit), club);
        canvas.Restore();
        canvas.Restore();
        PaintLeagues(canvas);
    }

    private void PaintRays(Canvas canvas, Vector2 from, float joy, float floor)
    {
        if (joy <= 0) return;
        canvas.Save();
        canvas.Clip(new Rect(0, 0, Stage.Width, floor));
        for (var i = 0; i < 14; i++)
        {
            var (angle, reach) = (i * MathF.PI / 7 + 0.1f * Now, Easing.Out(joy) * (i % 2 == 0 ? 250 : 300) * Unit);
            canvas.FillShape(Shape.Polygon(from, from + Way(angle) * reach, from + Way(angle + 0.2f) * reach), ray);
        }
        canvas.Restore();

        static Vector2 Way(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
    }

    /// <summary>Whoever moves furthest starts first.</summary>
    private float PlaceOf(Club row)
    {
        var (was, now) = (before.IndexOf(row) - first, after.IndexOf(row) - first);
        var start = rowsAt + 0.035f * Math.Max(0, 6 - Math.Abs(was - now));
        return float.Lerp(was, now, Easing.Both(Easing.Part(Now, start, rowsAt + 0.21f + glide)));
    }

    private void PaintRow(Canvas canvas, Club row, float joy)
    {
        var place = PlaceOf(row);
        if (place is < -0.5f or > rowsShown - 0.5f) return;
        var y = top + place * rowHigh + gap * Math.Clamp(place - line + 1, 0, 1);
        var (isOurs, x) = (row == club, Edge + 64);
        var (ground, ink) = (isOurs ? Color.Lerp(club.Colours.First, Color.Grey, isUp ? 0 : 0.5f * joy) : default,
            y + rowHigh / 2 > Line ? Palette.NightText : Palette.Ink);
        if (isOurs) ink = Palette.TextOn(ground);
        if (isOurs) canvas.Fill(Box(x, y + 2, RowWide, rowHigh - 6), ground, 4);
        else canvas.Fill(Box(x, y + rowHigh - 1, RowWide, 1), y > Line - rowHigh / 2 ? Palette.NightRule : paperRule);
        Write(canvas, $"{(int)MathF.Round(place) + first + 1}", new(x + 14, y + 12), 40, 28, ink, TextAlign.Centre);
        ClubBadge.Draw(canvas, Box(x + 72, y + 10, 38, 38), row);
        Write(canvas, row._clubName, new(x + 130, y + 14), RowWide - 280, 24, ink);
        var moved = before.IndexOf(row) - after.IndexOf(row);
        if (moved != 0 && Now > rowsAt + 0.25f)
        {
            var (tip, foot) = moved > 0 ? (24, 38) : (38, 24);
            Fill(canvas, isOurs ? ink : moved > 0 ? risen : fallen, new(x + RowWide - 140, y + foot), new(x + RowWide - 124, y + foot),
                new(x + RowWide - 132, y + tip));
        }
        Write(canvas, $"{row._leagueInfo.points}", new(x + RowWide - 100, y + 10), 70, 32, ink, TextAlign.Right);
    }

    private void PaintLeagues(Canvas canvas)
    {
        var name = CompetitionManager.GetCompetitionName(league._compID);
        var x = Edge + 64 + RowWide + 16;
        Write(canvas, isUp ? NextName : name, new(x, Line - 30), 240, 20, Palette.InkSoft);
        Write(canvas, isUp ? name : NextName, new(x, Line + 8), 240, 20, Palette.NightSoft);
    }

    private void Write(Canvas canvas, string words, Vector2 at, float width, float size, Color colour, TextAlign align = TextAlign.Left)
    {
        var font = Font.Head28 with { Size = size * Unit, LineHeight = size * 1.15f * Unit, Spacing = size * 0.02f * Unit };
        var place = Box(at.X, at.Y, width, size * 1.15f);
        canvas.Write(TextBlock.Fit([new(words)], font, place.Width, 1), place, colour, align);
    }
}
