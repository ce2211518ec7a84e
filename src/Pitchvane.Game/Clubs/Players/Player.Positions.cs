namespace Pitchvane.Game;

public partial class Player
{
    private static readonly (Phrase Line, Phrase Exact)[] positionTexts =
    [
        ("POSGK", "GoalkeeperShort"),
        ("POSDEF", "CenterBackShort"),
        ("POSDEF", "LeftBackShort"),
        ("POSDEF", "RightBackShort"),
        ("POSDEF", "LeftWBackShort"),
        ("POSDEF", "RightWBackShort"),
        ("POSMID", "CenterDefensiveMidfieldShort"),
        ("POSMID", "CenterMidfieldShort"),
        ("POSMID", "LeftMidShort"),
        ("POSMID", "RightMidShort"),
        ("POSMID", "CenterAttackingMidfieldShort"),
        ("POSFOR", "LeftWingShort"),
        ("POSFOR", "RightWingShort"),
        ("POSFOR", "CenterForwardShort"),
    ];

    private static readonly Phrase[] rolesInWords = ["UI_Goalkeeper", "UI_Defender", "UI_Midfielder", "UI_Forward"];

    /// <summary>The position his attributes make him for.</summary>
    public PlayingPosition GetBestPosition()
    {
        float g = GetGoalkeeping(), d = GetDefending(), m = GetMidfielding(), a = GetAttacking();
        if (g > (a + GetFinishing()) / 2 && g > m && g > d) return PlayingPosition.GK;
        return GetBestPositionFromStats(d, m, a, _crossing, _dominantFoot);
    }

    public static PlayingPosition GetBestPositionFromStats(float def, float mid, float atk, float crossing, Side side)
    {
        var wide = crossing >= 75;
        var left = side is Side.Left or Side.RightPrefersLeft;
        if (def > atk && def > mid)
        {
            if (!wide) return PlayingPosition.CB;
            if ((atk + mid) / 2 > 0.92f * def) return left ? PlayingPosition.LWB : PlayingPosition.RWB;
            return left ? PlayingPosition.LB : PlayingPosition.RB;
        }
        if (mid > atk)
        {
            if (wide) return left ? PlayingPosition.LM : PlayingPosition.RM;
            if (atk > 1.06f * def) return PlayingPosition.CAM;
            return def > 1.06f * atk ? PlayingPosition.CDM : PlayingPosition.CM;
        }
        if (wide) return left ? PlayingPosition.LW : PlayingPosition.RW;
        return PlayingPosition.CF;
    }

    /// <summary>His best other position, or Count when none comes near his own.</summary>
    public PlayingPosition GetSecondaryPosition()
    {
        UpdateOverallRating();
        var best = PlayingPosition.Count;
        var bestRating = 0f;
        for (var pos = PlayingPosition.GK; pos < PlayingPosition.Count; pos++)
        {
            if (pos == _position) continue;
            var rating = GetRatingForPosition(pos);
            if (rating > bestRating) (best, bestRating) = (pos, rating);
        }
        return bestRating > 0.96f * _overall - 1 ? best : PlayingPosition.Count;
    }

    /// <summary>The four positions he could best be retrained for, best first; a goalkeeper has none.</summary>
    public void GetPotentialPositions(out List<PlayingPosition> options, out List<int> optionRatings)
    {
        options = [];
        optionRatings = [];
        if (_position == PlayingPosition.GK) return;
        while (options.Count < 4)
        {
            var best = PlayingPosition.Count;
            var bestRating = -1f;
            for (var pos = PlayingPosition.GK; pos < PlayingPosition.Count; pos++)
            {
                if (pos == _position || options.Contains(pos)) continue;
                var rating = GetRatingForPosition(pos);
                if (rating > bestRating) (best, bestRating) = (pos, rating);
            }
            if (best == PlayingPosition.Count) return;
            options.Add(best);
            optionRatings.Add((int)bestRating);
        }
    }

    public PlayerRole GetRole() => GetRole(_position);

    public static PlayerRole GetRole(PlayingPosition pos) => pos switch
    {
        PlayingPosition.GK => PlayerRole.GoalKeeper,
        <= PlayingPosition.RWB => PlayerRole.Defender,
        <= PlayingPosition.CAM => PlayerRole.Midfielder,
        _ => PlayerRole.Forward,
    };

    /// <summary>"Defender", where there is room for the word.</summary>
    public Phrase RoleInWords => GetRoleInWords(_position);

    public static Phrase GetRoleInWords(PlayingPosition pos) => rolesInWords[(int)GetRole(pos)];

    public string GetRoleString() => GetRoleString(_position);

    public static string GetRoleString(PlayingPosition pos) => Texts.Get(GetRoleName(pos));

    public static Phrase GetRoleName(PlayingPosition pos) => HasTexts(pos) ? positionTexts[(int)pos].Line : default;

    public static string GetExactRoleString(PlayingPosition pos) => HasTexts(pos) ? Texts.Get(positionTexts[(int)pos].Exact) : "";

    public bool IsSuitableForRole(PlayingPosition pos, bool includeSecondaryPosition) =>
        pos == PlayingPosition.Count || pos == _position || (includeSecondaryPosition && pos == _secondaryPosition);

    public bool IsSuitableForRoles(List<PlayingPosition> positions)
    {
        foreach (var pos in positions)
            if (pos == PlayingPosition.Count || pos == _position) return true;
        return false;
    }

    private static bool IsWide(PlayingPosition pos) => pos is PlayingPosition.LB or PlayingPosition.RB
        or PlayingPosition.LWB or PlayingPosition.RWB or PlayingPosition.LM or PlayingPosition.RM
        or PlayingPosition.LW or PlayingPosition.RW;

    private static bool IsOnTheLeft(PlayingPosition pos) =>
        pos is PlayingPosition.LB or PlayingPosition.LWB or PlayingPosition.LM or PlayingPosition.LW;

    private static bool HasTexts(PlayingPosition pos)
    {
        if (pos < PlayingPosition.Count) return true;
        Log.Error("Player has no valid role");
        return false;
    }
}
