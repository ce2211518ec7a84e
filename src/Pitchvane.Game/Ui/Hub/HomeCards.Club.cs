namespace Pitchvane.Game;

/// <summary>What the club's people are worth, and who believes in the user.</summary>
internal static partial class HomeCards
{
    /// <summary>By their opinion, which they put in other words every week.</summary>
    private static readonly Phrase[][]
        boardSays =
        [
            ["UI_BoardDoubts", "UI_BoardDoubts2", "UI_BoardDoubts3"], ["UI_BoardWaits", "UI_BoardWaits2", "UI_BoardWaits3"],
            ["UI_BoardBelieves", "UI_BoardBelieves2", "UI_BoardBelieves3"],
        ],
        fansSay =
        [
            ["UI_FansDoubt", "UI_FansDoubt2", "UI_FansDoubt3"], ["UI_FansWait", "UI_FansWait2", "UI_FansWait3"],
            ["UI_FansBelieve", "UI_FansBelieve2", "UI_FansBelieve3"],
        ];

    /// <summary>Behind a face in a list.</summary>
    public static Color FaceGround { get; } = Color.Hex(0xE9E2D2);

    /// <summary>Whose trust the user needs depends on his job: in the boardroom the manager's standing counts as well.</summary>
    public static Column Trust(Club club, PVXUser user)
    {
        var trust = user.userMoraleData;
        var column = new Column(gap: 6)
        {
            Heading("UI_Trust", WayTo("UI_BoardRoom", () => Destinations.Go(new Way(Destination.Board))),
                WayTo("UI_Fans", () => Destinations.Go(new Way(Destination.Commerce)))),
        };
        if (user.userRole != PVXUser.UserRole.Chairman)
            column.Add(Believer(BoardMember.ChairmanOf(club).Person,
                club.IsChampion ? "UI_BoardOfChampions" : OfThisWeek(boardSays[(int)trust.BoardsOpinion]), trust.boardConfidenceInYou,
                user.InBoardroom ? trust.boardConfidenceInManager : null, "board"));
        column.Add(Believer(Person.OfFans(club),
            club.IsChampion ? "UI_FansOfChampions" : OfThisWeek(fansSay[(int)trust.FansOpinion]), trust.fansConfidenceInYou,
            user.InBoardroom ? trust.fansConfidenceInManager : null, "fans"));
        return column;
    }

    private static Phrase OfThisWeek(Phrase[] ways) => ways[DateManager.gameDate.DayOfYear / 7 % ways.Length];

    /// <summary>The same in figures only.</summary>
    public static IEnumerable<Element> BriefTrust(PVXUser user)
    {
        if (user.userRole != PVXUser.UserRole.Chairman)
            yield return Door("UI_BoardRoom", Destination.Board, user.userMoraleData.boardConfidenceInYou, "trust board");
        yield return Door("UI_Fans", Destination.Commerce, user.userMoraleData.fansConfidenceInYou, "trust fans");

        static Tile Door(Phrase room, Destination to, float trust, string name) => new Tile(() => Destinations.Go(new Way(to)), grow: 1)
        {
            new Column(gap: 6, grow: 1)
            {
                new Row(gap: 6)
                {
                    new Label(room, Font.Bold14).Grow(), new Text($"{(int)trust}", Font.Head20.AsWritten),
                    new Icon("chevron-right", 14, Palette.InkSoft),
                },
                new Bar((int)trust / 100f, TrustColour(trust)).Since(name),
            },
        }.With(x => x.Basis = 0);
    }

    /// <summary>How good the club's people are, and how they get on.</summary>
    /// <param name="isInLine">Each caption stands before its figure, not above it.</param>
    public static IEnumerable<Element> People(Club club, bool isInLine = false)
    {
        return
        [
            Fact("UI_Squad", Rating((int)club.GetClubRating())), Fact("UI_Staff", Rating(club.GetStaffRating())),
            Fact("UI_Academy", Rating(club.GetAcademyRating())),
            Fact("UI_StaffMood", Words(Utils.GetMoraleString(club._staffController.GetAverageStaffMorale()))),
            Fact("UI_DressingRoom", Words(club._squadController.GetDressingRoomRatingString())),
        ];

        Element Fact(Phrase caption, Element value) => isInLine ? new Row(gap: 6) { new Label(caption, Font.Text14), value }
            : new Column(gap: 2) { new Label(caption, Font.Text12), value };

        static Element Rating(int rating) => new RatingColour(rating, Font.Head15, 28, 20);

        static Element Words(string words) => new Text(words, Font.Bold15) { Height = 20 };
    }

    public static Row Believer(Person who, Phrase caption, float trust)
    {
        var portrait = new Portrait(Ui.IsLow ? 34 : 38);
        portrait.Avatar.Show(who);
        return new(gap: 12) { portrait, Trust(caption, trust).Grow() };
    }

    public static Column Trust(Phrase caption, float value) => Gauge(caption, (int)value, TrustColour(value));

    /// <param name="since">Under this name a change is shown, from the value that was seen last.</param>
    public static Column Gauge(Phrase caption, float value, Color? colour = null, string? since = null)
    {
        var bar = new Bar(value / 100, colour ?? PlayerInfoEntry.BarColour(value / 100));
        if (since is not null) bar.Since(since);
        return new(gap: 4) { new Row(gap: 6) { new Label(caption).Grow(), new Text($"{MathF.Ceiling(value):0}", Font.Bold15) }, bar };
    }

    /// <summary>What he says to the user, and how far he trusts him, and in the boardroom the manager.</summary>
    private static Row Believer(Person who, Phrase says, float inYou, float? inManager, string name)
    {
        var portrait = new Portrait(Ui.IsLow ? 52 : 60);
        portrait.Avatar.Show(who);
        var row = new Column(gap: 5, grow: 1)
        {
            new Text(Texts.Get("UI_Quoted", Texts.Get(says)), lines: 2),
            Measure(inYou, $"trust {name}"),
        };
        if (inManager is { } other && !Ui.IsLow)
            row.Add(new Row(gap: 8) { new Label("Manager", Font.Text14).Soft(), Measure(other, $"trust {name} manager").Grow() });
        return new(gap: 12, height: Ui.IsLow ? 84 : 94) { portrait.Fill(FaceGround).Corner(4).Clip(), row };
    }

    private static Row Measure(float trust, string name) => new(gap: 10)
    {
        new Bar((int)trust / 100f, TrustColour(trust)).Since(name).Grow(), new Text($"{(int)trust}", Font.Head17.AsWritten),
    };

    private static Color TrustColour(float trust) =>
        trust >= Opinions.GoodTrust ? Palette.Good : trust >= Opinions.FairTrust ? Palette.Warn : Palette.Bad;
}
