using static Pitchvane.Game.TeamSheet;

namespace Pitchvane.Game;

public sealed partial class TeamSelection_Panel
{
    private static readonly Dictionary<SquadController.SelectionPreference, Phrase> policyNames = new()
    {
        [SquadController.SelectionPreference.Default] = "FullStrength",
        [SquadController.SelectionPreference.RestPlayers] = "RetingPlayers",
        [SquadController.SelectionPreference.RaiseSharpness] = "RaiseSharpness",
        [SquadController.SelectionPreference.Tinkerer] = "Tinkering",
    };

    private readonly Dictionary<Spot, PlayerSelectMarker> markers = [];
    private SidesBand band = null!;
    private FormationPitch ours = null!, theirs = null!;
    private Column unpicked = null!;
    private Text benchCount = null!, unpickedCount = null!, formation = null!, managerWords = null!, gap = null!;
    private Choice sides = null!;
    private Element steps = null!, tools = null!, talk = null!, card = null!;
    private Button confirm = null!, makeChanges = null!, lastTactics = null!;
    private Label policy = null!;
    private Player? onCard;

    private bool MayMove => isChanging && !showsOpponent;

    protected override Element Layout()
    {
        markers.Clear();
        onCard = null;
        var pitch = new Column(gap: 12, grow: 1)
        {
            PitchHead(), new Layers(grow: 1) { (ours = OurPitch()), (theirs = TheirPitch()) }.Least(height: Ui.IsUpright ? 720 : 0),
        };
        var lists = new Card(padding: 0, gap: 0, grow: Ui.IsUpright ? 0 : 1) { Lists() };
        var (report, actions) = (sheet.IsU23 ? null : new OpponentBrief(sheet.Opponent), Actions());
        return new Column(fill: Theme.Night.Ground)
        {
            (band = new SidesBand(sheet.Fixture)),
            Ui.IsUpright
                ? new ScrollArea(gap: 16, padding: 20) { pitch, lists, report }
                : new Row(gap: 16, padding: new Sides(24, 16, 24, 24), align: Align.Stretch, grow: 1)
                {
                    Sides(lists, pitch, report, actions),
                },
            Ui.IsUpright ? new Line() : null, Ui.IsUpright ? actions.Padding((14, 20)) : null,
        }.In(Theme.Night);
    }

    /// <summary>Before a youth match there is nothing to say about the others, and the pitch gets the room.</summary>
    private Element[] Sides(Card lists, Column pitch, OpponentBrief? report, Column actions)
    {
        var (left, right) = Ui.Size.X < 1400 ? (286, 350) : (304, 440);
        return sheet.IsU23
            ? [new Column(gap: 16, width: left) { lists, actions }, pitch]
            : [lists.Width(left).With(x => x.Grow = 0), pitch, new Column(gap: 16, width: right) { report?.Grow(), actions }];
    }

    protected override void Fill()
    {
        band.Show(sheet.IsAtHome ? sheet.Squad : sheet.OpposingSquad, sheet.IsAtHome ? sheet.OpposingSquad : sheet.Squad);
        ShowUnpicked();
        ShowSides();
        var lineUp = sheet.Squad.GetFormation(true);
        ours.LineUp(lineUp);
        formation.Value = Utils.GetFormationString(lineUp);
        (sides.Selected, ours.Visible, theirs.Visible) = (showsOpponent ? 1 : 0, !showsOpponent, showsOpponent);
        benchCount.Value = Texts.Get("UI_BenchCount", sheet.Squad._reserves.Count, BenchSize);
        unpickedCount.Value = $"{sheet.Unpicked.Count}";
        managerWords.Value = TeamNews.FromManager(sheet.Club, sheet.Squad, sheet.IsU23);
        if (policyNames.TryGetValue(sheet.Policy, out var name)) policy.Value = name;
        steps.Visible = MayMove;
        tools.Visible = isChanging && !sheet.IsU23;
        lastTactics.Visible = MayMove && !User.InBoardroom && User.HasOtherLastTactics(sheet.Squad);
        makeChanges.Visible = !isChanging && sheet.MayBeChanged;
        (confirm.Enabled, gap.Value, gap.Visible) = (sheet.Gap.IsNothing, $"{sheet.Gap}", !sheet.Gap.IsNothing);
    }

    private void ShowSides()
    {
        var roles = sheet.Squad.GetFormation(true);
        foreach (var (spot, marker) in markers)
        {
            var player = sheet.At(spot);
            var role = spot.State == SelectionState.StartingEleven
                ? FormationManager.GetRoleForPos(roles, spot.Index)
                : PlayingPosition.Count;
            marker.Show(player, role,
                player is null ? Outfit.Plain : MatchKits.Of(player, sheet.IsAtHome, spot.State == SelectionState.StartingEleven));
            marker.IsTaken = player is not null && player == taken;
        }
    }

    /// <summary>The list ends with a free line, for whoever is to be left out.</summary>
    private void ShowUnpicked()
    {
        while (unpicked.Children.Count > sheet.Unpicked.Count + 1)
        {
            markers.Remove(new(SelectionState.Unpicked, unpicked.Children.Count - 1));
            unpicked.Children[^1].Remove();
        }
        while (unpicked.Children.Count <= sheet.Unpicked.Count) unpicked.Add(Zone(new(SelectionState.Unpicked, unpicked.Children.Count)));
    }

