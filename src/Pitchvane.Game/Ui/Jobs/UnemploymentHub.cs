namespace Pitchvane.Game;

/// <summary>Home of somebody without a club: a platform, a board full of departures, and all the time in the world.</summary>
public sealed class UnemploymentHub : Element
{
    private const float besideBoard = 505, lowRow = 32;

    private static int BoardRows => Math.Clamp((int)((Ui.Size.Y - besideBoard) / lowRow), 4, 8);

    private readonly Column board = new(gap: 4);
    private readonly Portrait face = new() { Width = Length.Auto, Height = Length.Auto };
    private readonly Text nameText = new(Font.Bold17) { IsName = true }, aboutText = new(Font.Text14, lines: 2) { IsName = true };
    private readonly RatingColour rating = new(0, Font.Head28, 44, 34);
    private readonly Bar reputation = new(0, Palette.Warn, 7);
    private readonly Card clubPreview = new(padding: 0, gap: 0, grow: 1);
    private readonly Element lower;
    private Club? _selectedClub;

    public UnemploymentHub(Action advance)
    {
        float gap = Ui.IsLow ? 12 : 16, margin = Ui.IsLow ? 12 : 20;
        var sign = new Column(padding: (10, 12), fill: DepartureHall.Board) { board }.Corner(4).In(Theme.Night);
        var isTight = Ui.IsLow && !Ui.IsUpright;
        var person = new Row(gap: 14, padding: (isTight ? 6 : 10, 14), fill: Palette.Sheet)
        {
            rating, new Column(grow: 1) { nameText, aboutText.Soft(), isTight ? reputation.Tip(Texts.Get("UI_Reputation")) : null },
            isTight ? null : new Column(gap: 4, width: 96) { new Label("UI_Reputation", Font.Text14).Soft(), reputation },
        }.Corner(4);
        var next = new Button("UI_NextDay", advance, ButtonStyle.Main, iconAfter: "play",
            size: Ui.IsLow ? ButtonSize.Normal : ButtonSize.Large);
        FirstFocus = next;
        if (Ui.IsUpright)
        {
            (Gap, lower) = (14, new Column(gap: 14));
            var hall = new Layers
            {
                new Scenery(DepartureHall.Paint).At(left: 0, top: 0, right: 0, bottom: 0),
                new Column(gap: 12, padding: new Sides(12, 56, 12, 12)) { sign, person, next },
            };
            Add([hall.Corner(4).Clip(), clubPreview, lower]);
            return;
        }
        (Flow, Gap, Padding, Align, Grow) = (Flow.Row, gap, (margin, 24), Align.Stretch, 1);
        lower = new Grid([Length.Rest, Length.Rest], gap: gap);
        Add(new Column(gap: gap, grow: 1)
        {
            new Layers(grow: 1)
            {
                new Scenery(DepartureHall.Paint).At(left: 0, top: 0, right: 0, bottom: 0),
                face.At(left: 0, top: Length.Part(0.46f), bottom: 0).Width(Length.Part(0.32f)),
                new Column(gap: Ui.IsLow ? 8 : 14, padding: Ui.IsLow ? new Sides(0, 46, 16, 12) : new Sides(0, 76, 24, 24),
                    justify: Justify.Between)
                {
                    sign, new Row(gap: 14, align: Align.End) { person.Grow(), next },
                }
                    .At(left: Length.Part(0.3f), top: 0, right: 0, bottom: 0),
            }.Corner(4).Clip(),
            lower,
        });
        Add(new Column(gap: gap, width: 400) { clubPreview });
    }

    public void Show(PVXUser user)
    {
        rating.SetRating((int)user.GetRating());
        (nameText.Value, aboutText.Value) = (user.GetFormalName(),
            $"{user.GetNationality()} · {(user.InBoardroom ? user.GetBusinessLevelString() : user.GetCoachingLevelString())}");
        reputation.GoTo(user.GetReputation(true) / 100);
        face.Avatar.Show(Person.Of(user));
        var jobs = FindJobs(user);
        board.Replace([Departure.Heads(), .. jobs.Select(x => new Departure(x.Club, x.Days, () => SelectClub(x.Club, user)))]);
        SelectClub(jobs.Exists(x => x.Club == _selectedClub) ? _selectedClub : jobs.FirstOrDefault().Club, user);
        lower.Replace([AgentCard(user), Letters()]);
    }

    /// <summary>The newest vacancy leaves from the top; places still out of reach fill the board.</summary>
    private static List<(Club Club, int? Days)> FindJobs(PVXUser user)
    {
        List<(Club Club, int? Days)> jobs = [];
        if (user.InBoardroom)
        {
            var vacancies = JobManager.GetJobs();
            for (var i = 0; i < vacancies.Length; i++)
                if (vacancies[(i + JobManager.GetLastJobIndex()) % vacancies.Length] is { _expiry: > 0 } job)
                    jobs.Add((job._club, job._expiry));
            jobs = [.. jobs.OrderByDescending(x => user.CanApplyForJob(x.Club))];
        }
        else jobs.AddRange(ManagerVacancies.FindOpen().Concat(FindRestless(user)).Distinct()
            .OrderByDescending(user.CanApplyForJob).Select(x => (x, (int?)null)));
        if (jobs.Count < BoardRows)
            jobs.AddRange(JobSearch.FindLocked([.. jobs.Select(x => x.Club)], BoardRows - jobs.Count).Select(x => (x, (int?)null)));
        return [.. jobs.Take(BoardRows)];
    }

