namespace Pitchvane.Game;

public sealed partial class ScoutSearch_Panel
{
    private const float answersHeight = 272, scoutWidth = 424;

    private static readonly Font font = new(Face.Medium, 36, 44), largest = new(Face.Medium, 46, 54);

    private static readonly Dictionary<string, Phrase> questions = new()
    {
        ["positions"] = "UI_Positions",
        ["place"] = "UI_Country",
        ["league"] = "UI_League",
        ["age"] = "Aged",
        ["character"] = "UI_ViewCharacter",
        ["style"] = "UI_LikesToPlay",
        ["contract"] = "UI_Contract",
        ["deal"] = "UI_SearchDeal",
        ["fee"] = "UI_Fee",
        ["wage"] = "UI_WageAWeek",
    };

    private readonly Dictionary<string, OpenWord> words = [];
    private string question = "positions";
    private Sentence sentence = null!;
    private EuropeMap map = null!;
    private Layers answers = null!;
    private ScoutWithBag bag = null!;
    private Button search = null!;

    private static Font Large =>
        Ui.IsLow || DealRoom.IsTall ? Font.Text20 : Ui.Size is { X: >= 1800, Y: >= 1000 } ? largest : font;

    protected override Element Layout()
    {
        if (scout is null || brief is null) return new Page("UI_NewSearch", GoToLastPanel) { new Label("NoScoutEmployed", lines: 0) };
        words.Clear();
        (bag, map, answers) = (new ScoutWithBag(scout), new EuropeMap(), new Layers(fill: Palette.Ink));
        search = new Button("UI_SendScout", SearchClicked, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right");
        var said = new Layers(grow: 1)
        {
            map, new ScrollArea(padding: (20, DealRoom.IsTall ? 20 : 36)) { (sentence = new Sentence(Large, Large.LineHeight + 20)) },
        };
        var send = new Column(padding: (16, 24), fill: Palette.Sheet) { search };
        return new Column
        {
            new TitleBand("UI_NewSearch", GoToLastPanel, Texts.Get("UI_PressAWord")),
            DealRoom.IsTall
                ? new Column(grow: 1) { bag.Height(Length.Part(0.26f)), said, answers.In(Theme.On(Palette.Ink)), send }
                : new Row(align: Align.Stretch, grow: 1)
                {
                    new Column(grow: 1) { said, answers.Height(answersHeight).In(Theme.On(Palette.Ink)) },
                    new Column(width: Math.Min(scoutWidth, Ui.Size.X * 0.29f)) { bag.Grow(), send },
                },
        };
    }

    private void ShowBrief()
    {
        if (brief is not { Request: var wish } now || scout is null) return;
        sentence.Say(SearchSentence.Form, GapText.NamesIn(SearchSentence.Form).ToDictionary(x => x, x => Words(x, wish)));
        foreach (var (gap, word) in words)
        {
            word.IsOpen = gap == question;
            word.Refresh();
        }
        map.Show(wish._country);
        answers.Replace([Answers(now, wish)]);
        search.Enabled = now.IsReady;
        bag.Say(!now.IsReady ? Texts.Get("UI_ScoutAsks")
            : now.CountFindable() is > 0 and var count ? Texts.Get("UI_ScoutKnowsSome", count, Locale.Date(now.Return))
            : Texts.Get("UI_ScoutKnowsNobody"));
    }

    /// <summary>There may be several positions, so their words are made anew.</summary>
    private IReadOnlyList<Element> Words(string gap, UserPlayerSearchRequest wish) =>
        gap == "positions" ? SearchSentence.Positions(wish, said => Word(gap, () => said), Large)
        : words.TryGetValue(gap, out var known) ? [known]
        : [words[gap] = Word(gap, () => SearchSentence.Say(gap, wish))];

    private OpenWord Word(string gap, Func<string> says) => new(says, Large, () => Open(gap)) { IsOpen = gap == question };

    /// <summary>To the word that was pressed last.</summary>
    private Element Answers(SearchBrief now, UserPlayerSearchRequest wish)
    {
        var heading = new Column(gap: 10, width: DealRoom.IsTall ? Length.Auto : DealRoom.IsNarrow ? 110 : 200)
        {
            new Label(questions[question], DealRoom.IsNarrow ? Font.Head20 : Font.Head28, lines: 2),
            question == "positions" ? new Text(Texts.Get("SelectUpTo", now.MostPositions), Font.Text17, lines: 2).Soft() : null,
        };
        Element choices = question == "positions"
            ? new PositionPicker(wish._positions.Contains, OnTogglePosition, isLying: true).Least(height: DealRoom.IsTall ? 300 : 0)
            : new ScrollArea { new Row(gap: 10, wraps: true) { Options(now, wish) } }.Least(height: DealRoom.IsTall ? 120 : 0);
        return DealRoom.IsTall
            ? new Column(gap: 14, padding: 20) { heading, choices }
            : new Row(gap: 36, padding: (22, 36), align: Align.Stretch) { heading, choices.Grow() };
    }

    private IEnumerable<Element> Options(SearchBrief now, UserPlayerSearchRequest wish) => question switch
    {
        "place" => Each(SearchBrief.Countries, (x, y) => x.GoTo(y), x => PlayerInfoEntry.Flag(x, 24)),
        "league" => Each([.. Enumerable.Range(0, CompetitionManager.GetLeagueCountForCountry(wish._country) + 1)], (x, y) => x.tier = y),
        "age" => Each([0, 1, 2, 3], (x, y) => x._age = y),
        "character" => Each([0, 1, 2, 3], (x, y) => x._mentalityAtributes = y),
        "style" => Each(now.Styles, (x, y) => x.playStyle = y),
        "contract" => Each([0, 1], (x, y) => x._contractStatus = y),
        "deal" => Each([true, false], (x, y) => x._transferNotLoan = y),
        "fee" => Each(now.FeeLimits, (x, y) => x._maxPrice = y),
        _ => Each(now.WageLimits, (x, y) => x._maxWage = y),
    };

    /// <summary>Each answer is called what the sentence would say with it.</summary>
    private IEnumerable<Element> Each<T>(IReadOnlyList<T> options, Action<UserPlayerSearchRequest, T> answer,
        Func<T, Element>? mark = null)
    {
        var now = SearchSentence.Say(question, brief!.Request);
        foreach (var option in options)
        {
            var supposed = brief.Request.Copy();
            answer(supposed, option);
            var said = SearchSentence.Say(question, supposed);
            var tile = new Tile(() => Ask(x => answer(x, option)), gap: 8, padding: (0, 14), height: 40)
            {
                mark?.Invoke(option), new Text(said, Font.Bold15),
            };
            yield return said == now ? tile.Fill(OpenWord.Yellow).In(Theme.Paper).Corner(4) : tile.Fill(Color.White.Fade(0.1f)).Corner(4);
        }
    }
}
