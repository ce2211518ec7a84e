using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.PVXUser.UserRole;

namespace Pitchvane.Tests.Squads;

public sealed class SquadDealingTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);

    public SquadDealingTests()
    {
        DateManager.SetDate(new DateTime(2024, 8, 1));
        SquadWorld.Start(club);
    }

    public void Dispose() => world.Dispose();

    private List<Player> Squad(int size)
    {
        for (var i = 0; i < size; i++) SquadWorld.AddPlayer(club, PlayingPosition.CM);
        return club._squadController._allPlayers;
    }

    [Theory]
    [InlineData(18, Director, false, TransferListBlocked)]
    [InlineData(18, PVXUser.UserRole.Manager, false, TransferBlockedChairman)]
    [InlineData(19, Director, true, TransferListRemoval)]
    public void Only_a_squad_that_can_spare_him_lists_a_player(int size, PVXUser.UserRole role, bool isListed, Mail.MailType mail)
    {
        DataManager.CurrentUser!.userRole = role;
        var player = Squad(size)[0];
        SquadDealings.ChangeListing(player);
        Assert.Equal(isListed, player.IsTransferListed());
        if (isListed) SquadDealings.ChangeListing(player);
        Assert.False(player.IsTransferListed());
        Assert.Contains(mail, SquadWorld.Mails());
    }

    [Fact]
    public void A_coach_without_trust_lists_only_whom_nobody_needs()
    {
        DataManager.CurrentUser!.userRole = Coach;
        DataManager.CurrentUser.sportingDirectorStyle = 5;
        var (needed, surplus) = (Squad(20)[0], club._squadController._allPlayers[1]);
        surplus._squadStatus = SquadStatus.Surplus;
        SquadDealings.ChangeListing(needed);
        SquadDealings.ChangeListing(surplus);
        Assert.Equal((false, true), (needed.IsTransferListed(), surplus.IsTransferListed()));
        SquadDealings.ChangeListing(surplus);
        Assert.True(surplus.IsTransferListed());
    }

    [Theory]
    [InlineData(90, 8, false)]
    [InlineData(91, 8, true)]
    [InlineData(91, 10, false)]
    public void Newcomers_stay_and_sales_wait_for_the_window(int days, int month, bool canList)
    {
        DateManager.SetDate(new DateTime(2024, month, 1));
        var player = Squad(1)[0];
        player._contractStartDate = DateManager.gameDate.AddDays(-days);
        Assert.Equal(canList, SquadDealings.CanChangeListing(player));
        player._currentClub = SquadWorld.AddClub(2);
        Assert.False(SquadDealings.CanChangeListing(player) || SquadDealings.CanOfferForLoan(player));
    }

    [Fact]
    public void A_squad_is_summed_up_with_those_on_loan()
    {
        var empty = new SquadSummary([], []);
        Assert.Equal((0, 0L, 0L, Utils.MoraleState.Okay, true, false),
            (empty.Everyone, empty.AverageAge, empty.AverageWage, empty.Mood, empty.LacksPlayers, empty.LacksDepth));

        var players = Squad(12);
        players.ForEach(x => x._squadStatus = SquadStatus.FirstString);
        players[11]._squadStatus = SquadStatus.Reserves;
        players[11]._overall = 64;
        players[0].SuspendPlayer(2, false, 0);
        players[0]._injuryIndex = 3;
        var away = SquadWorld.AddPlayer(null, PlayingPosition.GK, age: 38);
        var squad = new SquadSummary(players, [away]);
        Assert.Equal((70, 64, true), (squad.BestEleven, squad.Depth, squad.LacksDepth));
        Assert.Equal((10, 13, 1), (squad.Available, squad.Everyone, squad.Count(PlayerRole.GoalKeeper)));
        Assert.Equal((26L, 120_000L, 120_000L / 13), (squad.AverageAge, squad.Wages, squad.AverageWage));
        Assert.Equal(70 * 5 / 11, new SquadSummary(players[..5], []).BestEleven);
    }
}
