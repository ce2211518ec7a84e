/*
 * Measures transfer dealing by playing deals one after another in a seeded world and printing
 * averages. Run picks the haggling style, opens a second-tier club in summer, fixes the list of
 * candidates and sends each through Play, which bids to the seller and then talks wages with the
 * agent. The deals share one club and one game state, so Play resets confidence and daily offers
 * first and undoes a signing afterwards.
 */
namespace Pitchvane.Lab;

/// <summary>Whole deals without a window: what buyers of different kinds pay, how often they sign, and how long it takes.</summary>
public static class DealCommand
{
    private static readonly DateTime summer = new(2023, 7, 10);

    /// <summary>
    /// A deal that fails leaves both ratios at 0 but keeps its real step count; hence Run averages
    /// the ratios over signed deals and the steps over all.
    /// </summary>
    private sealed record Deal(bool IsSigned, double FeeToValue, double WageToAsked, int Steps);

    public static int Run(Arguments arguments)
    {
        if (Buyer.Of(arguments.Get("buyer") ?? "fair") is not { } buyer)
        {
            Console.Error.WriteLine("A buyer is rich, fair or stingy");
            return 2;
        }
        using var data = new OwnData();
        Rng.Seed(arguments.GetInt("seed", 1));
        var club = MidSeason.Open(tier: 2, day: summer, role: PVXUser.UserRole.Chairman);
        // ToList settles who is wanted before the first deal, so no signing can change the
        // selection.
        var wanted = Candidates(club).Take(arguments.GetInt("times", 20)).ToList();
        var deals = wanted.ConvertAll(x => Play(x, club, buyer));
        var signed = deals.FindAll(x => x.IsSigned);
        var figures = new
        {
            deals = deals.Count,
            signed = signed.Count,
            walkedAway = deals.Count - signed.Count,
            feeToValue = Average(signed, x => x.FeeToValue),
            wageToAsked = Average(signed, x => x.WageToAsked),
            steps = Average(deals, x => x.Steps),
        };
        if (arguments.Json) Arguments.Print(figures);
        else Console.WriteLine(figures);
        return deals.Count > 0 ? 0 : 1;
    }

    /// <summary>
    /// Enumerable.Average throws on an empty sequence, so a run in which nobody signs reports 0.
    /// </summary>
    private static double Average(List<Deal> deals, Func<Deal, double> figure) =>
        deals.Count == 0 ? 0 : Math.Round(deals.Average(figure), 2);

    /// <summary>Players who would come and could play for the club, in random order.</summary>
    private static IEnumerable<Player> Candidates(Club club)
    {
        var players = DataManager.Players.FindAll(x => x._currentClub is { } now && now != club && !x.IsOnLoan() && !x.IsTransferLocked()
            && x.GetRoundedOverallRating() > club.GetClubRating() - 15
            && x.GetApproachResponsForRole(club) == Player.ClubApproachResponse.Interested);
        Utils.Shuffle(players);
        return players;
    }

    /// <summary>Bid, answers, talks with the agent, signature. Whoever signs goes home again, so that every deal begins alike.</summary>
    private static Deal Play(Player player, Club club, Buyer buyer)
    {
        Utils.ResetAllAgentsConfidenceInYou();
        TransferMarket.ResetDailyOffers();
        // Noted before the talks, because signing changes the player's club and wage, and both are
        // needed to send him home.
        var (seller, wage, value) = (player._currentClub!, player._wage, player.GetGenericPlayerValuation());
        var balance = club._financeController._balance;
        var bid = new PlayerBidTalks(player);
        bid.Open();
        var steps = buyer.Haggle(bid, value);
        if (bid.State != BidState.feeAgreed || !TransferMarket.HasHadBidAccepted(player)) return new(false, 0, 0, steps);
        var talks = new ContractTalks(new PlayerClient(player, club));
        while (talks.IsIntroduction) talks.GoOn();
        steps += buyer.Haggle(talks);
        if (talks.State != WageOfferState.feeAgreed) return new(false, 0, 0, steps);
        // The casts keep the fractions: a fee of 1,200,000 for a value of 1,000,000 counts as 1.2.
        var deal = new Deal(player._currentClub == club, (double)bid.Fee / value, (double)talks.OfferedWage / talks.AskedWage, steps);
        seller._squadController.Hire(player, wage, 0, 3, 0);
        club._financeController._balance = balance;
        return deal;
    }
}
