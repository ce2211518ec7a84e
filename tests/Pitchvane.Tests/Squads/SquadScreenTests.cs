namespace Pitchvane.Tests.Squads;

public sealed class SquadScreenTests : IDisposable
{
    private readonly OwnFolder folder = new();
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);
    private readonly HeadlessHost host;
    private readonly TransferMarketMain_Panel market = new();
    private readonly SquadList_Panel squad = new();
    private readonly PlayerInfo_Panel profile = new();
    private readonly OpponentReport_Panel report = new();
    private readonly TransferListPlayerPopUp askingPrice = new();
    private readonly StaffTerminateContractPopUp parting = new();

    public SquadScreenTests()
    {
        SquadWorld.FillSquad(club);
        SquadWorld.FillSquad(SquadWorld.AddClub(2));
        SquadWorld.AddPlayer(null, PlayingPosition.CF)._playerName = "<b>X";
        DateManager.SetDate(new DateTime(2024, 8, 1));
        SquadWorld.Start(club);
        Stage.Reset(); // a game of an earlier test may still be at work
        Ui.Reset();
        host = new HeadlessHost();
        PanelManager.Open(squad,
            new PanelGroup { squad, profile, new ManagerAdvice_Panel(), new YouthAcademyPanel(), new SquadDisplay_Panel(), market, report },
            new PanelGroup(isPopupGroup: true) { askingPrice, parting });
        squad.GetParentGroup()!.HidePanel(squad, storePrevious: false);
        host.Tick(1);
        Show(club);
    }

    public void Dispose()
    {
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void A_press_on_a_player_shows_him_and_escape_leads_back()
    {
        var player = club._squadController._allPlayers[0];
        host.Click(Ui.Root.Find<Text>(x => x.IsShown && x.Value == player.GetSurname())!);
        host.Tick(1);
        Assert.True(profile.IsActive && !squad.IsShown);
        Press("Transfer List");
        host.Click(askingPrice.GetParentGroup()!.View.Find<Button>(x => x.Style == ButtonStyle.Main)!);
        host.Tick(1);
        Assert.True(player.IsTransferListed());
        Assert.NotNull(Ui.Root.Find<Label>(x => x.IsShown && x.Value == "RemoveFromTransferList"));
        host.Press(Key.Escape);
        host.Tick(1);
        Assert.True(squad.IsActive);
        Assert.Equal((player, player),
            (squad.GetPreviousPlayer(squad.GetNextPlayer(player)!), squad.GetNextPlayer(squad.GetPreviousPlayer(player)!)));
    }

    [Fact]
    public void Whoever_the_pointer_rests_on_is_shown_large_in_the_room_and_in_the_table_that_was_chosen_last()
    {
        Rest(Ui.Root.Find<DressingRoom>()!);
        Press("UI_Table");
        Show(club);
        Assert.Null(Ui.Root.Find<DressingRoom>());
        Rest(Ui.Root.Find<Table<Player>>(x => x.IsShown)!);

        void Rest(Element squadOnShow)
        {
            var player = club._squadController._allPlayers[7];
            host.PointTo(squadOnShow.Find<Text>(x => x.Value == player.GetSurname() || x.Value == player._playerName)!);
            host.Tick();
            Assert.NotNull(Ui.Root.Find<ChosenPlayer>()!.Find<Text>(x => x.Value == player.GetSurname()));
        }
    }

    [Fact]
    public void Whoever_comes_back_from_a_player_finds_the_table_as_far_down_as_he_left_it()
    {
        Press("UI_Table");
        var rows = Ui.Root.Find<Table<Player>>(x => x.IsShown)!.Find<ScrollArea>()!;
        rows.Position = rows.Furthest;
        profile.SetPlayer(club._squadController._allPlayers[0]);
        profile.BringIn();
        host.Tick(1);
        host.Press(Key.Escape);
        host.Tick(1);
        Assert.True(Ui.Root.Find<Table<Player>>(x => x.IsShown)!.Find<ScrollArea>()!.Position > 0);
    }

    [Fact]
    public void What_nobody_has_scouted_stays_blank_on_a_players_page()
    {
        var stranger = DataManager.GetClub(2)!._squadController._allPlayers[0];
        Assert.Equal((true, false), Look());
        stranger.TransferListPlayer(1_000_000); // clubs tell all about those whom they want to sell
        Assert.Equal((false, true), Look());

        (bool HasBlanks, bool TellsWage) Look()
        {
            profile.SetPlayer(stranger);
            if (!profile.IsShown) profile.BringIn();
            host.Tick(1);
            return (Ui.Root.Find<Blank>(x => x.IsShown) is not null,
                Ui.Root.Find<Text>(x => x.IsShown && x.Value == Utils.GetFormattedCurrency(stranger._wage)) is not null);
        }
    }

    [Fact]
    public void A_look_at_a_thin_squad_signs_nobody_for_it()
    {
        var rival = DataManager.GetClub(2)!;
        SquadWorld.AddPlayer(null, PlayingPosition.CB, 65);
        rival._squadController.UpdateSquadStatuses(setSquadNumbers: false);
        rival._squadController._allPlayers[0]._squadStatus = SquadStatus.SecondString;
        foreach (var player in rival._squadController._allPlayers.Skip(6)) player._onInternationalDuty = true;
        var before = rival._squadController._allPlayers.ToList();
        var statuses = rival._squadController._allPlayers.ConvertAll(x => x._squadStatus);
        report.SetUpForClub(rival);
        report.BringIn();
        host.Tick(1);
        Assert.NotNull(Ui.Root.Find<ScoutsPitch>(x => x.IsShown));
        Assert.Equal(before, rival._squadController._allPlayers);
        Assert.Equal(statuses, rival._squadController._allPlayers.ConvertAll(x => x._squadStatus));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_is_pressed_nothing_breaks(int seed)
    {
        using var hand = new RestlessHand(host);
        var random = new Random(seed);
        hand.Press(300, seed, () =>
        {
            parting.Dismiss(); // a yes leads home, and there is no home here
            if (!market.IsShown && random.Next(25) > 0) return; // who goes to the market is called back
            host.Tick(1);
            if (random.Next(2) == 0) Show(DataManager.Clubs[random.Next(2)]);
            else
            {
                profile.SetPlayer(DataManager.Players[random.Next(DataManager.Players.Count)]);
                profile.BringIn();
            }
            host.Tick(1);
        });
    }

    private void Show(Club shown)
    {
        squad.SetClub(shown);
        squad.BringIn();
        host.Tick(1);
    }

    private void Press(string caption)
    {
        host.Click(Ui.Root.Find<Label>(x => x.IsShown && x.Value == caption)!);
        host.Tick(1);
    }
}
