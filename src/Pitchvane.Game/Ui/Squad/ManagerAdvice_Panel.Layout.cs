using static Pitchvane.Game.SquadAdvice;

namespace Pitchvane.Game;

public sealed partial class ManagerAdvice_Panel
{
    private const float timeToNextLetter = 0.01f, faceSize = 172;

    private static readonly (Verdict Verdict, Phrase Caption, IconName Icon, Color Colour)[] waysOut =
    [
        (Verdict.OneToWatch, "UI_OneToWatch", "one-to-watch", Palette.Pitch), (Verdict.Sell, "UI_Sell", "sell", Color.Hex(0xA86400)),
        (Verdict.Release, "UI_Release", "release", Palette.Bad), (Verdict.None, "UI_CanStay", "check", Palette.InkSoft),
    ];

    private Page page = null!;
    private Column side = null!, rest = null!;
    private Button newNumbers = null!, report = null!, tactics = null!;
    private readonly ElevenOnPitch board = new();
    private readonly Dugout dugout = new();

    protected override Element Layout() => page = new Page(Talk.InDugout ? "UI_BestEleven" : "UI_ManagersAdvice", GoToLastPanel, actions:
    [
        newNumbers = new Button("UI_NewNumbers", OnReassignSquadNumbers, icon: "kit"),
        report = new Button("UI_ManagersReport", OnManagersReport, ButtonStyle.Strong, "message"),
        tactics = new Button("UI_Tactics", OnTactics, ButtonStyle.Strong, "tactics"),
    ])
    {
        (side = new Column(width: Ui.IsUpright ? Length.Auto : Length.Part(0.405f), height: Ui.IsUpright ? 760 : Length.Auto))
            .Corner(4).Clip(),
        Ui.IsUpright ? rest = new Column(gap: 12)
            : new ScrollArea(padding: new Sides(Right: 16)) { (rest = new Column(gap: 12)) }.Margin(new Sides(Right: -16)),
    };

    private void ShowNobody()
    {
        (newNumbers.Visible, report.Visible, tactics.Visible, side.Visible) = (false, false, false, false);
        rest.Replace([new Label("UI_NoSquadWithoutClub", Font.Text17, lines: 0)]);
    }

    private void ShowAdvice(Club club, SquadAdvice advice)
    {
        var manager = Manager!;
        (newNumbers.Visible, side.Visible) = (SquadController.IsTimeForNumbers, true);
        (report.Visible, tactics.Visible) = (InBoardroom, !InBoardroom);
        var open = advice.Eleven.Concat(advice.Reserves).Count(x => x.Player is null);
        var leaving = advice.Surplus.Count(x => x.Verdict is Verdict.Sell or Verdict.Release);
        page.Band.Note.Value = open + leaving == 0 ? Texts.Get("UI_NobodySurplus") : Locale.List(new[]
        {
            open > 0 ? Texts.Get("UI_PlacesToFill", open) : null, leaving > 0 ? Texts.Get("UI_PlayersToMoveOn", leaving) : null,
        }.OfType<string>());
        var summary = new SquadSummary([.. club._squadController._allPlayers.OrderByDescending(x => x._overall)], []);
        string[] formations =
            [Utils.GetFormationString(manager._preferredFormation), Utils.GetFormationString(manager.GetSecondaryFormation())];
        side.Replace(
        [
            new Row(gap: 12, padding: new Sides(18, 0, 8, 0), height: 48, fill: Palette.PitchDeep)
            {
                new Label("UI_BestEleven", Font.Head20), new RatingColour(summary.BestEleven), new Spacer(),
                InBoardroom ? new Choice(formations.Select(Phrase.Plain), SwitchFormation, style: ToggleStyle.Segment)
                    : new Text(formations[0], Font.Head20).Padding(new Sides(Right: 10)),
            }.In(Theme.Night),
            board.Grow(),
        ]);
        rest.Replace([Word(club, manager, advice, summary), Bench(summary), Surplus(advice)]);
        ShowPlaces(manager._preferredFormation, advice.Eleven, advice.Reserves);
    }

    private void ShowPlaces(FormationID formation, SquadAdvice.Place[] eleven, List<SquadAdvice.Place> reserves)
    {
        board.Show(formation, eleven);
        dugout.Show(reserves);
    }

    /// <summary>A user in the dugout hears his assistant.</summary>
    private static Row Word(Club club, Staff manager, SquadAdvice advice, SquadSummary summary)
    {
        var speaker = manager.IsYourself ? club.GetAssistantManager() ?? manager : manager;
        var face = new Portrait(faceSize);
        face.Avatar.SetFromStaff(speaker);
        var words = new TypedText(timeToNextLetter, Font.Text17);
        words.Type($"{advice.FirstThought}\n\n{advice.SecondThought}", () => face.Speak(false));
        face.Speak(true);
        return new Row(gap: 24, align: Align.End)
        {
            face.With(x => x.Shrink = 0),
            new Column(gap: 14, grow: 1, padding: new Sides(Bottom: 12))
            {
                new Bubble(BubbleTip.Left) { new Text(speaker._name, Font.Caption).Soft(), words }, SquadPulse.Of(club, summary),
            },
        };
    }

    private Column Bench(SquadSummary summary) => new Column
    {
        new Row(gap: 12, padding: (0, 18), height: 40, fill: Palette.Ink)
        {
            new Label("UI_Reserves", Font.Head20), new RatingColour(summary.Depth), new Spacer(),
            PlayerAdvice_Display.Icon(Verdict.Upgrade, 1), new Label("UI_WantsBetter", Font.Text14).Soft(),
        }.In(Theme.Night),
        dugout,
    }.Corner(4).Clip();

    private static Card Surplus(SquadAdvice advice)
    {
        var judged = advice.Surplus.ToLookup(x => x.Verdict, x => x.Player);
        return new Card("UI_Surplus", advice.Surplus.Count == 0 ? null : new Label("UI_NeitherNor", Font.Text14).Soft())
        {
            advice.Surplus.Count == 0 ? new Label("UI_NobodySurplus").Soft() : null,
            new Row(gap: 12, align: Align.Start, wraps: true)
            {
                waysOut.Where(x => judged.Contains(x.Verdict)).Select(x => new Column(gap: 6)
                {
                    new Signpost(x.Caption, x.Icon, x.Colour),
                    new Row(gap: 4, wraps: true)
                    {
                        judged[x.Verdict].Select(player => new PlayerAdvice_Display(player, player._position, advice: x.Verdict)),
                    },
                }),
            },
        };
    }
}
