using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages;

/// <summary>Whoever only tells something looks in at home, and takes no press of his own.</summary>
public sealed class VisitorTests : IDisposable
{
    private readonly HubWorld world = new();

    public VisitorTests()
    {
        Talks.HearOut(world.Host);
        PanelManager.Show<HomeScreen_Panel>();
        MailManager.ClearMail();
        TickerTapeList.ClearAllMessages();
        world.Host.Tick(1);
    }

    private List<Player> Players => world.Club._squadController._allPlayers;

    public void Dispose() => world.Dispose();

    private void Tell(Kind kind, Voice speaker, ITalkContent? about = null, Phrase back = default) =>
        PanelManager.ShowTickerTapeMessage(speaker, kind, back, "ButtonOkay", carries: about);

    private Staff At(StaffType post) => world.Club.GetStaffMember(post)!;

    [Fact]
    public void He_is_heard_with_the_next_press_and_the_day_goes_on()
    {
        Tell(ManagerTrainingGeneric1, At(StaffType.HeadCoach));
        var words = TickerTapeList.Messages[0].GetMessage();
        world.Host.Tick(1);
        Assert.IsType<HomeScreen_Panel>(PanelManager.Foremost);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == words));
        var today = DateManager.gameDate;
        world.Host.Click(Ui.Root.Find<Button>(x => x.Caption == "UI_NextDay" && x.IsShown)!);
        Assert.Empty(TickerTapeList.Messages);
        for (var i = 0; i < 100 && (Ui.IsLocked || world.Game._advancing); i++) world.Host.Tick(0.5f);
        Assert.True(DateManager.gameDate > today);
    }

    /// <summary>What asks for something, or may cost the user his job, is said to his face.</summary>
    [Theory]
    [InlineData(ManagerTrainingGeneric1, "", true)]
    [InlineData(PlanForNextMonth, "", true)]
    [InlineData(PhysioPlayerReturn, "", true)]
    [InlineData(SportsScientistPlayerFitnessLow, "", true)]
    [InlineData(CoachThemeRequest, "ButtonOkay", true)]
    [InlineData(ManagerRequestMoraleCamp, "BtnNo", false)]
    [InlineData(PlayerBehaviour1, "BtnNo", false)]
    [InlineData(CoachResigns, "", false)]
    [InlineData(BoardSacksYou, "", false)]
    [InlineData(BoardConfidenceInYou, "", false)]
    public void Only_who_wants_no_answer_looks_in(Kind kind, string back, bool looksIn)
    {
        Voice speaker = kind is BoardSacksYou or BoardConfidenceInYou ? world.Club : At(StaffType.HeadCoach);
        Tell(kind, speaker, Players[0], back.Length == 0 ? default : back);
        world.Host.Tick(1);
        Assert.Equal((looksIn ? 1 : 0, looksIn), (Visitor.FindAll().Count, PanelManager.Foremost is HomeScreen_Panel));
    }

    [Fact]
    public void Whoever_sends_him_away_with_two_quick_presses_stays_himself()
    {
        Tell(ManagerTrainingGeneric1, At(StaffType.HeadCoach));
        world.Host.Tick(1.5f);
        foreach (var isAsked in (bool[])[false, false, true])
        {
            world.Host.Press(Key.Escape);
            Assert.Equal((isAsked, 0), (PanelManager.Foremost is Leave_Panel, TickerTapeList.Messages.Count));
            world.Host.Tick(0.55f);
        }
    }

    [Fact]
    public void One_speaks_for_all_who_say_the_same()
    {
        foreach (var player in Players.Take(3)) Tell(PLLowGames, player);
        var visitor = Assert.Single(Visitor.FindAll());
        Assert.EndsWith($"\n{Players[1]._playerName} and {Players[2]._playerName} say the same.", visitor.Words);
        visitor.Leave();
        Assert.Empty(TickerTapeList.Messages);
    }

    [Fact]
    public void Nobody_says_the_same_of_somebody_else()
    {
        for (var i = 0; i < 2; i++) Tell(PLIambetter, Players[i], Players[i + 2]);
        Assert.Equal(2, Visitor.FindAll().Select(x => x.Words.Replace(Players[2]._playerName, Players[3]._playerName)).Distinct().Count());
    }

    [Fact]
    public void Nobody_speaks_of_an_empty_post_after_it_was_filled()
    {
        var staff = world.Club._staffController._allStaff;
        var physio = staff[(int)StaffType.Physiotherapist];
        staff[(int)StaffType.Physiotherapist] = null;
        Tell(SupportStaffApplicants, world.Club, new Post(StaffType.Physiotherapist));
        Assert.Single(Visitor.FindAll());
        staff[(int)StaffType.Physiotherapist] = physio ?? At(StaffType.HeadCoach);
        Assert.Empty(Visitor.FindAll());
    }

    [Fact]
    public void Nobody_says_the_same_twice_in_one_breath()
    {
        for (var i = 0; i < 2; i++) Tell(ManagerIntroduction, At(StaffType.Manager));
        var visitor = Assert.Single(Visitor.FindAll());
        Assert.Equal(Texts.Get("ManagerIntroduction"), visitor.Words);
        visitor.Leave();
        Assert.Empty(TickerTapeList.Messages);
    }

    /// <summary>Of three beginnings nobody would understand one.</summary>
    [Fact]
    public void Who_has_much_to_say_says_the_first_things_whole()
    {
        const string first = "England have named their squad for the break.", then = "Called up by their countries: L.Dumont and T.Tuck.";
        const string last = "Called up by the youth national teams: J.Frost and R.Neri.";
        var visitor = new Visitor(Person.Of(Players[0]), "", "", $"{first}\n{then}\n{last}", () => { });
        Assert.Equal($"{first} {then.TrimEnd('.')}\u00A0…", visitor.Gist);
    }

    [Fact]
    public void Nobody_breaks_off_before_he_speaks_of_something_else()
    {
        const string first = "The accounts for the season are ready.", rest = "You know how it felt; now you can see what it cost.";
        const string then = "England have named their squad for the European Championship.";
        var visitor = new Visitor(Person.Of(Players[0]), "", "", $"{first} {rest}\n{then}", () => { });
        Assert.Equal($"{first} {then}", visitor.Gist);
    }

    /// <summary>"Two days to the match" stops nobody, and is not true any more tomorrow: it becomes a letter of its day.</summary>
    [Fact]
    public void Who_counts_the_days_comes_first_and_on_no_other_day()
    {
        DateManager.SetDate(FixtureManager.GetNextFixtureForClub(world.Club)!._matchDate.Date.AddDays(-2));
        Tell(PLLowGames, Players[0]);
        Tell(SSSquadAdvice, At(StaffType.HeadCoach));
        Assert.StartsWith(At(StaffType.HeadCoach)._name, Visitor.FindAll()[0].Name);
        var (today, words) = (DateManager.gameDate, TickerTapeList.Messages[1].GetMessage());
        (world.Game._advancing, world.Game._haltAdvancement) = (true, false);
        TickerTapeList.HaltForWhoeverWaits();
        Assert.False(world.Game._haltAdvancement);
        DateManager.AdvanceDate();
        Assert.Contains(TickerTapeList.Messages, x => x.panelType == PLLowGames);
        Assert.DoesNotContain(TickerTapeList.Messages, x => x.panelType == SSSquadAdvice);
        var letter = MailManager.GetMail(Mail.MailType.SaidInPassing)!;
        Assert.Equal((today.Date, words), (letter._appearDate, letter.GetBody()));
    }

    [Fact]
    public void A_press_shows_all_that_one_of_them_has_to_say_and_another_sends_him_away()
    {
        Tell(PhysioPlayerReturn, At(StaffType.Physiotherapist), Players[0]);
        Tell(ManagerTrainingGeneric1, At(StaffType.HeadCoach));
        world.Host.Tick(1);
        var physio = Visitor.FindAll()[0];
        for (var i = 0; i < 2; i++)
        {
            if (Ui.Root.Find<Text>(x => x.IsShown && (x.Value == physio.Words || x.Value == physio.Gist)) is not { } words) break;
            world.Host.Click(words);
            world.Host.Tick(0.5f);
        }
        Assert.Equal(ManagerTrainingGeneric1, Assert.Single(TickerTapeList.Messages).panelType);
        world.Host.Tick(1);
        world.Host.Press(Key.Escape);
        Assert.Empty(TickerTapeList.Messages);
    }

    /// <summary>All are there at once; only whom nobody can have read by then leaves a letter.</summary>
    [Theory]
    [InlineData(0.5f, false)]
    [InlineData(30, true)]
    public void Nobody_speaks_for_nothing(float seconds, bool isRead)
    {
        Tell(SquadRehab, At(StaffType.Physiotherapist));
        Tell(ManagerTrainingGeneric1, At(StaffType.HeadCoach));
        var said = Visitor.FindAll();
        world.Host.Tick(seconds);
        Assert.All(said, x => Assert.NotNull(Ui.Root.Find<Text>(text => text.IsShown && text.Value == x.Gist)));
        PanelManager.Get<HomeScreen_Panel>()!.Dismiss();
        world.Host.Tick(1);
        Assert.Equal(isRead ? 0 : 2, TickerTapeList.Messages.Count); // they are still there when he comes back
        PanelManager.Show<HomeScreen_Panel>();
        world.Host.Tick(0.5f);
        world.Host.Click(Ui.Root.Find<Button>(x => x.Caption == "UI_NextDay" && x.IsShown)!);
        Assert.Empty(TickerTapeList.Messages);
        var letters = MailManager.GetMail(unreadOnly: true).FindAll(x => x._mailType == Mail.MailType.SaidInPassing);
        Assert.Equal(isRead ? [] : said.Select(x => x.Words), letters.Select(x => x.GetBody()));
        var all = MailManager.GetMail(unreadOnly: false).ConvertAll(x => x.GetBody());
        Assert.All(said, x => Assert.True(x.Gist == x.Words || all.Contains(x.Words))); // the rest of it can be looked up
    }

    /// <summary>"Good" is no letter.</summary>
    [Fact]
    public void Whoever_only_takes_note_of_an_answer_writes_nothing()
    {
        Tell(ManagerAdoptPlaystyleNo, At(StaffType.Manager));
        Assert.Single(Visitor.FindAll()).LeaveLetter();
        Assert.Empty(TickerTapeList.Messages);
        Assert.Empty(MailManager.GetMail(unreadOnly: false));
    }

    [Fact]
    public void His_letter_leads_where_he_would_have_led()
    {
        Tell(ManagersSquadReport, At(StaffType.Manager));
        Assert.Single(Visitor.FindAll()).LeaveLetter();
        var letter = Letter.Of(Assert.Single(MailManager.GetMail(unreadOnly: false)));
        Assert.Equal(Destination.SquadReport, Assert.Single(letter.Answers).LeadsTo);
    }

    /// <summary>He can still be seen when the user goes to another room, perhaps more than once.</summary>
    [Fact]
    public void Nobody_leaves_the_same_letter_twice()
    {
        Tell(PLLowGames, Players[1]);
        var visitor = Assert.Single(Visitor.FindAll());
        visitor.LeaveLetter();
        visitor.LeaveLetter(isKnown: true);
        Assert.Single(MailManager.GetMail(unreadOnly: false));
    }

    /// <summary>Also after a load. When somebody whom it needs has gone it only says that it has settled itself.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_he_leaves_in_writing_keeps_his_words_and_his_face(bool isGone)
    {
        Tell(PhysioPlayerReturn, At(StaffType.Physiotherapist), Players[0]);
        Tell(PLLowGames, Players[1]);
        var said = Visitor.FindAll();
        foreach (var visitor in said) visitor.LeaveLetter();
        var saved = DataManager.ToJSON(MailManager.GetMail(unreadOnly: false));
        if (isGone)
        {
            foreach (var player in Players.Take(2).ToList()) DataManager.Players.Remove(player);
        }
        var letters = Json.Read<List<Mail>>(saved)!.ConvertAll(x => Letter.Of(x));
        if (isGone) Assert.All(letters, x => Assert.All([x.Header, x.Text], Assert.NotEmpty));
        else
        {
            Assert.Equal(said.Select(x => x.Words), letters.Select(x => x.Text));
            Assert.Equal(said.Select(x => x.Who.Look), letters.Select(x => x.Mail.Writer!.Value.Look));
        }
    }

    [Fact]
    public void Several_with_one_question_are_answered_at_once()
    {
        var unhappy = Players.Take(3).ToList();
        foreach (var player in unhappy) PanelManager.ShowTickerTapeMessage(player, PlayerUnhappy, "Refuse", "AGREE");
        world.Host.Tick(1);
        world.Host.Press(Key.Space); // he need not finish the sentence
        world.Host.Tick(1);
        var all = Texts.Get("UI_ToAll", Texts.Get("AGREE"));
        world.Host.Click(Ui.Root.Find<AnswerButton>(x => x.IsShown && $"{x.Answer.Caption}" == all)!);
        world.Host.Tick(1);
        Assert.All(unhappy, x => Assert.True(x.IsTransferListed()));
        Assert.Empty(TickerTapeList.Messages);
        Assert.IsType<HomeScreen_Panel>(PanelManager.Foremost);
    }

    /// <summary>Whoever has his answer goes; the first still has the word.</summary>
    [Fact]
    public void Each_of_several_can_be_answered_alone()
    {
        var unhappy = Players.Take(3).ToList();
        foreach (var player in unhappy) PanelManager.ShowTickerTapeMessage(player, PlayerUnhappy, "Refuse", "AGREE");
        world.Host.Tick(1);
        world.Host.Press(Key.Space);
        world.Host.Tick(1);
        List<AnswerButton> yes = [];
        Ui.Root.Find<AnswerButton>(x =>
        {
            if (x.IsShown && x.Answer.Caption == "AGREE") yes.Add(x);
            return false;
        });
        Assert.Equal(3, yes.Count);
        world.Host.Click(yes[1]);
        world.Host.Tick(1);
        Assert.Equal([false, true, false], unhappy.Select(x => x.IsTransferListed()));
        Assert.Equal(unhappy[2], Assert.Single(TickerTapeList.Messages).GetMsgPlayer());
        Assert.IsType<TickerTapePopUp>(PanelManager.Foremost);
    }

    /// <summary>The days stop for the match anyway, and until then nothing that is told gets lost.</summary>
    [Theory, InlineData(Mail.MailType.TransferWindowClosing), InlineData(Mail.MailType.InternationalCallups)]
    public void News_by_letter_waits_for_the_next_match(Mail.MailType tooLateThen)
    {
        DateManager.SetDate(FixtureManager.GetNextFixtureForClub(world.Club)!._matchDate.Date.AddDays(-3));
        (world.Game._advancing, world.Game._haltAdvancement) = (true, false);
        MailManager.AddMail(Mail.MailType.AnnualTaxPaid, "x", 2, 0, Mail.WantsAttention, carries: new TaxBill(1, 2));
        Assert.False(world.Game._haltAdvancement);
        for (var i = 0; i < 3; i++) MailManager.AdvanceDate(1);
        Assert.Single(Visitor.FindAll());
        MailManager.AddMail(tooLateThen, "x", 2, 0, Mail.WantsAttention, fixedString: "B.Back");
        Assert.True(world.Game._haltAdvancement);
    }

    [Fact]
    public void A_letter_about_somebody_who_is_gone_is_told_without_him()
    {
        MailManager.AddMail(Mail.MailType.TransferBlocked, MailManager.GetFromMyClubAddress(), requiresAction: Mail.WantsAttention);
        Assert.Equal(Texts.Get("E_TransferBlocked"), Assert.Single(Visitor.FindAll()).Words);
    }

    [Fact]
    public void A_letter_that_only_wants_to_be_seen_keeps_nobody_from_the_next_day()
    {
        MailManager.AddMail(Mail.MailType.ScoutReport, At(StaffType.HeadScout)._name, 3, 0, Mail.WantsAttention, club: world.Club);
        var visitor = Assert.Single(Visitor.FindAll());
        Assert.Equal((true, false), (MailManager.IsMailWaiting(), Wish.IsAnyUrgent));
        Assert.Equal(Destination.SquadReport, Assert.Single(visitor.Doors).LeadsTo);
        visitor.Leave();
        Assert.False(MailManager.IsMailWaiting());
        Assert.True(Assert.Single(MailManager.GetMail(unreadOnly: false)).IsUnread()); // there is more in it
    }

    /// <summary>Nobody is at home any more who could take his place, and the next letter calls the user to the inbox.</summary>
    [Fact]
    public void Whoever_looked_in_when_the_user_lost_his_club_is_heard_once()
    {
        MailManager.AddMail(Mail.MailType.AnnualTaxPaid, "x", 2, 0, Mail.WantsAttention, carries: new TaxBill(1, 2));
        world.Host.Tick(30);
        CareerChoices.LeaveClub(fired: true);
        world.Host.Tick(1);
        Talks.HearOut(world.Host);
        PanelManager.Show<HomeScreen_Panel>();
        world.Host.Tick(1);
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        MailManager.AddMail(Mail.MailType.SquadAnnouncedQ, "x", requiresAction: Mail.DecideNow, fixedString: "1,2,3");
        world.Host.Tick(1);
        Assert.IsType<MailBox_Panel>(PanelManager.Foremost);
    }

    /// <summary>On the last day of July, here a Friday, the board points to its hints.</summary>
    [Fact]
    public void What_a_day_brings_up_is_heard_on_that_day()
    {
        DateManager.SetDate(new DateTime(2026, 7, 30));
        FixtureManager.HardReset();
        (world.Game._advancing, world.Game._haltAdvancement) = (true, false);
        DateManager.AdvanceDate();
        Assert.Contains(TickerTapeList.Messages, x => x.panelType == Hints);
        Assert.True(world.Game._haltAdvancement);
    }
}
