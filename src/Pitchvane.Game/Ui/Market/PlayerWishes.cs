namespace Pitchvane.Game;

/// <summary>What the market's lists are asked for, said as one sentence whose yellow words write into the filter.</summary>
internal sealed class PlayerWishes : Element
{
    private const int youngest = 15, oldest = 40, weakest = 40, strongest = 90;

    private static readonly (bool Value, Phrase Words)[] places = [(true, "UI_AlsoSecondPosition"), (false, "UI_PlaysThereNow")];

    private static readonly (InterestedFilterStstus Value, Phrase Words)[] interests =
    [
        (InterestedFilterStstus.Interested, "UI_ComesAtOnce"), (InterestedFilterStstus.Persuadable, "UI_CouldBePersuaded"),
        (InterestedFilterStstus.NotInterested, "UI_MaySayNo"),
    ];

    private static readonly (Country Value, Phrase Words)[] regions =
    [
        (Country.Max, "UI_FromAnywhere"), (Country.EuropeEU, "UI_FromEU"), (Country.EuropeNonEU, "UI_FromRestOfEurope"),
        (Country.SouthAmerica, "UI_FromSouthAmerica"), (Country.NorthAmerica, "UI_FromNorthAmerica"),
        (Country.ACP, "UI_FromAfricaAndIslands"), (Country.Africa, "UI_FromNorthAfrica"), (Country.MiddleEast, "UI_FromMiddleEast"),
        (Country.Asia, "UI_FromAsia"), (Country.Australasia, "UI_FromAustralasia"), (Country.Other, "UI_FromElsewhere"),
    ];

    private static readonly (PlayerFilterStatus Value, Phrase Words)[] statuses =
    [
        (PlayerFilterStatus.All, "UI_ForSaleOrNot"), (PlayerFilterStatus.Free, "UI_WithoutAClub"),
        (PlayerFilterStatus.Listed, "UI_ForSale"), (PlayerFilterStatus.Loanable, "UI_ToBeBorrowed"),
        (PlayerFilterStatus.Expiring, "UI_WhoseContractEnds"),
    ];

    private static readonly (int Value, Phrase Words)[] finders =
    [
        (-1, "UI_FoundByAnybody"), ((int)StaffType.Max, "UI_FoundByYou"), ((int)StaffType.Manager, "UI_FoundByManager"),
        ((int)StaffType.HeadScout, "UI_FoundByHeadScout"), ((int)StaffType.OverseasScout, "UI_FoundByOverseasScout"),
        ((int)StaffType.YouthScout, "UI_FoundByYouthScout"), ((int)StaffType.U23Manager, "UI_FoundByU23Manager"),
    ];

    private readonly Phrase form;
    private readonly PlayerFilter filter;
    private readonly Action changed;
    private readonly Font font = Ui.Size.X < 1400 ? Font.Text17 : Font.Text20;
    private readonly Sentence sentence;
    private readonly Dictionary<string, IReadOnlyList<Element>> words;
    private bool? hadPosition;

    /// <param name="form">The sentence, with a gap for each wish that this list understands.</param>
    public PlayerWishes(Phrase form, PlayerFilter filter, Action changed)
    {
        (this.form, this.filter, this.changed) = (form, filter, changed);
        words = new()
        {
            ["position"] = [new OpenWord(() => PlayerWords.Position(filter._playingPosition), font, Pitch)],
            ["second"] = [Pick(places, () => filter.includeSecondaryPosition, x => filter.includeSecondaryPosition = x)],
            ["age"] = [new OpenWord(() => PlayerWords.Age(filter._minAge, filter._maxAge), font, Ages)],
            ["rating"] = [new OpenWord(() => PlayerWords.Rating(filter._minRating, filter._maxRating), font, Ratings)],
            ["interest"] = [Pick(interests, () => filter._interested, x => filter._interested = x)],
            ["region"] = [Pick(regions, () => filter.region, x => filter.region = x)],
            ["status"] = [Pick(statuses, () => filter._status, x => filter._status = x)],
            ["finder"] = [Pick(finders, () => filter.shortlistedBy, x => filter.shortlistedBy = x)],
            ["style"] = [new OpenWord(() => PlayerWords.Style(filter._playStyle), font, Styles)],
        };
        Add(sentence = new Sentence(font, font.LineHeight + 10));
        Refresh();
    }

    /// <summary>The filter says something else now.</summary>
    public void Refresh()
    {
        foreach (var word in words.Values) ((OpenWord)word[0]).Refresh();
        var hasPosition = filter._playingPosition != PlayingPosition.Count;
        if (hasPosition == hadPosition) return;
        hadPosition = hasPosition;
        sentence.Say(Texts.Get(form), words.Where(x => hasPosition || x.Key != "second").ToDictionary());
    }

    private OpenWord Pick<T>((T Value, Phrase Words)[] options, Func<T> now, Action<T> choose) where T : notnull =>
        new(() => Texts.Get(options.First(x => x.Value.Equals(now())).Words), font,
            () => WordSheet.Of(options, x => x.Value.Equals(now()), x => Texts.Get(x.Words), x => Set(() => choose(x.Value))));

    /// <summary>Pressed again, the place is let go.</summary>
    private Column Pitch() => new(width: 328)
    {
        new PositionPicker(x => x == filter._playingPosition,
            x => Choose(filter._playingPosition == x ? PlayingPosition.Count : x)).Height(Math.Min(460, Ui.Size.Y / 2)),
        WordSheet.Of([PlayingPosition.Count], x => x == filter._playingPosition, PlayerWords.Position, Choose),
    };

    private Element Styles() => WordSheet.Of(PlayerWords.Styles, x => x == filter._playStyle, PlayerWords.Style,
        x => Set(() => filter._playStyle = x));

    private Element Ages() => Range(youngest, oldest, "", (filter._minAge, filter._maxAge),
        (from, to) => (filter._minAge, filter._maxAge) = (from, to));

    private Element Ratings() => Range(weakest, strongest, "<", (filter._minRating, filter._maxRating),
        (from, to) => (filter._minRating, filter._maxRating) = (from, to));

    /// <summary>The ends of a range stand for everything beyond them.</summary>
    private Element Range(int low, int high, string below, (int From, int To) now, Action<int, int> set) =>
        WordSheet.Range(low, high, now, ($"{below}{low}", $"{high}+"),
            (from, to) => Set(() => set(from == low ? 0 : (int)from, to == high ? 100 : (int)to)));

    private void Choose(PlayingPosition position)
    {
        Ui.CloseList();
        Set(() => filter._playingPosition = position);
    }

    private void Set(Action change)
    {
        change();
        Refresh();
        changed();
    }
}
