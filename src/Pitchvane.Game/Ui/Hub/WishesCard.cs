namespace Pitchvane.Game;

/// <summary>Who needs the user, and the button that lets a day pass. It is always as high, so that the button stays in its place.</summary>
internal sealed class WishesCard : Card
{
    private const int mostShown = 3;
    private const float besidePeople = 512;

    private static readonly Phrase[] headings = ["UI_NobodyWaits", "UI_OneNeedsYou", "UI_TwoNeedYou", "UI_ThreeNeedYou", "UI_ManyNeedYou"];

    private readonly Label heading = new("", Font.Head28);
    private readonly Column people = new(height: Room);
    private readonly Button advance, result;
    private readonly int shown = Room < mostShown * SpokenLine.LeastTall ? mostShown - 1 : mostShown;
    private List<Wish> remarks = [];

    /// <param name="skipped">Nobody has to see his club play.</param>
    public WishesCard(Action pressed, Action skipped) : base(padding: 0, gap: 0)
    {
        advance = new Button("UI_NextDay", pressed, ButtonStyle.Main, size: Ui.IsLow ? ButtonSize.Normal : ButtonSize.Large,
            iconAfter: "play");
        result = new Button("Skip", skipped, size: Ui.IsLow ? ButtonSize.Normal : ButtonSize.Large, icon: "skip");
        Add(new Row(gap: 12, height: Ui.IsLow ? 46 : 56, padding: (0, 16))
        {
            heading.Grow(), HomeCards.WayTo("UI_Inbox", PanelManager.Show<MailBox_Panel>),
        });
        Add(people);
        Foot = new Column(padding: Ui.IsLow ? (10, 16) : new Sides(16, 12, 16, 16))
        {
            new Row(gap: 8) { advance.Grow(), result }, new Line().At(0, 0, 0),
        };
        if (!IsScrolled) Add(Foot);
        FirstFocus = advance;
    }

    /// <summary>So far down that the button would not be seen: it stands below the page.</summary>
    public static bool IsScrolled => Ui.IsUpright && Ui.IsLow;

    /// <summary>The button, and beside it how to skip a match.</summary>
    public Column Foot { get; }

    /// <summary>For the people: as much as a low window leaves between the band and the week.</summary>
    private static float Room => Ui.IsUpright ? mostShown * 78 : Math.Min(mostShown * 84, Ui.Size.Y - besidePeople);

    /// <param name="areDaysPassing">Then the button says how to stop them.</param>
    public void Show(Club? club, bool areDaysPassing)
    {
        List<Wish> letters = [.. Wish.OfTeamWithoutManager(), .. Wish.InLetters()];
        remarks = Wish.InPassing().Take(shown - Math.Min(letters.Count, shown)).ToList();
        var asked = letters.Count(x => x.Way.Mail is { IsOpen: true });
        heading.Value = asked == 0 && letters.Count + remarks.Count > 0 ? "UI_AroundTheClub"
            : headings[Math.Min(asked, headings.Length - 1)];
        people.Replace(letters.Take(shown).Concat(remarks)
            .Select(x => new SpokenLine(x.Who, x.Words, x.About, () => Destinations.Go(x.Way), Room / shown)));
        if (people.Children.Count == 0)
            people.Add(new Label("UI_AllQuiet", Font.Text17, lines: 0).Soft().Padding((20, 16)));
        var isMatch = GameController.Instance is { _matchDay: true } || FixtureManager.PlaysToday(club);
        advance.Caption = areDaysPassing ? "UI_PressToStop" : Wish.IsAnyUrgent ? "UI_AnswerFirst"
            : isMatch ? "UI_ToTheMatch" : "UI_NextDay";
        result.Visible = isMatch && !areDaysPassing && !Wish.IsAnyUrgent;
    }

    /// <summary>The user goes on.</summary>
    public void Hear() => remarks.ForEach(x => x.Hear());
}
