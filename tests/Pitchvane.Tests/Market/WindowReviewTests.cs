using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

/// <summary>Whom the manager and the user's agent name when a window opens.</summary>
public class WindowReviewTests : MarketWorld
{
    [Theory]
    [InlineData(20, 1)]
    [InlineData(21, 2)]
    [InlineData(19, 0)]
    public void Surplus_players_in_their_last_year_may_go_while_twenty_stay(int squad, int requests)
    {
        var players = Ours._squadController._allPlayers;
        players.RemoveRange(squad, players.Count - squad);
        foreach (var player in players.Take(3))
        {
            player._squadStatus = SquadStatus.Surplus;
            player.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddMonths(8));
        }
        Ours.TransferWindowOpenCheckSquad();
        Assert.Equal(requests,
            TickerTapeList.Messages.Count(x => x.panelType == TickerTapeEntry.TickerTapePanelType.ManagerPlayerTerminateRequest));
        Assert.Equal(requests, players.Count(x => x.IsTransferListed()));
    }

    [Fact]
    public void The_manager_names_players_for_every_gap_and_the_scouts_know_them()
    {
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        var needs = SquadAdvice.GetTransferTargets(Ours);
        AddScout(StaffType.HeadScout, 70);
        foreach (var player in DataManager.Players) player._personality = 70;
        LongWork.Finish(Ours.TransferWindowOpenCheckManagersThoughts());
        var letter = MailManager.GetMail(Mail.MailType.TransferTargets)!;
        Assert.Equal(needs, WantedPositions.Of(letter));
        var ids = letter._fixedString1!.Split(',').Select(int.Parse).ToList();
        Assert.Equal(ids.Count, ids.Distinct().Count());
        Assert.All(ids, id =>
        {
            var player = DataManager.GetPlayer(id)!;
            Assert.NotEqual(Ours, player._currentClub);
            Assert.True(player.PlayerScouted() && TransferMarket.GetShortlistedBy(player) == StaffType.Manager);
        });
        Assert.True(TransferMarket.WasTransferTarget(ids[0]));
    }

    /// <summary>The squad is English, and so is everybody else.</summary>
    [Theory, InlineData(Country.England, true), InlineData(Country.Brazil, false)]
    public void The_manager_names_nobody_whom_the_league_keeps_out(Country country, bool names)
    {
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        Ours._countryID = country;
        AddScout(StaffType.HeadScout, 70);
        foreach (var player in DataManager.Players) player._personality = 70;
        LongWork.Finish(Ours.TransferWindowOpenCheckManagersThoughts());
        Assert.Equal(names, MailManager.DoesMailExist(Mail.MailType.TransferTargets));
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void Only_who_has_read_of_every_gap_knows_them_already(int untold, bool knows)
    {
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        AddScout(StaffType.HeadScout, 70);
        foreach (var player in DataManager.Players) player._personality = 70;
        MailManager.AddMail(Mail.MailType.CostliestPlaces, "M.Manager", 30, 0, Mail.WantsAttention, club: Ours,
            carries: new WantedPositions(SquadAdvice.GetTransferTargets(Ours).Order().Skip(untold)));
        LongWork.Finish(Ours.TransferWindowOpenCheckManagersThoughts());
        var text = Letter.Of(MailManager.GetMail(Mail.MailType.TransferTargets)!).Text;
        Assert.Equal(knows, text.StartsWith(Texts.Get("E_TargetsWatched")));
    }

    [Theory, InlineData(60, true), InlineData(99, false)]
    public void A_scout_points_to_no_youngster_who_would_laugh(int rating, bool tells)
    {
        var player = SquadWorld.AddPlayer(Seller, PlayingPosition.CF, rating, age: 16);
        player.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddMonths(6));
        AddScout(StaffType.HeadScout, (int)player.GetPotential());
        TransferMarket.FindYouthPlayerToRecommend();
        Assert.Equal(tells, MailManager.DoesMailExist(Mail.MailType.ScoutYouthPlayerRecommend2));
    }

    /// <summary>The manager tells the boardroom, the assistant whoever picks the side; when all is well, nobody writes.</summary>
    [Theory, InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Manager)]
    public void Before_a_window_the_user_hears_which_places_cost_most(PVXUser.UserRole role)
    {
        User.userRole = role;
        var assistant = new Staff { _staffID = 901, _name = "A.Assistant", _currentClub = Ours };
        Ours._staffController._allStaff[(int)StaffType.AssistantManager1] = assistant;
        foreach (var player in DataManager.Players) player._personality = 70;
        Ours.NameCostliestPlaces();
        Assert.Empty(Mails());

        Ours._squadController._allPlayers.RemoveRange(0, 13);
        Ours.NameCostliestPlaces();
        var letter = Assert.Single(MailManager.GetMail(false));
        Assert.Equal(role == PVXUser.UserRole.Manager ? assistant._name : "M.Manager", $"{letter._sender}");
        var (places, players) = (WantedPositions.Of(letter).ToList(), letter._fixedString1!.Split(',').Select(int.Parse).ToList());
        Assert.InRange(places.Count, 1, 3);
        Assert.InRange(players.Count, 1, 2 * places.Count);
        Assert.All(players, x => Assert.Contains(DataManager.GetPlayer(x)!._position, places));
    }

    [Theory]
    [InlineData(4, Mail.MailType.AgentplayersExpiring, 8)]
    [InlineData(12, Mail.MailType.AgentplayersUnhappy, 6)]
    [InlineData(6, Mail.MailType.AgentPlayerOffers, 8)]
    [InlineData(5, null, 0)]
    public void The_agent_names_a_few_of_those_who_could_be_had(int month, Mail.MailType? kind, int most)
    {
        var today = new DateTime(2024, month, 28);
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        var need = SquadAdvice.GetTransferTargets(Ours)[0];
        for (var i = 0; i < 12; i++)
        {
            var player = SquadWorld.AddPlayer(month == 6 ? null : Seller, need);
            player._morale = 40;
            player.SetContract(DateManager.gameDate.AddYears(-1), new DateTime(2024, 6, 30));
        }
        Seller._seasonStats.played = 20;
        User.SetAgent(-1);
        Ours.CheckAgentRecommendations(today);
        Assert.Empty(Mails());
        User.SetAgent(2);
        Ours.CheckAgentRecommendations(today);
        Assert.Equal(kind is { } mail ? [mail] : [], Mails());
        if (kind is { } sent) Assert.Equal(most, MailManager.GetMail(sent)!._fixedString1!.Split(',').Length);
    }
}
