using static Pitchvane.Game.Player.ClubApproachResponse;

namespace Pitchvane.Game;

/// <summary>
/// Whom a manager would have. He looks through seven shelves of the market, from those only a rich club can reach to those who
/// cost nothing, and takes the first of each in turn.
/// </summary>
internal sealed class ManagersTargets
{
    private sealed record Shelf(Predicate<Player> Suits, bool InAnyStyle = false, bool EndingFirst = false);

    private readonly Club club;
    private readonly int level, style;
    private readonly List<Shelf> shelves = [];

    public ManagersTargets(Club club)
    {
        this.club = club;
        level = club.GetClubRating();
        var manager = club.GetStaffMember(StaffType.Manager);
        style = manager?.GetPreferredPlaystyle(false) ?? -1;
        var money = club._financeController;
        float funds = money.GetRemainingTransferBudget(excludeWitheld: true), wage = club._squadController.GetHighestWage();
        var tier = club.GetTier(true);
        var isWell = money._financialHealth is 1 or 2;

        if (isWell)
            shelves.Add(new(x => Rating(x) <= level + 6 && x.GetAge() <= 31 && x._wage < 2 * wage
                && x.GetGenericPlayerValuation() < 2 * funds
                && Answer(x) != NotInterested, InAnyStyle: true));
        if (manager is not null && (isWell || (money._financialHealth == 3 && club._tier is 1 or 2)))
            shelves.Add(new(x => x.GetAge() <= 31 && x._personality > 50 && IsAffordable(x, 1.5f) && Answer(x) == Interested));
        shelves.Add(new(x => Rating(x) > level && Rating(x) <= level + 5 && x.GetAge() <= 32 && x._personality > 50 && IsAffordable(x, 2)
            && Answer(x) != NotInterested, EndingFirst: true));
        shelves.Add(new(x => Rating(x) > level - 3 && x.GetAge() <= 32 && x._personality > 60
            && IsAffordable(x, 1.5f) && Answer(x) == Interested, EndingFirst: true));
        shelves.Add(new(x => IsFreeAtHome(x) && Rating(x) > level - 2 && x.GetAge() <= 32
            && x._personality > 40 && !x._retiring && Answer(x) == Interested));
        if (tier < 2) return;
        shelves.Add(new(x => IsFreeAtHome(x) && x.GetAge() <= 20 && x.GetPotential() >= level - 1 && Answer(x) == Interested));
        shelves.Add(new(x => IsFreeAtHome(x) && Rating(x) > level - 4 && x.GetAge() <= 33 && !x._retiring && Answer(x) == Interested));

        bool IsAffordable(Player x, float stretch) => !x._retiring && 1.5f * wage > x._wage
            && (tier < 3 || (x._currentClub?._countryID ?? x._countryID) == club._countryID)
            && stretch * funds > x.GetGenericPlayerValuation();
    }

    /// <summary>So many for each position, position by position.</summary>
    public List<Player> Find(IEnumerable<PlayingPosition> positions, int forEach) => [.. positions.SelectMany(x => Find(x, forEach))];

    private List<Player> Find(PlayingPosition position, int most)
    {
        var players = DataManager.Players.FindAll(x => x._position == position && x._currentClub != club && !x.IsScholar && !x.IsOnLoan()
            && club.CanClubSignPlayer(x) == Utils.ForeignPlayerPolicy.NoRestriction);
        var stocked = shelves.ConvertAll(x => new Queue<Player>(Stock(x, players)));
        List<Player> found = [];
        for (var before = -1; found.Count > before && found.Count < most;)
        {
            before = found.Count;
            foreach (var shelf in stocked)
            {
                while (shelf.TryPeek(out var known) && found.Contains(known)) shelf.Dequeue();
                if (found.Count < most && shelf.TryDequeue(out var next)) found.Add(next);
            }
        }
        return found;
    }

    private IEnumerable<Player> Stock(Shelf shelf, List<Player> players)
    {
        var fitting = players.Where(x => (shelf.InAnyStyle || style == -1 || x._preferredPlaystyle == style) && shelf.Suits(x));
        return shelf.EndingFirst
            ? fitting.OrderBy(x => x.GetRemainingContractDays()).ThenByDescending(Rating)
            : fitting.OrderByDescending(Rating);
    }

    private bool IsFreeAtHome(Player player) => player.IsFreeAgent && player._countryID == club._countryID;

    private Player.ClubApproachResponse Answer(Player player) => player.GetApproachResponsForRole(club);

    private static int Rating(Player player) => player.GetRoundedOverallRating();
}
