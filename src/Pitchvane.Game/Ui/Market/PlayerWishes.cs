namespace Pitchvane.Game;

/// <summary>What the market's lists can be asked for, as fields that write into their filter.</summary>
internal sealed class PlayerWishes(PlayerFilter filter, Action changed)
{
    private const int aboveTheRest = 3;

    private static readonly (Phrase Name, Country Region)[] regions =
    [
        ("Any", Country.Max), ("ACP States", Country.ACP), ("Central African", Country.Africa),
        ("Asia", Country.Asia), ("Australasia", Country.Australasia),
        ("Europe - EU", Country.EuropeEU), ("Europe - Non EU", Country.EuropeNonEU), ("Middle East", Country.MiddleEast),
        ("North America", Country.NorthAmerica), ("South America", Country.SouthAmerica), ("Other", Country.Other),
    ];

    private static readonly (Phrase Name, PlayerFilterStatus Status)[] statuses =
    [
        ("All", PlayerFilterStatus.All), ("FreeAgents", PlayerFilterStatus.Free), ("Transferlisted", PlayerFilterStatus.Listed),
        ("Loanable", PlayerFilterStatus.Loanable), ("Expiring", PlayerFilterStatus.Expiring),
    ];

    private static readonly (Phrase Name, int By)[] finders =
    [
        ("All", -1), ("You", (int)StaffType.Max), ("1st Team Manager", (int)StaffType.Manager), ("Head Scout", (int)StaffType.HeadScout),
        ("OverseasScout", (int)StaffType.OverseasScout), ("YouthScout", (int)StaffType.YouthScout),
        ("U23Manager", (int)StaffType.U23Manager),
    ];

    private static readonly PlayStyle[] styles =
        [PlayStyle.max, PlayStyle.Possession, PlayStyle.Direct, PlayStyle.LongBall, PlayStyle.Counter];

    /// <summary>The card that they stand on. Above a list, in two columns.</summary>
    public static Card Sheet(IReadOnlyList<Element> wishes, Element? foot = null) => new(gap: 12, width: Ui.IsUpright ? Length.Auto : 300)
    {
        Ui.IsUpright
            ? new Grid([Length.Rest, Length.Rest], gap: 28, align: Align.Start)
            {
                new Column(gap: 12) { wishes.Take(aboveTheRest) }, new Column(gap: 12) { wishes.Skip(aboveTheRest) },
            }
            : new ScrollArea(gap: 12) { wishes },
        foot,
    };

    /// <summary>Pressed again, the place is let go.</summary>
    public Element Position() => new PositionPicker(x => x == filter._playingPosition,
        x => Set(() => filter._playingPosition = filter._playingPosition == x ? PlayingPosition.Count : x))
            .Height(Ui.IsUpright ? 260 : 230);

    public Toggle SecondPosition() =>
        new("UI_SecondPositionToo", x => Set(() => filter.includeSecondaryPosition = x), filter.includeSecondaryPosition);

    public Column Age() =>
        Range("Aged", 15, 40, "", filter._minAge, filter._maxAge, (from, to) => (filter._minAge, filter._maxAge) = (from, to));

    public Column Rating() => Range("UI_Rating", 40, 90, "<", filter._minRating, filter._maxRating,
        (from, to) => (filter._minRating, filter._maxRating) = (from, to));

    public Field Interest() => new("UI_WouldCome",
        new Choice(["BtnYes", "UI_Anybody", "UI_IfPersuaded"], x => Set(() => filter._interested = (InterestedFilterStstus)x),
        (int)filter._interested, ToggleStyle.Segment));

    public Field Status() => Pick("UI_Status", statuses, x => filter._status = x.Status, x => x.Status == filter._status, x => x.Name);

    public Field Region() => Pick("UI_ComesFrom", regions, x => filter.region = x.Region, x => x.Region == filter.region, x => x.Name);

    public Field FoundBy() => Pick("UI_FoundBy", finders, x => filter.shortlistedBy = x.By, x => x.By == filter.shortlistedBy, x => x.Name);

    public Field Style() => Pick("UI_LikesToPlay", styles, x => filter._playStyle = x, x => x == filter._playStyle,
        x => x == PlayStyle.max ? "Any" : Phrase.Plain(Utils.GetPlayingStyleString(x)));

    private Field Pick<T>(Phrase caption, T[] options, Action<T> choose, Predicate<T> isChosen, Func<T, Phrase> nameOf) =>
        new(caption, new DropDown(options.Select(x => $"{nameOf(x)}"), x => Set(() => choose(options[x])),
            Array.FindIndex(options, isChosen)));

    /// <summary>The ends of a range stand for everything beyond them.</summary>
    private Column Range(Phrase caption, int low, int high, string below, int from, int to, Action<int, int> set)
    {
        var words = new Text(Font.Bold14);
        var slider = new RangeSlider(low, high, Math.Clamp(from, low, high), Math.Clamp(to, low, high), (x, y) =>
        {
            Show(x, y);
            Set(() => set(x == low ? 0 : (int)x, y == high ? 100 : (int)y));
        });
        Show(slider.Low, slider.High);
        return new Column(gap: 2) { new Row { new Label(caption, Font.Bold14).Soft().Grow(), words }, slider };

        void Show(float x, float y) =>
            words.Value = Texts.Get("UI_FromTo", x == low ? $"{below}{low}" : $"{x}", y == high ? $"{high}+" : $"{y}");
    }

    private void Set(Action change)
    {
        change();
        changed();
    }
}
