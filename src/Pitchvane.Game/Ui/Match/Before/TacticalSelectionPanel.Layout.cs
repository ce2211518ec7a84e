namespace Pitchvane.Game;

public sealed partial class TacticalSelectionPanel
{
    private const int formationsInRow = 11, questions = 6;
    private const float mostOfAnswers = 80, besideAnswers = 330;

    private static readonly (ExploitTactic Tactic, IconName Icon)[] channels =
    [
        (ExploitTactic.LeftSide, "attack-left"), (ExploitTactic.BothSides, "attack-both"), (ExploitTactic.Centrally, "attack-centre"),
        (ExploitTactic.Balanced, "balanced"), (ExploitTactic.RightSide, "attack-right"),
    ];

    private SelectFormationItem[] formations = [];
    private TacticsBoard board = null!;
    private TacticChoice exploit = null!, defending = null!, inPossession = null!, final3rd = null!, style = null!, shooting = null!;

    protected override Element Layout()
    {
        formations = [.. Enumerable.Range(0, (int)FormationID.Count).Select(x => new SelectFormationItem((FormationID)x,
            formation => Choose(() => draft.Formation = formation)))];
        board = new TacticsBoard(GameController.Instance!._todaysFixture!, Squad, Opponents);
        var done = new Button("UI_Done", Done, ButtonStyle.Main, size: ButtonSize.Large).Height(Ui.IsLow ? 52 : 60);
        return new Column(fill: Theme.Night.Sheet)
        {
            new TitleBand("UI_Tactics", Dismiss, actions: [Legend()]),
            Ui.IsUpright
                ? new ScrollArea { board.Height(480), Formations(), Questions(), done.Margin(20) }
                : new Row(align: Align.Stretch, grow: 1)
                {
                    new Column(grow: 1) { board.Grow(), Formations() },
                    new Column(width: Ui.Size.X < 1400 ? 400 : 440) { Questions().Grow(), done.Margin(new Sides(20, 0, 20, 16)) },
                },
        }.In(Theme.Night).With(x => (x.TrapsFocus, x.FirstFocus) = (true, done));
    }

    protected override void Fill()
    {
        foreach (var card in formations) card.SetIsOn(card.Formation == draft.Formation);
        board.Show(draft);
        exploit.Selected = Array.FindIndex(channels, x => x.Tactic == draft.Exploit);
        (defending.Selected, inPossession.Selected, final3rd.Selected) = ((int)draft.Defending, (int)draft.Mentality, (int)draft.Final3rd);
        (style.Selected, shooting.Selected) = ((int)draft.Style - 1, (int)draft.Shooting);
    }

    /// <summary>What the bars below the choices tell.</summary>
    private static Row Legend() => new(gap: 10)
    {
        new Bar(0.7f, width: 44), new Label("UI_WhatTheyHaveLearnt", Font.Bold15),
    };

    /// <summary>Along the touchline, in two rows.</summary>
    private Column Formations() => new(gap: 6, padding: 6, fill: Color.Hex(0x0B1714))
    {
        formations.Chunk(formationsInRow).Select(x => new Row(gap: 6, height: Ui.IsLow ? 58 : 76, align: Align.Stretch)
        {
            x.Select(card => card.Grow().With(y => y.Basis = 0)), x.Length == formationsInRow ? null : LastTime().With(y => y.Basis = 0),
        }),
    };

    /// <summary>Fills the last row, for whoever sets the side up himself.</summary>
    private Element LastTime()
    {
        if (DataManager.CurrentUser is not { InBoardroom: false } user) return new Spacer();
        return new Tile(() => Choose(() => user.Recall(draft)), grow: 1)
        {
            new Column(gap: 2, padding: 4, align: Align.Centre, justify: Justify.Centre, grow: 1)
            {
                new Icon("undo", Ui.IsLow ? 16 : 20), new Label("UI_LastTime", Font.Bold12, align: TextAlign.Centre, lines: 3),
            },
        }.Corner(3).Frame(Theme.Night.FieldEdge).Tip(Texts.Get("UI_LastTactics"));
    }

    private Column Questions() => new(gap: Ui.IsLow ? 6 : 12, padding: (Ui.IsLow ? 8 : 14, 20), justify: Justify.Between)
    {
        Question("UI_Style", style = new TacticChoice(
            [Plain("Passing", "play-short"), Plain("Direct", "play-direct"), Plain("Long Ball", "long-ball"),
                Plain("Counter Attack", "counter-attack")],
            x => Choose(() => draft.Style = (PlayStyle)(x + 1)))),
        Question("UI_WhenTheyHaveIt", defending = new TacticChoice(
            [("Defend Deep", "drop-deep", TacticTraining.Of(DefensiveTactic.DropOff)), Balanced, Plain("Press High", "press-high")],
            x => Choose(() => draft.Defending = (DefensiveTactic)x))),
        Question("UI_WithTheBall", inPossession = new TacticChoice(
            [Plain("Cautious", "cautious"), Balanced, Plain("Attacking", "attacking")],
            x => Choose(() => draft.Mentality = (Mentality)x))),
        Question("UI_AttackNote", exploit = new TacticChoice(
            channels.Select(x => ((Phrase)Phrase.Plain(Utils.GetExploitTacticString(x.Tactic)), x.Icon, TacticTraining.Of(x.Tactic))),
            x => Choose(() => draft.Exploit = channels[x].Tactic))),
        Question("UI_Final3rd", final3rd = new TacticChoice(
            [("CrossEarly", "crossing", TacticTraining.Of(Final3rdTactic.CrossEarly)), Balanced, Plain("Patient", "clock")],
            x => Choose(() => draft.Final3rd = (Final3rdTactic)x))),
        Question("UI_Shooting", shooting = new TacticChoice(
            [Plain("WhenPossible", "target"), Balanced, Plain("Patient", "clock")],
            x => Choose(() => draft.Shooting = (ShootingTactic)x))),
    };

    private static (Phrase, IconName, DiarySession) Balanced => Plain("Balanced", "balanced");

    private static (Phrase, IconName, DiarySession) Plain(Phrase name, IconName icon) => (name, icon, DiarySession.none);

    private static Column Question(Phrase caption, TacticChoice answers) =>
        new(gap: 5) { new Label(caption, Ui.IsLow ? Font.Head17 : Font.Head20), answers.Height(AnswersTall) };

    private static float AnswersTall =>
        Ui.IsUpright ? mostOfAnswers : Math.Min(mostOfAnswers, (Ui.Size.Y - besideAnswers) / questions);
}
