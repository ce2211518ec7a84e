namespace Pitchvane.Game;

public sealed partial class HalfTimePanel
{
    private const float statisticsWidth = 400, figureWidth = 310;
    private const int beforeShootout = 4, firstKickers = 5;

    /// <summary>From the warmest words to the harshest.</summary>
    private static readonly string[] moods = ["morale-very-happy", "morale-happy", "morale-unhappy", "morale-very-unhappy"];

    private readonly StandingFigure figure = new() { Top = 16 };
    private readonly List<SpokenAnswer> answers = [];
    private Bar effect = null!;

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        var side = engine.GetTeam(fixture._homeTeam == club ? 0 : 1);
        var figures = new MatchDisplayPanel_Stats { Gap = Ui.IsUpright || IsLow ? 3 : 12 };
        figures.SetEngine(engine);
        figures.ChangesMade();
        var statistics = new Card(Break == 1 ? "UI_FirstHalf" : "UI_Figures") { figures.Grow().Margin(new Sides(Top: 8)) };
        var staff = new Row(gap: 16, align: Align.Stretch)
        {
            main?.From == assistant?.From ? null : Card(assistant, "Assistant Manager"), Card(sportsScientist, "SportsScientist"),
        };
        staff.Visible = staff.Children.Count > 0;
        var floor = talk is null ? BeforeTheRestart() : Speech();
        yield return new MatchHeader(fixture, engine.HomeGoals, engine.AwayGoals, MatchTime.Breaks[Break]);
        yield return new SquadStrip(side, atHome: fixture._homeTeam == club);
        yield return Ui.IsUpright
            ? new ScrollArea(gap: 16, padding: 16) { statistics, staff, floor.Least(height: 330) }
            : new Row(gap: 16, padding: new Sides(24, 16, 24, 24), align: Align.Stretch, grow: 1)
            {
                statistics.Width(statisticsWidth), new Column(gap: 16, grow: 1) { staff, floor },
            };
    }

    /// <summary>Null for somebody whom the club does not have.</summary>
    private HalfTimeMsg? Card(StaffRemark? remark, Phrase role) => remark is null ? null : InTurn(new HalfTimeMsg(remark, role));

    /// <summary>Somebody says how he sees it; then the match goes on.</summary>
    private Card BeforeTheRestart()
    {
        if (main is not null) figure.Avatar.Show(Person.Of(main.From));
        figure.Avatar.Speak(main is not null);
        return new Card(padding: 0, gap: 0, grow: 1)
        {
            new Row(align: Align.Stretch, grow: 1)
            {
                main is null ? null : Portrait(),
                new Column(gap: 12, padding: 28, grow: 1)
                {
                    new Row(gap: 10, align: Align.Baseline)
                    {
                        new Text(main?.From._name ?? "", Font.Head28) { IsName = true },
                        new Text(main is null ? "" : Utils.GetRoleString(main.From, true), Font.Text15).Soft(),
                    }.Shown(main is not null),
                    new Text(main?.Words ?? "", PressRoom.Statement, lines: 0),
                    Break == beforeShootout ? new Text(NameKickers(), Font.Bold17, lines: 0) : null, new Spacer(),
                    new Row(gap: 12, justify: Justify.End, wraps: true)
                    {
                        DataManager.CurrentUser is { InBoardroom: true } && Match!.MayChange
                            ? new Button("UI_MakeChanges", OnChanges, size: ButtonSize.Large) : null,
                        new Button("UI_SecondHalf", OnResume, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right"),
                    },
                },
            },
        };
    }

    private string NameKickers()
    {
        var kickers = engine.GetKickers(Today!._homeTeam == MyClub ? 0 : 1).Take(firstKickers);
        return Texts.Get("UI_FirstKickers", Locale.List(kickers.Select(x => x._playerName)));
    }

    private Card Speech()
    {
        figure.Avatar.Show(Person.Of(DataManager.CurrentUser!));
        figure.Avatar.Speak(false);
        answers.Clear();
        answers.AddRange(talk!.GetOpenings().Select((x, i) => new SpokenAnswer(Texts.Get(x), () => OnOpen(i), moods[i])));
        return new Card(padding: 0, gap: 0, grow: 1)
        {
            new Row(align: Align.Stretch, grow: 1)
            {
                Ui.IsUpright ? null : Portrait(),
                new Column(gap: IsLow ? 6 : 10, grow: 1,
                    padding: Ui.IsUpright ? 18 : IsLow ? new Sides(12, 12, 20, 12) : new Sides(12, 18, 24, 22))
                {
                    new TalkSteps(0),
                    new Row(gap: 16)
                    {
                        new Label("UI_TalkQuestion", Font.Head28).Grow(), new Label("UI_TalkEffect", Font.Text14).Soft(),
                        (effect = new Bar(0, Palette.Lime, 8, 150)),
                    },
                    answers,
                },
            },
        };
    }

    private Element Portrait()
    {
        figure.Units = Ui.IsUpright ? 330 : 240;
        return new Element { figure.At(0, 0, 0, 0) }.Width(figureWidth).Clip();
    }

    private void ShowEffect(int answer)
    {
        foreach (var words in answers) words.Interactable = false;
        answers[answer].Selected = true;
        figure.Avatar.SpeakPress(true);
        effect.GoTo(talk!.Impact / TeamTalk.MostImpact);
    }
}
