namespace Pitchvane.Game;

/// <summary>For what one of the user's players would sign again.</summary>
public sealed record Renewal(Player Player, Club Club, int Wage, int Years)
{
    private const int months = 12;

    /// <summary>An agent stands by what he has asked until the month is over.</summary>
    public static Renewal Of(Player player, Club club)
    {
        using var mood = Rng.Use(new RandomSource(player._pID * months + DateManager.gameDate.Month));
        player.GetNewMinimumAndAgentDemands(club, out var wage, out _);
        return new(player, club, wage, AgentTerms.GetRandomAgentTerm(player));
    }

    /// <summary>For his agent and his signature.</summary>
    public int Fees => Club._financeController.GetSignatureCost(Wage, Years, Utils.GetAgent(Player));

    /// <summary>Who has not been asked in time no longer haggles, but still signs for what he wants.</summary>
    public bool IsPossible => !Player.GetWontRenewContract() && Player.IsPlayerAttractedToNewContract();

    /// <summary>Why the club can't sign today, if so.</summary>
    public string? Veto => DateManager.IsOutOfSeason() ? Texts.Get("NoTransactions")
        : BoardVeto.OfSpending() ?? (new PlayerClient(Player, Club).GetObstacle(Wage) == FreeAgentBidResponse.None
            && UserMessageData.WillBankSanctionSpendingOnPlayers(Fees) ? null : Texts.Get("ClubDoesNotHaveFunds"));

    public void Sign() => AgentTerms.AcceptContractOffer(Player, Wage, Years, -1);
}
