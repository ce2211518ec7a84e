namespace Pitchvane.Game;

public sealed partial class ActiveMatch_Panel
{
    private const float commentaryWidth = 430, eventsHeight = 214, footHeight = 124;
    private const int statistics = 2;

    // What shows the match lives as long as the match, whatever shape the window takes.
    private readonly MatchDisplayPanel_Pitch pitch = new();
    private readonly MatchDisplayPanel_Player players = new();
    private readonly MatchDisplayPanel_Stats stats = new(isBrief: true), figures = new();
    private readonly CommentaryManager commentary;
    private readonly PitchDisplay_Advice advice;
    private readonly InfoBoxGoalScoredObj goalScoredObj = new();
    private readonly PenaltyDisplay _shootoutDisplay = new();
    private readonly Text title = new(Font.Bold15);
    private readonly Column _homeEventsContainer = new(), _awayEventsContainer = new();
    private readonly List<(Player Scorer, string Minute)> goals = [];
    private (int Home, int Away) goalsShown;
    private int view;

    private ScoreBand band = null!;
    private Choice views = null!;
    private Card summary = null!, events = null!;
    private Element screen = null!;
    private Button stopBtn = null!, _gameSpeedBtn = null!, _highlightsBtn = null!,
        makeChangesBtn = null!, tacticsBtn = null!, skipContinueBtn = null!;

    private static bool IsLow => Ui.Size.Y < 820;

    protected override Element Layout()
    {
        figures.Gap = IsLow ? 3 : 12;
        var field = new Layers(grow: 1)
        {
            pitch, players, new Card(padding: (IsLow ? 12 : 20, 28), gap: 0) { figures.Grow() },
            _shootoutDisplay.Centred(Length.Part(0.25f), Length.Part(0.25f)),
            advice.At(default, default, 12, 12), goalScoredObj,
        };
        var commentator = new Card(padding: 0, gap: 0, grow: 1) { commentary };
        events = new Card(padding: 0, gap: 0)
        {
            new ScrollArea(padding: (10, 12), grow: 0)
            {
                new Grid([Length.Rest, 1, Length.Rest], gap: 12) { _homeEventsContainer, new Line(), _awayEventsContainer },
            },
        };
        var main = new Column(gap: 12, grow: 1)
        {
            Heading(), field,
            Ui.IsUpright ? Controls() : new Row(gap: 16, align: Align.Stretch, height: footHeight) { Summary(), Controls() },
        };
        screen = new Column(fill: Palette.Night)
        {
            (band = new ScoreBand(fixture)),
            Ui.IsUpright
                ? new Column(gap: 12, padding: 16, grow: 1)
                {
                    main.Grow(1.3f), Summary().Height(footHeight).Grow(0), commentator, events.Most(height: 150),
                }
                : new Row(gap: 20, padding: new Sides(24, 12, 24, 24), align: Align.Stretch, grow: 1)
                {
                    main, new Column(gap: 12, width: IsLow ? 360 : commentaryWidth)
                    {
                        commentator, events.Most(height: IsLow ? 150 : eventsHeight),
                    },
                },
        }.In(Theme.Night);
        return new Layers { screen, hlViewer };
    }

    protected override void Fill()
    {
        if (_matchEngine is null) return;
        WriteScore();
        ShowClock();
        ShowView(view);
        ShowControls();
        ShowEvents();
    }

    /// <summary>The list takes no room before there is anything in it.</summary>
    private void ShowEvents() => events.Visible = _homeEventsContainer.Children.Concat(_awayEventsContainer.Children).Any(x => x.Visible);

    /// <summary>Which match it is, and how to look at it.</summary>
    private Row Heading() => new(gap: 10, height: 36)
    {
        fixture is null ? null : new CompetitionBadge(fixture._compID!, 32),
        new Column(grow: 1) { title, new Text(VenueName(), Font.Text14).Soft() },
        (views = new Choice(["UI_OnPitch", "UI_Players", "UI_Figures"], ShowView, view)),
    };

    private Card Summary() => summary = new Card(padding: (9, 18), gap: 0, grow: 1) { stats.Grow() };

