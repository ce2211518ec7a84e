using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>The game can't be played on, or something in it went wrong.</summary>
internal sealed class PlayFailure(string message) : Exception(message);

/// <summary>
/// Somebody at the game who knows only what is on the screen. He presses, waits for what comes, and gives up when
/// something breaks, stays locked, or leads nowhere.
/// </summary>
internal sealed class Hand : IDisposable
{
    private const int MostPresses = 300, MostTries = 12, LastPresses = 12;
    private const float Patience = 180;

    private static readonly Vector2[] windows =
    [
        new(1440, 900), new(1426, 852), new(720, 1280), new(1366, 705), new(720, 720), new(1536, 824), new(1280, 672), new(1920, 1080),
    ];

    private readonly Queue<string> done = new();
    private readonly Dictionary<string, int> presses = [];
    private readonly HashSet<string> doneToday = [];
    private readonly Dictionary<BasePanel, int> triesToday = [];
    private readonly List<string> errors = [];
    private readonly ISeat seat;
    private DateTime today;
    private int pressesToday, window;

    /// <param name="seat">None for one before the headless game.</param>
    public Hand(PVXUser.UserRole role, ISeat? seat = null)
    {
        Role = role;
        Log.Written += Note;
        this.seat = seat ?? new HeadlessSeat();
    }

    /// <summary>What he wants to be.</summary>
    public PVXUser.UserRole Role { get; }

    /// <summary>Where he wants to work.</summary>
    public Country Country { get; init; } = Country.England;

    /// <summary>Of a match he wants no more than the result.</summary>
    public bool SkipsMatches { get; init; }

    /// <summary>Before anybody does anything on the new one.</summary>
    public Action? DayPassed { get; init; }

    /// <summary>Hears of every press.</summary>
    public Action<string>? Told { get; init; }

    public int Presses => presses.Values.Sum();

    /// <summary>What he has pressed most, by screen.</summary>
    public IEnumerable<KeyValuePair<string, int>> MostPressed => presses.OrderByDescending(x => x.Value);

    /// <summary>What lies before him.</summary>
    public BasePanel? Screen => PanelManager.Foremost;

    /// <summary>A pop-up wants something of him.</summary>
    public bool IsAsked => PanelManager.Instance is { IsPopUpActive: true };

    /// <summary>All that stands there to be read.</summary>
    public IEnumerable<string> Words => All<Text>(x => x.Shown.Length > 0).Select(x => x.Shown.Replace('\n', ' '));

    private bool CanPress => !Ui.IsLocked && GameController.Instance is not { _advancing: true }
        && All<Control>(x => x.IsActive && x is not ScrollArea).Count > 0;

    public void Dispose()
    {
        Log.Written -= Note;
        seat.Dispose();
    }

    /// <summary>The next press that leads on, and what it brings.</summary>
    public void GoOn()
    {
        if (DateManager.gameDate != today)
        {
            (today, pressesToday) = (DateManager.gameDate, 0);
            doneToday.Clear();
            triesToday.Clear();
        }
        if (++pressesToday > MostPresses) throw new PlayFailure("The date stands still");
        Look();
        WaysOn.GoOn(this);
    }

    /// <summary>Whatever can be pressed has to stand inside the window.</summary>
    public void Look()
    {
        if (FindLost().Count > 0) Pause(); // it may be on its way to its place
        if (FindLost() is [var lost, ..])
            throw new PlayFailure($"In a window of {Ui.Size.X} x {Ui.Size.Y} nobody gets at "
                + $"{lost.Find<Text>()?.Shown ?? $"a {lost.GetType().Name}"}");
    }

    /// <summary>The program is gone without a word, and comes up anew.</summary>
    public void StartAgain() => seat.StartAgain();

    /// <summary>Long enough for everything to find its place, and for nobody to call him hasty.</summary>
    private void Pause() => seat.Pass(1.2f);

    /// <summary>Nothing can be answered before everybody has finished what he says.</summary>
    public bool Listen()
    {
        string heard;
        do
        {
            heard = string.Join('\n', Words);
            seat.Pass(2);
        }
        while (heard != string.Join('\n', Words));
        return true;
    }

    /// <summary>True when there is such a button; one that something lies over is tried again later.</summary>
    public bool Press(Phrase caption) => Press(All<Label>(x => x.Value == caption), $"{caption}");

    /// <summary>One of several things that lie side by side.</summary>
    public bool Choose(string name) => Press(All<Tile>(x => x.Find<Text>()?.Shown == name), name);

    public bool Press(ButtonStyle style)
    {
        var found = All<Button>(x => x.Style == style && x.IsActive);
        return Press(found, $"{found.FirstOrDefault()?.Caption}");
    }

    /// <summary>The button that the screen is for, unless it has led nowhere all day.</summary>
    public bool PressMain() =>
        Screen is { } screen && (triesToday[screen] = triesToday.GetValueOrDefault(screen) + 1) <= MostTries && Press(ButtonStyle.Main);

    /// <summary>The first of the things that he can say here.</summary>
    public bool Speak() => Press(All<SpokenAnswer>(x => x.IsActive), "first answer");

