namespace Pitchvane.Tests.Squads;

public sealed class PlayerContractTests : IDisposable
{
    private readonly SquadWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(40, 250)]
    [InlineData(82, 60_000)]
    [InlineData(100, 120_000)]
    public void Better_players_ask_for_more(float overall, float wage) =>
        Assert.Equal(wage, new Player { _overall = overall, _clubID = 3 }.GetMinimumWage(), 1f);

    [Theory]
    [InlineData(1225, 1200)]
    [InlineData(1275, 1300)]
    [InlineData(1250, 1250)]
    public void Wages_in_talks_go_in_steps_of_fifty(float wage, int rounded) => Assert.Equal(rounded, Player.RoundWage(wage));

    [Fact]
    public void Transfer_states_follow_one_another()
    {
        var player = SquadWorld.AddPlayer(SquadWorld.AddClub(1), PlayingPosition.CM);
        player.TransferListPlayer(900_000);
        Assert.Equal(900_000, player.AskingPrice);
        player.BlockTransfers();
        Assert.True(player.IsTransferLocked());
        Assert.Empty(TransferMarket.s_transferList);
        player.TransferListPlayer(1);
        Assert.True(player.IsTransferLocked());
        player.LoanOut();
        Assert.Equal((true, true, 10_000), (player.IsOnLoan(), player.IsTransferLocked(), player.ContractWage));
        player.ResetPlayerTransferState();
        Assert.Equal((true, false), (player.IsOnLoan(), player.IsTransferLocked()));
        player.RemoveFromLoan();
        Assert.True(player.IsPoachable());
    }

    [Fact]
    public void The_contract_status_names_what_matters_most()
    {
        var club = SquadWorld.AddClub(1);
        var player = SquadWorld.AddPlayer(club, PlayingPosition.CM);
        Assert.Equal(Utils.ContractStatus.UnderContract, player.GetContractStatus());
        player._contractEndDate = new DateTime(2025, 6, 30);
        Assert.Equal(Utils.ContractStatus.Expiring, player.GetContractStatus());
        player._contractEndDate = DateManager.gameDate.AddDays(100); // 70 + 15 + 25 are needed
        Assert.Equal(Utils.ContractStatus.WontRenew, player.GetContractStatus());
        player._retiring = true;
        Assert.Equal(Utils.ContractStatus.Retiring, player.GetContractStatus());
        player.TransferListPlayer(1);
        Assert.Equal(Utils.ContractStatus.TransferListed, player.GetContractStatus());
        player.SetClub(null);
        Assert.Equal(Utils.ContractStatus.FreeAgent, player.GetContractStatus());
        Assert.Equal((1, 0, 0), (player._lastClubID, player._wage, player.GetRemainingContractDays()));
        Assert.InRange(player._morale, 40, 60);
    }

    [Theory]
    [InlineData(0, 2025, 5, 31)]
    [InlineData(6, 2025, 5, 31)]
    [InlineData(11, 2024, 11, 30)]
    [InlineData(1, 2025, 1, 31)]
    public void Loans_end_with_a_month(sbyte month, int year, int endMonth, int day) =>
        Assert.Equal(new DateTime(year, endMonth, day), new Player { _loanExpiryMonth = month }.GetLoanExpiryDate());

    [Fact]
    public void A_club_does_not_get_back_whom_it_let_go_unless_it_has_an_option()
    {
        var club = SquadWorld.AddClub(1);
        var player = SquadWorld.AddPlayer(club, PlayingPosition.CM, 50);
        club._squadController.ReleasePlayer(player, false, null, 0);
        Assert.Equal(Player.ClubApproachResponse.NotInterested, player.GetApproachResponsForRole(club));
        player._optionToBuy = true;
        Assert.Equal(Player.ClubApproachResponse.Interested, player.GetApproachResponsForRole(club));
    }
}