    private Element Controls()
    {
        stopBtn = new Button("UI_Pause", Pause_Pressed, icon: "pause", grow: 1).Height(48);
        _gameSpeedBtn = new Button("UI_Speed", SpeedToggle_Pressed, icon: "speed", grow: 1).Height(48);
        _highlightsBtn = new Button("", ToggleHighlights, icon: "highlights", width: 48).Height(48);
        makeChangesBtn = new Button("UI_Substitutions", MakeChanges_Pressed, ButtonStyle.Main, grow: 1) { Font = Font.Bold17 };
        tacticsBtn = new Button("UI_Tactics", OnTactics, icon: "tactics").Height(48);
        skipContinueBtn = new Button("UI_ToTheWhistle", Skip_Pressed, icon: "skip", grow: 1).Height(48);
        return new Column(gap: 12, width: Ui.IsUpright ? default(Length) : 430, justify: Justify.Centre)
        {
            new Row(gap: 10) { stopBtn, _gameSpeedBtn, _highlightsBtn, skipContinueBtn }, new Row(gap: 10) { makeChangesBtn, tacticsBtn },
        };
    }

    private void ShowControls()
    {
        if (_matchEngine is null || views is null) return;
        var isOver = _initialised && !_matchActive;
        (stopBtn.Visible, _gameSpeedBtn.Visible) = (!isOver, !isOver);
        stopBtn.Caption = isStopped ? "UI_PlayOn" : "UI_Pause";
        _gameSpeedBtn.Caption = SpeedText();
        _highlightsBtn.Visible = !isOver && HighlightViewer.HasClips;
        _highlightsBtn.Find<Icon>()!.Picture = Picture.Icon(User.highlightMode switch
        {
            HighlightMode.On => "highlights",
            HighlightMode.Partial => "highlights-partial",
            _ => "highlights-off"
        });
        _highlightsBtn.Tip = $"{Texts.Get("UI_Highlights")}: {HighlightsText()}";
        makeChangesBtn.Visible = !isOver && MayChange;
        tacticsBtn.Visible = !isOver && MaySetTactics;
        var ours = _matchEngine.GetTeam(fixture!._awayTeam == MyClub ? 1 : 0);
        makeChangesBtn.Caption = Phrase.Plain(Texts.Get("UI_SubstitutionsOf", ours._stats._subsMade, _matchEngine.subCount));
        skipContinueBtn.Caption = isOver ? "Continue" : "UI_ToTheWhistle";
        skipContinueBtn.Style = isOver ? ButtonStyle.Main : ButtonStyle.Plain;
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
        summary.Visible = !Ui.IsUpright || chosen != statistics;
    }

    /// <summary>What has been seen of the goals. Both legs, when there are two, stand beside the competition.</summary>
    private void WriteScore()
    {
        goalsShown = (_matchEngine!.HomeGoals, _matchEngine.AwayGoals);
        var (home, away) = goalsShown;
        band.ShowGoals(home, away);
        band.ShowNotes(Scorers(isHome: true), Scorers(isHome: false));
        title.Value = Scoreline.OfBothLegs(fixture!, home, away) is { Length: > 0 } tie
            ? $"{fixture!.GetTitle()} · {tie}" : fixture!.GetTitle();
        if (_shootout) ShowClock();
    }

    /// <summary>"Almeida 31, 79 · Diarra 44".</summary>
    private string Scorers(bool isHome) => string.Join(" · ", goals.Where(x => IsHome(x.Scorer) == isHome).GroupBy(x => x.Scorer)
        .Select(x => $"{x.Key.GetSurname()} {string.Join(", ", x.Select(goal => goal.Minute))}"));

    /// <summary>In a shoot-out its kicks take the place of the clock.</summary>
    private void ShowClock()
    {
        var match = _matchEngine!;
        band.Clock.Value = _shootout ? Scoreline.Write(fixture!.HomeKicks, fixture.AwayKicks) : match.GetMatchTimeString(false);
        band.Moment.Value = Texts.Get(fixture!._played && !_shootout ? "UI_FullTime" : MatchTime.Period(match));
    }

    private string VenueName() => fixture is null ? ""
        : Texts.Get("StadiumAttendanceShort", CompetitionManager.GetFixtureVenue(fixture), Locale.Number(fixture.GetAttendance(false)));
}
