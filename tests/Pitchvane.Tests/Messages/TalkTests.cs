using Pitchvane.Tests.Squads;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages;

/// <summary>Conversations as they are held: who comes when, what can be answered, and how it ends.</summary>
public sealed class TalkTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly HeadlessHost host;
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);
    private readonly TickerTapePopUp popUp = new();
    private readonly FrontPage page = new();

    public TalkTests()
    {
        Stage.Reset();
        Ui.Reset();
        SquadWorld.FillSquad(ours);
        SquadWorld.Start(ours);
        TickerTapeList.ClearAllMessages();
        host = new HeadlessHost();
        PanelManager.Open(null, new PanelGroup(isPopupGroup: true) { popUp, page });
    }

    private static PVXUser User => DataManager.CurrentUser!;

    private Staff Manager => ours.GetStaffMember(StaffType.Manager)!;

    private static IEnumerable<Kind> Waiting => TickerTapeList.Messages.Select(x => x.panelType);

    public void Dispose()
    {
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        world.Dispose();
    }

    [Fact]
    public void Whoever_has_more_to_say_goes_on_and_the_next_one_follows()
    {
        (Voice, Kind)[] talks = [(Manager, SelectionChangeOkay), (ours, BoardBackMe), (Manager, ManagerNothing)];
        foreach (var (speaker, kind) in talks)
            PanelManager.ShowTickerTapeMessage(speaker, kind, null, "ButtonOkay");
        host.Tick(0.5f);
        Assert.Equal([BoardBackMe, ManagerNothing], Waiting);
        foreach (var kind in new[] { SelectionChangeOkay, BoardBackMe, ManagerNothing })
        {
            Assert.Equal(Texts.Get($"{kind}"), Said);
            Answer("ButtonOkay");
        }
        host.Tick(0.5f);
        Assert.False(popUp.IsShown || Ui.IsLocked);
    }

    [Fact]
    public void Whoever_says_it_again_finds_other_words()
    {
        for (var i = 0; i < 12; i++) PanelManager.ShowTickerTapeMessage(Manager, PLLowGames, null, "ButtonOkay", 1);
        List<string?> said = [.. TickerTapeList.Messages.Select(x => x.GetMessage())];
        Assert.Equal((6, true), (said.Distinct().Count(), said[..6].SequenceEqual(said[6..])));
    }

    [Fact]
    public void Players_who_say_the_same_together_use_up_one_wording()
    {
        HashSet<string?> said = [];
        for (var i = 0; i < 3; i++)
        {
            TickerTapeList.ClearAllMessages();
            foreach (var player in ours._squadController._allPlayers.Take(3))
                PanelManager.ShowTickerTapeMessage(player, PlayerVeryUnhappy, null, "ButtonOkay");
            said.Add(Assert.Single(TickerTapeList.Messages.Select(x => x.GetMessage()).Distinct()));
        }
        Assert.Equal(3, said.Count);
    }

    [Fact]
    public void Players_who_each_want_an_answer_do_not_ask_in_the_same_words()
    {
        foreach (var player in ours._squadController._allPlayers.Take(3))
            PanelManager.ShowTickerTapeMessage(player, PlayerUnhappy, "Refuse", "AGREE", 1);
        Assert.Equal(3, TickerTapeList.Messages.Select(x => x.GetMessage()).Distinct().Count());
    }

    [Theory, InlineData(1, false, "EndSeasonReviewTarget2"), InlineData(3, false, "EndSeasonReviewTarget2")]
    [InlineData(3, true, "EndSeasonReviewRelegated")]
    public void A_board_can_count_and_does_not_call_a_relegation_a_few_places(int places, bool isRelegated, string words)
    {
        PanelManager.ShowTickerTapeMessage(ours, EndSeasonReviewTarget2, null, "ButtonOkay", 1, new PlacesShort(places, isRelegated));
        Assert.Equal(Texts.Get(words, places), TickerTapeList.Messages[0].GetMessage());
    }

    [Theory, InlineData(0, "EndSeasonReviewTarget1"), InlineData(15, "EndSeasonReviewTargetBeaten")]
    public void A_board_that_got_much_more_than_it_asked_for_says_so(int lead, string words)
    {
        DataManager.CurrentUser!.LastSeasonTargetRankDiff = lead;
        PanelManager.ShowTickerTapeMessage(ours, EndSeasonReviewTarget1, null, "ButtonOkay", 1);
        Assert.Equal(Texts.Get(words), TickerTapeList.Messages[0].GetMessage());
    }

    [Theory]
    [InlineData("es"), InlineData("ko"), InlineData("ru")]
    public void Nobody_changes_the_language_to_find_other_words(string language)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        for (var i = 0; i < 3; i++) PanelManager.ShowTickerTapeMessage(Manager, PLLowGames, null, "ButtonOkay", 1);
        Assert.Empty(TickerTapeList.Messages.Select(x => x.GetMessage()!).Intersect(Texts.Read("en-GB").Values));
    }

    [Fact]
    public void Nobody_talks_over_a_page_and_a_page_goes_first()
    {
        page.Waits = true;
        PanelManager.ShowTickerTapeMessage(ours, BoardPleasedWithForm, null, "ButtonOkay");
        host.Tick(1);
        Assert.Equal((true, false), (page.IsShown, popUp.IsShown));
        page.Dismiss();
        host.Tick(1);
        Assert.Equal((false, true), (page.IsShown, popUp.IsShown));
    }

    [Fact]
    public void What_cannot_be_paid_for_can_be_answered_again()
    {
        (User._coins, User.currentAgent) = (0, 1);
        PanelManager.ShowTickerTapeMessage(1, AgentRenewal, "Decline", "Accept");
        host.Tick(0.5f);
        Answer("Accept");
        Assert.Equal((true, 1, Texts.Get("UI_NotEnoughCoins")), (popUp.IsShown, User.currentAgent, NotificationPopUp.Instance!.Title));
        host.Press(Key.Escape);
        host.Tick(0.5f);
        Assert.Equal((false, -1), (popUp.IsShown, User.currentAgent));
    }

    [Fact]
    public void Whoever_leaves_without_an_answer_is_asked_again()
    {
        PanelManager.ShowTickerTapeMessage(ours, CoinRewardSup, null, "ButtonOkay", 0, new Amount(10_000));
        host.Tick(0.5f);
        Assert.Equal((true, 0, 1), (popUp.IsShown, TickerTapeList.Messages.Count, CountSaved()));
        Answer("ButtonOkay");
        Assert.Equal(0, CountSaved());

        static int CountSaved() => TickerTapeList.Describe().Split(nameof(TickerTapeEntry.panelType)).Length - 1;
    }

    [Fact]
    public void Whoever_is_left_for_a_match_waits_until_it_is_over()
    {
        PanelManager.ShowTickerTapeMessage(ours, CoinRewardSup, null, "ButtonOkay", 0, new Amount(10_000));
        host.Tick(0.5f);
        Assert.Empty(Waiting);
        Objects.Destroy(PanelManager.Instance!.Owner);
        Assert.Equal([CoinRewardSup], Waiting);
    }

    /// <summary>No answer is given by a key that is held down, or by a press that only hurries the speaker.</summary>
    [Fact]
    public void An_answer_is_given_on_purpose()
    {
        PanelManager.ShowTickerTapeMessage(ours, DeleteDataMsg, "Back", "AGREE");
        host.Tick(0.3f);
        for (var i = 0; i < 20; i++) host.Press(Key.Enter);
        host.Press(Key.Tab);
        Assert.Equal("Back", ((Button)Ui.Focus!).Caption.Key);
        host.Press(Key.Escape);
        host.Tick(0.5f);
        Assert.False(popUp.IsShown);
    }

    [Theory, InlineData(Key.Enter), InlineData(Key.Escape)]
    public void One_key_is_enough_for_a_nod_whatever_was_clicked_before(Key key)
    {
        var button = new Button("Elsewhere");
        Ui.Root.Add(button);
        host.Click(button);
        PanelManager.ShowTickerTapeMessage(ours, BoardPleasedWithForm, null, "ButtonOkay");
        host.Tick(3);
        host.Press(key);
        host.Tick(0.5f);
        Assert.False(popUp.IsShown);
    }

    [Fact]
    public void Nobody_is_held_by_what_he_cannot_pay_for()
    {
        User._coins = 0;
        PanelManager.ShowTickerTapeMessage(ours, FundRaiserConfirm, null, "ButtonOkay", 0, new CashInjection(500, Money: 1_000_000));
        host.Tick(0.5f);
        Answer("ButtonOkay");
        Assert.True(popUp.IsShown);
        Answer("Dismiss");
        host.Tick(0.5f);
        Assert.False(popUp.IsShown);
    }

    [Fact]
    public void A_broken_conversation_stops_nobody()
    {
        PanelManager.ShowTickerTapeMessage(ours, PlayerInjured1, null, "ButtonOkay");
        PanelManager.ShowTickerTapeMessage(ours, AdvisorTargets, null, "ButtonOkay"); // its club has no league to finish in
        PanelManager.ShowTickerTapeMessage(ours, BoardPleasedWithForm, null, "ButtonOkay");
        for (var i = 0; i < 3 && Waiting.Any(); i++) Talks.HearOut(host);
        Assert.Empty(Waiting);
    }

    [Theory]
    [InlineData(TalkToManagerIntro, "2024-08-15", "Suggest Tactics", "TM_ForcePlaystyle")]
    [InlineData(TalkToManagerIntro, "2024-08-16", "Suggest Tactics", "TM_ForcePlaystyle", "TM_Performance", "TM_PoorDiscipline")]
    [InlineData(TalkToBoardIntro, "2024-10-01", "Budgets", "BackMe", "Dismiss")]
    [InlineData(TalkToBoardIntro, "2024-07-01", "Budgets", "Dismiss")]
    [InlineData(AssistantResigns, "2024-10-01", "Acceptresignation", "OfferImprovedContract")]
    [InlineData(PLNotPicked, "2024-10-01", "PLAForm", "PLATactical", "PLARotation", "PLANoReason")]
    [InlineData(ManagerThanks, "2024-10-01", "ButtonOkay")]
    public void The_answers_depend_on_the_moment(Kind kind, string day, params string[] captions)
    {
        DateManager.SetDate(DateTime.Parse(day));
        (User.userMoraleData.boardConfidenceInYou, User.userMoraleData.boardConfidenceInManager) = (20, 60);
        Assert.Equal(captions, AnswersTo(kind).Select(x => x.Caption.Key));
    }

    [Fact]
    public void A_price_is_that_of_the_moment()
    {
        User._coins = 1_234;
        Assert.Equal([180, 308], AnswersTo(Kind.Restart).Select(x => x.Coins));
        var player = ours._squadController._allPlayers[3];
        player._injuryIndex = 3;
        while (player.GetEstimatedDaysLeftUntilRecovery() < 3) player._fitness -= 0.1f;
        Assert.Equal([(StoreManager.GetPlayerRehabPrice(player), 0)], AnswersTo(SpecialistRehab, player).Select(x => (x.Coins, x.Points)));
        while (player.GetEstimatedDaysLeftUntilRecovery() > 2) player._fitness += 0.1f;
        Assert.Equal([(0, 1)], AnswersTo(SpecialistRehab, player).Select(x => (x.Coins, x.Points)));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Director, BoardMember.Seat.Chairman)]
    [InlineData(PVXUser.UserRole.Coach, BoardMember.Seat.FootballDirector)]
    [InlineData(PVXUser.UserRole.Chairman, BoardMember.Seat.Adviser)]
    public void The_board_is_whoever_stands_above_the_user(PVXUser.UserRole role, BoardMember.Seat seat)
    {
        User.userRole = role;
        var speaker = SpeakerData.Of(new() { Voice = ours, panelType = BoardTargetsResign })!.Value;
        var (name, title, person) = BoardMember.Of(ours, seat);
        Assert.Equal(Mood.Angry, speaker.Who.Mood);
        Assert.Equal((name, $"{title}", Avatar3D.AvatarBackground.StadiumBox), (speaker.Name, speaker.Title, speaker.Room));
        Assert.Equal(person, speaker.Who with { Mood = Mood.Neutral });
        Assert.EndsWith(theirs._clubName, SpeakerData.Of(new() { Voice = theirs })!.Value.Title);
    }

    private IEnumerable<Answer> AnswersTo(Kind kind, ITalkContent? about = null)
    {
        var talk = new TickerTapeEntry { panelType = kind, Voice = ours };
        about?.WriteTo(talk);
        return Conversation.Of(talk)!.Answers;
    }

    private static string Said => Ui.Root.Find<TypedText>(x => x.IsShown)!.Value;

    private void Answer(string caption)
    {
        host.Press(Key.Space);
        host.Tick(0.3f);
        host.Click(Ui.Root.Find<AnswerButton>(x => x.IsShown && x.Caption == caption)!);
        host.Tick(0.1f);
    }

    private sealed class FrontPage : BasePanel, IComesByItself
    {
        public bool Waits { get; set; }

        public Turn Turn => Turn.FrontPage;

        public bool IsPending => Waits;

        public void ShowNext()
        {
            Waits = false;
            BringIn();
        }

        protected override Element Layout() => new();
    }
}
