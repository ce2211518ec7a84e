namespace Pitchvane.Game;

/// <summary>How long a contract an agent wants from the user's club, and what it has to be worth. 0 years are half a year.</summary>
public static partial class AgentTerms
{
    private const int longest = 5;

    public static int GetRandomAgentTerm(Player contractPlayer)
    {
        if (contractPlayer.IsScholar) return 2;
        return contractPlayer.GetAge() < 28 || (contractPlayer._currentClub is { } club && club != MyClub) ? 3 : 2;
    }

    public static void GetDesiredStaffTerms(Staff staff, StaffType staffRole, out int minDesiredTerm, out int maxDesiredTerm)
    {
        (minDesiredTerm, maxDesiredTerm) = (1, longest);
        if (MyClub?.GetClubRating() is not { } clubRating) return;
        switch (staff.GetRatingForRole(staffRole) - clubRating)
        {
            case > 7: maxDesiredTerm = 4; break;
            case > 4 when staff._personality <= Staff.Flexible: minDesiredTerm = 3; break;
            case > 4: maxDesiredTerm = 3; break;
            case < -1 when CanSignForHalfAYear(staff, staffRole): minDesiredTerm = 0; break;
            case > -4 and < 0: minDesiredTerm = 2; break;
        }
    }

    public static void GetDesiredPlayerTerms(Player player, out int minDesiredTerm, out int maxDesiredTerm)
    {
        (minDesiredTerm, maxDesiredTerm) = (CanSignForHalfAYear(player) ? 0 : 1, longest);
        if (MyClub is not { } club) return;
        var (age, rating, clubRating) = (player.GetAge(), player.GetRoundedOverallRating(), club.GetClubRating());
        if ((player._currentClub is { } now && now != club) || (age >= 32 && rating > clubRating)) minDesiredTerm = 2;
        if (player.ScholarYear == 2) maxDesiredTerm = 2;
        else if (age <= 20 ? player.GetPotential() > clubRating + 4 : age >= 22 && rating < clubRating) maxDesiredTerm = 3;
    }

    /// <summary>Until the summer, for somebody who has waited for a club since the last one.</summary>
    public static bool CanSignForHalfAYear(Player player) => player._currentClub is null && TransferMarket.IsWinterWindow();

    public static bool CanSignForHalfAYear(Staff staff, StaffType role) =>
        role == StaffType.Manager && staff._currentClub is null && TransferMarket.IsWinterWindow();

    /// <summary>On the grid of 50, and never nothing.</summary>
    public static int RoundWage(float wage) => Math.Max(Staff.RoundWage(wage), 50);

    public static float GetYears(int term) => term == 0 ? 0.5f : term;

    /// <summary>What he wants a week: the longer he is bound, the more.</summary>
    public static int GetDesiredWage(int minWage, int term) => RoundWage(Rounded((term == 0 ? 0.8f : 0.75f + 0.1f * term) * minWage));

    internal static int Rounded(float amount) => (int)Utils.RoundToSignificantFigure(amount);
}
