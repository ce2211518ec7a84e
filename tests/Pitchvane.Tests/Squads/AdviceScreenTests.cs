using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Squads;

public sealed class AdviceScreenTests : IDisposable
{
    private readonly HubWorld world = new();

    public AdviceScreenTests() => Talks.HearOut(world.Host);

    public void Dispose() => world.Dispose();

    [Fact]
    public void An_empty_place_leads_to_players_who_could_fill_it()
    {
        world.Club._squadController._allPlayers.RemoveAll(x => x.GetRole() == PlayerRole.GoalKeeper);
        Open(Destination.SquadReport);
        world.Host.Click(Ui.Root.Find<PlayerAdvice_Display>(x => x.IsShown && Says(x, Texts.Get("UI_FindOne"))
            && Says(x, Player.GetExactRoleString(PlayingPosition.GK)))!);
        world.Host.Tick(1);
        Assert.True(PanelManager.Get<TransferMarket_Panel>()!.IsActive);
        Assert.Equal(PlayingPosition.GK, TransferMarket_Panel._filter._playingPosition);

        static bool Says(PlayerAdvice_Display place, string words) => place.Find<Text>(x => x.Value == words) is not null;
    }

    [Fact]
    public void What_costs_coins_is_asked_first_and_told_afterwards()
    {
        var player = world.Club._squadController._allPlayers[0];
        (player._fitness, DataManager.CurrentUser!._coins) = (50, 5_000);
        DateManager.SetDate(new DateTime(2023, 10, 2));
        Destinations.Go(new Way(Destination.Player, player));
        world.Host.Tick(1);
        Press("+20");
        Assert.Equal(50, player._fitness);
        Press("UI_PayFor");
        Assert.Equal((70, 5_000 - StoreManager.GetBasePrice(StoreManager.PurchaseID.PlayerFitnessProgram)),
            (player._fitness, DataManager.CurrentUser._coins));
    }

    [Theory]
    [InlineData(Destination.SquadReport)]
    [InlineData(Destination.Academy)]
    public void Whatever_is_pressed_nothing_breaks(Destination room)
    {
        using var hand = new RestlessHand(world.Host);
        var random = new Random((int)room);
        hand.Press(200, (int)room, () =>
        {
            if (random.Next(20) > 0 || DataManager.Clubs.Count == 0) return; // he may have left the game
            world.Host.Tick(1);
            switch (random.Next(4))
            {
                case 0: PanelManager.Show<SquadDisplay_Panel>(); break;
                case 1: PanelManager.Show<PlayerStatsPanel>(); break;
                case 2: Destinations.Go(new Way(Destination.SquadReport, Club: DataManager.Clubs[random.Next(100)])); break;
                default: Destinations.Go(new Way(room)); break;
            }
            world.Host.Tick(1);
        });
    }

    [Fact]
    public void Whoever_is_out_of_work_finds_empty_rooms()
    {
        world.Game._myClub = null;
        Look<ManagerAdvice_Panel>();
        Look<YouthAcademyPanel>();
        Look<SquadDisplay_Panel>();
        Look<PlayerStatsPanel>();

        void Look<T>() where T : BasePanel
        {
            PanelManager.Show<T>();
            world.Host.Tick(1);
            Assert.True(PanelManager.Get<T>()!.IsActive);
            Assert.Null(Ui.Root.Find<FailurePage>(x => x.IsShown));
        }
    }

    private void Open(Destination room)
    {
        Destinations.Go(new Way(room));
        world.Host.Tick(1);
    }

    private void Press(string caption)
    {
        world.Host.Click(Ui.Root.Find<Button>(x => x.IsShown && $"{x.Caption}" == (Texts.Has(caption) ? Texts.Get(caption) : caption))!);
        world.Host.Tick(0.5f);
    }
}
