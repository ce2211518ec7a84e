using static Pitchvane.Game.SquadChanges;

namespace Pitchvane.Game;

public sealed partial class MatchChangesPanel
{
    private const float sideWidth = 348, roomyFrom = 1100, smallestHeight = 660;

    /// <summary>From nothing to say to too much of it.</summary>
    private static readonly Phrase[] thoughts =
        ["ManagerThoughtsNoChanges", "ManagerThoughtsChangesAcceptable", "ManagerThoughtsNotHappy", "ManagerThoughtsTooMuchInterference"];

    private PlayerChangeTile[] tiles = [];
    private DropZone[] zones = [];
    private Layers pitch = null!;
    private ChangesBoard board = null!;
    private Text left = null!, formation = null!, withBall = null!, withoutBall = null!, before = null!, words = null!;
    private RatingColour now = null!;
    private Row mood = null!;
    private Element person = null!;
    private Column info = null!;
    private Button backToMatchBtn = null!;

    protected override Element Layout()
    {
        tiles = [.. Enumerable.Range(0, Places).Select(x => new PlayerChangeTile(() => PlayerPressed(x), x, Ui.IsLow || Ui.IsUpright))];
        zones = [.. tiles.Select((tile, i) =>
            new DropZone(x => x is int from && from != i, x => SwitchMarkers((int)x, i)) { tile }.Corner(4))];
        pitch = new Layers(grow: 1) { new Scenery(MatchDisplayPanel_Pitch.PaintGrass) };
        pitch.Add(zones[..MatchSquad.Slots]);
        var dugout = new Layers(height: Ui.IsLow ? 186 : 260)
        {
            new Scenery(PaintDugout),
            new Grid([.. Enumerable.Repeat(Length.Share(1), MatchSquad.Bench)], gap: 8, padding: new Sides(18, Ui.IsLow ? 44 : 84, 18, 8))
            {
                zones[MatchSquad.Slots..],
            },
        }.Corner(4).Clip();
        var main = new Column(gap: 16, grow: 1) { pitch, dugout };
        return new Column(fill: Palette.Night)
        {
            Heading(),
            Ui.IsUpright
                ? new Column(gap: 16, padding: 16, grow: 1) { Upright(main), Buttons() }
                : new Row(gap: 16, padding: new Sides(24, 16, 24, 24), align: Align.Stretch, grow: 1)
                {
                    main, new Column(gap: 12, width: sideWidth) { Board(), Talk(), Buttons() },
                },
        }.In(Theme.Night);
    }

    /// <summary>Where not everything finds room the pitch keeps its size, and the rest is scrolled to.</summary>
    private Element Upright(Column main)
    {
        var below = new Row(gap: 16, align: Align.Stretch, height: 330) { Board().Grow(), Talk().Grow() };
        return Ui.Size.Y < roomyFrom
            ? new ScrollArea(gap: 16) { main.Height(smallestHeight), below }
            : new Column(gap: 16, grow: 1) { main, below };
    }

    protected override void Fill()
    {
        if (changes is null || Engine is null) return;
        for (var i = 0; i < Places; i++)
        {
            var role = i < MatchSquad.Slots ? FormationManager.GetRoleForPos(changes.Formation, i) : PlayingPosition.Count;
            tiles[i].Show(changes[i].Player, role, IsAtHome, changes.HasMoved(i));
            tiles[i].IsTaken = i == taken;
        }
        PlaceEleven();
        board.Show([.. changes.Substitutions], Math.Max(changes.Remaining, 0));
        left.Value = Texts.Get("RemainingSubstitutesAmount", changes.Remaining);
        left.Color = changes.Remaining < 0 ? Palette.NightBad : null;
        ShowTactics();
        ShowTalk();
        backToMatchBtn.Enabled = MayGoBack;
    }

    private void PlaceEleven()
    {
        var places = FormationPitch.PlacesOf(changes!.Formation);
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
            zones[slot].Centred(Length.Part(0.066f + (0.9f - places[slot].Y) * 1.07f), Length.Part(places[slot].X));
    }

    private void ShowTactics()
    {
        var squad = Engine!.GetTeam(IsAtHome ? 0 : 1);
        formation.Value = Utils.GetFormationString(squad.GetFormation(false));
        withBall.Value = Utils.GetMentalityString(squad.GetMentality(false));
        withoutBall.Value = Utils.GetTacticString(squad.GetDefensiveTactic(false));
        before.Value = $"{changes!.EntryTeamRating}";
        now.SetRating(changes.TeamRating);
    }

    /// <summary>Whoever has a manager hears what he thinks; whoever is one sees the man he has in his hand.</summary>
    private void ShowTalk()
    {
        var chosen = taken >= 0 ? changes![taken].Player : null;
        info.Replace(chosen is null ? [] :
        [
            taken == PlaceToClear
                ? new Text(Texts.Get("AdviceSubOffInjuredPlayers", chosen._playerName), Font.Bold17, lines: 0).Margin((14, 18))
                : PlayerInfoView.Of(chosen),
            new Spacer(), FaceOf(chosen),
        ]);
        (info.Visible, person.Visible) = (chosen is not null, chosen is null);
        if (IsManager)
        {
            words.Value = Texts.Get("UI_HowToChange");
            return;
        }
        var level = (int)changes!.ManagersThoughts;
        words.Value = Texts.Get(thoughts[level]);
        var colour = level switch { < 2 => Palette.NightGood, 2 => Palette.NightWarn, _ => Palette.NightBad };
        for (var i = 0; i < mood.Children.Count; i++) mood.Children[i].Background = i > level ? Theme.Night.Track : colour;
    }

