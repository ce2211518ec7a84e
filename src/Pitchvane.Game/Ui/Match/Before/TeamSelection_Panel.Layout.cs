using static Pitchvane.Game.TeamSheet;

namespace Pitchvane.Game;

public sealed partial class TeamSelection_Panel
{
    private const float uprightPitch = 760, lowWords = 58, leastWords = 98, mostWords = 138, besideWords = 16;

    /// <summary>Narrower, and what a choice means would lie over a striker's head; then it is told to whoever points at it.</summary>
    private const float roomForMeaning = 1780;

    private static readonly GroundCamera fromBehindTheGoal = GroundCamera.AlongPitch(25, 150, 20, 0.065f);

    private static readonly Color plate = Color.Hex(0x0B1714);

    private static readonly Dictionary<SquadController.SelectionPreference, (Phrase Name, Phrase Meaning)> policyNames = new()
    {
        [SquadController.SelectionPreference.Default] = ("FullStrength", "UI_FullStrengthText"),
        [SquadController.SelectionPreference.RestPlayers] = ("RetingPlayers", "UI_RestingText"),
        [SquadController.SelectionPreference.RaiseSharpness] = ("RaiseSharpness", "UI_SharpnessText"),
        [SquadController.SelectionPreference.Tinkerer] = ("Tinkering", "UI_TinkeringText"),
    };

    private readonly Dictionary<Spot, PlayerSelectMarker> markers = [];
    private SidesBand band = null!;
    private ElevenOnTurf ours = null!, theirs = null!;
    private Text formation = null!, managerWords = null!, gap = null!;
    private Choice sides = null!;
    private Element steps = null!, tools = null!, tactics = null!, lastTactics = null!, makeChanges = null!, words = null!, talk = null!,
        card = null!;
    private Button confirm = null!, skip = null!, policy = null!;
    private Label meaning = null!;
    private Player? onCard, offered;

    private bool MayMove => isChanging && !showsOpponent;

    private static float BelowWords => Ui.IsLow ? 6 : 14;

    private static float PitchHeight => Ui.IsUpright ? uprightPitch : Ui.Size.Y - SidesBand.Tall - BenchHeight;

    protected override Element Layout()
    {
        markers.Clear();
        onCard = null;
        var (pitch, bench) = (Pitch(), Bench());
        var report = sheet.IsU23 ? null : new OpponentBrief(sheet.Opponent, sheet.IsAtHome);
        var besidePitch = Ui.Size.X < 1400 ? 340 : 380;
        var ways = new Column(gap: 10)
        {
            (gap = new Text(Font.Text15, Theme.Night.Warn, TextAlign.Centre, lines: 2)),
            new Row(gap: 8)
            {
                (confirm = new Button("UI_Confirm", Confirm, ButtonStyle.Main, size: ButtonSize.Large, grow: 1, iconAfter: "chevron-right")
                    { Height = 64 }),
                (skip = new Button("Skip", Skip, size: ButtonSize.Large, icon: "skip") { Height = 64, Padding = (0, 14) }),
            },
        };
        return new Column(fill: Theme.Night.Sheet)
        {
            (band = new SidesBand(sheet.Fixture)),
            Ui.IsUpright
                ? new ScrollArea { pitch, bench, report?.Margin(20) }
                : report is null
                ? new Column(grow: 1) { pitch.Grow(), new Row { bench.Grow(), ways.Width(besidePitch).Margin((0, 20)) } }
                : new Row(align: Align.Stretch, grow: 1)
                {
                    new Column(grow: 1) { pitch.Grow(), bench },
                    new Column(gap: 12, padding: new Sides(20, 0, 20, 16), width: besidePitch) { report.Grow(), ways },
                },
            Ui.IsUpright ? ways.Padding((14, 20)) : null,
        }.In(Theme.Night);
    }

    protected override void Fill()
    {
        band.Show(sheet.IsAtHome ? sheet.Squad : sheet.OpposingSquad, sheet.IsAtHome ? sheet.OpposingSquad : sheet.Squad);
        var lineUp = sheet.Squad.GetFormation(true);
        ours.LineUp(lineUp);
        PlaceWords(null);
        ShowUnpicked();
        ShowSides();
        formation.Value = Utils.GetFormationString(lineUp);
        (sides.Selected, ours.Visible, theirs.Visible) = (showsOpponent ? 1 : 0, !showsOpponent, showsOpponent);
        managerWords.Value = TeamNews.FromManager(sheet.Club, sheet.Squad, sheet.IsU23);
        if (policyNames.TryGetValue(sheet.Policy, out var chosen)) (policy.Caption, meaning.Value) = chosen;
        policy.Tip = $"{meaning.Value}";
        steps.Visible = MayMove;
        tools.Visible = tactics.Visible = isChanging && !sheet.IsU23;
        lastTactics.Visible = MayMove && !User.InBoardroom && User.HasOtherLastTactics(sheet.Squad);
        makeChanges.Visible = !isChanging && sheet.MayBeChanged;
        (confirm.Enabled, gap.Value, gap.Visible) = (sheet.Gap.IsNothing, $"{sheet.Gap}", !sheet.Gap.IsNothing);
        skip.Enabled = confirm.Enabled;
    }

    private void ShowSides()
    {
        var roles = sheet.Squad.GetFormation(true);
        foreach (var (spot, marker) in markers)
        {
            var player = sheet.At(spot);
            var isStarting = spot.State == SelectionState.StartingEleven;
            var role = isStarting ? FormationManager.GetRoleForPos(roles, spot.Index) : PlayingPosition.Count;
            marker.Show(player, role, player is null ? Outfit.Plain : MatchKits.Of(player, sheet.IsAtHome, isStarting));
            marker.IsTaken = player is not null && player == taken;
        }
        offered = null;
    }

