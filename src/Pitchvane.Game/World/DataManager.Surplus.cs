namespace Pitchvane.Game;

/// <summary>Too many people without a club in one trade: some give up.</summary>
public static partial class DataManager
{
    private const int givingUpAge = 34;
    private const int leastStaffRating = 49;

    /// <summary>At most half of a position's free agents go, the oldest first.</summary>
    public static void TrimFreeAgentPlayersInOverwhelmedRoles()
    {
        var shares = GetPlayersInPositionsAsPrecentageOfOverall();
        var atClubs = CountPlayersAtClubs();
        for (var i = 0; i < shares.Length; i++)
        {
            var surplus = (int)((shares[i] - playerPositionalRequirementsAsAPercentageOfOverallPlayers[i]) * atClubs);
            if (surplus <= 0) continue;
            var free = Players.FindAll(x => x.IsFreeAgent && x._position == (PlayingPosition)i);
            surplus = Math.Min(surplus, free.Count / 2);
            foreach (var player in free)
                if (surplus > 0 && player.GetAge() >= givingUpAge) GiveUp(player, ref surplus);
            foreach (var player in free.Where(x => x.IsFreeAgent).OrderByDescending(x => x.GetAge()))
                if (surplus > 0 && HasHadEnough(player)) GiveUp(player, ref surplus);
        }
    }

    /// <summary>Takes weak free agents out of a role, and others while it is still crowded.</summary>
    public static void TrimFreeAgentStaffInOverwhelmedRoles(StaffType role, List<Staff> staffForRole)
    {
        if (GetStaffLimit(role) is not { } limit) return;
        var weak = staffForRole.FindAll(x => x.IsFreeAgent && x.GetRatingForRole(role) < leastStaffRating);
        for (var leaving = (int)(weak.Count * (staffForRole.Count > limit ? 0.9f : 0.5f)); leaving > 0; leaving--)
            RetireOne(weak, staffForRole);
        var others = staffForRole.FindAll(x => x.IsFreeAgent);
        while (staffForRole.Count > (int)(limit * 1.06f) && others.Count > 0) RetireOne(others, staffForRole);
    }

    /// <summary>Free agents count: they look for one.</summary>
    private static int CountPlayersAtClubs()
    {
        var count = 0;
        foreach (var player in Players)
            if (player.IsProfessional) count++;
        return count;
    }

    private static bool HasHadEnough(Player player)
    {
        var age = player.GetAge();
        return (player._overall < 75 && Rng.Next(0, 50) < age) || Rng.Next(0, 100) < age;
    }

    private static void GiveUp(Player player, ref int surplus)
    {
        player.Retire();
        surplus--;
    }

    private static void RetireOne(List<Staff> candidates, List<Staff> staffForRole)
    {
        var place = Rng.Next(0, candidates.Count);
        var staff = candidates[place];
        candidates.RemoveAt(place);
        staffForRole.Remove(staff);
        staff.Retire();
    }
}