    /// <summary>They have a manager, and would listen to another.</summary>
    private static IEnumerable<Club> FindRestless(PVXUser user) => DataManager.Clubs
        .Where(x => x._countryID == user._prefCountry && user.CanApplyForJob(x)
            && user.CanTakeJobAtThisStageOfSeason(x) && !user.HasManangedClubInTheLastYear(x))
        .OrderByDescending(x => x._leagueRank - x._expectedRank).Take(BoardRows);

    private void SelectClub(Club? club, PVXUser user)
    {
        _selectedClub = club;
        foreach (var row in board.Children.OfType<Departure>()) row.Light(row.Club == club);
        clubPreview.Replace(club is null ? [] : [new ClubTicket(club, user)]);
    }

    private static Card AgentCard(PVXUser user)
    {
        var portrait = new Portrait(Ui.IsLow ? 84 : 120) { Alpha = user.HasAgent ? 1 : 0.35f };
        if (user.HasAgent) portrait.Avatar.Show(Person.OfAgent(user.currentAgent));
        else portrait.Avatar.SetNullAvatar();
        return new Card(padding: new Sides(16, 12, 16, 0), gap: 0)
        {
            new Row(gap: 16, align: Align.End)
            {
                portrait,
                new Column(gap: 10, grow: 1, padding: new Sides(Bottom: 14))
                {
                    user.HasAgent ? new Text(Utils.GetAgentName(user.currentAgent), Font.Bold17) : new Label("UI_NoAgent", Font.Bold17),
                    new Label(user.HasAgent ? "UI_AgentWaits" : "UI_AgentWouldHelp", lines: 0).Soft(),
                    new Row(gap: 10, wraps: true)
                    {
                        new Button("UI_FindAClub", PanelManager.Show<JobsScreen_Panel>, ButtonStyle.Strong),
                        new Button("UI_AskAnAgent", () => JobsScreen_Panel.AskAnAgent(user)),
                    },
                },
            },
        };
    }

    private static Card Letters()
    {
        var mails = MailManager.GetMail(false);
        var card = new Card("UI_Inbox", new Text(mails.Count == 0 ? ""
            : Texts.Get("UI_LettersUnread", mails.Count, mails.Count(x => x.IsUnread())), Font.Text14).Soft(), gap: 4);
        foreach (var mail in mails.Take(3))
            card.Add(new Tile(() => Destinations.Go(new Way(Destination.Inbox, Mail: mail)))
            {
                new Row(gap: 12, height: 36)
                {
                    new Icon(mail.IsUnread() ? "mail" : "mail-read", 20), new Text(Letter.Of(mail).Header).Grow(),
                },
            });
        if (mails.Count == 0) card.Add(new Label("UI_NoMail").Soft());
        return card;
    }

    /// <summary>One line of the board: when it leaves, where to, and whether he may get on.</summary>
    private sealed class Departure : Tile
    {
        /// <summary>Nobody tells a manager how long he has.</summary>
        private static Length[] Columns =>
            [DataManager.CurrentUser is { InBoardroom: false } ? 0 : Ui.IsUpright ? 64 : 74, 36, Length.Rest, Length.Share(0.9f), 56];

        private static readonly Color days = Color.Hex(0xF3C13A), soon = Color.Hex(0xF08070);

        public Departure(Club club, int? expiry, Action pressed) : base(pressed, height: Ui.IsLow ? 28 : 35)
        {
            Club = club;
            var user = DataManager.CurrentUser!;
            Add(new Grid(Columns, align: Align.Centre, grow: 1, padding: (0, 10))
            {
                new Text(expiry is { } left ? $"{left}" : "", Font.Head20, expiry < 7 ? soon : null), new ClubBadge(club, 24),
                new Text(club._clubName, Font.Head20) { IsName = true }, JobsScreen_Panel.LeagueOf(club, 18, Font.Text14),
                user.CanApplyForJob(club) ? new Icon("check", 20) : new Row(gap: 5, justify: Justify.End)
                {
                    new Icon("lock", 15), new Text($"{PVXUser.RatingFor(club)}", Font.Text14).Soft(),
                },
            });
        }

        public Club Club { get; }

        public void Light(bool isChosen) => (Background, Theme) = (isChosen ? days : null, isChosen ? Theme.On(days) : null);

        public static Grid Heads() => new(Columns, align: Align.Centre, height: 24)
        {
            new Phrase[] { DataManager.CurrentUser is { InBoardroom: false } ? "" : "UI_DaysLeft", "", "UI_Club", "UI_League",
                "" }.Select(x => (Element)new Label(x, Font.Bold12).Soft().Padding(new Sides(Left: 4))),
        };
    }
}
