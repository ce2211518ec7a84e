namespace Pitchvane.Game;

public sealed partial class HalfTimePanel
{
    private const int beforeShootout = 4, firstKickers = 5;

    private const float uprightRoom = 340, belowRoom = 396, leastRoom = 250, highestRoom = 504;

    /// <summary>From the warmest words to the harshest.</summary>
    private static readonly IconName[] moods = ["morale-very-happy", "morale-happy", "morale-unhappy", "morale-very-unhappy"];

    private readonly List<SpokenAnswer> answers = [];
    private HalfTimeRoom room = null!;
    private Bar effect = null!;

    private static float RoomHeight => Ui.IsUpright ? uprightRoom : Math.Clamp(Ui.Size.Y - belowRoom, leastRoom, highestRoom);

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        var atHome = fixture._homeTeam == club;
        room = new HalfTimeRoom(engine.GetTeam(atHome ? 0 : 1), atHome, Ui.Size.X, RoomHeight);
        var figures = new Column
        {
            new Row(height: 28)
            {
                new Label(Break == 1 ? "UI_FirstHalf" : "UI_Figures", Font.Head22).Grow(),
                talk is null ? null : new Button("UI_ToTheWhistle", OnSkip, ButtonStyle.Quiet, "skip", ButtonSize.Small),
            }.Margin(new Sides(Bottom: 4)),
            Duel.Of(fixture, engine.GetTeam(0)._stats, engine.GetTeam(1)._stats).Select(x => x.Height(Ui.IsLow ? 22 : 25)),
        };
        var staff = new Column(gap: 14)
        {
            Remark(main?.From == assistant?.From ? null : assistant, "Assistant Manager"), Remark(sportsScientist, "SportsScientist"),
        };
        var floor = talk is null ? BeforeTheRestart() : Speech();
        yield return MatchBand.At(engine, Break);
        yield return Ui.IsUpright
            ? new ScrollArea { room, new Column(gap: 24, padding: 20) { floor, staff, figures } }
            : new Column(grow: 1, fill: Theme.Night.Sheet)
            {
                room, new Row(gap: 24, padding: new Sides(24, Ui.IsLow ? 8 : 14, 24, 12), align: Align.Stretch, grow: 1)
                {
                    figures.Width(Ui.IsLow ? 320 : 352), floor.Grow(), staff.Width(Ui.IsLow ? 300 : 360).Shown(staff.Children.Count > 0),
                },
            };
    }

    /// <summary>Null for somebody whom the club does not have.</summary>
    private HalfTimeMsg? Remark(StaffRemark? remark, Phrase role) => remark is null ? null : InTurn(new HalfTimeMsg(remark, role));

    /// <summary>Somebody says how he sees it; then the match goes on.</summary>
    private Column BeforeTheRestart() => new(gap: 12)
    {
        main is null ? null : new Row(gap: 18)
        {
            Face(main.From).With(x => x.Shrink = 0),
            new Column(gap: 4, grow: 1)
            {
                new Row(gap: 10, align: Align.Baseline)
                {
                    new Text(main.From._name, Font.Head28) { IsName = true },
                    new Text(Utils.GetRoleString(main.From), Font.Text15).Soft(),
                },
                new Text(main.Words, Ui.IsLow ? Font.Text17 : Font.Text20, lines: 0),
            },
        },
        Break == beforeShootout ? new Text(NameKickers(), Font.Bold17, lines: 0) : null, new Spacer(),
        new Row(gap: 12, wraps: true)
        {
            DataManager.CurrentUser is { InBoardroom: true } && Match!.MayChange
                ? new Button("UI_MakeChanges", OnChanges, size: ButtonSize.Large).Height(60) : null,
            new Button("UI_ToTheWhistle", OnSkip, icon: "skip", size: ButtonSize.Large).Height(60),
            new Button("UI_SecondHalf", OnResume, ButtonStyle.Main, size: ButtonSize.Large, grow: 1, iconAfter: "chevron-right").Height(60),
        },
    };

    private static Element Face(Staff speaker)
    {
        var face = new Portrait(Ui.IsLow ? 96 : 132);
        face.Avatar.SetFromStaff(speaker);
        return face.Fill(Color.Hex(0x31574A)).Corner(4).Clip();
    }

    private string NameKickers()
    {
        var kickers = engine.GetKickers(Today!._homeTeam == MyClub ? 0 : 1).Take(firstKickers);
        return Texts.Get("UI_FirstKickers", Locale.ListWithinSentence(kickers.Select(x => x._playerName)));
    }

    private Column Speech()
    {
        answers.Clear();
        answers.AddRange(talk!.GetOpenings()
            .Select((x, i) => new SpokenAnswer(Texts.Get(x), () => OnOpen(i), moods[i], font: Font.Bold17)));
        return new Column(gap: Ui.IsLow ? 6 : 12)
        {
            new Row(gap: 12)
            {
                new TalkSteps(0).With(x => x.Grow = 1), new Label("UI_TalkEffect", Font.Text14).Soft(),
                (effect = new Bar(0, Palette.Lime, 8, 76)),
            },
            new Label("UI_TalkQuestion", Ui.IsLow ? Font.Head28 : Font.Head34),
            new Grid(Ui.IsUpright ? [Length.Rest] : [Length.Rest, Length.Rest], gap: 10, grow: 1) { answers },
        };
    }

    private void ShowEffect(int answer)
    {
        foreach (var words in answers) words.Interactable = false;
        answers[answer].Selected = true;
        effect.GoTo(talk!.Impact / TeamTalk.MostImpact);
        room.Hear(talk.Impact / TeamTalk.MostImpact);
    }
}