    private FormationPitch OurPitch()
    {
        var pitch = new FormationPitch();
        for (var slot = 0; slot < MatchSquad.Slots; slot++) pitch.Add(Zone(new(SelectionState.StartingEleven, slot)));
        return pitch;
    }

    /// <summary>Whom their manager is expected to send out.</summary>
    private FormationPitch TheirPitch()
    {
        var pitch = new FormationPitch();
        if (sheet.IsU23) return pitch;
        var lineUp = sheet.OpposingSquad._manager?._preferredFormation ?? sheet.OpposingSquad._formation;
        var eleven = sheet.Opponent._squadController.GetPredictedFormation();
        for (var slot = 0; slot < eleven.Length; slot++)
        {
            var marker = new PlayerSelectMarker(null, isOnPitch: true);
            marker.Show(eleven[slot], FormationManager.GetRoleForPos(lineUp, slot),
                eleven[slot] is { } player ? MatchKits.Of(player, !sheet.IsAtHome) : Outfit.Plain, isOurs: false);
            pitch.Add(marker);
        }
        pitch.LineUp(lineUp);
        return pitch;
    }

    /// <summary>Reached by dragging somebody here, or by pressing him and then this place.</summary>
    private DropZone Zone(Spot spot)
    {
        var marker = new PlayerSelectMarker(() => Press(spot), spot.State == SelectionState.StartingEleven);
        marker.Drags = () => MayMove ? marker.Player : null;
        markers[spot] = marker;
        return new(x => MayMove && x is Player player && player != marker.Player, x => Put((Player)x, spot)) { marker };
    }

    private Row PitchHead() => new Row(gap: 12, height: 40)
    {
        (sides = new Choice(["YourTeam", "Opponent"], OnToggleTeams)),
        new Spacer(),
        (steps = new Row(gap: 2)
        {
            new Button("", () => StepFormation(false), ButtonStyle.Quiet, "chevron-left"),
            (formation = new Text(Font.Head22, align: TextAlign.Centre)).Width(96),
            new Button("", () => StepFormation(true), ButtonStyle.Quiet, "chevron-right"),
        }),
    }.Shown(!sheet.IsU23);

    private Element[] Lists() =>
    [
        Head("UI_Bench", benchCount = new Text(Font.Text14)),
        new Column { Enumerable.Range(0, BenchSize).Select(x => Zone(new(SelectionState.Substitute, x))) },
        Head("UI_NotPicked", unpickedCount = new Text(Font.Text14)),
        Ui.IsUpright ? LeftOut() : new ScrollArea { LeftOut() },
        new Line(),
        new Layers(height: Ui.Size.Y < 820 ? 148 : 190) { (talk = Manager()), (card = new Column().Shown(false)) },
    ];

    /// <summary>Whoever cannot play stands at the end, and stays there.</summary>
    private Column LeftOut() => new() { (unpicked = new Column()), sheet.Missing.Select(Absent) };

    private static Row Absent(Player player) => new(gap: 8, padding: (0, 12), height: PlayerSelectMarker.RowHeight)
    {
        PlayerInfoEntry.Face(player, PlayerSelectMarker.RowHeight - 3).With(x => (x.Alpha, x.AlignSelf) = (0.5f, Align.End)),
        new Text(player._playerName, Font.Text15, Theme.Night.Faint).Grow(), PlayerInfoEntry.Marks(player),
    };

    private static Row Head(Phrase caption, Text count) =>
        new(padding: (0, 12), height: Ui.Size.Y < 820 ? 30 : 36, fill: Theme.Night.SheetAlt)
        {
            new Label(caption, Font.Head20).Grow(), count.Soft(),
        };

    private Element Manager()
    {
        managerWords = new Text(Font.Text15, lines: 0);
        var (manager, assistant) = (sheet.Club.GetStaffMember(StaffType.Manager), sheet.Club.GetAssistantManager());
        return new SpeakingBust(User.InBoardroom ? manager ?? assistant : assistant ?? manager, managerWords, 92).Grow();
    }

    private void ShowCard(Player? player)
    {
        if (player == onCard) return;
        onCard = player;
        (talk.Visible, card.Visible) = (player is null, player is not null);
        card.Replace(player is null ? [] : [PlayerInfoView.Of(player)]);
    }

    private Column Actions() => new(gap: 10)
    {
        (tools = new Column(gap: 10)
        {
            new Row(gap: 10, align: Align.Stretch)
            {
                new Tile(ToggleRestPlayers, padding: (6, 12), grow: 1)
                {
                    new Column(grow: 1) { new Label("UI_Selection", Font.Text12).Soft(), (policy = new Label("FullStrength", Font.Bold15)) },
                    new Icon("replay", 20),
                }.Frame(Theme.Night.ButtonEdge, 1.5f).Corner(4).With(x => x.Basis = 0),
                new Button("UI_PickAgain", Autopick, icon: "refresh", grow: 1) { Basis = 0, Height = 48 },
            },
            new Row(gap: 10)
            {
                new Button("UI_Tactics", OnTactics, icon: "tactics", grow: 1) { Basis = 0, Height = 48 },
                (lastTactics = new Button("UI_LastTactics", OnLastGameTactics, icon: "undo", grow: 1) { Basis = 0, Height = 48 }),
            },
        }),
        (makeChanges = new Button("UI_MakeChanges", MakeChanges, icon: "edit") { Height = 48 }),
        (gap = new Text(Font.Text15, Theme.Night.Warn, TextAlign.Centre, lines: 2)),
        (confirm = new Button("UI_Confirm", Confirm, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right") { Height = 68 }),
    };
}
