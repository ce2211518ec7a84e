using System.Collections;

namespace Pitchvane.Game;

/// <summary>
/// The strip of days that pass. It paces them: a new day begins when the last one has slid by. A press anywhere stops them.
/// </summary>
public sealed class CalendarDisplay : BasePanel
{
    private const int cardCount = 11;
    private const float dayLength = 0.25f;

    private readonly List<CalendarEntry> cards = [];
    private Text monthText = null!, yearText = null!;
    private Layers strip = null!;

    /// <summary>Days that have come and not been shown yet.</summary>
    private int daysBehind;

    private float slide;
    private bool isSliding, readyForExit, exiting;

    /// <summary>Messages and rewards wait meanwhile.</summary>
    public static bool _isActive => PanelManager.Get<CalendarDisplay>() is { IsShown: true };

    protected override bool AllowBackOnEsc => false;

    protected override bool KeepsLock => true;

    protected override Element Layout()
    {
        cards.Clear();
        for (var i = 0; i < cardCount; i++) cards.Add(new CalendarEntry());
        strip = new Layers(height: CalendarEntry.Tallest) { cards };
        return new Column(justify: Justify.Centre)
        {
            new Column(gap: 18, padding: (24, 0), fill: Color.Hex(0x0A1C16))
            {
                new Row(gap: 14, padding: (0, 24)) { (monthText = new Text(Font.Head66)), (yearText = new Text(Font.Head66, Color.Hex(0x5F8273))) },
                strip.Clip(),
                new Row(gap: 8, justify: Justify.Centre) { new Icon("stop", 18), new Label("UI_PressToStop") },
            }.In(Theme.Night),
        };
    }

    protected override void Fill()
    {
        for (var i = 0; i < cards.Count; i++) cards[i].SetDate(DateManager.gameDate.AddDays(i - 1 - daysBehind));
        ShowMonth();
        Place();
    }

    /// <summary>The days have stopped; the strip closes when it has shown them all.</summary>
    public void Finish() => readyForExit = true;

    internal override void BringIn(bool calledByManager)
    {
        (daysBehind, slide, isSliding, readyForExit, exiting) = (0, 0, false, false, false);
        base.BringIn(calledByManager);
        if (!calledByManager) return;
        DateManager.DateChanged += DateChanged;
        if (GameController.Instance is { } game) game._isWatched = () => _isActive;
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        GameController.Instance?.Advance();
        if (GameController.Instance is not { _advancing: true }) Finish(); // nothing moves, so nobody would close it
    }

    protected override void ActivePanelUpdate()
    {
        if (exiting) return;
        if (Input.IsPressed(PointerButton.Left) || Input.IsPressed(Key.Escape) || Input.IsPressed(Key.Space)) GameController.Instance?.HaltAdvance();
        if (isSliding) Slide();
        else if (daysBehind > 0) (isSliding, slide) = (true, 0);
        else if (readyForExit)
        {
            exiting = true;
            StartRoutine(Exit());
        }
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        DateManager.DateChanged -= DateChanged;
        TickerTapeList.ShowNextMessage();
    }

    protected override void Destroyed()
    {
        DateManager.DateChanged -= DateChanged;
        base.Destroyed();
    }

    private void DateChanged() => daysBehind++;

    private void Slide()
    {
        slide = Math.Min(slide + Clock.FrameTime / dayLength, 1);
        if (slide < 1)
        {
            Place();
            return;
        }
        var gone = cards[0];
        cards.RemoveAt(0);
        gone.SetDate(cards[^1].Date.AddDays(1));
        cards.Add(gone);
        (isSliding, slide) = (false, 0);
        daysBehind--;
        ShowMonth();
        Place();
        GameController.Instance?.ResumeAdvance();
    }

    /// <summary>Yesterday, today larger than the others, and what comes; while it slides, tomorrow grows as today shrinks.</summary>
    private void Place()
    {
        var width = Ui.Size.X / (Ui.IsUpright ? 5.25f : 8.25f);
        var x = -slide * width;
        for (var i = 0; i < cards.Count; i++)
        {
            var size = i switch { 1 => 1 - slide, 2 => slide, _ => 0 };
            cards[i].Alpha = i == 0 ? 0.65f : i == 1 ? 1 - 0.35f * slide : 1;
            cards[i].PlaceAt(x, width * (1 + 0.1f * size), CalendarEntry.Tallest * (0.9f + 0.1f * size), size);
            x += width * (1 + 0.1f * size);
        }
    }

    private void ShowMonth()
    {
        var today = cards[1].Date;
        (monthText.Value, yearText.Value) = (Locale.Month(today.Month), $"{today:yyyy}");
    }

    private IEnumerator Exit()
    {
        yield return new Seconds(0.3f);
        Dismiss();
    }
}
