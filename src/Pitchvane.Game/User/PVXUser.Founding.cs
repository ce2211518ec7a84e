namespace Pitchvane.Game;

/// <summary>A club that the user founded keeps the badge that he chose, also when he has left it.</summary>
public sealed partial class PVXUser
{
    private readonly List<(int Club, int Badge)> badgesChosen = [];

    public void ChooseBadge(Club club, int badge)
    {
        _clubBadge = badge;
        badgesChosen.RemoveAll(x => x.Club == club._clubID);
        badgesChosen.Add((club._clubID, badge));
    }

    /// <summary>Null for a club that is older than the user.</summary>
    public int? GetBadgeChosen(int club)
    {
        foreach (var chosen in badgesChosen)
            if (chosen.Club == club) return chosen.Badge;
        return null;
    }

    /// <summary>Earlier games knew only the badge of the club that the user was running.</summary>
    private void PassBadges(RecordPass pass)
    {
        if (pass.Version >= 4)
            pass.Items(badgesChosen, (pass, ref chosen) =>
            {
                pass.Int32(ref chosen.Club);
                pass.Int32(ref chosen.Badge);
            });
        else if (CustomClub != NoCustomClub) badgesChosen.Add((CustomClub, _clubBadge));
    }
}