    /// <summary>Whoever is lifted sees at every place what he would be worth there.</summary>
    private void Offer(Player? player)
    {
        if (player == offered) return;
        offered = player;
        var roles = sheet.Squad.GetFormation(true);
        foreach (var (spot, marker) in markers.Where(x => x.Key.State == SelectionState.StartingEleven))
            marker.Offer(player is null || player == marker.Player || !MayMove ? null
                : (int)player.GetRatingForPosition(FormationManager.GetRoleForPos(roles, spot.Index), true, true));
    }

    /// <summary>The ground where the match is played, both elevens on it, and round them what can be done.</summary>
    private Layers Pitch()
    {
        var ground = new GroundScene(fromBehindTheGoal);
        ground.Show(GroundDay.AtKickOff(sheet.Fixture) with { IsOpen = true });
        meaning = new Label("UI_FullStrengthText", Font.Text14) { Margin = new(Left: 4, Right: 14) };
        return new Layers(height: Ui.IsUpright ? uprightPitch : default)
        {
            ground, (ours = Ours()), (theirs = Theirs()),
            new Column(gap: 8, align: Align.Start)
            {
                (tools = new Row(gap: 8)
                {
                    OnTurf(policy = new Button("FullStrength", ToggleRestPlayers, ButtonStyle.Quiet, "refresh"),
                        Ui.Size.X < roomForMeaning ? new Element() : meaning),
                    OnTurf(new Button("UI_PickAgain", Autopick, ButtonStyle.Quiet, "random")),
                }),
                OnTurf(sides = new Choice(["YourTeam", "Opponent"], OnToggleTeams)).Padding(3).Shown(!sheet.IsU23),
            }.At(left: 16, top: 14),
            new Column(gap: 8, align: Align.End)
            {
                new Row(gap: 8)
                {
                    (steps = OnTurf(
                        new Button("", () => StepFormation(false), ButtonStyle.Quiet, "chevron-left"),
                        (formation = new Text(Font.Head22.AsWritten, align: TextAlign.Centre)).Width(78),
                        new Button("", () => StepFormation(true), ButtonStyle.Quiet, "chevron-right"))),
                    (tactics = new Button("UI_Tactics", OnTactics, ButtonStyle.Strong, "tactics")),
                },
                (lastTactics = OnTurf(new Button("UI_LastTactics", OnLastGameTactics, ButtonStyle.Quiet, "undo"))),
                (makeChanges = OnTurf(new Button("UI_MakeChanges", MakeChanges, ButtonStyle.Quiet, "edit"))),
            }.At(top: 14, right: 16),
            (words = new Layers(width: Ui.IsUpright ? 270 : Ui.Size.X < 1400 ? 340 : 404, fill: plate)
            {
                (talk = Manager()), (card = new Column().Shown(false)),
            }.Corner(4)),
        }.Clip();
    }

    private static Row OnTurf(params Element[] parts) => new Row(height: 40, fill: plate) { parts }.Corner(4);

    private ElevenOnTurf Ours()
    {
        var pitch = new ElevenOnTurf(PitchHeight);
        for (var slot = 0; slot < MatchSquad.Slots; slot++) pitch.Add(Zone(new(SelectionState.StartingEleven, slot)));
        return pitch;
    }

    /// <summary>Whom their manager is expected to send out.</summary>
    private ElevenOnTurf Theirs()
    {
        var pitch = new ElevenOnTurf(PitchHeight);
        if (sheet.IsU23) return pitch;
        var lineUp = sheet.OpposingSquad._manager?._preferredFormation ?? sheet.OpposingSquad._formation;
        var eleven = sheet.Opponent._squadController.GetPredictedFormation();
        foreach (var _ in eleven) pitch.Add(new PlayerSelectMarker(null, isOnPitch: true));
        pitch.LineUp(lineUp);
        for (var slot = 0; slot < eleven.Length; slot++)
            ((PlayerSelectMarker)pitch.Children[slot]).Show(eleven[slot], FormationManager.GetRoleForPos(lineUp, slot),
                eleven[slot] is { } player ? MatchKits.Of(player, !sheet.IsAtHome) : Outfit.Plain, isOurs: false);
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

    private Element Manager()
    {
        managerWords = new Text(Font.Text15, lines: 0);
        var speaker = sheet.Club.GetManagerOrAssistant() ?? sheet.Club.GetStaffMember(StaffType.Manager);
        return new SpeakingBust(speaker, managerWords, Ui.IsUpright || Ui.IsLow ? 62 : 110);
    }

    private void ShowCard(Player? player)
    {
        if (player == onCard) return;
        onCard = player;
        (talk.Visible, card.Visible) = (player is null, player is not null);
        card.Replace(player is null ? [] : [PlayerInfoView.Of(player)]);
        PlaceWords(player);
    }

    /// <summary>Beside the keeper. In a low window a card needs more room than he leaves, and keeps away from whom it is about.</summary>
    private void PlaceWords(Player? player)
    {
        var marker = markers.FirstOrDefault(x => x.Key.State == SelectionState.StartingEleven && x.Value.Player == player).Value;
        var isLeft = Ui.IsLow && player is not null && marker?.InWindow.Centre.X > ours.InWindow.Centre.X + 1;
        var room = (showsOpponent ? theirs : ours).LineHeight + 2 - BelowWords;
        words.Height = Math.Clamp(room, Ui.IsLow && player is null ? lowWords : leastWords, mostWords);
        Length aside = besideWords;
        words.Place = isLeft ? new(aside, default, default, BelowWords) : new(default, default, aside, BelowWords);
    }
}
