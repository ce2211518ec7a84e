namespace Pitchvane.Tests;

public class InputTests : IDisposable
{
    private readonly HeadlessHost host;
    private int clicks;

    public InputTests()
    {
        Stage.Reset();
        Ui.Reset();
        host = new HeadlessHost(800, 600);
    }

    public void Dispose()
    {
        host.Dispose();
        Ui.Reset();
    }

    private static Component Holder() => new SceneObject("Holder").Add(new Watcher(() => { }));

    private Button Counter(string caption = "Count") => new(caption, () => clicks++);

    private static T Show<T>(T element) where T : Element
    {
        Ui.Root.Add(element);
        return element;
    }

    [Fact]
    public void A_click_needs_press_and_release_on_the_same_button()
    {
        var button = Counter();
        Show(new Column { button, new Button("Other") });
        host.Click(button);
        Assert.Equal(1, clicks);
        host.Hold();
        host.PointTo(400, 500);
        host.LetGo();
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData("disabled")]
    [InlineData("busy")]
    [InlineData("group off")]
    [InlineData("locked")]
    [InlineData("covered")]
    public void Some_buttons_cannot_be_pressed(string why)
    {
        var button = Counter();
        var group = Show(new Column { button });
        if (why == "disabled") button.Enabled = false;
        if (why == "busy") button.IsBusy = true;
        if (why == "group off") group.Interactable = false;
        if (why == "locked") Ui.Lock(Holder());
        if (why == "covered") Show(new Column(fill: Palette.Ink.Fade(0.5f)));
        host.Click(button);
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void Nothing_answers_until_the_last_lock_is_given_back()
    {
        var button = Counter();
        Show(new Column { button });
        var (first, second) = (Holder(), Holder());
        Ui.Lock(first);
        Ui.Lock(second);
        Ui.Unlock(first);
        Ui.Unlock(first);
        var seen = false;
        new SceneObject("Watcher").Add(new Watcher(() => seen |= Input.IsPressed(PointerButton.Left)));
        host.Click(button);
        Assert.True(seen);
        Assert.Equal(0, clicks);
        Ui.Unlock(second);
        host.Click(button);
        Assert.Equal(1, clicks);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_lock_ends_with_whoever_took_it(bool isOnlySwitchedOff)
    {
        var holder = Holder();
        Ui.Lock(holder);
        Assert.True(Ui.IsLocked);
        if (isOnlySwitchedOff) holder.Owner.Active = false;
        else Objects.Destroy(holder.Owner);
        Assert.False(Ui.IsLocked);
    }

    [Fact]
    public void Tab_and_arrows_walk_and_Enter_presses()
    {
        Button[] buttons = [Counter("a"), new Button("b"), Counter("c"), new Button("d")];
        Show(new Grid([Length.Rest, Length.Rest], gap: 10) { buttons });
        host.Press(Key.Tab);
        Assert.Same(buttons[0], Ui.Focus);
        host.Press(Key.Down);
        Assert.Same(buttons[2], Ui.Focus);
        host.Press(Key.Enter);
        Assert.Equal(1, clicks);
        host.Press(Key.Right);
        host.Press(Key.Tab);
        Assert.Same(buttons[0], Ui.Focus);
    }

    /// <summary>Whoever has clicked a tab still gets on with Enter; whoever has walked to one presses it.</summary>
    [Fact]
    public void Enter_presses_what_the_page_is_for_unless_somebody_walked_elsewhere()
    {
        var (tab, presses) = (Counter(), 0);
        Show(new Column { new Button("Next day", () => presses++, ButtonStyle.Main), tab });
        host.Click(tab);
        host.Press(Key.Enter);
        Assert.Equal((1, 1), (clicks, presses));
        host.Press(Key.Space);
        Assert.Equal((2, 1), (clicks, presses));
        host.Press(Key.Tab);
        host.Press(Key.Tab);
        host.Press(Key.Enter);
        Assert.Equal((3, 1), (clicks, presses));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_walks_stays_where_he_was_when_his_press_makes_the_page_anew(bool isPopUp)
    {
        var page = Show(new Column());
        page.TrapsFocus = isPopUp;
        Fill("a", "b", "c");
        host.Press(Key.Tab);
        host.Press(Key.Tab);
        host.Press(Key.Enter);
        host.Press(Key.Tab);
        Assert.Same(page.Children[3], Ui.Focus);

        void Fill(params string[] names) =>
            page.Replace(names.Select(x => new Button(Phrase.Plain(x), () => Fill("new", "a", "b", "c"))));
    }

    /// <summary>Each offer that is turned down leaves the list, and the next one takes its place.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_key_that_is_held_too_long_answers_one_offer_only(bool keepsFocus)
    {
        var (page, offers) = (new Column(), 3);
        Show(new Column { page, new Button("Next day", () => clicks++, ButtonStyle.Main) });
        Fill();
        host.Press(Key.Tab);
        for (var repeats = 0; repeats < 3; repeats++)
        {
            Input.Set(Key.Enter, isDown: true);
            host.Tick();
        }
        Assert.Equal((2, 0), (offers, clicks));
        Input.Set(Key.Enter, isDown: false);
        host.Tick();
        host.Press(Key.Enter);
        Assert.Equal(keepsFocus ? (1, 0) : (2, 1), (offers, clicks));

        void Fill() => page.Replace(Enumerable.Range(0, offers).Select(_ => new Button("Reject", Reject) { KeepsFocus = keepsFocus }));

        void Reject()
        {
            offers--;
            Fill();
        }
    }

    /// <summary>Pressed twice, the first is off again or has no button any more, and nobody has touched the other.</summary>
    [Theory, InlineData("Off", false), InlineData(null, true)]
    public void A_press_in_a_list_does_not_lead_on_to_another_row(string? whenOn, bool staysOn)
    {
        var (page, rows) = (Show(new Column()), new bool[2]);
        Fill();
        host.Press(Key.Tab);
        for (var i = 0; i < 2; i++) host.Press(Key.Enter);
        Assert.Equal([staysOn, false], rows);

        void Fill() => page.Replace(rows.Select((isOn, i) => new Row(height: 60)
        {
            isOn && whenOn is null ? null : new Button(Phrase.Plain(isOn ? whenOn : "On"), () => Turn(i)),
        }));

        void Turn(int row)
        {
            rows[row] = !rows[row];
            Fill();
        }
    }

    [Fact]
    public void A_key_that_is_held_goes_on_with_steps_alone()
    {
        var price = new Stepper(0, 0, 9, 1, x => $"{x}");
        Show(new Column { price, new Button("Next day", () => clicks++, ButtonStyle.Main) });
        Hold();
        host.Press(Key.Tab);
        Hold();
        Assert.Equal((1, 3), (clicks, price.Value));

        void Hold()
        {
            for (var repeats = 0; repeats < 3; repeats++)
            {
                Input.Set(Key.Enter, isDown: true);
                host.Tick();
            }
            Input.Set(Key.Enter, isDown: false);
        }
    }

    /// <summary>Else a question, or the changes in a match, would come and go for as long as he holds it.</summary>
    [Fact]
    public void A_key_that_is_held_leads_back_once()
    {
        var steps = 0;
        for (var repeats = 0; repeats < 3; repeats++)
        {
            Input.Set(Key.Escape, isDown: true);
            if (Keys.IsBack) steps++;
            host.Tick();
        }
        Assert.Equal(1, steps);
    }

    [Fact]
    public void A_pop_up_keeps_the_keyboard_to_itself()
    {
        Show(Counter());
        var inside = new Button("Inside");
        Show(new Card { inside }).TrapsFocus = true;
        host.Press(Key.Tab);
        host.Press(Key.Tab);
        Assert.Same(inside, Ui.Focus);
    }

    [Fact]
    public void Whoever_has_seen_to_a_pop_up_goes_on_from_where_he_opened_it()
    {
        var question = new Card { TrapsFocus = true };
        question.Add(new Button("No", question.Remove));
        var asks = new Button("Ask", () => Show(question));
        Show(new Column { new Button("Before"), asks });
        for (var i = 0; i < 2; i++) host.Press(Key.Tab);
        host.Press(Key.Enter);
        host.Press(Key.Tab);
        host.Press(Key.Enter);
        host.Tick();
        Assert.Equal((null, asks), (question.Parent, Ui.Focus));
    }

    [Fact]
    public void Escape_belongs_to_the_field_that_is_written_in_first()
    {
        var heard = 0;
        new SceneObject("Panel").Add(new Watcher(() => heard += Input.IsPressed(Key.Escape) ? 1 : 0));
        host.Click(Show(new TextField()));
        host.Press(Key.Escape);
        Assert.Equal((0, null), (heard, Ui.Focus));
        host.Press(Key.Escape);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void A_list_opens_over_everything_and_its_greyed_options_cannot_be_had()
    {
        var chosen = -1;
        var list = Show(new DropDown(["a", "b", "c"], x => chosen = x) { IsOff = x => x == 1 }.At(10, 10));
        host.Click(list);
        host.Click(Ui.Top.Find<Text>(x => x.Value == "b")!);
        Assert.Equal(-1, chosen);
        host.Click(Ui.Top.Find<Text>(x => x.Value == "c")!);
        Assert.Equal((2, 2, 0), (chosen, list.Selected, Ui.Top.Children.Count));
    }

    [Fact]
    public void Arrows_go_on_from_what_is_chosen_in_an_open_list()
    {
        var list = Show(new DropDown(["a", "b", "c", "d"], selected: 1) { IsOff = x => x == 2 }.At(10, 10));
        host.Click(list);
        host.Press(Key.Down);
        host.Press(Key.Enter);
        Assert.Equal((3, 0), (list.Selected, Ui.Top.Children.Count));
    }

    [Theory]
    [InlineData("pol", "Poland")]
    [InlineData("p", "Peru")]
    [InlineData("pp", "Poland")]
    [InlineData("korea", "South Korea")]
    [InlineData("south k", "South Korea")]
    public void An_open_list_goes_to_what_is_typed(string typed, string found)
    {
        string[] names = ["Österreich", "Peru", "Poland", "Portugal", "South Africa", "South Korea"];
        var list = Show(new DropDown(names).At(10, 10));
        host.Click(list);
        foreach (var letter in typed)
        {
            Input.Type($"{letter}");
            if (letter == ' ') host.Press(Key.Space);
            else host.Tick();
        }
        host.Press(Key.Enter);
        Assert.Equal(found, names[list.Selected]);
    }

    [Fact]
    public void The_second_press_of_a_double_click_accepts_nothing_new()
    {
        Button button = null!;
        button = Show(new Button("Offer", () =>
        {
            clicks++;
            button.Caption = "Accept";
        }, ButtonStyle.Main));
        host.Click(button);
        host.Click(button);
        Assert.Equal(1, clicks);
        host.Tick(1);
        host.Click(button);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void Something_dragged_lands_where_it_is_taken()
    {
        object? taken = null;
        var tile = new Tile(() => clicks++, width: 50, height: 50) { Drags = () => "shirt", DragPicture = () => new Icon("kit") };
        var zone = new DropZone(x => x is string, x => taken = x).Size(100, 100);
        Show(new Row { tile, zone });
        host.PointTo(tile);
        host.Hold();
        host.PointTo(40, Ui.Size.Y / 2 + 20);
        host.PointTo(zone);
        host.LetGo();
        Assert.Equal(("shirt", 0), (taken, clicks));
    }

    [Fact]
    public void Something_dragged_goes_with_its_page()
    {
        var tile = new Tile(null, width: 50, height: 50) { Drags = () => "shirt", DragPicture = () => new Icon("kit") };
        Show(new Row { tile });
        host.PointTo(tile);
        host.Hold();
        host.PointTo(40, Ui.Size.Y / 2 + 20);
        Assert.NotNull(Ui.Dragging);
        tile.Remove();
        host.Tick();
        Assert.Null(Ui.Dragging);
    }

    /// <summary>A busy desktop passes a press on when it has time for it; a tap that the window has never heard of was missed.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_press_that_reaches_the_window_late_is_felt_once(bool reachesIt)
    {
        var desktop = new BusyDesktop { Presses = 1, IsDown = true };
        Assert.False(desktop.WasMissed(isPressSeen: false, isDown: false));
        Thread.Sleep(30);
        Assert.False(desktop.WasMissed(isPressSeen: false, isDown: false));
        Assert.False(desktop.WasMissed(reachesIt, reachesIt));
        desktop.IsDown = false;
        Thread.Sleep(30);
        Assert.Equal(!reachesIt, desktop.WasMissed(isPressSeen: false, isDown: false));
    }

    /// <summary>He closes another program's window, and then the pointer is on the game.</summary>
    [Fact]
    public void A_press_on_another_window_is_none_here()
    {
        var desktop = new BusyDesktop { Presses = 1, IsDown = true, IsElsewhere = true };
        Assert.False(desktop.WasMissed(isPressSeen: false, isDown: false));
        (desktop.IsDown, desktop.IsElsewhere) = (false, false);
        Thread.Sleep(30);
        Assert.False(desktop.WasMissed(isPressSeen: false, isDown: false));
    }

    private sealed class BusyDesktop : DesktopListener
    {
        public bool IsElsewhere { private get; set; }

        public override bool IsPointerInWindow => !IsElsewhere;

        public int Presses { private get; set; }

        public bool IsDown { private get; set; }

        protected override bool IsHeld => IsDown;

        protected override int CountPresses()
        {
            var presses = Presses;
            Presses = 0;
            return presses;
        }
    }

    private sealed class Watcher(Action look) : Component
    {
        protected internal override void Frame(float dt) => look();
    }
}
