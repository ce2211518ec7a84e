namespace Pitchvane.Game;

/// <summary>How boards judge their managers, and how people grow into the post they have held for long.</summary>
public sealed partial class StaffController
{
    /// <summary>Trains everybody for the role he has held for more than a year against his wish; returns how many.</summary>
    public int RefreshStaffInLongTermRoleDifferentThanPreffered()
    {
        var count = 0;
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            var holder = GetStaffMember(role);
            if (!Staff.IsReal(holder) || holder.GetTimeInJob() <= 365) continue;
            holder.GetDesiredRoles(out var wish, out _);
            if (Staff.IsSameWish(role, wish)) continue;
            holder.SetRating(holder.GetRating(), role);
            count++;
        }
        return count;
    }

    /// <summary>The board of a computer's club looks at the season so far; the later in winter, the harder.</summary>
    public void StaffReview(int reviewIndex)
    {
        if (IsMyClub || _allStaff[0] is not { } manager || !Staff.IsReal(manager) || _parentClub.IsDummy()) return;
        var table = _parentClub._leagueInfo;
        var pointsPerGame = table.played == 0 ? 1 : table.points / (float)table.played;
        if (pointsPerGame >= 0.7f && _parentClub.GetRankDifference() <= 7) return;
        // Nobody is judged by a season that another man began.
        if (manager.GetTimeInJob() <= DateManager.dayIndex) return;
        if (Rng.Next(0, 100) >= reviewIndex * (_parentClub._boardStyle + 1) * 5) return;

        Sack(manager);
        if (_allStaff[(int)StaffType.AssistantManager1] is { } assistant && Rng.Next(0, 100) <= 59) Sack(assistant);
        if (_allStaff[(int)StaffType.HeadCoach] is { } coach && Rng.Next(0, 100) <= 29) Sack(coach);

        void Sack(Staff staff) => Fire(staff, severance: true, retiring: staff.RetirementRoll(), firedByBoard: false);
    }
}
