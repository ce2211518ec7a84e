using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class ActiveMatch_Panel
{
    private const int statistics = 2;

    // What shows the match lives as long as the match, whatever shape the window takes.
    private readonly MatchDisplayPanel_Pitch pitch = new();
    private readonly MatchDisplayPanel_Player players = new();
    private readonly MatchDisplayPanel_Stats stats = new(isBrief: true), figures = new();
    private readonly CommentaryManager commentary;
    private readonly PitchDisplay_Advice advice;
    private readonly PenaltyDisplay _shootoutDisplay = new();
    private readonly MatchMoment moment = new();
    private readonly Text title = new(Font.Text14);
    private (int Home, int Away) goalsShown;
    private int view;

    private ScoreBand band = null!;
    private LowerThird speech = null!;
    private Choice views = null!;
    private Element screen = null!, body = null!;
    private Button stopBtn = null!, _gameSpeedBtn = null!, _highlightsBtn = null!,
        makeChangesBtn = null!, tacticsBtn = null!, skipContinueBtn = null!;

    private static float SideWide => Ui.IsLow ? 340 : 380;

    private static float ControlsTall => Ui.IsUpright ? 146 : Ui.IsLow ? 64 : 84;

    /// <summary>What little room there is belongs to the ground, or to whatever is chosen in its place.</summary>
    private static bool IsSmall => Ui.IsUpright && Ui.IsLow;

    /// <summary>How much room the ground has, so that its picture is there when the match begins.</summary>
    internal static Vector2 FieldSize => new(Ui.Size.X - SideWide, Ui.Size.Y - ScoreBand.Tall - LowerThird.Tall - ControlsTall);

    protected override Element Layout()
    {
        figures.Gap = Ui.IsLow ? 3 : 12;
        var field = new Layers(grow: 1)
        {
            pitch, players.Margin(new Sides(Top: 64)),
            new Column(padding: new Sides(28, 64, 28, Ui.IsLow ? 12 : 20), fill: Palette.NightSheet) { figures.Grow() },
            _shootoutDisplay.Centred(Length.Part(0.25f), Length.Part(0.3f)),
            (views = new Choice(["UI_OnPitch", "UI_Players", "UI_Figures"], ShowView, view)).Fill(Theme.Night.SheetAlt).Corner(4)
                .At(left: 16, top: 14),
            new Row(padding: (0, 14), height: 36, fill: Theme.Night.SheetAlt) { title }.Corner(4)
                .Shown(!Ui.IsUpright).At(right: 16, top: 14),
            advice.At(right: 16, top: 60),
        };
        var said = new Column(gap: 12, grow: 1) { commentary, Summary().Shown(!IsSmall) }.In(Theme.Night).Fill(Palette.NightSheet);
        var left = new Column(grow: 1) { field, (speech = commentary.MakeSpeech()) };
        body = Ui.IsUpright
            ? new Column(grow: 1, padding: new Sides(Bottom: ControlsTall))
                { left.Grow(IsSmall ? 4 : 1.35f).With(x => x.Basis = 0), said.With(x => x.Basis = 0) }
            : new Row(align: Align.Stretch, grow: 1) { left.Padding(new Sides(Bottom: ControlsTall)), said.Grow(0).Width(SideWide) };
        hlViewer.StandAbove(ControlsTall);
        screen = new Column(fill: Palette.Night) { (band = new ScoreBand(fixture)), body }.In(Theme.Night);
        return new Layers(fill: Palette.Night)
        {
            screen, moment.At(0, ScoreBand.Tall, 0, 0), hlViewer,
            Controls().In(Theme.Night).At(left: 0, right: Ui.IsUpright ? 0 : SideWide, bottom: 0), // whatever is shown, they stay in reach
        };
    }

    protected override void Fill()
    {
        if (_matchEngine is null) return;
        WriteScore();
        ShowClock();
        ShowView(view);
        ShowControls();
    }

    private Column Summary() => new(gap: 12, padding: new Sides(24, 8, 24, 18), fill: Theme.Night.SheetAlt) { stats, pitch.Where };

    private Element Controls()
    {
        stopBtn = new Button("UI_Pause", Pause_Pressed, ButtonStyle.Main, icon: "pause", grow: 1);
        _gameSpeedBtn = new Button("UI_Speed", SpeedToggle_Pressed, icon: "speed", grow: 1);
        _highlightsBtn = new Button("UI_Highlights", ToggleHighlights, icon: "highlights", grow: 1);
        skipContinueBtn = new Button("UI_ToTheWhistle", Skip_Pressed, icon: "skip", grow: 1);
        tacticsBtn = new Button("UI_Tactics", OnTactics, icon: "tactics", grow: 1);
        makeChangesBtn = new Button("UI_Substitutions", MakeChanges_Pressed, ButtonStyle.Strong, grow: 2);
        Button[] all = [stopBtn, _gameSpeedBtn, _highlightsBtn, skipContinueBtn, tacticsBtn, makeChangesBtn];
        foreach (var button in all) (button.Height, button.Padding) = (Ui.IsLow ? 44 : 52, (0, 10));
        return Ui.IsUpright
            ? new Column(gap: 10, padding: 16) { new Row(gap: 10) { all[..4] }, new Row(gap: 10) { all[4..] } }.Fill(Palette.NightSheet)
            : new Row(gap: 10, padding: (0, 16), justify: Justify.End, height: ControlsTall, fill: Palette.NightSheet) { all };
    }

    private void ShowControls()
    {
        if (_matchEngine is null || views is null) return;
        (stopBtn.Visible, _gameSpeedBtn.Visible) = (!IsOver, !IsOver);
        stopBtn.Caption = isStopped ? "UI_PlayOn" : "UI_Pause";
        stopBtn.Find<Icon>()!.Picture = Picture.Icon(isStopped ? "play" : "pause");
        _gameSpeedBtn.Caption = SpeedText();
        _highlightsBtn.Visible = !IsOver && HighlightViewer.HasClips;
        (_highlightsBtn.Caption, _highlightsBtn.Find<Icon>()!.Picture) = (HighlightsText(), Picture.Icon(User.highlightMode switch
        {
            HighlightMode.On => "highlights",
            HighlightMode.Partial => "highlights-partial",
            _ => "highlights-off",
        }));
        makeChangesBtn.Visible = !IsOver && MayChange;
        tacticsBtn.Visible = !IsOver && MaySetTactics;
        var ours = _matchEngine.GetTeam(fixture!._awayTeam == MyClub ? 1 : 0);
        makeChangesBtn.Caption = Phrase.Plain(Texts.Get("UI_SubstitutionsOf", ours._stats._subsMade, _matchEngine.subCount));
        skipContinueBtn.Caption = IsOver ? "Continue" : "UI_ToTheWhistle";
        skipContinueBtn.Style = IsOver ? ButtonStyle.Main : ButtonStyle.Plain;
        if (IsOver) (skipContinueBtn.Font, skipContinueBtn.Grow, skipContinueBtn.Width) = (Font.Head28, 0, 286);
    }

    private static Phrase HighlightsText() => User.highlightMode switch
    {
        HighlightMode.On => "Highlightson",
        HighlightMode.Partial => "Highlightspartial",
        _ => "Highlightsoff",
    };

    private static Phrase SpeedText() => User.matchSpeed switch
    {
        MatchSpeed.Slow => "GameSpeedSlow",
        MatchSpeed.Normal => "GameSpeedNormal",
        MatchSpeed.Fast => "GameSpeedFast",
        _ => "GameSpeedUltra",
    };

    private void ShowView(int chosen)
    {
        view = chosen;
        var field = (Layers)pitch.Parent!;
        for (var i = 0; i <= statistics; i++) field.Children[i].Visible = i == chosen;
        _shootoutDisplay.Visible = _shootout && chosen != statistics;
        speech.StaysIn = chosen > 0;
        speech.Visible = !IsSmall || chosen != statistics;
    }

    /// <summary>What has been seen of the goals. Both legs, when there are two, stand beside the competition.</summary>
    private void WriteScore()
    {
        goalsShown = (_matchEngine!.HomeGoals, _matchEngine.AwayGoals);
        var (home, away) = goalsShown;
        band.ShowGoals(home, away);
        var notes = GameController.Instance!.Notes!;
        band.ShowNotes(notes.Scorers(ofHome: true, home), notes.Scorers(ofHome: false, away));
        string[] about = [fixture!.GetTitle(), Scoreline.OfBothLegs(fixture, home, away), VenueName()];
        title.Value = string.Join(" · ", about.Where(x => x.Length > 0));
        if (_shootout) ShowClock();
    }

    /// <summary>With what is added, from a minute on.</summary>
    private string Time => _matchEngine!.GetMatchTimeString(false).Replace("(+0)", "");

    /// <summary>In a shoot-out its kicks take the place of the clock.</summary>
    private void ShowClock()
    {
        var time = Time.Split('(', ')');
        band.Clock.Value = _shootout ? Scoreline.Write(fixture!.HomeKicks, fixture.AwayKicks) : time[0];
        band.Moment.Value = fixture!._played && !_shootout ? Texts.Get("UI_FullTime")
            : time.Length > 1 ? $"{Texts.Get(MatchTime.Period(_matchEngine!))} {time[1]}" : Texts.Get(MatchTime.Period(_matchEngine!));
    }

    private string VenueName() =>
        Texts.Get("StadiumAttendanceShort", CompetitionManager.GetFixtureVenue(fixture!), Locale.Number(fixture!.GetAttendance(false)));
}
