using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Market;

public sealed class MarketScreenTests : IDisposable
{
    private readonly HubWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Wishes_and_names_narrow_the_list()
    {
        var host = world.Host;
        Talks.HearOut(host);
        var market = PanelManager.Get<TransferMarket_Panel>()!;
        market.SetStartFilter(PlayingPosition.GK);
        market.BringIn();
        host.Tick(0.5f);
        var list = Ui.Root.Find<Table<Player>>(x => x.IsShown)!;
        Assert.NotEmpty(list.Items);
        Assert.All(list.Items, x => Assert.Equal((PlayingPosition.GK, false), (x._position, x._currentClub == world.Game._myClub)));
        Assert.Equal(list.Items.OrderByDescending(x => x._overall).Select(x => x._overall), list.Items.Select(x => x._overall));

        var wanted = DataManager.Players.First(x => x.IsProfessional && x._position == PlayingPosition.CF);
        host.Click(Ui.Root.Find<TextField>(x => x.IsShown)!);
        host.Type(wanted.GetSurname().ToLowerInvariant());
        host.Tick(0.5f);
        Assert.Contains(wanted, list.Items);
        Assert.All(list.Items, x => Assert.Contains(wanted.GetSurname(), x._playerName, StringComparison.OrdinalIgnoreCase));

        market.SetStartFilter(PlayingPosition.GK);
        market.BringIn();
        host.Tick(0.5f);
        Assert.DoesNotContain(wanted, Ui.Root.Find<Table<Player>>(x => x.IsShown)!.Items);
    }

    [Fact]
    public void The_yellow_words_of_the_sentence_are_the_wishes()
    {
        var host = world.Host;
        Talks.HearOut(host);
        PanelManager.Show<TransferMarket_Panel>();
        Say("UI_MaySayNo", "UI_ComesAtOnce");
        Say("UI_WithoutAClub", "UI_ForSaleOrNot");
        Assert.All(Ui.Root.Find<Table<Player>>(x => x.IsShown)!.Items, x => Assert.True(x.IsFreeAgent));
        Assert.Equal((InterestedFilterStstus.NotInterested, PlayerFilterStatus.Free),
            (TransferMarket_Panel._filter._interested, TransferMarket_Panel._filter._status));

        void Say(Phrase wish, Phrase before)
        {
            host.Tick(1);
            host.Click(Ui.Root.Find<Text>(x => x.IsShown && x.Value == Texts.Get(before))!);
            host.Tick(0.5f);
            host.Click(Ui.Top.Find<Text>(x => x.Value == Texts.Get(wish))!);
            host.Tick(0.5f);
        }
    }

    [Fact]
    public void A_scout_is_sent_from_his_room()
    {
        var host = world.Host;
        Talks.HearOut(host);
        var club = world.Game._myClub!;
        if (club._staffController._allStaff[(int)StaffType.HeadScout] is not { } scout)
            club._staffController._allStaff[(int)StaffType.HeadScout] = scout = new Staff
            {
                _staffID = 900,
                _name = "S.Scout",
                _position = StaffType.HeadScout,
                _clubID = club._clubID,
                _currentClub = club,
            };
        scout.ScoutingAtHome = scout.ScoutingAbroad = 70; // so that there is somebody to be found, whatever the world is like
        PanelManager.Show<ScoutHubPanel>();
        Press("UI_NewSearch");
        Press("UI_SendScout");
        Talks.HearOut(host);
        Assert.Equal([PlayingPosition.GK], TransferMarket.headScoutSearch?._positions);
        Assert.True(PanelManager.Get<ScoutHubPanel>()!.IsActive);
        DataManager.CurrentUser!._coins = 1000;
        Press("UI_SpeedUp");
        Press("UI_Buy");
        Assert.Equal((500, true), (DataManager.CurrentUser._coins, TransferMarket.headScoutSearch?.expedited));
        Press("UI_CancelSearch");
        Assert.Equal(0, TransferMarket.GetActiveScoutSearchCount(scout));
    }

    [Fact]
    public void A_manager_names_his_terms_and_a_player_comes_on_loan()
    {
        var host = world.Host;
        Talks.HearOut(host);
        var player = DataManager.Players.First(x => x._currentClub is { } now && now != world.Club && !x.IsOnLoan());
        Destinations.Go(new Way(Destination.LoanTalks, player));
        for (var wait = 0; wait < 30 && Ui.Root.Find<Button>(x => x.IsShown && x.IsActive && x.Caption == "UI_TakeThisOne") is null; wait++)
            host.Tick(0.5f);
        Press("UI_TakeThisOne");
        Assert.Equal((world.Club, true), (player._currentClub, player.IsOnLoan()));
        for (var wait = 0; wait < 10; wait++) host.Tick(0.5f);
        Assert.False(PanelManager.Get<LoanAgreement_Popup>()!.IsShown);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void Whatever_is_pressed_nothing_breaks(int seed, bool hasClub)
    {
        var host = world.Host;
        Talks.HearOut(host);
        if (!hasClub) world.Game._myClub = null;
        DateManager.SetDate(new DateTime(2023, 8, 20));
        using var hand = new RestlessHand(host);
        var random = new Random(seed);
        Action[] rooms =
        [
            PanelManager.Show<TransferMarketMain_Panel>, PanelManager.Show<ScoutHubPanel>,
            PanelManager.Show<TransferMarketShortlist_Panel>, PanelManager.Show<LoanOffersPanel>,
            PanelManager.Show<LoanWatchPanel>, PanelManager.Show<HireAgentPopUp>,
            () => PurchasePopup.Show(StoreManager.PurchaseID.LocalInvestment),
            () => Destinations.Go(new Way(Destination.Player, DataManager.Players[random.Next(DataManager.Players.Count)])),
        ];
        hand.Press(400, seed, () =>
        {
            if (PanelManager.Get<HomeScreen_Panel>() is null || random.Next(15) > 0) return;
            host.Tick(1);
            rooms[random.Next(rooms.Length)]();
            host.Tick(1);
        });
    }

    private void Press(Phrase caption)
    {
        world.Host.Tick(1);
        world.Host.Click(Ui.Root.Find<Button>(x => x.IsShown && x.IsActive && x.Caption == caption)!);
        world.Host.Tick(1);
    }
}