    private Row Heading()
    {
        var (fixture, match) = (GameController.Instance?._todaysFixture, Engine);
        return new Row(gap: 14, padding: (0, 24), height: 72, fill: Theme.Night.SheetAlt)
        {
            new ClubBadge(fixture?._homeTeam, 44),
            new Text(match is null ? "" : Scoreline.Write(match.HomeGoals, match.AwayGoals), Font.Head38.Counting),
            new ClubBadge(fixture?._awayTeam, 44),
            new Text(match is null ? "" : MatchTime.LastMinute(match), Font.Head22, Palette.Lime),
            new Spacer(),
            (formation = new Text(Font.Head34.Counting)), Fact("UI_WithTheBall", withBall = new Text(Font.Bold17)),
            Fact("UI_WithoutTheBall", withoutBall = new Text(Font.Bold17)),
            (before = new Text(Font.Head22.Counting).Soft()), new Icon("trend-level", 22, Palette.NightSoft),
            (now = new RatingColour(0, Font.Head34, 60, 44)),
            new Line().At(0, default, 0, 0),
        };
    }

    private static Column Fact(Phrase caption, Text value) =>
        new Column { new Label(caption, Font.Text14).Soft(), value }.Margin((0, 10)).Shown(!Ui.IsUpright);

    private Column Board() => new(gap: 10)
    {
        (board = new ChangesBoard(Engine?.subCount ?? 5)).Height(Ui.IsLow ? 190 : 256),
        (left = new Text(Font.Bold17, align: TextAlign.Centre)),
    };

    private Card Talk()
    {
        var speaker = IsManager ? MyClub?.GetAssistantManager() : Engine?.GetTeam(IsAtHome ? 0 : 1)._manager;
        var face = new Portrait(Ui.IsLow ? 120 : 210);
        if (speaker is not null) face.Avatar.SetFromStaff(speaker);
        mood = new Row(gap: 4, height: 8, align: Align.Stretch)
        {
            Enumerable.Range(0, thoughts.Length).Select(_ => new Element().Grow().Corner(2)),
        };
        person = new Layers(grow: 1)
        {
            speaker is null ? null : face.With(x => x.Place = new(Length.Part(0.5f), default, default, 0, 0.5f)),
            new Column(gap: 6, padding: (14, 18))
            {
                new Text(speaker?._name ?? "", Font.Text14).Soft(), (words = new Text(Font.Bold17, lines: 3)), IsManager ? null : mood,
            },
        };
        return new Card(padding: 0, gap: 0, grow: 1) { person, (info = new Column(grow: 1)) };
    }

    private static Portrait FaceOf(Player player)
    {
        var face = new Portrait(Ui.IsLow ? 100 : 180).Align(Align.Centre);
        face.Avatar.Show(Person.Of(player) with { Outfit = MatchKits.Of(player, IsAtHome) });
        return face;
    }

    private Column Buttons() => new(gap: 8)
    {
        new Row(gap: 8)
        {
            new Button("UI_Tactics", OnTactics, icon: "tactics", grow: 1).Padding((0, 8)),
            new Button("UI_ResetChanges", Reset, icon: "undo", grow: 1).Padding((0, 8)),
            new Button("UI_Cancel", Cancel, icon: "close", grow: 1).Padding((0, 8)),
        },
        (backToMatchBtn = new Button("UI_BackToMatch", Confirm, ButtonStyle.Main).Height(Ui.IsLow ? 52 : 68)),
    };

    /// <summary>A roof of glass, the club's name on the front, and seven seats.</summary>
    private static void PaintDugout(Canvas canvas, Rect box)
    {
        var (club, band) = (MyClub, Ui.IsLow ? 26f : 30f);
        var (first, second) = club?.Colours ?? (Palette.NightSheet, Palette.NightSoft);
        var glass = Color.Hex(0x44645A);
        var roof = Ui.IsLow ? 10f : 36f;
        canvas.Fill(box, Color.Hex(0x0D251C));
        canvas.Fill(new(0, 0, box.Width, roof + 20), glass, 20);
        foreach (var (x, width) in (ReadOnlySpan<(float, float)>)[(0.06f, 62), (0.32f, 92), (0.74f, 40)])
            canvas.FillShape(Shape.Polygon(new(box.Width * x + 32, 2), new(box.Width * x + 32 + width, 2), new(box.Width * x + width, roof),
                new(box.Width * x, roof)), Color.Hex(0x5E7F74));
        canvas.Fill(new(0, roof, box.Width, band), first);
        canvas.Fill(new(0, roof + band, box.Width, 3), second);
        canvas.Write(club?._clubName ?? "", new(0, roof, box.Width, band),
            Font.Head20 with { Spacing = 3 }, Palette.TextOn(first), TextAlign.Centre);
    }
}
