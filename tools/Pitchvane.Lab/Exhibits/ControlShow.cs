namespace Pitchvane.Lab;

/// <summary>Every control in every state, on paper and at night.</summary>
internal static class ControlShow
{
    private static readonly string[] towns =
        ["Anywhere", "England", "Scotland", "Wales", "Ireland", "France", "Germany", "Italy", "Spain", "Portugal"];

    public static Element Screen() => new Page("Controls", () => { }, "Every control in every state",
        [new Button("Plain"), new Button("Strong", style: ButtonStyle.Strong)])
    {
        new ScrollArea(gap: 16)
        {
            new Grid(Ui.IsUpright ? [Length.Rest] : [Length.Rest, Length.Rest], gap: 16)
            {
                Buttons(), Buttons().In(Theme.Night), Fields(), Fields().In(Theme.Night), Toggles(), Toggles().In(Theme.Night),
                Texts(), Texts().In(Theme.Night), Speech(), Speech().In(Theme.Night),
            },
        },
    };

    public static Element Rows() => new Page("Twenty thousand rows", () => { })
    {
        new Card(padding: 0, grow: 1)
        {
            new RowList<int>(36, (number, index) => new Tile(() => { }, gap: 16, padding: (0, 18))
            {
                new Text($"{index + 1}", Font.Head17, align: TextAlign.Right).Width(64).Soft(),
                new Text($"Player number {number}", Font.Bold15).Grow(),
                new Bar(number % 100 / 100f, width: 120),
                new Plate($"{number % 100}", Palette.Pitch),
                new Line().At(0, 35, 0),
            }) { Items = [.. Enumerable.Range(1, 20_000)] },
        },
    };

    private static Card Buttons() => new("Buttons", gap: 12)
    {
        new Row(gap: 10, wraps: true) { Enum.GetValues<ButtonStyle>().Select(x => new Button($"{x}", style: x)) },
        new Row(gap: 10, wraps: true) { Enum.GetValues<ButtonStyle>().Select(x => new Button($"{x}", style: x) { Enabled = false }) },
        new Row(gap: 10, wraps: true) { Enum.GetValues<ButtonStyle>().Select(x => new Button($"{x}", style: x) { IsBusy = true }) },
        new Row(gap: 10, wraps: true)
        {
            new Button("Small", size: ButtonSize.Small, icon: "edit"), new Button("Normal", icon: "search"),
            new Button("Large", size: ButtonSize.Large, style: ButtonStyle.Strong),
            new Button("", icon: "settings").Tip("An icon alone says what it does"),
        },
    };

    private static Card Fields() => new("Fields", gap: 12)
    {
        new Grid([Length.Rest, Length.Rest], gap: 12)
        {
            new Field("First name", new TextField("Sam")), new Field("Last name", new TextField(placeholder: "Last name")),
            new TextField("secret", mode: TextFieldMode.Password), new TextField("2500", mode: TextFieldMode.Number) { Enabled = false },
            new DropDown(towns, prefix: "From") { IsOff = x => x is 3 or 4 }, new DropDown(towns, selected: 2) { Enabled = false },
            new Slider(0, 100, 40), new RangeSlider(15, 40, 18, 33),
            new Slider(0, 100, 60) { Enabled = false },
            new Bar(0.7f, Palette.Good),
        },
        new Stepper(2400, 0, 5000, 100, x => $"£{x:N0}"),
    };

    private static Card Toggles() => new("Toggles", gap: 12)
    {
        new Row(gap: 24)
        {
            new Toggle("Off"), new Toggle("On", isOn: true), new Toggle("Off", isOn: false) { Enabled = false },
            new Toggle("On", isOn: true) { Enabled = false },
        },
        new Row(gap: 24)
        {
            new Toggle("Sound", style: ToggleStyle.Switch), new Toggle("Music", isOn: true, style: ToggleStyle.Switch),
            new Toggle("Off", isOn: true, style: ToggleStyle.Switch) { Enabled = false },
        },
        new Choice(["First team", "Whole squad", "Under-23"]),
        new Choice(["Yes", "No", "Could be persuaded"], selected: 2, style: ToggleStyle.Segment),
        new Choice(["All", "Free agents", "Transfer-listed", "Available on loan", "Ending"], style: ToggleStyle.Chip),
    };

    private static Card Texts() => new("Texts", new Label("Healthy", Font.Caption, Palette.Good), gap: 6)
    {
        new Text("£1,240,000", Font.Head38),
        new Text("A line too long for its card shrinks a step and then ends in an ellipsis, whatever it had to say about it"),
        new Text(Font.Text15, lines: 0)
        {
            "Asked: ", { "£2,600", Font.Bold15 }, " a week, and ", { "£40,000", Font.Bold15, Palette.Warn }, " on the day we sign.",
        },
        new Row(gap: 8)
        {
            new Plate("74", Palette.Good), new Plate("CDM", Palette.Pitch), new Icon("medal"), new Icon("warning", color: Palette.Warn),
            new Text("Soft words").Soft(),
        },
    };

    private static Sentence Spoken()
    {
        var sentence = new Sentence(Font.Text17, lineHeight: 40);
        var gaps = new Dictionary<string, IReadOnlyList<Element>>
        {
            ["position"] = [new Button("left-back", size: ButtonSize.Small)],
            ["age"] = [new Button("21", size: ButtonSize.Small)],
            ["fee"] = [new Button("£160,000", size: ButtonSize.Small)],
        };
        sentence.Say("Looking for a {position} of up to {age}[ in {place}], for less than {fee}.", gaps);
        return sentence;
    }

    private static Card Speech() => new("Speech", gap: 16, padding: (16, 18))
    {
        Spoken(),
        new Row(gap: 32, padding: 16, fill: Palette.Pitch)
        {
            new Icon("face", 64),
            new Bubble(BubbleTip.Left)
            {
                new Text("Close enough to keep me in the chair. Come up a little and I'll take it to my board.", Font.Text17, lines: 0),
            }.Grow(),
        },
    };
}
