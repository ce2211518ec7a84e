namespace Pitchvane.Game;

/// <summary>The next match on its pitch, the club's form, and the button that lets the days pass.</summary>
public sealed class NextMatchCard : Element
{
    private const int formLength = 5;

    private static readonly Color stripe = Color.Hex(0x15382B);

    private readonly Text heading = new(Font.Caption), ground = new(Font.Caption, align: TextAlign.Right);
    private readonly Text home = new(HomeCards.IsLow ? Font.Head28 : Font.Head34, align: TextAlign.Right, lines: 2);
    private readonly Text away = new(HomeCards.IsLow ? Font.Head28 : Font.Head34, lines: 2);
    private readonly Text homePlace = new(Font.Text15, align: TextAlign.Right), awayPlace = new(Font.Text15);
    private readonly ClubBadge homeBadge = new(HomeCards.IsLow ? 64 : 92), awayBadge = new(HomeCards.IsLow ? 64 : 92);
    private readonly Row form = new(gap: 4);
    private readonly Element teams;
    private readonly Label nothing = new("UI_NoNextMatch", Font.Head28, align: TextAlign.Centre);
    private readonly Button advance;

    public NextMatchCard(Action pressed)
    {
        (Clips, Corner, Theme, MinHeight) = (true, 4, Theme.Night with { Sheet = Palette.PitchDeep }, 160);
        advance = new Button("UI_NextDay", pressed, ButtonStyle.Main, size: HomeCards.IsLow ? ButtonSize.Normal : ButtonSize.Large, iconAfter: "play");
        if (Ui.IsUpright)
        {
            (Padding, Gap) = (20, 12);
            (heading.TextAlign, home.TextAlign, away.TextAlign) = (TextAlign.Centre, TextAlign.Centre, TextAlign.Centre);
            teams = new Column(gap: 2) { home, new Label("UI_Versus", Font.Head28, Palette.Lime, TextAlign.Centre), away };
            form.Justify = Justify.Centre;
            Add([heading.Soft(), nothing, teams, form, advance]);
            return;
        }
        (Padding, Gap) = ((18, 22), 8);
        teams = new Grid([Length.Rest, Length.Auto, Length.Auto, Length.Auto, Length.Rest], gap: 30, align: Align.Centre, grow: 1)
        {
            new Column { home, homePlace.Soft() }, homeBadge, new Label("UI_Versus", Font.Head34, Palette.Lime), awayBadge, new Column { away, awayPlace.Soft() },
        };
        Add([new Row(gap: 16) { heading.Soft().Grow(), ground.Soft() }, nothing.Grow(), teams, new Row { form, new Spacer(), advance }]);
    }

    protected override bool IsSolid => true;

    public void Show(Club? club, bool mailWaits)
    {
        var game = GameController.Instance;
        var isMatchDay = game is { _matchDay: true };
        var playsToday = isMatchDay || FixtureManager.PlaysToday(club);
        advance.Caption = mailWaits ? "UI_AnswerFirst" : playsToday ? "UI_ToTheMatch" : "UI_NextDay";
        form.Replace(club?._currentLeague is null ? [] : club.GetMatchHistory(formLength).Replace(" ", "").Select(x => new FormSlot(x)));
        var fixture = isMatchDay ? game!._todaysFixture : club is null ? null : FixtureManager.GetNextFixtureForClub(club);
        (teams.Visible, nothing.Visible) = (fixture is not null, fixture is null);
        if (fixture is null)
        {
            heading.Value = ground.Value = "";
            return;
        }
        var competition = CompetitionManager.GetCompetitionName(fixture._compID);
        var round = CompetitionManager.GetRoundName(fixture._compID, fixture._round);
        heading.Value = Texts.Get("UI_NextMatchOf", round.Length == 0 ? competition : $"{competition} · {round}")
            + $" · {Locale.ShortDateWithWeekday(fixture._matchDate)}";
        ground.Value = Texts.Get(fixture._homeTeam == club ? "UI_AtHome" : "UI_AwayAt", fixture._homeTeam?.GetGroundName() ?? "");
        Show(fixture._homeTeam, home, homePlace, homeBadge, fixture);
        Show(fixture._awayTeam, away, awayPlace, awayBadge, fixture);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.PitchDeep, Corner);
        if (Ui.IsUpright) return;
        var field = new Rect(0, 20, box.Width, box.Height - 40);
        for (var i = 0; i < 8; i += 2) canvas.Fill(new Rect(field.X + field.Width / 8 * i, field.Y, field.Width / 8, field.Height), stripe);
        var chalk = Color.White.Fade(0.16f);
        canvas.Line(field.Centre.X, field.Y, field.Centre.X, field.Bottom, chalk, 2);
        canvas.Ring(field.Centre, Math.Min(70, field.Height * 0.4f), chalk, 2);
    }

    /// <summary>A league place says something only against clubs of the same league, and once they have played.</summary>
    private static void Show(Club? club, Text name, Text place, ClubBadge badge, Fixture fixture)
    {
        badge.Visible = club is not null;
        name.Value = club?._clubName ?? "";
        place.Value = "";
        if (club is null) return;
        badge.SetBadge(club);
        if (fixture._fixtureType == FixtureType.League && club._leagueInfo.played > 0)
            place.Value = Texts.Get("UI_PlaceAndPoints", club.GetCurrentPositionString(), club._leagueInfo.points);
    }
}
