namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    private float GetStaffPoints()
    {
        var average = 0f;
        foreach (var player in _activePlayers) average += player?._overall ?? 0;
        average /= Slots;
        var points = GetStyleRating() + GetStaffRating(average) + 1 - average;
        if (_manager?._currentClub is { } club && club == MyClub && DataManager.CurrentUser is { } user)
            points += GetUserPoints(user, club);
        return points;
    }

    private float GetStaffRating(float average)
    {
        if (_manager is null || _assManager is null || _coach is null) return 0;
        float manager = _manager.GetRating(), assistant = _assManager.GetRating(), coach = _coach.GetRating();
        if (_manager._currentClub != MyClub || DataManager.CurrentUser is not { } user)
            return manager * 1.01f + 0.75f;
        if (!user.InBoardroom)
            return (assistant * 5 + coach * 5 + user.GetRating() + (average + 1) * 9) / 20;
        if (user.ForceManagerToMatchYourPlayStyle != 0) manager *= 0.97f;
        return (manager * 12 + assistant * 4 + coach * 3 + user.GetRating()) / 20;
    }

    /// <summary>A newcomer gets a little help, a rich or winning one a little resistance.</summary>
    private static float GetUserPoints(PVXUser user, Club club)
    {
        var rating = user.GetRating();
        var points = (65 - rating) / 40f - user._coins switch { > 1_000_000 => 2, > 600_000 => 1, _ => 0 };
        if (rating < 55 && DateManager.gameDate.Year == DateManager.startYear)
        {
            var played = (user._currentClubRecords?._played ?? 0) + (user._playerClubRecords?.Sum(x => x._played) ?? 0);
            points += Math.Max((25 - played) * 0.05f, 0);
        }
        var wins = FixtureManager.GetLastXFixturesForClub(club._clubID, 10).TakeWhile(x => x.GetWinner() == club).Count();
        return points + Math.Min(3 - wins, 0) * 0.5f;
    }
}
