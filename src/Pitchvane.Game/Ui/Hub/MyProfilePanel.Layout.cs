namespace Pitchvane.Game;

public sealed partial class MyProfilePanel
{
    private Page page = null!;
    private Column banner = null!;
    private Element columns = null!, figure = null!;
    private Button achievements = null!;

    protected override Element Layout()
    {
        banner = new Column();
        columns = Ui.IsUpright ? new Column(gap: 24)
            : new Grid([Length.Rest, Length.Rest, Length.Share(1.5f)], gap: 30, align: Align.Start);
        figure = Ui.IsUpright ? new Row(align: Align.Stretch) : new Column(gap: 16, width: ProfileFigure.Wide);
        return page = new Page("UI_You", GoToLastPanel, actions:
        [
            new Button("UI_BeginAgain", OnRestartGame, ButtonStyle.Quiet),
            (achievements = TitleBand.Room("achievements", "UI_Achievements", PanelManager.Show<AchievementPanel>)),
            TitleBand.Room("prize", "UI_Trophies", PanelManager.Show<TrophyCabinetPanel>),
            TitleBand.Room("history", "UI_Records", () => OnViewRecords(null)),
            TitleBand.Room("leaderboard", "UI_Leaderboard", PanelManager.Show<LeaderboardPanel>),
            new Button("UI_SaveAndQuit", () => PanelManager.Get<Leave_Panel>()?.Ask(), ButtonStyle.Strong),
        ])
        {
            Ui.IsUpright
                ? new Column(gap: 16) { figure.Height(470), new Card(padding: 0) { banner }, new Card(padding: 24) { columns } }
                : new Row(gap: 16, align: Align.Stretch, grow: 1)
                {
                    figure,
                    new ScrollArea(gap: 16) { new Card(padding: 0) { banner }, new Card(padding: (18, 24), grow: 1) { columns } },
                },
        };
    }

    protected override void Fill()
    {
        page.Band.Note.Value = Ui.IsUpright ? "" : Locale.FullDate(DateManager.gameDate);
        var rewards = AchievementManager.GetNumUnclaimedAchievementRewards();
        if (!Ui.IsUpright)
            achievements.Caption = rewards == 0 ? "UI_Achievements" : Phrase.Plain($"{Texts.Get("UI_Achievements")} ({rewards})");
        var speaksBelow = !Ui.IsUpright && User.InBoardroom; // he decides too much for a column to hold both
        figure.Replace(
        [
            new ProfileFigure(User, OnEditName).Grow(),
            speaksBelow ? new Card(padding: (14, 16)) { new ScrollArea { Press() } } : null,
        ]);
        banner.Replace([new ProfileBanner(User), new CareerStrip(User, OnViewRecords, CanResign ? OnResign : null)]);
        columns.Replace(Ui.IsUpright ? [Standing(), Contract(), Delegation.Card(Fill), Press()]
            : [Standing(), Contract(), speaksBelow ? Delegation.Card(Fill) : new Column(gap: 24) { Delegation.Card(Fill), Press() }]);
    }

    private static Column Part(Phrase heading, params IEnumerable<Element?> content) => Part(new Label(heading, Font.Head22), content);

    private static Column Part(Element heading, params IEnumerable<Element?> content) => new(gap: Ui.IsLow ? 6 : 12)
    {
        heading, new Line(color: Palette.Ink), content,
    };

    private static Column Standing()
    {
        var (bare, boosted) = (User.GetReputation(false), User.GetReputation(true));
        var other = User.InBoardroom ? PVXUser.UserRole.Manager : PVXUser.UserRole.Director;
        return Part("UI_Standing",
            Gauge("UI_Reputation", $"{(int)bare}", boosted / 100,
                boosted > bare ? Texts.Get("UI_FromYourAgent", (int)(boosted - bare)) : ""),
            MyClub is not null && User.RoomForReputation >= 1
                ? new Button("PurchaseBoostReputationName", () => PurchasePopup.Show(StoreManager.PurchaseID.BoostReputation),
                    size: ButtonSize.Small)
                : null,
            Gauge("UI_Coaching", $"{User.managerialRating}", User.managerialRating / 100f),
            Gauge("UI_Experience", Locale.Number(User.userXP), Math.Min(User.userXP / 20_000f, 1)),
            new Row(gap: 16, align: Align.Start)
            {
                Badge(AvatarManager._coachingBadges[Staff.GetCoachingLevelFromRating(User.managerialRating)],
                    User.GetCoachingLevelString()),
                Badge(AvatarManager._businessBadges[User.GetBusinessLevel() - 1], User.GetBusinessLevelString()),
            }.Margin(new Sides(Top: 8)),
            new Row(gap: 10)
            {
                new Label(other == PVXUser.UserRole.Manager ? "UI_IfYouWereManager" : "UI_IfYouWereDirector", lines: 2).Soft().Grow(),
                new RatingColour((int)User.GetRoleSpecificRating(other)),
            });
    }