    /// <summary>The first that keeps the days from passing, unless it lies open.</summary>
    public bool OpenLetter() => All<MailDisplay_Panel>(x => x.GetMail() is { WaitsForUser: true }).Count > 0
        || Press(All<EmailEntry>(x => x.Mail.WaitsForUser), "letter");

    /// <summary>The answer of a letter with which one can say no.</summary>
    public bool Refuse() => Press(All<AnswerButton>(x => x.Style == ButtonStyle.Plain && x.IsActive), "no");

    public bool Sees(Phrase caption) => All<Label>(x => x.Value == caption).Count > 0;

    /// <summary>On this screen.</summary>
    public bool PressOnceToday(Phrase caption)
    {
        var press = $"{Screen?.GetType().Name}/{caption}";
        return !doneToday.Contains(press) && Press(caption) && IsNewToday(press);
    }

    /// <summary>He has not come to this before.</summary>
    public bool IsNewToday(string what) => doneToday.Add(what);

    public void Press(Key key)
    {
        Remember($"{key}");
        seat.Press(key);
        Wait();
    }

    /// <summary>By Escape. False when that leads nowhere, and every second time on a day: then the room wants something.</summary>
    public bool Leave()
    {
        var before = Screen;
        if (doneToday.Remove($"{before}")) return false;
        doneToday.Add($"{before}");
        Press(Key.Escape);
        return Screen != before;
    }

    /// <summary>Out of the game from home. Escape sends his visitors away, one by one, before it asks him.</summary>
    public bool Quit()
    {
        for (var tries = 0; tries < 20 && Screen is HomeScreen_Panel; tries++)
        {
            Pause();
            Press(Key.Escape);
        }
        return Press("UI_SaveAndQuit");
    }

    /// <summary>To another size, whatever is on the screen.</summary>
    public void PullWindow()
    {
        seat.Resize(windows[++window % windows.Length]);
        Wait();
    }

    /// <summary>Writes into the field with this caption.</summary>
    public bool Write(Phrase field, string text)
    {
        if (All<Field>(x => x.Find<Label>(label => label.Value == field) is not null) is not [var found, ..]) return false;
        seat.PointTo(found.Find<TextField>()!);
        seat.Click();
        seat.Type(text);
        return true;
    }

    /// <summary>Until something can be pressed again. A program that was left is started anew.</summary>
    public void Wait()
    {
        var (left, day) = (Patience, DateManager.gameDate);
        do
        {
            seat.Pass(0.1f);
            if (errors.Count > 0) throw new PlayFailure(string.Join("\n", errors));
            if (Window.IsClosing) seat.StartAgain();
            left -= 0.1f;
            if (DateManager.gameDate != day)
            {
                (left, day) = (Patience, DateManager.gameDate);
                DayPassed?.Invoke();
            }
            if (left < 0)
                throw new PlayFailure(Ui.IsLocked
                    ? $"Locked for good by {string.Join(", ", Ui.LockHolders.Select(x => x.Owner.Name))}"
                    : "Nothing can be pressed");
        }
        while (!CanPress);
    }

    /// <summary>Where he is and how he came there.</summary>
    public string Describe() => $"{DateManager.gameDate:d MMMM yyyy}, {Scenes.ActiveName}, {Screen?.GetType().Name}; "
        + $"last pressed: {string.Join(", ", done)}";

    public byte[] Picture() => seat.Picture();

    private bool Press(IReadOnlyList<Element> targets, string name)
    {
        if (targets is not [var target, ..]) return false;
        for (var around = target.Parent; around is not null; around = around.Parent)
            if (around is ScrollArea area) area.Reveal(target);
        seat.Pass(0.3f);
        seat.PointTo(target);
        if (Ui.Hovered is { IsActive: true } control && control.Contains(target))
        {
            Remember(name);
            var coins = DataManager.CurrentUser?._coins;
            seat.Click();
            // Whoever is refused pays nothing, and some answers bring coins.
            if (control is AnswerButton { Answer: var answer } && coins - DataManager.CurrentUser?._coins is > 0 and var paid
                && paid != answer.Coins)
                throw new PlayFailure($"\"{answer.Caption}\" costs {answer.Coins} coins, and he has paid {paid}");
        }
        Wait();
        return true;
    }

    /// <summary>On the screen before him, and in the bar beside it.</summary>
    private List<T> All<T>(Func<T, bool> match) where T : Element
    {
        List<T> found = [];
        if (Screen?.GetParentGroup() is not { } group) return found;
        group.View.Find<T>(Note);
        group.Navigation?.Find<T>(Note);
        return found;

        bool Note(T element)
        {
            if (element.IsShown && match(element)) found.Add(element);
            return false;
        }
    }

    private List<Control> FindLost() => All<Control>(x => x is not ScrollArea && FittingRoom.IsOutside(x));

    private void Remember(string press)
    {
        var what = $"{Screen?.GetType().Name}/{press}";
        presses[what] = presses.GetValueOrDefault(what) + 1;
        Told?.Invoke(press);
        done.Enqueue(what);
        if (done.Count > LastPresses) done.Dequeue();
    }

    private void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }
}
