using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class SquadPreviewPanel
{
    private const int form = 6, men = 11;
    private const float mostOfPitch = 506, besidePitch = 336;

    /// <summary>For the referee, between the two sides.</summary>
    private const float between = 92;

    private static readonly GroundCamera fromThePitch = new(0, 7.5f, 56, 39, new(0, 0.115f), Beyond: 20);

    private static readonly Color plate = Color.Hex(0x0B1714);

    private static readonly Appearance referee =
        new() { Face = 4, SkinColor = 1, HairStyle = 6, HairColor = 5, FacialHair = Appearance.None, Accessory = Appearance.None };

    private NewsBar newsBar = null!;

    protected override Element Layout()
    {
        var (home, away) = (Today._homeTeam!, Today._awayTeam!);
        newsBar = new NewsBar();
        var start = new Button("UI_StartMatch", MatchDayScene.StartMatch, ButtonStyle.Main,
            size: ButtonSize.Large, iconAfter: "chevron-right").Height(62);
        return new Column(fill: Theme.Night.Sheet)
        {
            MatchBand.Before(Today, (Rating(home), Rating(away))),
            Ui.IsUpright
                ? new ScrollArea
                {
                    Halfway(740), new Row(align: Align.Stretch, height: 270) { Manager(home, isHome: true).Grow() },
                    new Row(align: Align.Stretch, height: 270) { Manager(away, isHome: false).Grow() },
                }
                : new Column(grow: 1)
                {
                    Halfway(Math.Min(mostOfPitch, Ui.Size.Y - besidePitch)),
                    new Row(align: Align.Stretch, grow: 1)
                    {
                        Manager(home, isHome: true).Grow(),
                        new Column(gap: 12, padding: (12, 16), width: Ui.Size.X < 1400 ? 320 : 360, fill: plate)
                        {
                            new SidesOnBoard(Today).Grow(), start,
                        },
                        Manager(away, isHome: false).Grow(),
                    },
                },
            Ui.IsUpright ? start.Margin((12, 20)) : null, newsBar,
        }.In(Theme.Night);
    }

    protected override void Fill() => newsBar.Show(NewsBarTexts.GetTransferMessages());

    private static RatingColour Rating(Club club) =>
        Ui.IsUpright ? new(TeamSheet.Rate(SquadOf(club)), Font.Head22, 40, 32) : new(TeamSheet.Rate(SquadOf(club)), Font.Head34, 56, 48);

    private static MatchSquad SquadOf(Club club) => club._squadController._matchSquad;

    /// <summary>In the light of the hour; upright one side stands before the other.</summary>
    private Layers Halfway(float height)
    {
        var place = Ui.IsUpright ? (Ui.Size.X - 12) / men : (Ui.Size.X - between) / (2 * men);
        var sideHeight = Ui.IsUpright ? height / 2 - 78 : height;
        var (home, away) = (new SideInLine(SquadOf(Today._homeTeam!), true, place, sideHeight),
            new SideInLine(SquadOf(Today._awayTeam!), false, place, sideHeight));
        return new Layers(height: height)
        {
            Ui.IsUpright ? new Element { Background = Palette.Pitch } : Ground(),
            new Column(gap: 2, padding: new Sides(40, Ui.IsUpright ? 58 : Ui.IsLow ? 4 : 12, 40, Ui.IsLow ? 4 : 10), align: Align.Centre,
                fill: plate.Fade(0.66f))
            {
                new Text(Stakes.Headline(Today, MyClub!), Ui.IsUpright || Ui.IsLow ? Font.Head38 : Font.Head66,
                    Color.White, TextAlign.Centre, lines: 2),
                new Text(Stakes.Circumstances(Today, MyClub!), Ui.IsLow ? Font.Text17 : Font.Text20, Color.White, TextAlign.Centre,
                    lines: 2),
            }.At(0, 0, 0),
            Ui.IsUpright
                ? new Column(justify: Justify.End) { home, away }
                : new Row(align: Align.End, justify: Justify.Between) { home, Referee(place, height), away },
            new Row(fill: plate) { new Button("UI_TeamSheet", GoToLastPanel, ButtonStyle.Quiet, "back") }.Corner(4).At(left: 16, top: 14),
        }.Clip();
    }

    private static GroundScene Ground()
    {
        var ground = new GroundScene(fromThePitch) { Margin = new(Bottom: SideInLine.NamesHeight) };
        ground.Show(GroundDay.AtKickOff(Today));
        return ground;
    }

    /// <summary>Nobody knows his name, and that is how he likes it.</summary>
    private static Element Referee(float place, float height) => new Layers(width: between, height: height)
    {
        SideInLine.Figure(Person.Of(referee, MatchKits.OfReferee()), place, between / 2, height),
        new Drawing((canvas, box) =>
        {
            var ball = new Vector2(box.Centre.X, height - SideInLine.NamesHeight - 12);
            canvas.Ellipse(Rect.Around(ball + new Vector2(4, 9), 26, 8), Color.Hex(0x06241A).Fade(0.5f));
            canvas.Disc(ball, 10, Color.White);
            canvas.Disc(ball, 3.5f, Palette.Ink);
        }),
        new Column(height: SideInLine.NamesHeight, justify: Justify.Centre, fill: plate)
        {
            new Label("UI_Referee", Font.Text14, align: TextAlign.Centre).Soft(),
        }.At(0, default, 0, 0),
    };

    private Layers Manager(Club club, bool isHome)
    {
        var squad = SquadOf(club);
        var boss = squad._manager ?? club.GetAssistantManager();
        var cloth = MatchColours.ClothOf(club, isHome);
        var figure = new StandingFigure { Units = 300, Top = 26, Facing = isHome ? 14 : -14 };
        if (boss is not null) figure.Avatar.Show(Person.Of(boss).Before(cloth.Ground));
        Element[] parts =
        [
            new Layers(width: Ui.Size.X < 1400 && !Ui.IsUpright ? 150 : 196)
            {
                new Drawing((canvas, box) => cloth.Draw(canvas, box, isUnderWords: true)), figure.Shown(boss is not null),
            }.Clip(),
            new Column(gap: Ui.IsLow ? 4 : 8, padding: (Ui.IsLow ? 8 : 12, 20), grow: 1)
            {
                new Row(gap: 3)
                {
                    new Text(boss?._name ?? "", Font.Head22) { IsName = true, Grow = 1 },
                    club.GetMatchHistory(form).Replace(" ", "").Select(x => new FormSlot(x, 22)),
                },
                new Text($"{Utils.GetFormationString(squad.GetFormation(true))} · {TacticNote.WordsOf(squad.GetPlayStyle(true))}",
                    Ui.IsLow ? Font.Text15 : Font.Text17, lines: 2).Soft(),
                new Grid([Length.Rest, Length.Rest], gap: 18, rowGap: 0) { squad._reserves.Select(x => Substitute(x, squad)) },
            },
        ];
        return new Layers { new Row(align: Align.Stretch) { isHome ? parts : parts.Reverse() } };
    }

    private static Row Substitute(Player player, MatchSquad squad) => new(gap: 8, height: Ui.IsLow ? 30 : 36)
    {
        new Text($"{ShirtNumbers.Of(player, squad)}", Font.Head17.Counting, Theme.Night.Soft, TextAlign.Right).Width(20),
        new Text(player.GetSurname()) { IsName = true, Grow = 1 },
        new Text(Player.GetExactRoleString(player._position), Font.Head14, Theme.Night.Soft), new Line().At(0, 0, 0),
    };
}