    private static Column Gauge(Phrase caption, string value, float share, string note = "") => new(gap: 4)
    {
        new Row(gap: 8)
        {
            new Label(caption).Soft().With(x => x.Shrink = 0),
            new Text(note, Font.Text14, Palette.Good, TextAlign.Right) { IsName = true, Grow = 1 }, new Text(value, Font.Head20),
        },
        new Bar(share, PlayerInfoEntry.BarColour(share), 6),
    };

    private static Column Badge(Picture? picture, string name) => new(gap: 6, align: Align.Centre, grow: 1)
    {
        new Image(picture, 62, 62), new Text(name, Font.Bold14, align: TextAlign.Centre, lines: 2),
    };

    private Column Contract()
    {
        var hasClub = MyClub is not null;
        var (bought, sold) = (User.playerPurchases, User.playerSales);
        var styles = new DropDown(Enumerable.Range(1, 4).Select(x => Utils.GetPlayingStyleString(x)), OnChangePhilosophy,
            User.PreferredPlaystyle - 1)
        { Height = 32 };
        var agent = new Portrait(Ui.IsLow ? 48 : 56) { Alpha = User.HasAgent ? 1 : 0.35f };
        if (User.HasAgent) agent.Avatar.Show(Person.OfAgent(User.GetAgent()));
        else agent.Avatar.SetNullAvatar();
        return Part("UI_Contract",
            Facts.Line("UI_Until", hasClub && User.contractExpiry > 0 && User.userRole != PVXUser.UserRole.Chairman
            ? Locale.Date(new DateTime(User.contractExpiry, 6, 30)) : "–"),
            Coins("UI_EachMonth", hasClub ? User.GetMonthlyWage() : 0), Coins("UI_ForAWin", hasClub ? User.GetWinBonus() : 0),
            Coins("UI_ForTheTarget", hasClub ? User.GetHitTargetBonus() : 0),
            new Row(gap: 12)
            {
                agent,
                new Column(grow: 1)
                {
                    User.HasAgent ? new Text(Utils.GetAgentName(User.GetAgent()), Font.Bold15)
                        : new Label("UI_NoAgent", Font.Bold15, lines: 0),
                    User.HasAgent ? new Text(Texts.Get("UI_AgentTo", User.agentContractExpireYear), Font.Text14, lines: 2).Soft()
                        : null,
                },
            },
            User.HasAgent ? new Button("UI_FindAClub", OnFindJobs, ButtonStyle.Strong) { Enabled = !IsSearching }
                : new Button("UI_ChooseAgent", PanelManager.Show<HireAgentPopUp>),
            new Line(),
            new Row(gap: 8)
            {
                new Label("UI_YourFootball").Soft().Grow(), hasClub && User.userRole != PVXUser.UserRole.Coach ? styles.Width(150)
                    : new Text(Utils.GetPlayingStyleString(User.PreferredPlaystyle), Font.Bold15),
            },
            Facts.Line("UI_PlayersSold", Money(sold)), Facts.Line("UI_PlayersBought", Money(bought)),
            Facts.Line("UI_LeftOver", Money(sold - bought), sold < bought ? Palette.Bad : Palette.Good));
    }

    /// <summary>Words cost directors' points: beside them stands how many the user has.</summary>
    private Column Press()
    {
        var open = PressStatement.All.Where(x => x.IsOpen).ToList();
        if (open.Count == 0)
            return Part("UI_TellThePress", new Label(MyClub is null ? "UI_NobodyAsksYou" : "UI_NothingToSay", lines: 0).Soft());
        return Part(new Row(gap: 8)
        {
            new Label("UI_TellThePress", Font.Head22).Grow(),
            Facts.Points(User._directorsPoints, Font.Head20).Tip(Texts.Get("UI_DirectorsPoints")),
        }, open.Select(Statement));
    }

    private Tile Statement(PressStatement statement) => new(() =>
    {
        if (!statement.Make()) PanelManager.ShowNotification(Texts.Get("UI_NotEnoughPoints"), "", false);
        Fill();
    })
    {
        new Column(padding: (6, 12), grow: 1)
        {
            new Text(statement.Words, Font.Serif17.Bold, lines: 2),
            new Row(gap: 6)
            {
                new Label(statement.Effect, Font.Text14, lines: 2).Soft().Grow(),
                new Icon("directors-point", 16, Palette.Warn), new Text($"{statement.Cost}", Font.Bold15),
            },
        }.Fill(Color.White).Frame(Palette.Rule).Corner(3),
    };

    private static Row Coins(Phrase caption, int coins) => new() { new Label(caption).Soft().Grow(), Facts.Coins(coins) };
}
