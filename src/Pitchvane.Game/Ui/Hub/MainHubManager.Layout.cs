namespace Pitchvane.Game;

public sealed partial class MainHubManager
{
    private readonly RatingColour rating = new(font: Font.Head28, width: 56, height: 36);
    private readonly Portrait agentFace = new(56);
    private Text agentText = null!, fullName = null!, role = null!, clubsFootball = null!, resignText = null!, restartText = null!;
    private Grid facts = null!;
    private Button boosts = null!;
    private Choice styles = null!;
    private Card football = null!, job = null!;

    protected override Element Layout() => new Page("UI_You", GoToLastPanel, actions: [boosts = new Button("UI_Boosts", OnAddBoosts, icon: "boost")])
    {
        new Card(padding: 0, gap: 0)
        {
            new Layers(height: Ui.IsUpright ? 200 : 300, fill: Palette.Club1.Fade(0.12f))
            {
                new UserAvatar().Size(Ui.IsUpright ? 200 : 300, default).With(x => x.Place = new(Length.Part(0.5f), 0, default, 0, 0.5f)),
            }.Clip(),
            new Column(gap: 16, padding: 24)
            {
                new Row(gap: 16) { new Column(grow: 1) { (fullName = new Text(Font.Head34, lines: 2)), (role = new Text(Font.Text17, lines: 2)) }, rating },
                new Line(),
                (facts = new Grid([Length.Rest, Length.Auto], rowGap: 10, gap: 12)),
            },
        }.With(x => (x.Grow, x.Basis) = (Ui.IsUpright ? 0 : 2, Ui.IsUpright ? default : 0)),
        new Column(gap: 16)
        {
            (football = new Card("UI_YourFootball", gap: 14)
            {
                (clubsFootball = new Text(Font.Text15, lines: 0)),
                (styles = new Choice(Enumerable.Range(1, 4).Select(x => Phrase.Plain(Utils.GetPlayingStyleString(x))), OnChangePhilosophy, style: ToggleStyle.Segment)),
            }),
            new Card("UI_YourAgent", gap: 14)
            {
                new Row(gap: 14) { agentFace, (agentText = new Text(Font.Text15, lines: 2)).Grow(), new Button("UI_ChooseAgent", PanelManager.Show<HireAgentPopUp>) },
            },
            (job = new Card("UI_YourJob", gap: 14)
            {
                (resignText = new Text(Font.Text15, lines: 0)), new Row { new Button("UI_Resign", OnResign, ButtonStyle.Danger, "resign") },
            }),
            new Card("UI_BeginAgain", gap: 14)
            {
                new Label("UI_BeginAgainText", Font.Text15, lines: 0),
                (restartText = new Text(Font.Text15, lines: 0)),
                new Row { new Button("UI_BeginAgain", OnRestartGame, ButtonStyle.Danger) },
            },
        }.With(x => (x.Grow, x.Basis) = (Ui.IsUpright ? 0 : 3, Ui.IsUpright ? default : 0)),
    };

    private void ShowUser()
    {
        fullName.Value = $"{User._firstName} {User._lastName}".Trim();
        role.Value = MyClub is { } club ? $"{User.GetRoleString()} · {club._clubName}" : Texts.Get("UI_WithoutClub");
        rating.SetRating((int)User.GetRating());
        restartText.Value = Utils.StringFormat(Texts.Get("UI_RestartRatings"), (int)PVXUser.GetRatingAfterHardRestart(), (int)User.GetRatingAfterSoftRestart());
        facts.Replace(
        [
            .. Fact("UI_Nationality", User._nationality),
            .. Fact("UI_Badge", User.InBoardroom ? User.GetBusinessLevelString() : User.GetCoachingLevelString()),
            .. Fact("UI_Reputation", $"{(int)User.GetReputation(true)}"),
            .. MyClub is null ? [] : Fact("UI_InThisJob", Utils.StringFormat(Texts.Get("UI_DaysAmount"), User.GetTimeInCurrentJob())),
            .. MyClub is null || User.contractExpiry == 0 ? [] : Fact("UI_ContractUntil", $"{User.contractExpiry}"),
        ]);
    }

    private void ShowAgent()
    {
        agentFace.Visible = User.HasAgent;
        if (User.HasAgent) agentFace.Avatar.SetFromSeed(Utils.GetAgentAvatar(User.GetAgent()));
        agentText.Value = !User.HasAgent ? Texts.Get("UI_NoAgent") : Utils.StringFormat(Texts.Get("UI_AgentUntil"), Utils.GetAgentName(User.GetAgent()), User.agentContractExpireYear);
    }

    private void ShowClub(Club club)
    {
        clubsFootball.Value = Utils.StringFormat(Texts.Get("UI_YourFootballText"), Utils.GetPlayingStyleString(club._playingStyle));
        styles.Selected = User.PreferredPlaystyle - 1;
        resignText.Value = Utils.StringFormat(Texts.Get("UI_ResignText"), club._clubName);
    }

    private static IEnumerable<Element> Fact(Phrase caption, string value) =>
        [new Label(caption, Font.Text15).Soft(), new Text(value, Font.Bold15, align: TextAlign.Right)];
}
