namespace Pitchvane.Game;

public sealed partial class TacticalSelectionPanel
{
    private static readonly (ExploitTactic Tactic, string Icon)[] channels =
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
        board = new TacticsBoard(Squad, IsAtHome);
        exploit = new TacticChoice(channels.Select(x => ((Phrase)Phrase.Plain(Utils.GetExploitTacticString(x.Tactic)), x.Icon)),
            x => Choose(() => draft.Exploit = channels[x].Tactic), isColumn: !Ui.IsUpright);
        var cards = Formations();
        return new Column(fill: Theme.Night.Ground)
        {
            new Row(gap: 8, padding: (0, 24), height: 72, fill: Theme.Night.SheetAlt)
            {
                new Button("", Dismiss, ButtonStyle.Quiet, "back").Margin(new Sides(Left: -12)),
                new Label("UI_Tactics", Font.Head34).Grow(),
                new Button("UI_Done", Done, ButtonStyle.Main, width: 172),
            },
            new Line(),
            Ui.IsUpright
                ? new ScrollArea(gap: 16, padding: 20) { board.Height(460), exploit.Height(72), Questions(), cards }
                : new Row(gap: 16, padding: new Sides(24, 16, 24, 24), align: Align.Stretch, grow: 1)
                {
                    cards.Width(Ui.Size.X < 1400 ? 420 : 472),
                    new Column(gap: 16, grow: 1)
                    {
                        new Row(gap: 8, align: Align.Stretch, grow: 1) { board.Grow(), exploit.Width(172) }, Questions(),
                    },
                },
        }.In(Theme.Night).With(x => x.TrapsFocus = true);
    }

    protected override void Fill()
    {
        foreach (var card in formations) card.SetIsOn(card.Formation == draft.Formation);
        board.Show(draft.Formation, draft.Exploit);
        exploit.Selected = Array.FindIndex(channels, x => x.Tactic == draft.Exploit);
        (defending.Selected, inPossession.Selected, final3rd.Selected) = ((int)draft.Defending, (int)draft.Mentality, (int)draft.Final3rd);
        (style.Selected, shooting.Selected) = ((int)draft.Style - 1, (int)draft.Shooting);
    }

    private Grid Formations() =>
        new([Length.Rest, Length.Rest, Length.Rest], Ui.IsUpright ? [] : [.. Enumerable.Repeat(Length.Rest, 7)], gap: 8)
    {
        formations.Select(x => x.Least(height: Ui.IsUpright ? 130 : 60)),
    };

    private Grid Questions() =>
        new(Ui.IsUpright ? [Length.Rest] : [Length.Share(29), Length.Share(29), Length.Share(29)], gap: 16, rowGap: 14)
    {
        Question("UI_WhenTheyHaveIt", defending = new TacticChoice(
            [("Defend Deep", "drop-deep"), ("Balanced", "balanced"), ("Press High", "press-high")],
            x => Choose(() => draft.Defending = (DefensiveTactic)x))),
        Question("UI_WithTheBall", inPossession = new TacticChoice(
            [("Cautious", "cautious"), ("Balanced", "balanced"), ("Attacking", "attacking")],
            x => Choose(() => draft.Mentality = (Mentality)x))),
        Question("UI_Final3rd", final3rd = new TacticChoice(
            [("CrossEarly", "crossing"), ("Balanced", "balanced"), ("Patient", "clock")],
            x => Choose(() => draft.Final3rd = (Final3rdTactic)x))),
        Question("UI_Style", style = new TacticChoice(
            [("Passing", "play-short"), ("Direct", "play-direct"), ("Long Ball", "long-ball"), ("Counter Attack", "counter-attack")],
            x => Choose(() => draft.Style = (PlayStyle)(x + 1)))).Cells(Ui.IsUpright ? 1 : 2),
        Question("UI_Shooting", shooting = new TacticChoice(
            [("WhenPossible", "target"), ("Balanced", "balanced"), ("Patient", "clock")],
            x => Choose(() => draft.Shooting = (ShootingTactic)x))),
    };

    private static Column Question(Phrase caption, TacticChoice answers) =>
        new(gap: 6) { new Label(caption, Font.Bold14), answers.Height(Ui.Size.Y < 820 ? 58 : 68) };
}
